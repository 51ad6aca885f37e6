import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { triggerGuide } from '../../../model/guideEvents';
import { Events } from '../../../names/Events';
import { CityPlayerAnim } from '../../../names/town';
import { UnionGuide } from './UnionGuide';

/** The first visit: a look along the whole street, and then the player's first float. */
export class UnionGuideEnter extends UnionGuide {
  protected async onStart(): Promise<void> {
    const { field } = this;
    const floatSent = new Promise(sent => core.message.on(Events.Event_SendHuache, sent, field));
    await this.bringIn({ id: '-100', skin: 'brolund', name: 'plaza.chairman' }, { x: 120, y: 100 });
    await this.showAround();
    field.hideMask();
    triggerGuide(Events.Event_Guide_Trigger_UnionHuache);

    await floatSent;
    gcore.uiMgr.closeAllDialog();
    field.showFullScreenMask();
    await this.focus(4200, 2);
    await this.field.wait(3);
    await this.backUser(1);
    this.finish();
    triggerGuide(Events.Event_Guide_Trigger_OutCoffee);
  }

  private async showAround(): Promise<void> {
    const { mentor, user } = this;
    await this.say(mentor, 'text01572');
    user.playAnim(CityPlayerAnim.jingya, true);
    await this.say(mentor, 'text01573');
    user.idle();
    for (const end of [4100, -4100]) {
      await this.focus(end, 4);
      await this.backUser(1);
    }
    await this.field.wait(0.5);
    void this.focus(-500, 1.5);
    await mentor.walkTo({ x: -500, y: 200 });
    await this.say(mentor, 'text01574');
    await this.field.wait(0.5);
    void this.backUser(1);
    await mentor.walkTo({ x: -130, y: 115 });
    triggerGuide(Events.Event_Guide_Trigger_OutCoffee);
    mentor.playAnim(CityPlayerAnim.jianxiao, true);
    await this.say(mentor, 'text01575', 'text01576');
  }
}
