/*
 * Turns the `fanReward` of a record into a bubble: `setView` stores the list, `setReward` draws
 * the bubble from the stored list, and `textOf` words each line. Subclasses can change the
 * wording, or empty `rewardInfo` once it is collected.
 */
import { CommonUtil } from '../../../common/ui/CommonUtil';
import { setRichText, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import { amountText } from '../rewardFlight';
import type { Structure, TypeView } from './TypeView';

const HEIGHT = { oneLine: 100, twoLines: 140 };
const FULL = 1;

/** A structure with a bubble of up to two things that wait there. */
export class RewardBubbleView implements TypeView {
  readonly ui: Node;
  protected readonly rewardNode: Node;
  protected readonly lines: Node[];
  protected rewardInfo: RewardRecord[] = [];

  constructor(protected readonly structure: Structure) {
    this.ui = structure.ui;
    this.rewardNode = this.ui.find('reward')!;
    // The order counts: the first line shows the first reward, the second line the second, and
    // further rewards get no line.
    this.lines = ['txt1', 'txt2'].map(name => this.rewardNode.find(`txtNode/${name}`)!);
  }

  protected get canGetReward(): boolean {
    return CommonUtil.hasRewardNum(this.rewardInfo);
  }

  setView(): void {
    this.rewardInfo = this.structure.info.fanReward ?? [];
    this.setReward();
  }

  setReward(): void {
    const { rewardNode, lines } = this;
    rewardNode.active = this.canGetReward;
    setShown(rewardNode.find('maxNum'), this.structure.info.fanFullState === FULL);
    for (const [i, line] of lines.entries()) {
      const reward = this.rewardInfo[i];
      // With amounts of 5 and 0 the first line shows, the second is hidden and the height below
      // becomes 100.
      line.active = reward !== undefined && reward.num > 0;
      if (line.active) setRichText(line, this.textOf(reward));
    }
    rewardNode.height = lines.every(line => line.active) ? HEIGHT.twoLines : HEIGHT.oneLine;
  }

  protected textOf(reward: RewardRecord): string {
    return amountText(reward, reward.num);
  }
}
