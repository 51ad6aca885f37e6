import { toast } from '../../../common/tips/toast';
import { setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { triggerStep } from '../../../model/guideEvents';
import type { FormationCoach } from '../../../model/records/squad/FormationRecord';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { TableView3 } from '../../../widgets/tables/TableView3';
import type { EmbattleView } from '../EmbattleView';
import { EditorDialog } from './EditorDialog';
import { markFormationsSeen } from './seenFormations';

const NO_FORMATION = { formationId: 0, skillName: '' };

/** The picker of formations. It stays open over the pitch, which shows each choice. */
export class EmbattleChangeFormation extends EditorDialog {
  protected override readonly closers = ['btn_close'];
  private table!: TableView3;

  constructor(private readonly editor: EmbattleView) {
    super('prefab_embattle_changeFormation', 'prefab_formation_node');
  }

  showUI(): void {
    markFormationsSeen(this.coaches);
    this.present(() => this.table.reload(this.coaches.length));
  }

  protected init(ui: Node, cell: Prefab): void {
    ui.parent = this.editor.ui;
    this.table = ui.find('itemList')!.get(TableView3)!;
    this.table.init(0, cell, (row, index) => this.fillRow(row, index));
  }

  private get coaches(): FormationCoach[] {
    return this.editor.model.data.myCoachs ?? [];
  }

  private fillRow(row: Node, index: number): void {
    const coach = this.coaches[index];
    const { formationId, skillName } = coach.coachSkillList[0] ?? NO_FORMATION;
    const have = coach.have && (index === 0 || User.Instance.isFuncOpen(FuncId.FormationGroup));
    const button = row.find('btn_formation')!;
    setShown(button.find('sprite_selected'), have && formationId === this.editor.model.data.formationId);
    setShown(button.find('sprite_bot_lock'), !have);
    button.get(Sprite)!.gray = !have;
    this.setSpriteFrame2(button, `formation/sprite_embattle_${skillName}`, GameModule.FormationCommon);
    this.setLabel(button.find('label_name'), skillName);
    this.onClick(button, () => this.choose({ ...coach, have }, formationId));
    row.name = String(index);
    triggerStep(Events.Event_Guide_Trigger_ChangeFormationUpdateNode, index);
  }

  private choose({ have, unlockLv, coachId }: FormationCoach, formationId: number): void {
    const { editor } = this;
    if (formationId === NO_FORMATION.formationId) return toast('text00644');
    if (formationId === editor.model.data.formationId) return;
    if (!have) return toast('text00483', unlockLv);
    const show = () => {
      editor.show();
      this.table.reload(this.coaches.length);
    };
    editor.model.changeFormation(formationId, coachId, editor.whileOpen(show));
  }
}
