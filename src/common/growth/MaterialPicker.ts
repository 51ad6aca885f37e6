/*
 * Lets the player choose materials for one cost slot. The choice itself lives in a
 * `MaterialChoice` that the opener hands in, so it outlasts the dialog. A tap is judged by the
 * entry's state, may pass through `confirm`, and then goes through `change`, which alters the
 * choice, redraws the list and calls `onChange`.
 */
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { GameManager } from '../../model/GameManager';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { GameModule } from '../../names/GameModule';
import { CardState } from '../../names/squad/member';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { type CellPrefab, commonCells, RecordList } from '../screen/RecordList';
import { WindowDialog } from '../screen/WindowDialog';
import { askThen } from '../tips/askThen';
import { toast } from '../tips/toast';
import type { Material, MaterialChoice } from './MaterialChoice';

/** The view of a `materialWindow`: every tap changes the choice for one slot at once. Call `offer` in `onOpen`. */
export abstract class MaterialPicker<Info extends PlayerRecord> extends WindowDialog {
  /**
   * Set by `offer`, as is `list`; nothing else here works before that call.
   */
  private choice!: MaterialChoice<Info>;
  private slot = 0;
  private list!: RecordList<Material<Info>>;

  protected offer(choice: MaterialChoice<Info>, slot: number, cell: CellPrefab = commonCells.player): void {
    this.choice = choice;
    this.slot = slot;
    this.list = new RecordList(this, 'window/ItemList', cell, (node, entry) => {
      this.fillCell(node, entry);
      this.onClickNode(node, () => this.tap(entry));
    });
    // Only closes: each tap has already been written to the choice.
    this.onClickNode('window/btn_confirm', () => gcore.uiMgr.closeDialog(this));
    this.showEntries();
  }

  /** Shows the button that leads to the draws, once the tutorial is over. `leave` closes what lies below the picker. */
  protected offerRecruiting(leave: () => void): void {
    this.setShown('window/btn_zhaomu', GameManager.Instance.hasFinishGuide());
    this.onClickNode('window/btn_zhaomu', () => {
      void gcore.uiMgr.openPanel('prefab_drop', GameModule.Drop);
      gcore.uiMgr.closeDialog(this);
      leave();
    });
  }

  protected showEntries(): void {
    const { choice, slot } = this;
    this.list.show(choice.getTargetShowInfo(slot));
    // With one of two chosen, the label gets 1 and 2. A slot without a listed need counts as
    // needing 0.
    const counts = [choice.getTargetCostSelectedNum(slot), choice.needs[slot] ?? 0];
    this.setLabel('window/label_count', getText('text00217', ...counts));
  }

  protected fillCell(card: Node, { info, state }: Material<Info>): void {
    CardFactory.Instance.setCommonRoleCard(card, info, true, true);
    setShown(card.find('mask'), state !== CardState.empty);
    CardFactory.Instance.setCardState(card.find('stateNode')!, state);
  }

  /** May ask the player before something is chosen. */
  protected confirm(_entry: Material<Info>, agree: () => void): void {
    agree();
  }

  /** The choice has changed. */
  protected onChange(): void {}

  private tap(entry: Material<Info>): void {
    const { choice, slot } = this;
    if (entry.state === CardState.hasOn) return toast('text00501');
    if (entry.state === CardState.appoint) return this.askToDismiss(entry);
    // A chosen entry carries its slot's index as its state, so in the picker for slot 1 an entry
    // with state 1 is freed again.
    if (entry.state === slot) return this.change(() => choice.free(entry));
    if (entry.state !== CardState.empty) return;
    if (!choice.hasRoom(slot)) return toast('text00502');
    // `confirm` may agree much later, so `choose` tests state and room once more.
    this.confirm(entry, () => this.change(() => choice.choose(entry, slot)));
  }

  private change(act: () => void): void {
    // An agreement that arrives after the picker has closed changes nothing.
    if (this.markClose) return;
    act();
    this.showEntries();
    this.onChange();
  }

  private askToDismiss(entry: Material<Info>): void {
    // Runs on the server's answer. The record and the choice are updated even if the picker has
    // closed meanwhile; only the redraw and the new tap are skipped.
    const dismissed = () => {
      entry.info.appointType = 0;
      this.choice.free(entry);
      if (this.markClose) return;
      this.showEntries();
      // The entry is empty now, so this second tap goes on to choose it, provided the slot has
      // room.
      this.tap(entry);
    };
    const dismiss = () => Network.Instance.send(Actions.OffAppointMember, dismissed, entry.info.appointType!, entry.id);
    askThen(getText('text01231'), dismiss);
  }
}
