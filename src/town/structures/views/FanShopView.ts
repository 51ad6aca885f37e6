/*
 * Fits the fan shop to its record and plays the collecting of its bubble. With each record
 * `setView` arranges the shop, or hides its parts in the second town, and then lets the base fill
 * `rewardInfo` and the bubble. Collecting sends a request whose callback empties `rewardInfo`,
 * rests the trigger and counts the lines down.
 */
import { NumberUtil } from '../../../core/util/NumberUtil';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { PointData } from '../../../engine/pixi';
import { GameConst } from '../../../model/const/GameConst';
import { finishGuideAction } from '../../../model/guideEvents';
import { BrazilTask } from '../../../names/town';
import { Actions, Network } from '../../../net/Network';
import { isBrazil } from '../../city/CityConst';
import { isTaskDone } from '../../street/taskProgress';
import { amountText, bubbleSteps, flyToUser, restTrigger } from '../rewardFlight';
import { RewardBubbleView } from './RewardBubbleView';

/** The main tasks in which the shop is built, in each town. */
const BUILT_BY = { firstTown: 1005, brazil: BrazilTask.chinatown };
const SPEAKER_SECONDS = 1.5;
const FAN_COUNT_AT: Partial<Record<number, PointData>> = {
  1: { x: 592, y: 271 },
  2: { x: 278, y: 317 },
  3: { x: 260, y: 305 },
};

/** The fan shop: its count of fans, its loudspeaker, the way to the draw, and what the fans have left. */
export class FanShopView extends RewardBubbleView {
  override setView(): void {
    if (isBrazil())
      for (const part of ['lvUp', 'fanIntro', 'collider_drop', 'buildingCollider', 'speaker'])
        setShown(this.ui.find(part), false);
    else this.showShop();
    // The base ends in `setReward`, which is the override below, so the rule for the second town's
    // bubble holds after each record.
    super.setView();
  }

  override setReward(): void {
    super.setReward();
    // Comes after the base, which sets the bubble's state from the rewards alone.
    if (isBrazil() && !isTaskDone(BUILT_BY.brazil)) this.rewardNode.active = false;
  }

  getFanShopReward(): void {
    const collected = this.structure.town.whileThere(() => this.rewardAnims());
    if (this.canGetReward) Network.Instance.send(Actions.GetFanShopReward, collected);
  }

  playSpeaker(): void {
    const speaker = this.ui.find('speaker');
    // A hidden speaker, as at level 2, plays nothing and finishes no guide action.
    if (!speaker?.active) return;
    const skeleton = speaker.get(Skeleton)!;
    skeleton.play('idle2', true);
    this.structure.town.delay(() => {
      skeleton.play('idle1', true);
      finishGuideAction(GameConst.MainView_Func_PlaySpeaker_Finish);
    }, SPEAKER_SECONDS);
  }

  private showShop(): void {
    const { ui } = this;
    const { level, fanNum } = this.structure.info;
    const fanIntro = ui.find('fanIntro')!;
    setShown(ui.find('collider_drop'), level === 1 && !ui.find('lvUp')!.active);
    setShown(ui.find('speaker'), level === 1);
    ui.active = isTaskDone(BUILT_BY.firstTown);
    setLabel(fanIntro.find('label_fanNum'), NumberUtil.formatNumberFont1(fanNum ?? 0));
    // Levels without an entry, such as 4, leave the count where it is.
    fanIntro.position = FAN_COUNT_AT[level] ?? fanIntro.position;
  }

  private rewardAnims(): void {
    const { town, configInfo } = this.structure;
    const { rewardNode, lines } = this;
    const rewards = this.rewardInfo.slice(0, lines.length);
    const leading = rewards.find(({ num }) => num > 0);
    // Emptied before the flight: the animation works on the copy made by `slice`, and another tap
    // finds nothing to collect.
    this.rewardInfo = [];
    restTrigger(town, rewardNode.find('collider_fanShopReward')!);
    setShown(rewardNode.find('maxNum'), false);
    for (const [i, reward] of rewards.entries())
      flyToUser(town, configInfo.rewardPos ?? configInfo.pos, reward.pic, bubbleSteps(reward.num), left => {
        setRichText(lines[i], amountText(reward, left));
        // The first reward above zero decides when the bubble goes. An amount of 20 leaves 18, 14,
        // 9, 5, 2 and then 0, so the bubble closes after 0.6 seconds.
        if (reward === leading && left === 0) rewardNode.active = false;
      });
  }
}
