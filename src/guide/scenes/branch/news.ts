import { ActivityManager } from '../../../common/activity/ActivityManager';
import { gcore } from '../../../core/gcore';
import { ActivityId } from '../../../names/activities/ActivityId';
import { GameModule } from '../../../names/GameModule';
import { CityPlayerAnim as Anim, StructureType } from '../../../names/town';
import { Actions } from '../../../net/Network';
import { speakerBubble } from '../speakerBubble';
import type { BranchScript } from './BranchScript';

const LOUDSPEAKER_X = 1950;
const BACK_BONE = 'root/bone/kudang/qugan/hold_back';

/** The team needs more than one coach. Both keep their last pose, the user until he moves. */
export const coachBranch: BranchScript = async (scene, coach) => {
  const { user } = scene;
  scene.pose(user, Anim.nanshou);
  await scene.say(user, 'text01426');
  scene.pose(coach, Anim.jianxiao);
  scene.pose(user, Anim.user_yiwen_idle);
  await scene.say(coach, 'text01800');
  user.setIdleAnim(Anim.idle);
};

/** The coach has found something special. */
export const CityFHLXGuide: BranchScript = async (scene, coach) => {
  const { user } = scene;
  const hand = coach.node.find('hold_hand')!;
  coach.look.attach(BACK_BONE, hand);
  hand.active = true;
  scene.put(user, [-455, 392]);
  scene.put(coach, [-150, 386], 'left').idle();
  await scene.pan(-400);
  await scene.walk(coach, [-300, 386], 1);

  for (const line of ['text01427', 'text01428']) await scene.say(coach, line);
  await scene.say(user, 'text01429');
  for (const line of ['text01430', 'text01431', 'text01432', 'text01433']) await scene.say(coach, line);
  hand.active = false;
  await scene.panBack();
  if (ActivityManager.Instance.getActivity(ActivityId.YiYuanTeHui))
    void gcore.uiMgr.openUI('prefab_yyth', GameModule.Activity_YiYuanTeHui);
  coach.guideFollow();
};

/** A stranger brings a challenge that lasts only a while. */
export const CityXianshiGuide: BranchScript = async (scene, coach) => {
  const { town, user } = scene;
  const list = await scene.ask(Actions.ActivityGetList);
  if (list?.activities?.some(({ id }) => Number(id) === ActivityId.timedChallenge)) {
    scene.put(user, [1500, 250], 'left');
    scene.put(coach, [1300, 300]).idle();
    gcore.uiMgr.hideTopAround();
    await scene.pan(LOUDSPEAKER_X);
    town.cityBuildingStructure.getBuilding(StructureType.fanShop)?.fanShopView?.playSpeaker();
    await speakerBubble(scene, 'text01840', 3.5);
    await scene.pan(1350, 0.5);

    const visitor = scene.put(await scene.npc('tavrel'), [700, 60]);
    visitor.closeCollider();
    await scene.walk(visitor, [1357, 151], 1);
    await scene.say(visitor, 'text01835', Anim.jianxiao);
    for (const line of ['text01836', 'text01837']) await scene.say(user, line, Anim.nanshou);
    await scene.say(coach, 'text01838');
    await scene.say(visitor, 'text01839', Anim.cheer);

    await gcore.uiMgr.openUI('prefab_timedChallenge', GameModule.Activity_TimedChallenge);
    scene.remove(visitor);
    void scene.panBack();
    coach.guideFollow();
    gcore.uiMgr.showTopAround();
  }
  await scene.delay(0.5);
};
