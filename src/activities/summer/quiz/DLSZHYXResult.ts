import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { tween } from '../../../engine/motion/tween/Tween';
import { registerComponent } from '../../../engine/scene/registry';
import type { QuizInfo } from '../records';
import { accuracyOf, percentOf, showPoints } from './score';

const BAR = 585;
/** Seconds before a tap closes it. */
const READING = 1;

/** The day's result of the quiz. A full bar takes a second to fill, and each star lights as it is passed. */
export class DLSZHYXResult extends WindowDialog {
  declare args: [info: QuizInfo];

  protected onOpen(): void {
    const [info] = this.args;
    const { maxNum, correctNum } = info;
    const accuracy = accuracyOf(info);
    const filling = this.findComponent('progress/bar/sprite_progress', Sprite)!;
    this.delayTask(() => this.closeOn('sprite_mask'), READING);
    for (const [index, tier] of info.process.entries()) this.showStar(index, tier, accuracy);
    this.addTween(
      tween(filling)
        .to(accuracy, { fillRange: accuracy })
        .call(() => this.setShown('result', true))
        .start(),
    );
    this.setLabel('result/label_accuracy', getText('text00013', percentOf(accuracy)));
    this.setLabel('result/label_counts', getText('text01903', maxNum, correctNum, maxNum - correctNum));
    showPoints(this.getNode('result')!, info);
  }

  private showStar(index: number, { accuracy, reward }: QuizInfo['process'][number], reached: number): void {
    const star = this.getNode(`progress/star${index + 1}`);
    if (!star) return;
    star.active = true;
    star.x = BAR * (accuracy - 0.5);
    setLabel(star.find('label_reward'), `x${reward}`);
    setLabel(star.find('label_accuracy'), getText('text00013', percentOf(accuracy)));
    this.delayTask(() => setShown(star.find('light'), accuracy <= reached), accuracy);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'activity-dls:zhyx/prefab_dls_zhyx_result': DLSZHYXResult['args'];
  }
}
registerComponent('DLSZHYXResult', DLSZHYXResult);
