import { expect, it } from 'vitest';
import { playerOf } from '../../../server/world/player';
import { core } from '../../../src/core/core';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { StructureType } from '../../../src/names/town';
import { playGame } from '../harness/playGame';
import { town, walkTo } from '../harness/town';

const game = playGame();

const structure = (type: StructureType) => town().cityBuildingStructure.getBuilding(type)!;
const dust = () =>
  town()
    .layer('mid/mid')
    .children.filter(({ name }) => name.includes('buildeffect')).length;

async function setGold(gold: number): Promise<void> {
  const { world } = game.server;
  world.run(() => Object.assign(playerOf(game.veteran), { gold }));
  await game.advance(0.5);
}

it('pays the income of the restaurant once, however often it is touched', async () => {
  await game.enter();
  const badge = (await game.waitFor(() => town().cityUI.chaocaiProgress?.ui?.find('exp')))!;
  await game.waitFor(() => badge.activeInHierarchy);
  const before = User.Instance.memberExp;
  await walkTo(game, 'collider_get_exp');
  await game.advance(0.3);
  const paid = User.Instance.memberExp;
  for (const seconds of [0.3, 1, 1]) {
    town().cityUI.chaocaiProgress!.getExp();
    await game.advance(seconds);
  }
  expect(paid).toBeGreaterThan(before);
  expect(User.Instance.memberExp).toBe(paid);
  expect(badge.active).toBe(false);
});

it.each([
  ['collider_ticketReward', StructureType.ticket],
  ['collider_fanShopReward', StructureType.fanShop],
])('empties the bubble at %s into the purse', async (trigger, type) => {
  const { gold } = User.Instance;
  await walkTo(game, trigger);
  await game.advance(1.5);
  expect(User.Instance.gold).toBeGreaterThan(gold);
  expect(structure(type).ui.find('reward')!.active).toBe(false);
});

it('builds for a player who can pay, with one cloud of dust however often the town asks meanwhile', async () => {
  const gym = structure(StructureType.fitnessroom);
  expect(game.textOf(gym.ui.find('lvUp/bg')!.path)).toMatch(/健身房.*Lv.3.*400万/s);
  await setGold(10);
  gym.upGradeStructure();
  await game.waitForText('Toast', '欧元不足');
  await setGold(5_000_000);
  await walkTo(game, 'prefab_fitnessroom/lvUp/collider_structure');
  await game.advance(2);
  const clouds = dust();
  core.message.dispatchEvent(Events.Event_FreshStructureInfo);
  await game.advance(1);
  expect([clouds > 0, dust(), User.Instance.gold]).toEqual([true, clouds, 1_000_000]);
  await game.waitFor('prefab_structureUpLv');
  expect([gym.info.level, dust(), gym.ui.find('lvUp')!.active]).toEqual([3, 0, false]);
  expect(game.textOf('prefab_structureUpLv/window/txt_name')).toBe('健身房 Lv.3');
});
