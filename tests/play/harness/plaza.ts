import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { director } from '../../../src/engine/scene/Director';
import type { Scene } from '../../../src/features/plaza/scene/Scene';
import type { SceneField } from '../../../src/features/plaza/scene/SceneField';
import type { Union } from '../../../src/features/plaza/street/Union';
import type { UnionField } from '../../../src/features/plaza/street/UnionField';
import { Events } from '../../../src/names/Events';
import { plazaBuildings } from '../../../src/names/society/plaza';
import type { Game } from './Game';
import { steerTo, stickSpot } from './town';

const plazaView = () => director.scene.find('prefab_union_canvas')?.get('Union') as Union | undefined;

/** The plaza's field, once it can be walked. */
export const openPlaza = (): UnionField | undefined => (plazaView()?.initFinish ? plazaView()?.field : undefined);

const doorOf = (name: string) => openPlaza()?.buildings.getBuilding(name)?.node.find('collider_trigger');

/** The buildings that can be walked into. */
export const plazaDoors = (): string[] => Object.keys(plazaBuildings).filter(doorOf);

/** Takes the navigation bar's way to the plaza, and waits for its last building. */
export async function enterPlaza(game: Game): Promise<UnionField> {
  gcore.uiMgr.topNav!.clickUnion();
  await game.waitFor(() => doorOf('team'));
  await game.advance(0.5);
  return openPlaza()!;
}

/** Walks into a building's door with the joystick; answers whether he got there. */
export async function tryPlazaDoor(game: Game, name: string): Promise<boolean> {
  const [field, door] = [openPlaza(), doorOf(name)];
  if (!field || !door) return false;
  const { x } = field.layer('mid').toLocal(door.worldPosition);
  await steerTo(game, field, { x, y: 110 });
  return steerTo(game, field, { x, y: 190 });
}

/** Jumps before a building, as a goto entry does, and walks in. */
export async function visitBuilding(game: Game, name: string): Promise<void> {
  core.message.dispatchEvent(Events.Event_Guide_Union_Goto, name);
  await game.waitFor(() => stickSpot(openPlaza()!));
  await tryPlazaDoor(game, name);
}

/** The field of the coffee house or of the stage show, once it can be walked. */
export function openScene(): SceneField | undefined {
  const field = (director.scene.find('prefab_scene_canvas')?.get('Scene') as Scene | undefined)?.field;
  return field?.initFinish ? field : undefined;
}
