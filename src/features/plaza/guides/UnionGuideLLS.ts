import { triggerGuide } from '../../../model/guideEvents';
import { branchGuide } from '../../../model/guides';
import { Events } from '../../../names/Events';
import { branchGuideIds } from '../../../names/guide/branchGuideIds';
import { CityPlayerAnim } from '../../../names/town';
import { enterGuidedStage, enterStage } from '../scene/enterScenes';
import { UnionGuide } from './UnionGuide';

/** The way to the stage show: into the real one while it runs, else into one for the player alone. */
export class UnionGuideLLS extends UnionGuide {
  protected async onStart(): Promise<void> {
    const { field, user } = this;
    user.setPos({ x: 0, y: 50 });
    field.showFullScreenMask();
    await this.bringIn({ id: '-102', skin: 'brolund', name: 'plaza.chairman' }, { x: 500, y: 100 });
    const { mentor } = this;
    await mentor.walkTo({ x: -120, y: 100 });
    mentor.face(true);
    user.face(false);
    await this.say(mentor, 'text01577');
    user.playAnim(CityPlayerAnim.user_yiwen_idle, true);
    await this.say(user, 'text01578');
    await this.say(mentor, 'text01579');

    void this.focus(-3920, 4);
    void mentor.walkTo({ x: -4088, y: 130 }).then(() => mentor.face(true));
    await user.walkTo({ x: -3920, y: 100 });
    await this.say(mentor, 'text01580', 'text01581');
    triggerGuide(Events.Event_Guide_Trigger_FinishLLS1);
    await user.walkTo({ x: -3920, y: 200 });
    field.camera.resume();
    field.association.getData(field.whileThere(({ laurensOpen }) => this.goIn(laurensOpen === 1)));
    field.hideMask();
  }

  private goIn(isShowOn: boolean): void {
    if (!isShowOn) return enterGuidedStage(this.field, () => void this.sayGoodbye());
    this.finish();
    enterStage(this.field);
  }

  private async sayGoodbye(): Promise<void> {
    const { mentor } = this;
    await this.say(mentor, 'text01582');
    mentor.playAnim(CityPlayerAnim.jianxiao, true);
    await this.say(mentor, 'text01583');
    await mentor.walkTo({ x: -2500, y: 130 });
    this.finish();
    triggerGuide(Events.Event_Guide_Trigger_FinishLLS2);
    await this.field.wait(0.1);
    branchGuide.directFinishBranchGuide(branchGuideIds.guide_branch_lls_step2);
  }
}
