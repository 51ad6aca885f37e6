import { touches } from '../../../src/engine/input/TouchHub';
import { Box } from '../../../src/engine/physics/Box';
import type { PointData } from '../../../src/engine/pixi';
import { director } from '../../../src/engine/scene/Director';
import type { Node } from '../../../src/engine/scene/Node';
import { reachableSpot } from '../../../src/engine/testing/finger';
import { CityPhyGroup } from '../../../src/names/town';
import type { CityView } from '../../../src/town/city/CityView';
import type { MainView } from '../../../src/town/main/MainView';
import type { WalkJoystick } from '../../../src/town/walk/WalkJoystick';
import { findNode } from './findNode';
import type { Game } from './Game';

/** A place of the street: a node, the end of a node's path, or a point in the street's own units. */
export type Place = Node | string | PointData;

/** The lane in which nothing reacts to a walker, and nothing stands in his way. */
const ROAD_Y = 110;
const NEAR = 14;
const STICK = 80;
const STEP = 1 / 30;
/** Seconds without getting nearer after which he gives up. */
const STUCK = 1;

const mainView = () => findNode('main')?.get('Main') as MainView | undefined;

export const town = (): CityView => mainView()!.city!;

/** The names of the streets that stand in the scene. */
export const towns = (): string[] =>
  director.scene.children.map(({ name }) => name).filter(name => name.endsWith('_canvas'));

/** All that reacts when the user walks into it. None while the town is not seen. */
export function placesOfTown(): Node[] {
  const city = mainView()?.city;
  const boxes = city?.isRunning && !city.cityCamera.isHide() ? city.ui.getAllBelow(Box) : [];
  return boxes.filter(box => box.group === CityPhyGroup.interactive && box.node.activeInHierarchy).map(box => box.node);
}

/** Steers the user's figure to a place with the joystick, by way of the road. It ends early where the place takes over. */
export async function walkTo(game: Game, place: Place): Promise<void> {
  await game.waitFor(() => stickSpot());
  if (!(await tryWalking(game, place)))
    throw new Error(`The way ends at ${JSON.stringify(town().user.node.position)}.`);
}

/** As `walkTo`; answers false where something stands in the way. */
export async function tryWalking(game: Game, place: Place): Promise<boolean> {
  return steerTo(game, town(), pointOf(place));
}

/** A field whose user is steered. */
interface Steered {
  user: { node: Node };
  joystick: WalkJoystick;
  isDestroyed: boolean;
}

/** As `tryWalking`, in any field; far goals are reached along the lane at `laneY`. */
export async function steerTo(game: Game, field: Steered, goal: PointData, laneY = ROAD_Y): Promise<boolean> {
  const figure = field.user.node;
  const spot = stickSpot(field);
  if (!spot) return false;
  const isFar = Math.abs(goal.x - figure.x) > 150;
  const way = isFar ? [{ x: figure.x, y: laneY }, { x: goal.x, y: laneY }, goal] : [goal];
  let isFree = true;
  touches.press(spot);
  await game.advance(STEP);
  for (const { x, y } of way) {
    isFree = true;
    for (
      let best = Infinity, patience = STUCK;
      isFree && !field.joystick.pause && !field.isDestroyed;
      patience -= STEP
    ) {
      const left = Math.hypot(x - figure.x, y - figure.y);
      if (left < NEAR) break;
      if (left < best - 1) [best, patience] = [left, STUCK];
      isFree = patience > 0;
      touches.move({ x: spot.x + ((x - figure.x) / left) * STICK, y: spot.y + ((y - figure.y) / left) * STICK });
      await game.advance(STEP);
      // What he has walked into has taken the stick from him.
      if (!field.joystick.ui?.find('bg')?.active) break;
    }
  }
  touches.release(spot);
  await game.advance(2 * STEP);
  return isFree;
}

export function stickSpot(field: Steered = town()): PointData | undefined {
  const stick = field.joystick.ui;
  return stick?.activeInHierarchy ? reachableSpot(stick) : undefined;
}

function pointOf(place: Place): PointData {
  if (typeof place !== 'string' && !('isValid' in place)) return place;
  const node = typeof place === 'string' ? placesOfTown().find(({ path }) => path.endsWith(place)) : place;
  if (!node)
    throw new Error(
      `The town has no place "${place}", only: ${placesOfTown()
        .map(({ path }) => path)
        .join(', ')}`,
    );
  return town().layer('mid').toLocal(node.worldPosition);
}
