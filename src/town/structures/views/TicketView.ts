/*
 * Keeps the waiting amount in `rewardNum`, apart from the record, so that it can be cleared at
 * once while the bubble still counts down. `setView` fills it, `collect` sends the request, and
 * `show` draws whatever amount it is given.
 */
import { setRichText } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { Actions, Network } from '../../../net/Network';
import { amountText, bubbleSteps, flyToUser, restTrigger } from '../rewardFlight';
import type { Structure, TypeView } from './TypeView';

/** The ticket office with the bubble of its takings. */
export class TicketView implements TypeView {
  private rewardNum = 0;

  constructor(private readonly office: Structure) {}

  setView(): void {
    this.rewardNum = this.office.info.homeReward?.[0]?.num ?? 0;
    this.show(this.rewardNum);
  }

  collect(trigger: Node): void {
    const { town, info, configInfo } = this.office;
    const collected = () => {
      // Worked out before `rewardNum` is cleared, since 0 would give no steps. An amount of 3
      // shows 2, 1 and 0, and 0 hides the bubble.
      const steps = bubbleSteps(this.rewardNum);
      this.rewardNum = 0;
      restTrigger(town, trigger);
      flyToUser(town, configInfo.rewardPos ?? configInfo.pos, info.homeReward![0].pic, steps, left => this.show(left));
    };
    if (this.rewardNum > 0) Network.Instance.send(Actions.GetTicketReward, town.whileThere(collected));
  }

  private show(amount: number): void {
    const { ui, info, isRevealed } = this.office;
    const [reward] = info.homeReward ?? [];
    const bubble = ui.find('reward')!;
    bubble.active = isRevealed && amount > 0;
    if (reward) setRichText(bubble.find('rewardTxt'), amountText(reward, amount));
  }
}
