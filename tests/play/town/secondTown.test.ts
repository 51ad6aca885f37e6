import { expect, it, vi } from 'vitest';
import { DAY } from '../../../server/world/time/periods';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { BrazilStructure, StructureType } from '../../../src/names/town';
import { pageHook } from '../../../src/start/pageHook';
import { playGame } from '../harness/playGame';
import { town, tryWalking, walkTo } from '../harness/town';

const game = playGame();

const structureOf = (type: number) => town().cityBuildingStructure.getBuilding(type)!;
const pictureOf = (type: number) => structureOf(type).buildingNode;
const task = () => User.Instance.getMainTaskId();

async function begin(id: number): Promise<void> {
  if (task() !== id) pageHook.gm(`task ${id}`);
  await game.waitFor(() => task() === id);
  await game.advance(1);
}

async function finishAt(place: string): Promise<void> {
  const id = task();
  await walkTo(game, place);
  await game.waitFor(() => task() > id, 15);
  await game.advance(3);
  popMgr.Instance.clearPopWindow();
  gcore.uiMgr.closeAllDialog();
}

it('has chinatown built, whose restaurant pays at once', async () => {
  await game.enter();
  for (const line of ['guides', 'street brazil', 'task 60010']) pageHook.gm(line);
  await begin(60010);
  core.message.dispatchEvent(Events.Event_Change_City);
  await game.advance(3);
  await finishAt('chinatown/collider');
  const { memberExp, energy } = User.Instance;
  await walkTo(game, { x: 1700, y: 110 });
  // The cooking pot has no place of its own here: its bubble hangs over the counter.
  await tryWalking(game, town().layer('mid/front').find('prefab_city_chaocai_progress/cook')!);
  await game.waitFor(() => User.Instance.memberExp > memberExp && User.Instance.energy > energy);
});

it('reveals the ticket office on the beach, with its takings, also after a refusal', async () => {
  const site = 'prefab_ticket/lvUp/collider_structure';
  await begin(60060);
  expect(pictureOf(StructureType.ticket).active).toBe(false);
  const report = vi.spyOn(User.Instance, 'downTask').mockImplementationOnce(() => {});
  await walkTo(game, site);
  await game.waitFor(() => report.mock.calls.length > 0);
  await walkTo(game, { x: 500, y: 110 });
  await finishAt(site);
  expect(pictureOf(StructureType.ticket).active).toBe(true);
  const { gold } = User.Instance;
  await walkTo(game, 'collider_ticketReward');
  await game.waitFor(() => User.Instance.gold > gold);
});

it.each([
  [60020, 'barbecue'],
  [60190, 'video'],
  [60291, 'qiuyi'],
] as const)('shows what task %i has built, the %s, and pays its income in the same visit', async (id, name) => {
  const badge = () => town().layer('mid/front').find(`prefab_city_${name}_progress/exp`);
  await begin(id);
  town().cityCamera.setCameraPos({ x: 0, y: 0 });
  await game.tap('prefab_city_task/btn_task');
  await game.advance(1);
  expect(town().cityCamera.sees(structureOf(BrazilStructure[name]).ui.find('lvUp')!.worldPosition.x, 0)).toBe(true);
  await game.advance(3);
  await finishAt(`prefab_${name}/lvUp/collider_structure`);
  expect([pictureOf(BrazilStructure[name]).active, badge()?.activeInHierarchy]).toEqual([true, true]);
  // He has stood on the site all the while, and has not bought the next level by that.
  expect(structureOf(BrazilStructure[name]).info).toMatchObject({ level: 1, cd: 0 });
  await walkTo(game, `collider_${name}Reward`);
  await game.waitFor(() => !badge()!.active);
});

it('shows above a roof what fills the store, until it is collected', async () => {
  const bubble = structureOf(BrazilStructure.video).ui.find('reward')!;
  expect(bubble.active).toBe(false);
  game.server.world.moveClock(DAY);
  core.message.dispatchEvent(Events.Event_FreshCookInfo);
  await game.waitFor(() => bubble.active, 90);
  await walkTo(game, 'collider_videoReward');
  await game.waitFor(() => !bubble.active);
});
