import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { Events } from '../../../names/Events';
import { CityPlayerAnim as Anim } from '../../../names/town';
import { Actions } from '../../../net/Network';
import { CityLayer } from '../../../town/city/CityConst';
import type { CityPlayer } from '../../../town/figure/CityPlayer';
import { COACH } from '../../engine/stepParts';
import type { Scene } from '../Scene';

/** The way to the overgrown ground. */
export async function StepGuide1(scene: Scene): Promise<void> {
  scene.town.cityUI.showRoadPoint({ x: -320, y: 337 }, 1.5);
  await scene.delay(0.2);
}

/** The ground is mown. */
export async function StepGuide4(scene: Scene): Promise<void> {
  scene.hold();
  scene.put(scene.user, [-48, 82]);
  scene.pose(scene.user, Anim.kaixin_idle);
  await scene.say(scene.user, 'text01465');
  await scene.say(await scene.npc(COACH), 'text01466');
}

/** The scout's gift, without the scout. */
export async function StepGuide5(scene: Scene): Promise<void> {
  gcore.uiMgr.showDropReward((await scene.ask(Actions.GetguideExploreReward))?.reward);
}

async function lurk(scene: Scene, skin: string): Promise<CityPlayer> {
  const figure = scene.put(await scene.npc(skin), [-2644, 400]);
  figure.closeCollider();
  figure.node.parent = scene.town.layer(CityLayer.mid_back);
  figure.node.siblingIndex = 0;
  return figure;
}

async function stormOut(scene: Scene, figure: CityPlayer, y: number, seconds: number): Promise<void> {
  await scene.walk(figure, [-2497, 400], 0.5, Anim.angry_move);
  figure.node.parent = scene.town.layer(CityLayer.mid_mid);
  await scene.walk(figure, [-2497, y], seconds, Anim.angry_move);
  scene.pose(figure, Anim.angry_idle);
}

/** Two brothers come out from behind the wall, and challenge the user. */
export async function StepGuide6(scene: Scene): Promise<void> {
  const { town, user } = scene;
  scene.hold();
  user.idle();
  void scene.pan(-2450);
  const nubrik = await lurk(scene, 'nubrik');
  const sevtan = await lurk(scene, 'sevtan');
  await scene.delay(1);
  await scene.say(nubrik, 'text01467');
  void stormOut(scene, nubrik, 300, 0.4);
  await scene.delay(0.3);
  await stormOut(scene, sevtan, 200, 0.6);

  scene.pose(user, Anim.user_yiwen_idle);
  user.face(false);
  for (const line of ['text01468', 'text01469', 'text01470']) await scene.say(nubrik, line);
  core.message.dispatchEvent(Events.Event_CityTask_showPointHand);
  scene.pose(user);

  town.cityInterActive.enterbattle?.showFont();
  void scene.panBack().then(() => scene.release());
  void scene.walk(sevtan, [0, 304], 2, Anim.angry_move);
  await scene.walk(nubrik, [296, 300], 2, Anim.angry_move);
  nubrik.face(false);
}
