import { MusicRes } from '../../names/MusicRes';
import { CityLayer } from '../../town/city/CityConst';
import type { BaseBuilding } from '../../town/street/BaseBuilding';
import { showConstruction } from '../../town/street/construction';
import { point, type Scene, type Spot } from './Scene';

const BRICK = { flight: 0.3, gap: 0.1 };
const BUILD_SECONDS = 3;

/** Where the bricks fly, and where dust rises. */
export interface Site {
  heap: Spot;
  dust: Spot[];
}

/** A prop of the street by its key; one that stands already is taken. */
export async function addProp(scene: Scene, key: string): Promise<BaseBuilding> {
  let building!: BaseBuilding;
  await scene.wait(done => {
    building = scene.town.cityBuilding.addBuilding(key, done);
  });
  return building;
}

/** Marks an empty plot, and waits until the user has walked onto it. */
export async function awaitBuilder(scene: Scene, key: string): Promise<BaseBuilding> {
  const plot = await addProp(scene, key);
  plot.openCollider();
  plot.hideBuilding();
  await scene.contact(plot.name);
  scene.hold();
  plot.hideCollider();
  return plot;
}

/** The user unloads his bricks one by one. */
export async function unloadBricks(scene: Scene, { heap }: Site): Promise<void> {
  const { town, user } = scene;
  for (let top = user.cityPlayerRes?.getTopBrick(); top; top = user.cityPlayerRes?.getTopBrick()) {
    const brick = top;
    brick.setParent(town.layer(CityLayer.mid_front), { keepWorld: true });
    scene.sound(MusicRes.FoodReward);
    void scene.move(brick, heap, BRICK.flight).then(() => brick.destroy());
    await scene.delay(BRICK.gap);
  }
}

export const raiseDust = (scene: Scene, { dust }: Site): Promise<void> =>
  scene.wait(done => showConstruction(scene.town, dust.map(point), BUILD_SECONDS, done));
