import { TipManager } from '../../common/tips/TipManager';
import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { triggerStep } from '../../model/guideEvents';
import type { SubstituteEntry } from '../../model/records/squad/FormationRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { teamBattleIsGuest } from './bars/pairPanel';
import { EmbattleChangeFormation } from './dialogs/EmbattleChangeFormation';
import { EmbattleChangeView } from './dialogs/EmbattleChangeView';
import { EmbattleCoachGroup } from './dialogs/EmbattleCoachGroup';
import type { EmbattleView } from './EmbattleView';
import type { Move } from './LineupModel';
import { showPowerRise } from './parts';
import type { EmbattleNode } from './pitch/EmbattleNode';
import { type Exchange, exchangesBetween, gainsByExchange } from './rules';

/** The ways in which the user changes a line-up, with the dialogs that they need. Each is made on first use. */
export class LineupChanges {
  private substitutes?: EmbattleChangeView;
  private formations?: EmbattleChangeFormation;
  private coachGroup?: EmbattleCoachGroup;

  constructor(private readonly editor: EmbattleView) {}

  /** Moves players. The slots stay, and show who is in them now. */
  sendChange(moves: Move[], done?: () => void): void {
    const { editor } = this;
    const show = () => {
      editor.pitch.showPlayers();
      editor.bars.showChange();
      done?.();
    };
    editor.model.sendChange(moves, editor.whileOpen(show));
  }

  /** Lists who could take a slot. */
  showChangeView(slot: EmbattleNode): void {
    const { editor } = this;
    const show = editor.whileOpen((subMember: SubstituteEntry[]) => {
      this.substitutes ??= new EmbattleChangeView(editor.model.request.parent);
      this.substitutes.show(subMember, slot.line, slot.data, candidate => this.change(slot, candidate));
    });
    editor.model.getSubMembers(slot, show);
  }

  fillBest(): void {
    const { model, show } = this.editor;
    const before = model.own.members;
    triggerStep(Events.Event_Guide_Trigger_Embattle_ClickOnekey);
    model.fillBest(
      this.editor.whileOpen(() => {
        show();
        showPowerRise();
        this.offer(exchangesBetween(before, model.own.members));
      }),
    );
  }

  openFormations(): void {
    if (this.editor.model.isTeamBattle) return toast('text00668');
    this.formations ??= new EmbattleChangeFormation(this.editor);
    this.formations.showUI();
    this.editor.bars.menu.hideFormationTip();
  }

  openCoachGroup(): void {
    const { editor } = this;
    const { type, pair } = editor.model;
    if (type === 'middlerest') return toast('text00665');
    if (type === 'redcard') return toast('text00666');
    if (teamBattleIsGuest(pair)) return toast('text00667');
    if (!User.Instance.isFuncOpen(FuncId.CoachGroup)) return TipManager.Instance.openTips(FuncId.CoachGroup);
    this.coachGroup ??= new EmbattleCoachGroup(() => editor.refreshUI());
    this.coachGroup.open();
  }

  destroy(): void {
    for (const dialog of [this.substitutes, this.formations, this.coachGroup]) dialog?.destroy();
  }

  private change(slot: EmbattleNode, candidate: SubstituteEntry): void {
    const { model } = this.editor;
    const outgoing = slot.data;
    this.sendChange([[candidate.playerMemberId, slot]], () => {
      showPowerRise();
      this.substitutes?.close();
      if (model.isInMatch) this.editor.refreshUI();
      else if (model.type === 'normal' && outgoing?.type === candidate.type && gainsByExchange(outgoing, candidate))
        this.offer([[outgoing.playerMemberId, candidate]]);
    });
  }

  /** One after the other, the last first. */
  private offer(exchanges: Exchange[]): void {
    const { editor } = this;
    const exchange = exchanges.pop();
    if (!exchange || !editor.model.offersExchange) return;
    void gcore.uiMgr.openUI(
      'prefab_embattle_exchangeMember',
      GameModule.Embattle,
      null,
      ...exchange,
      editor,
      editor.whileOpen(() => this.offer(exchanges)),
      editor.model.request.parent,
    );
  }
}
