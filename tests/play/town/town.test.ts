import { expect, it, vi } from 'vitest';
import { core } from '../../../src/core/core';
import { EventMessage } from '../../../src/core/EventMessage';
import { gcore } from '../../../src/core/gcore';
import { touches } from '../../../src/engine/input/TouchHub';
import { director } from '../../../src/engine/scene/Director';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { pageHook } from '../../../src/start/pageHook';
import { playGame } from '../harness/playGame';
import { placesOfTown, town, towns, walkTo } from '../harness/town';

const game = playGame();

const boxes = () => placesOfTown().filter(({ path }) => path.includes('streetBox'));

it('lets the veteran walk from end to end, and no farther; the camera stays in the street', async () => {
  await game.enter();
  for (const side of [-1, 1]) {
    await expect(walkTo(game, { x: side * 4000, y: 190 })).rejects.toThrow('The way ends');
    expect(town().user.node.x * side).toBeGreaterThan(3380);
    expect(town().cityCamera.camera.x).toBeCloseTo(side * 3122, 0);
  }
});

it.each([30, 60])('walks as fast at %i frames a second', fps => {
  const play = (seconds: number) => {
    for (let frame = 0; frame < seconds * fps; frame++) director.step(1 / fps);
  };
  const { user } = town();
  user.setPos({ x: 1000, y: 110 });
  play(1);
  touches.press({ x: 375, y: 400 });
  play(0.1);
  touches.move({ x: 455, y: 400 });
  play(2);
  touches.release({ x: 455, y: 400 });
  play(0.1);
  expect(Math.abs(user.node.x - 1000 - 1200)).toBeLessThan(40);
});

it.each([
  ['collider_dailyShop', 'Shop'],
  ['collider_drop', 'prefab_drop'],
])('opens a feature once at its door %s', async (door, panel) => {
  const opened = vi.spyOn(gcore.uiMgr, 'openPanel').mockResolvedValue(null);
  await walkTo(game, door);
  expect(opened.mock.calls.map(([path]) => path)).toEqual([panel]);
  opened.mockRestore();
});

it('has a new box brought by a carrier who then leaves, and pays each box once', async () => {
  const { gold } = User.Instance;
  const lying = boxes().length;
  await walkTo(game, { x: 1500, y: 110 });
  const figures = town().layer('mid/mid').children.length;
  pageHook.gm('streetbox 5');
  await game.waitFor(() => boxes().length === lying + 1);
  await game.advance(3.5);
  expect(town().layer('mid/mid').children.length).toBe(figures + 1);
  for (const box of boxes()) if (box.isValid) await walkTo(game, box);
  await game.waitFor(() => boxes().length === 0);
  expect(User.Instance.gold).toBeGreaterThan(gold);
});

it('shows after a cut the boxes that have come meanwhile, and each once', async () => {
  pageHook.gm('streetbox 5');
  await game.waitFor(() => boxes().length === 1);
  game.network.cut();
  game.gm('streetbox', '4');
  await game.advance(1);
  game.network.restore();
  await game.waitFor(() => boxes().length === 2, 20);
  await game.advance(3);
  expect(boxes()).toHaveLength(2);

  const [box] = boxes();
  game.network.delay = 500;
  await walkTo(game, box!);
  await game.advance(0.6);
  game.network.cut();
  game.network.delay = 0;
  game.network.restore();
  await game.waitFor(() => boxes().length === 1, 20);
});

it.each([
  [{ ride: 'ride_ufo' }, 'zuoji_feidie1', 'effectride1/spine'],
  [{ ride: '', suit: 'suit_tianma' }, 'skill_tianma2', 'effect2/spine'],
  [{ suit: '' }, 'idle', 'shadow'],
])('shows a change of clothes %j at once', async (change, anim, shown) => {
  const { user } = town();
  Object.assign(User.Instance, change).updateAvatarStr();
  core.message.dispatchEvent(Events.Event_Avatar_User_Update);
  await game.advance(5);
  const extras = ['effectride1/spine', 'effect2/spine'].filter(path => user.node.find(path)?.active);
  expect(user.spine.animation).toBe(anim);
  expect(extras.length ? extras : ['shadow']).toEqual([shown]);
  expect(user.body.children.filter(({ name }) => name === 'player_user')).toHaveLength(1);
});

it('stands still behind a panel, also when it comes in the middle of a walk', async () => {
  const { user } = town();
  touches.press({ x: 375, y: 400 });
  await game.advance(0.1);
  touches.move({ x: 455, y: 400 });
  await game.advance(0.3);
  core.message.dispatchEvent(EventMessage.GAME_OPENPANEL);
  const { x } = user.node;
  await game.advance(1);
  touches.release({ x: 455, y: 400 });
  expect(user.node.x).toBe(x);
  core.message.dispatchEvent(EventMessage.GAME_POPPANEL);
  await walkTo(game, { x: x + 300, y: 110 });
});

it('leaves the campaign to the server once it is past the scripted stages', () => {
  const { armyId } = User.Instance;
  for (const end of [Events.Event_Battle_End, Events.Event_AreanBattle_End])
    core.message.dispatchEvent(end, { win: true });
  expect(User.Instance.armyId).toBe(armyId);
});

it('takes the town along when the scene ends', async () => {
  void gcore.uiMgr.changePrefabSceneForce('Empty');
  await game.advance(10);
  expect(towns()).toEqual([]);
});
