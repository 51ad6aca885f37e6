import { RewardBubbleView } from './RewardBubbleView';

/** The barbecue stand, whose income begins when it is built. */
export class BarbecueView extends RewardBubbleView {
  resumeNormal(): void {
    this.structure.town.cityUI.showBarbecueProgress();
  }
}
