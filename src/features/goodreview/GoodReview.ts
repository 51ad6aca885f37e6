import { WindowDialog } from '../../common/screen/WindowDialog';
import { popMgr } from '../../core/view/popup/popMgr';
import { registerComponent } from '../../engine/scene/registry';
import { ReviewAnswer } from '../../names/hosts/ReviewAnswer';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';

/** Asks the player to rate the game in its store. */
export class GoodReview extends WindowDialog {
  protected override readonly settings = { grows: true, closers: [] };

  protected onOpen(): void {
    this.onClickNode('window/btn_good', () => this.answer(ReviewAnswer.now));
    for (const button of ['window/btn_next', 'window/btn_close'])
      this.onClickNode(button, () => this.answer(ReviewAnswer.later));
  }

  protected override onLeave(): void {
    popMgr.Instance.closePopup();
  }

  private answer(answer: ReviewAnswer): void {
    Network.Instance.send(Actions.Like_mark, () => {}, answer);
    if (answer === ReviewAnswer.now) SdkManager.Instance.showGoodReview();
    this.handleClose();
  }
}

registerComponent('GoodReview', GoodReview);
