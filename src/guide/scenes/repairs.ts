import { MusicRes } from '../../names/MusicRes';
import { CityPlayerAnim as Anim, StructureType } from '../../names/town';
import { CityActionProgress } from '../../town/story/CityActionProgress';
import { raiseDust, type Site, unloadBricks } from './building';
import { coachBeside } from './coachBeside';
import type { Scene } from './Scene';

const BLOWS = { stages: 3, aStage: 3, gap: 0.25, pause: 0.3 };
const SPARK_SECONDS = 0.5;
const GAUGE_HEIGHT = 200;

/** The user hammers a goal straight, in three stages. */
export async function fixDoor(scene: Scene, side: string): Promise<void> {
  const { town, user } = scene;
  const goal = town.cityBuilding.getBuilding(`door_${side}`);
  if (!goal?.ui) return;
  const gauge = new CityActionProgress();
  scene.hold();
  const spark = await scene.load('city/effect/prefab_city_mid_fix_effect1');
  await scene.wait(done => gauge.init(town, done));
  const isRight = side === 'right';
  await coachBeside(scene, isRight ? -1 : 1);
  user.face(isRight);
  user.idle();
  user.playAnim(Anim.user_xiufu, true);
  gauge.show({ x: goal.ui.x, y: goal.ui.y + GAUGE_HEIGHT });

  for (let blow = 1; blow <= BLOWS.stages * BLOWS.aStage; blow++) {
    await scene.delay(BLOWS.gap);
    const flash = user.body.addChild(spark.instantiate());
    flash.setPosition(70, 50);
    town.delay(() => flash.destroy(), SPARK_SECONDS);
    scene.sound(MusicRes.MatchHitGate);
    gauge.update(blow, BLOWS.stages * BLOWS.aStage);
    const stage = blow / BLOWS.aStage;
    if (!Number.isInteger(stage) || stage === BLOWS.stages) continue;
    goal.setPicture(`mid/field/sprite_mid_door_${side}_broke${stage}`);
    await scene.delay(BLOWS.pause);
  }
  goal.changePattern2();
  user.idle();
  gauge.destroy();
}

const FAN_SHOP: Site = {
  heap: [2000, 450],
  dust: [
    [1779, 349],
    [1571, 338],
    [2004, 333],
    [2216, 380],
    [2216, 581],
    [1951, 546],
    [1651, 546],
    [1593, 744],
    [1812, 678],
    [2071, 740],
  ],
};

/** The ruin becomes the fan shop. */
export async function fixFanShop(scene: Scene): Promise<void> {
  const { cityBuilding, cityBuildingStructure } = scene.town;
  scene.hold();
  await unloadBricks(scene, FAN_SHOP);
  await raiseDust(scene, FAN_SHOP);
  cityBuildingStructure.getBuilding(StructureType.fanShop)?.showStructure();
  cityBuilding.destroyBuilding('house1');
  await scene.delay(1);
}
