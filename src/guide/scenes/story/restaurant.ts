import { guideWidgets } from '../../../common/guide/guideWidgets';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { Events } from '../../../names/Events';
import { CityPlayerAnim as Anim, StructureType } from '../../../names/town';
import { Actions } from '../../../net/Network';
import type { CityPlayer } from '../../../town/figure/CityPlayer';
import { COACH } from '../../engine/stepParts';
import { addProp, awaitBuilder, raiseDust, type Site, unloadBricks } from '../building';
import type { Scene, Spot } from '../Scene';

const SITE: Site = {
  heap: [-2234, 350],
  dust: [
    [-2491, 315],
    [-2335, 433],
    [-2550, 543],
    [-2320, 669],
    [-2109, 546],
    [-2149, 322],
    [-1958, 652],
    [-1944, 393],
  ],
};
const PLOT = '14';
/** The chopping board and the stove, before the cooks have taken them over. */
const KITCHEN = ['15', '16'];
/** The tours to the counter: one that is walked, and one with the camera. */
const Tour = { walked: 1, shown: 2 };
/** Who stands higher than this would be behind the counter. */
const KERB = { from: 250, to: 200 };

async function gather(scene: Scene): Promise<void> {
  const { x } = scene.user.node;
  const come = async (figure: Promise<CityPlayer>, from: Spot | null, to: Spot) => {
    const guest = await figure;
    if (from) scene.put(guest, from);
    guest.face(false);
    guest.closeCollider();
    await scene.walk(guest, to, 2);
    return guest;
  };
  void scene.pan(-2300);
  void come(scene.npc(COACH), [-1500, 110], [x + 40, 110]).then(coach => coach.guideFollow());
  void come(scene.cast('nubrik'), [-1500, 110], [-2010, 269]);
  void come(scene.cast('sevtan'), [-1590, 110], [-1934, 245]);
  void come(scene.npc('voridudi'), null, [-1861, 225]);
  void come(scene.npc('hesmar'), null, [-2063, 250]);
  const folmet = scene.put(await scene.cast('folmet'), [-2865, 200]);
  const pirwalt = scene.put(await scene.cast('pirwalt'), [-2865, 100]);
  scene.user.face(false);
  void scene.walk(folmet, [-2478, 200], 1.5);
  const arrival = scene.walk(pirwalt, [x - 100, 100], 1.5);
  scene.release();
  await arrival;
}

/** The user builds the restaurant, and everybody comes to see it. */
export async function StepGuide7(scene: Scene): Promise<void> {
  const { cityBuilding, cityBuildingStructure: structures } = scene.town;
  const restaurant = structures.getBuilding(StructureType.restaurant);
  if (restaurant?.info.level === 1) restaurant.hideStructure();
  scene.release();
  core.message.dispatchEvent(Events.Event_CityTask_showPointHand);
  await awaitBuilder(scene, PLOT);

  await unloadBricks(scene, SITE);
  for (const wall of ['wall2', 'wall3']) cityBuilding.destroyBuilding(wall);
  guideWidgets.circle.close();
  await raiseDust(scene, SITE);
  // Only now: the server's news of it would show it before it is built.
  if (restaurant?.info.level === 0) await scene.ask(Actions.StructureUpGrade, StructureType.restaurant);
  for (const key of KITCHEN) void addProp(scene, key);
  structures.event_updateStructure();
  restaurant?.showStructure();

  await gather(scene);
  cityBuilding.hideNeedChangedBuildings();
  await scene.panBack();
}

async function takeOver(scene: Scene, cook: CityPlayer, at: Spot, seconds: number, prop: string): Promise<void> {
  cook.closeCollider();
  await scene.walk(cook, at, seconds);
  scene.town.cityBuilding.destroyBuilding(prop);
  cook.playAnim(Anim.work_idle, true);
}

/** The cooks go to work, and the user fetches the first meal. */
export async function StepGuide8(scene: Scene): Promise<void> {
  const { town, user } = scene;
  scene.hold();
  for (const key of KITCHEN) void addProp(scene, key);
  const [coach, pirwalt, folmet] = await Promise.all([COACH, 'pirwalt', 'folmet'].map(skin => scene.npc(skin)));
  gcore.uiMgr.closeAllDialog();
  gcore.uiMgr.topNav?.clickShequ();
  await scene.say(coach, 'text01471', Anim.jianxiao);
  await scene.say(pirwalt, 'text01472');
  await scene.say(user, 'text01473', Anim.nanshou);
  await scene.say(coach, 'text01474');
  await scene.say(folmet, 'text01475');

  void takeOver(scene, pirwalt, [-2263, 296], 0.7, 'ornament_qiecai');
  await takeOver(scene, folmet, [-2350, 310], 0.5, 'ornament_chaocai');
  folmet.face(false);
  town.cityUI.showChaocaiProgress();
  void scene.pan(-2470);
  await scene.delay(3);
  await scene.panBack();
  await scene.say(user, 'text01476');

  const { task } = town.cityUI;
  coach.guideFollow();
  task?.setSpecialTaskId(Tour.walked);
  core.message.dispatchEvent(Events.Event_CityTask_AutoGuide);
  task?.setSpecialTaskId(Tour.shown);
  if (user.node.y > KERB.from) user.setPos({ x: user.node.x, y: KERB.to });
  scene.release();
  // A server that has refused to build it serves no meals.
  if (town.cityBuildingStructure.getBuilding(StructureType.restaurant)?.buildingNode.active)
    await scene.contact('get_exp');
  scene.hold();
  task?.revertSpecialTask();
  await scene.delay(1);
}
