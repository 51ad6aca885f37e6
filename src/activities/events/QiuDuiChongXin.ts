import { fillStateCard } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { payForRewards } from '../../common/shop/buyPack';
import { isSoldOut } from '../../common/shop/offer';
import { showMoneyPrice } from '../../common/shop/prices';
import { setLabel, setPressable, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { popType } from '../../names/screens/popups';
import { TaskState } from '../../names/TaskState';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { scrollToOpenLine } from '../frame/rows';
import { onHeader } from '../frame/timeLine';
import { showLineLengths } from '../frame/tracks/trackLine';
import { starLine } from './bars';
import type { StarLadderInfo, StarRung } from './records';

const RungLock = { locked: 1, claimed: 3 };

/** A ladder of the team's stars: each rung has a reward, and opens a pack. */
export class QiuDuiChongXin extends ActivityWindow<StarLadderInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.QiuDuiChongXin,
    opening: 'dialogFirst',
    claimOrder: 'fetchFirst',
    time: onHeader('text00218', { fromList: true }),
  };
  private rungs!: RecordList<StarRung>;

  protected onOpen(): void {
    this.rungs = new RecordList(this, 'window/tableview', 'prefab_lineNode', (row, rung, index) => {
      this.fillRung(row, rung, index);
      this.fillPack(row, rung);
    });
  }

  protected draw({ orderList }: StarLadderInfo): void {
    this.rungs.show(orderList);
    scrollToOpenLine(this.rungs, ({ lock }) => lock !== RungLock.claimed);
  }

  private fillRung(row: Node, { star, lock, baseReward }: StarRung, index: number): void {
    const stars = this.rungs.records.map(rung => rung.star);
    const earned = lock === RungLock.claimed ? TaskState.claimed : TaskState.done;
    setLabel(row.find('icon/txt_lv'), star);
    showLineLengths(row, starLine(stars, index, this.info?.totalStar ?? 0), index < stars.length - 1);
    fillStateCard(row.find('reward/item1')!, baseReward[0], lock === RungLock.locked ? 'locked' : earned, () =>
      this.claim(),
    );
  }

  private fillPack(row: Node, rung: StarRung): void {
    const [isLocked, isGone] = [rung.lock === RungLock.locked, isSoldOut(rung)];
    const opened = isGone ? TaskState.claimed : TaskState.running;
    const button = row.find('btn_buy');
    for (const [i, card] of row.find('gift')!.children.entries())
      fillStateCard(card, rung.packReward[i], isLocked ? 'locked' : opened);
    showMoneyPrice(button?.find('label_btn'), rung.cost, rung.payInfo);
    setPressable(button, !isLocked);
    setShown(button, !isGone);
    setShown(row.find('lb_use'), isGone);
    this.onClickNode(button, () => payForRewards(rung.payInfo, { queue: popType.payReward, onClosed: this.refresh }));
  }
}

registerComponent('QiuDuiChongXin', QiuDuiChongXin);
