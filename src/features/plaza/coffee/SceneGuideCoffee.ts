import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { TopRes } from '../../../names/screens/topBar';
import { CityPlayerAnim } from '../../../names/town';
import type { BubbleSize } from '../scene/ScenePlayerDialog';
import type { CoffeeField } from './CoffeeField';

const SMALL: BubbleSize = [180, 70];
const LARGE: BubbleSize = [250, 110];

/** The first visit to the coffee house: the user thinks aloud before his order, and before his first sip. */
export class SceneGuideCoffee {
  constructor(private readonly field: CoffeeField) {}

  async start(): Promise<void> {
    const { field } = this;
    field.showFullScreenMask();
    await field.wait(1);
    field.user.playAnim(CityPlayerAnim.user_yiwen_idle, true);
    field.user.face(false);
    await this.say('text01534', SMALL);
    field.hideMask();
    field.user.idle();
    field.buildings.getBuilding('order')?.showRange();
  }

  /** The drink stands on the table. */
  async excute(): Promise<void> {
    this.field.user.playAnim(CityPlayerAnim.kaixin_idle, true);
    await this.say('text01535', LARGE);
    await this.say('text01536', SMALL);
    gcore.uiMgr.topUI?.res.showBtn(TopRes.diam);
    this.field.hideMask();
  }

  private async say(line: string, size: BubbleSize): Promise<void> {
    const { user } = this.field;
    user.bubble.speak(getText(line), undefined, size);
    await this.field.nextTap();
    user.endTalk();
  }
}
