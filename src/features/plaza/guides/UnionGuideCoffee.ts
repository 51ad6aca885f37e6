import { triggerGuide } from '../../../model/guideEvents';
import { Events } from '../../../names/Events';
import { CityPlayerAnim } from '../../../names/town';
import { enterCoffee } from '../scene/enterScenes';
import { UnionGuide } from './UnionGuide';

/** The way to the coffee house, and a few words after the first cup. */
export class UnionGuideCoffee extends UnionGuide {
  protected async onStart(): Promise<void> {
    const { field, user } = this;
    user.setPos({ x: 0, y: 50 });
    field.showFullScreenMask();
    await this.bringIn({ id: '-101', skin: 'folmet', name: 'plaza.barista' }, { x: 500, y: 100 });
    const { mentor } = this;
    await mentor.walkTo({ x: 120, y: 100 });
    await this.say(mentor, 'text01563');
    user.playAnim(CityPlayerAnim.user_yiwen_idle, true);
    await this.say(user, 'text01564');
    await this.say(mentor, 'text01565', 'text01566');

    void this.focus(2485, 3.5);
    void mentor.walkTo({ x: 2600, y: 130 }).then(() => mentor.face(false));
    await user.walkTo({ x: 2485, y: 100 });
    await this.say(mentor, 'text01567');
    await user.walkTo({ x: 2500, y: 200 });
    // Should the door stay shut, he can walk on.
    field.camera.resume();
    enterCoffee(field, true);
    field.hideMask();
  }

  override excute(): void {
    void this.sayGoodbye();
  }

  private async sayGoodbye(): Promise<void> {
    const { mentor, user } = this;
    await this.say(mentor, 'text01568');
    user.playAnim(CityPlayerAnim.kaixin_idle, true);
    await this.say(user, 'text01569');
    await this.say(mentor, 'text01570', 'text01571');
    await mentor.walkTo({ x: 2000, y: 130 });
    this.finish();
    triggerGuide(Events.Event_Guide_Trigger_OutCoffee);
  }
}
