import { showGranted } from '../../common/claim/claim';
import { fillStateCard } from '../../common/claim/fillSlots';
import { isSoldOut } from '../../common/shop/offer';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { SlotKind } from '../../names/activities/activity';
import { TopUILayout } from '../../names/screens/topBar';
import { TaskState } from '../../names/TaskState';
import { Actions, Network } from '../../net/Network';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import type { BoardSlot, DrawnSlot, FirecrackerInfo } from './records';

/** What both windows of the draw have in common. */
export const FIRECRACKER_DRAW: ActivitySettings = {
  id: ActivityId.CNYbianPao,
  opening: 'dialogFirst',
  closers: ['window/btn_close', 'window/btn_back'],
  layout: TopUILayout.CNYbianpao,
};

const BUTTON = 'window/btnUse';

const hasFreePack = ({ packList }: FirecrackerInfo) => packList.some(pack => pack.cost === 0 && !isSoldOut(pack));

const isAllDrawn = (info: FirecrackerInfo) => info.exploreTimes >= info.maxExploreTimes;

function canDraw(info: FirecrackerInfo): boolean {
  const [price] = info.costItem;
  return !!price && price.currNum >= price.num && !isAllDrawn(info);
}

/** The draw without repetition. A subclass says where the slots lie, and shows the way to the one that is won. */
export abstract class FirecrackerWindow extends ActivityWindow<FirecrackerInfo> {
  protected abstract readonly packs: { button: string; prefab: string };
  /** The button is grey once all is drawn; else the server refuses. */
  protected abstract readonly locksInTheEnd: boolean;
  /** What was drawn is being shown. */
  private isRunning = false;

  /** For the windows that it opens. */
  refreshView(done?: () => void): void {
    this.model.fetch(done);
  }

  protected onOpen(): void {
    this.onClickNode(BUTTON, this.clickUse);
    this.onClickNode(this.packs.button, () => this.openChild(this.packs.prefab));
  }

  protected draw(info: FirecrackerInfo): void {
    const [price] = info.costItem;
    User.Instance.fireCracker = price?.currNum ?? 0;
    gcore.uiMgr.topUI?.res.updateNum();
    for (const slot of info.rewardList) this.fillBoardSlot(slot);
    setPressable(this.getNode(BUTTON), !this.locksInTheEnd || !isAllDrawn(info));
    for (const part of ['icon', 'txtCost']) this.setShown(`${BUTTON}/content/${part}`, !isAllDrawn(info));
    this.setLabel(`${BUTTON}/content/txtCost`, getText('text00303', price?.num));
    this.setLabel(`${BUTTON}/content/txt`, getText(isAllDrawn(info) ? 'text00317' : 'spring.drawOnce'));
    this.setShown(`${BUTTON}/redTip`, canDraw(info));
    this.setShown(`${this.packs.button}/redTip`, hasFreePack(info));
  }

  protected override hasTip(info: FirecrackerInfo): boolean {
    return canDraw(info) || hasFreePack(info);
  }

  protected openChild(prefab: string): void {
    void gcore.uiMgr.openUI(prefab, this.module, null, this);
  }

  protected abstract nodeOf(slot: Pick<BoardSlot, 'index' | 'type'>): Node | undefined;

  /** Nothing can be pressed until it calls `finish`. */
  protected abstract showDraw(won: DrawnSlot, finish: () => void): void;

  protected fillBoardSlot(slot: BoardSlot): void {
    const node = this.nodeOf(slot);
    if (!node) return;
    setShown(node.find('special'), slot.type === SlotKind.special);
    fillStateCard(node.find('card')!, slot.reward[0], slot.state ? TaskState.claimed : TaskState.running);
  }

  private clickUse(): void {
    if (!this.info || this.isRunning) return;
    const take = ({ data }: { data: unknown }) => {
      const won = data as DrawnSlot;
      if (this.markClose || this.isRunning) return showGranted(won.reward);
      this.isRunning = true;
      this.setShown('window/block', true);
      this.showDraw(won, () => this.finishLottery(won));
    };
    Network.Instance.send(Actions.ActivityGetReward, take, this.settings.id, '');
  }

  private finishLottery(won: DrawnSlot): void {
    this.isRunning = false;
    this.setShown('window/block', false);
    this.model.grant(won);
  }
}
