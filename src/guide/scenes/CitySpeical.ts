import type { MainViewFuncRecord } from '../../common/guide/records';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { LayerName } from '../../core/view/Layer';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { CityLayer } from '../../town/city/CityConst';
import type { CityView } from '../../town/city/CityView';
import type { TownSpecial } from '../../town/townSlots';
import { rewardsShow } from '../engine/rewardsShow';
import { on } from '../engine/stepParts';
import { GuideManager } from '../main/GuideManager';
import { press } from '../main/steps';
import { SECOND_STAGE_STEP } from '../main/tables/closing';
import { coachBeside } from './coachBeside';
import { getRole1, getRole2 } from './recruits';
import { fixDoor, fixFanShop } from './repairs';
import { popBattle } from './rises';
import { Scene, type Script } from './Scene';
import { speakerBubble } from './speakerBubble';

const SHOTS = 5;
const LOOK_EVERY = 0.1;

/** The main guide's one-off scenes. Each tells the guide when it is over. */
export class CitySpeical implements TownSpecial {
  private isLookingForRise = false;

  constructor(private readonly town: CityView) {}

  play({ special }: MainViewFuncRecord): void {
    if (special === 'FootballEffect') void this.playFootBallEffect();
    if (special === 'openMission') void this.openMission();
    if (special === 'coachBeside') this.run(coachBeside, GameConst.Guide_ActionFinsh);
  }

  fixDoor(name: string): void {
    this.run(scene => fixDoor(scene, name), GameConst.MainView_Func_Finish_Door, name);
  }

  fixFanShop(): void {
    this.run(fixFanShop, GameConst.MainView_Func_Building_Contact_Finish, 'house1');
  }

  getRole1(): void {
    this.run(getRole1, GameConst.MainView_Func_GetRole_sevtan_nubrik_Finish);
  }

  getRole2(): void {
    void new Scene(this.town).play(getRole2, () => {
      finishGuideAction(GameConst.MainView_Func_GetRole_pirwalt_folmet_Finish);
      finishGuideAction(GameConst.MainView_Func_BattleUp_Show_Finish);
    });
  }

  speakerDialog(): void {
    this.run(scene => speakerBubble(scene, 'text01846', 1.5), GameConst.MainView_Func_PlaySpeaker_Dialog_Finish);
  }

  changeUserSpine(): void {
    this.town.user.reLoadAvatarSkin();
  }

  /** The line-up editor asks after every change: one look serves them all. */
  async popBattle(_event: null, member?: unknown): Promise<void> {
    if (this.isLookingForRise) return;
    this.isLookingForRise = true;
    await popBattle(new Scene(this.town), !!member);
    this.isLookingForRise = false;
    finishGuideAction(GameConst.MainView_Func_BattleUp_Show_Finish);
  }

  /** Shows how the figure is steered. */
  async showHand(): Promise<void> {
    const scene = new Scene(this.town);
    const node = (await scene.load('guide/prefab_common_guide_handAnim', GameModule.Common)).instantiate();
    const hand = node.find('hand')!.get(Skeleton)!;
    this.town.setLayer(node, LayerName.Guide);
    await scene.delay(0.5);
    hand.onComplete = () => node.destroy();
    hand.play('idle', false);
  }

  private run(script: Script, answer: string, arg?: unknown): void {
    void new Scene(this.town).play(script, () => finishGuideAction(answer, arg));
  }

  /** A ball bounces along the street. */
  private async playFootBallEffect(): Promise<void> {
    const { town } = this;
    const scene = new Scene(town);
    const effect = await scene.load('city/guide/prefab_city_guide_shoot_effect');
    await scene.delay(1.2);
    for (let k = 0; k < SHOTS; k++) {
      const shot = town.place(effect, CityLayer.mid_mid, { x: 1750 - 150 * k, y: 160.6 });
      town.delay(() => shot.destroy(), 0.8 + 0.1 * k);
      await scene.delay(0.1);
    }
  }

  /** Brings the chapter screen up from wherever the player is, once he has seen what his match has won. */
  private async openMission(): Promise<void> {
    const { uiMgr } = gcore;
    const scene = new Scene(this.town);
    // Never at once: the guide runs whatever step it has come to when this call ends.
    do await scene.delay(LOOK_EVERY);
    while (rewardsShow());
    const isThere = uiMgr.getCurPanel() === 'Mission';
    const entered = isThere ? {} : on(Events.Event_Guide_Trigger_Fuben_Enter);
    const step = press(getText('text18554'), GameConst.Guide_UI_TopNav_missionDetail2, entered);
    GuideManager.Instance.changeStepData(SECOND_STAGE_STEP, step);
    finishGuideAction(GameConst.GuideFunc_CitySpecial_openMission_Finish, null);
    if (isThere) return;
    await scene.delay(1);
    uiMgr.clearPanelStack();
    void uiMgr.openUI('prefab_mission', GameModule.Mission);
  }
}
