import { openTopAround } from '../../../common/bars/openBars';
import { BattleManager } from '../../../common/battle/BattleManager';
import { guideWidgets } from '../../../common/guide/guideWidgets';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Events } from '../../../names/Events';
import { CityPlayerAnim as Anim } from '../../../names/town';
import { COACH, vec } from '../../engine/stepParts';
import { shopPaths } from '../../paths';
import { awaitBuilder, raiseDust, type Site, unloadBricks } from '../building';
import { Car } from '../Car';
import { find, orPatience, press, shown } from '../highlights';
import type { Scene, Spot } from '../Scene';

const STATION = '17';
const SITE: Site = {
  heap: [-3099, 420],
  dust: [
    [-3193, 589],
    [-3074, 320],
    [-3310, 404],
    [-2932, 485],
    [-2825, 363],
  ],
};

/** The user builds the bus station. */
export async function StepGuide14(scene: Scene): Promise<void> {
  const station = await awaitBuilder(scene, STATION);
  await unloadBricks(scene, SITE);
  await raiseDust(scene, SITE);
  scene.town.cityBuilding.destroyBuilding('wall1');
  station.showBuilding();
}

/** The user buys his first vehicle. The guide's mask covers the shop between the highlights. */
export async function StepGuide15(scene: Scene): Promise<void> {
  const { light, dialog, mask } = guideWidgets;
  scene.hold();
  await openTopAround();
  const hud = gcore.uiMgr.topAround;
  hud?.show();
  hud?.showShop();
  await scene.delay(0.1);
  mask.show();
  const listed = scene.event(Events.Event_EnterTransportShop);
  await press(scene, hud?.getNode('left_bot/btn_shop'));
  await orPatience(scene, listed);

  await scene.wait(done => dialog.show(getText('text01458'), COACH, vec(0, -300), done));
  if (!find(`${shopPaths.firstVehicle}/label_state`)?.active) {
    const detailed = scene.event(Events.Event_EnterShopCardDetail);
    await press(scene, find(shopPaths.firstVehicle));
    await orPatience(scene, detailed);
    await press(scene, find(shopPaths.buy), vec(10, 10, 1));
  }
  const vehicle = await shown(scene, shopPaths.vehicleInUse);
  if (vehicle) await scene.wait<unknown>(done => light.show3(vehicle, getText('text01459'), 'user', vec(0, 0), done));
  await press(scene, find(shopPaths.back));
  mask.close();
}

/** In the order in which they board: where each comes from, and where he waits. */
const TEAM: [skin: string, fromY: number, waits: Spot, isDouble?: boolean][] = [
  ['nubrik', 80, [-2970, 150]],
  ['voridudi', 50, [-2900, 130]],
  ['sevtan', 55, [-2846, 160]],
  ['hesmar', 60, [-2796, 120]],
  ['folmet', 40, [-2743, 130], true],
  ['pirwalt', 70, [-2684, 110], true],
];
const BOARDING_GAP = 0.3;

/** The team sets out for its first away match. */
export async function StepGuide16(scene: Scene): Promise<void> {
  const { town, user } = scene;
  scene.hold();
  const ride = await Car.bring(scene, 'car3', [-2700, 0], 0.9);
  await ride.drive([-3000, 0], 1, 'idle1');
  ride.play('idle3');
  await scene.say(user, 'text01460', Anim.jingya);
  await ride.say('text00799', 'gastow');
  await ride.say('text00800', COACH);
  await ride.say('text00801', 'gastow');
  await scene.say(user, 'text01461', Anim.kaixin_idle);

  const team = await Promise.all(
    TEAM.map(async ([skin, fromY, waits, isDouble]) => {
      const mate = scene.put(await scene.cast(skin, isDouble), [-2400, fromY], 'left');
      await scene.walk(mate, waits, 1);
      return mate;
    }),
  );
  ride.play('idle4', false);
  town.delay(() => user.hide(), 0.5);
  for (const [i, mate] of team.entries()) town.delay(() => scene.remove(mate), 1 + i * BOARDING_GAP);
  await scene.delay(3.5);

  await ride.drive([-3900, 0], 1, 'idle6');
  ride.node.destroy();
  scene.put(await scene.cast(COACH), [-100, 100], 'left');
  BattleManager.Instance.createBattle();
  town.delay(() => scene.put(user, [-228, 107]).show(), 3);
}
