import { coachTagPath, showCoachHalf } from '../../../common/coach/coachPictures';
import { getText } from '../../../core/text/LanguageMgr';
import { LayerName } from '../../../core/view/Layer';
import { setShown } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { CoachConst } from '../../../model/const/display/CoachConst';
import { triggerGuide } from '../../../model/guideEvents';
import type { CoachRecord, CoachSlot } from '../../../model/records/squad/CoachRecord';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { TableView2 } from '../../../widgets/tables/TableView2';
import { showStars } from '../parts';
import { seatOf, sortCoaches } from '../rules';
import { EditorDialog } from './EditorDialog';

/** The coaches who could take one slot of the coach group. */
export class EmbattleCoachGroupChange extends EditorDialog {
  private table!: TableView2;
  private coaches: CoachRecord[] = [];
  private group: CoachSlot[] = [];
  private onChoose?: (id: number) => void;

  constructor() {
    super('prefab_embattle_coach_change', 'prefab_embattle_coach_change_node');
  }

  show(subCoaches: CoachRecord[], group: CoachSlot[], onChoose: (id: number) => void): void {
    this.present((ui, isFirst) => {
      this.coaches = sortCoaches(subCoaches, group);
      this.group = group;
      this.onChoose = onChoose;
      setShown(ui.find('table_view/label_none'), subCoaches.length === 0);
      this.table.reload(subCoaches.length);
      if (isFirst) triggerGuide(Events.Event_Guide_Trigger_EnterCoachGroup_change);
    });
  }

  protected init(ui: Node, cell: Prefab): void {
    this.setLayer(ui, LayerName.Dialog);
    this.table = ui.find('table_view')!.get(TableView2)!;
    this.table.init(0, cell, (row, index) => this.fillRow(row, this.coaches[index]));
  }

  private fillRow(row: Node, coach?: CoachRecord): void {
    row.active = !!coach;
    if (!coach) return;
    this.setSpriteFrame(row.find('sprite_bg'), `role/bg/sprite_quality_${coach.quality}`, GameModule.Common);
    this.setSpriteFrame(row.find('sprite_tag'), coachTagPath(coach), GameModule.CoachCommon);
    showCoachHalf(this, row.find('sprite_role'), coach.pic);
    this.setLabel(row.find('label_lv'), getText('text00010', coach.lv));
    this.setLabel(row.find('label_contry'), CoachConst.getHome(coach.country) ?? '');
    this.setLabel(row.find('label_style'), CoachConst.getStyle(coach.style) ?? '');
    this.setLabel(row.find('label_name'), coach.name);
    showStars(row.find('stars'), 'sprite_star', coach.star);

    const seat = seatOf(this.group, coach);
    for (const part of ['sprite_mask', 'label_mask']) setShown(row.find(part), seat >= 0);
    this.setLabel(row.find('label_mask'), getText(seat === 0 ? 'text00656' : 'text00657'));
    this.onClick(row, () => this.onChoose?.(coach.id));
  }
}
