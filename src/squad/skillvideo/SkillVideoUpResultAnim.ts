import { playResultHead, playStep, SHARE_DELAY, showStepStars, slideIn } from '../../common/growth/resultMotion';
import { showVideoCard } from '../../common/growth/SkillVideoItemCompt';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { offerShare, SDKShareType } from '../../common/share/SDKShareCompt';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import type { VideoRecord, VideoStep } from '../../model/records/squad/VideoRecord';

const DEAF_SECONDS = 1;
const SLIDE = 0.15;

/** A video has been activated, or has gained a star. It comes through the popup queue. */
export class SkillVideoUpResultAnim extends WindowDialog {
  declare args: [result: VideoStep, before: VideoRecord, isActivation: boolean];
  protected override readonly settings = { closers: [], isPopup: true };

  protected onOpen(): void {
    const [{ before, after, newHandbook }, video, isActivation] = this.args;
    const card = showVideoCard(this.getNode('top')!, video);
    this.setLabel('top/label_name', video.skillName);
    this.setLabel('curInfo/txt', getText(isActivation ? 'text00949' : 'text00954'));
    this.setRichText(
      'curInfo/rtxt_intro1',
      getText('text00014', isActivation ? after.afterSkillIntro : before.beforeSkillIntro),
    );
    playResultHead(this, this.getNode(isActivation ? 'title/act' : 'title/star'), card);
    slideIn(this, this.getNode('curInfo'), { y: -610 }, SLIDE);
    if (!isActivation) this.showStep(before.star, after.afterSkillIntro);
    this.delayTask(() => offerShare(this.node, SDKShareType.SkillVideoUpStar, !!newHandbook), SHARE_DELAY);
    this.delayTask(() => this.closeOn('mask'), DEAF_SECONDS);
  }

  private showStep(oldStar: number, intro: string): void {
    const [stars, next] = [this.getNode('starInfo')!, this.getNode('nextInfo')!];
    stars.active = true;
    next.active = true;
    showStepStars(stars.find('preStars')!, oldStar);
    showStepStars(stars.find('nextStars')!, oldStar + 1);
    playStep(this, stars, 'preStars', 'nextStars');
    this.setRichText(next.find('rtxt_intro1'), getText('text00014', intro));
    slideIn(this, next, { y: -537 }, SLIDE);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'skillvideo:prefab_skillVideoUpResult': SkillVideoUpResultAnim['args'];
  }
}
registerComponent('SkillVideoUpResultAnim', SkillVideoUpResultAnim);
