import { commonCells, RecordList } from '../../../common/screen/RecordList';
import { toast } from '../../../common/tips/toast';
import { CommonUtil } from '../../../common/ui/CommonUtil';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import type { BaseView } from '../../../core/view/BaseView';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { AvatarItem } from '../../../model/records/LookRecords';
import { User } from '../../../model/User';
import { DropTypes } from '../../../names/DropTypes';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import type { ManagerFigure } from '../ManagerFigure';
import { type AppearanceTab, changeFor, type Entry, isWorn, listOf, TABS } from './avatarLists';
import { showMarks, showTimeLeft } from './marks';

const HOLD_SECONDS = 0.3;
const TAKE_OFF_CARD = { dropType: DropTypes.Gold, pic: 'ban', quality: 1 };

/** The wardrobe: a tap puts a part on, and a finger that stays shows what it is. */
export class AppearanceView {
  private contentState = TABS[0];
  private items: AvatarItem[] = [];
  private readonly tabs: Node;
  private readonly cards: RecordList<Entry>;
  private holdTask = 0;
  private wasHeld = false;

  constructor(
    private readonly view: BaseView,
    private readonly figure: ManagerFigure,
  ) {
    this.tabs = view.getNode('board/appearance/tabs')!;
    this.cards = new RecordList(view, 'board/appearance/cardList', commonCells.card, (card, entry) =>
      this.updateTableCard(card, entry),
    );
    for (const tab of TABS) CommonUtil.onClick(this.tabs.find(tab.button), () => this.setTabState(tab));
    this.updateInfo(() => this.setTabState(this.contentState));
  }

  private updateInfo(then: () => void): void {
    Network.Instance.send(
      Actions.AvatarGetInfo,
      this.view.whileOpen(({ data }) => {
        this.items = data.data.list;
        then();
        if (this.items.some(({ isNew }) => isNew)) return;
        User.Instance.removeTipsMap('avatar');
      }),
    );
  }

  private setTabState(chosen: AppearanceTab): void {
    this.contentState = chosen;
    CommonUtil.showClickState(this.tabs, this.tabs.find(chosen.button));
    this.cards.showFromStart(listOf(chosen, this.items, User.Instance));
    for (const tab of TABS) {
      const hasNew = this.items.some(({ type, isNew }) => isNew && type === tab.type);
      setShown(this.tabs.find(`${tab.button}/redTip`), hasNew && tab !== chosen);
    }
  }

  private updateTableCard(card: Node, entry: Entry): void {
    const isOn = isWorn(this.contentState, entry, User.Instance);
    const isOwned = entry?.unlock ?? true;
    CardFactory.Instance.setCard(
      card,
      entry ? { ...entry, dropType: DropTypes.avatar } : TAKE_OFF_CARD,
      null,
      undefined,
      false,
    );
    showMarks(card, { isOwned, isWorn: isOn, isNew: entry?.isNew ?? false });
    showTimeLeft(card, isOwned ? entry?.cd : 0);
    setShown(card.find('sprite_trial'), isOwned && Boolean(entry?.cd && entry.trial));
    setShown(card.find('mask'), isOn || !isOwned);
    this.setTouch(card, entry);
  }

  private setTouch(card: Node, entry: Entry): void {
    const hold = () => {
      this.wasHeld = true;
      this.figure.showAvatarDetail(entry?.intro);
    };
    const press = () => {
      this.wasHeld = false;
      this.holdTask = this.view.delayTask(hold, HOLD_SECONDS);
    };
    const lift = () => {
      core.scheduler.removeTask(this.holdTask);
      this.figure.hideAvatarDetail();
    };
    card.offOwner(this);
    card.on('touchStart', press, this);
    card.on('touchEnd', lift, this);
    card.on('touchCancel', lift, this);
    CommonUtil.onClick(card, () => this.wasHeld || this.clickCard(entry));
  }

  private clickCard(entry: Entry): void {
    const user = User.Instance;
    if (entry && !entry.unlock) {
      if (entry.unlockCondition) gcore.uiMgr.toast(entry.unlockCondition);
    } else if (entry?.isNew) this.markSeen(entry);
    else if (!isWorn(this.contentState, entry, user))
      user.changeAvatar(() => this.refresh(), changeFor(this.contentState, entry, user));
  }

  private markSeen(item: AvatarItem): void {
    const seen = () => {
      item.isNew = false;
      toast('text01051');
      this.refresh();
    };
    Network.Instance.send(Actions.AvatarClear, seen, item.id);
  }

  /** The cards keep their places until another tab is chosen. */
  private refresh(): void {
    if (this.view.markClose) return;
    this.figure.updatePlayer();
    this.updateInfo(() => this.cards.show(this.cards.records));
  }
}
