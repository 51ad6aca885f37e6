import { RewardBubbleView } from './RewardBubbleView';

/** The video hall, whose income begins when it is built. */
export class VideoView extends RewardBubbleView {
  resumeNormal(): void {
    this.structure.town.cityUI.showVideoProgress();
  }
}
