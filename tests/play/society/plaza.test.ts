import { expect, it } from 'vitest';
import { lyingChests } from '../../../server/features/plaza/chests';
import { peopleInPlaza } from '../../../server/features/plaza/street';
import { TestPlayer } from '../../../server/testing/TestPlayer';
import { openFunction } from '../../../server/world/functions';
import { playerOf } from '../../../server/world/player';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { touches } from '../../../src/engine/input/TouchHub';
import { director } from '../../../src/engine/scene/Director';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { GameScene } from '../../../src/names/GameScene';
import { PLAZA_STREET } from '../../../src/names/society/plaza';
import { playGame } from '../harness/playGame';
import { enterPlaza, openPlaza, tryPlazaDoor, visitBuilding } from '../harness/plaza';
import { steerTo } from '../harness/town';
import { closeRewards } from '../harness/windows';

const game = playGame();
const field = () => openPlaza()!;
const HALL = 'prefab_unionView/content';

/** Another player, with every function open. */
async function guest(name: string): Promise<TestPlayer> {
  const player = await TestPlayer.enter(game.server, name, '');
  game.server.world.run(() => openFunction(game.server.world.accountNamed(name)!, 0));
  return player;
}

it('shows the crowd, and another player as he comes, walks, goes and comes back', async () => {
  await game.enter();
  await enterPlaza(game);
  expect(field().npc.size).toBeGreaterThanOrEqual(12);

  const other = await guest('walker');
  const id = game.server.world.accountNamed('walker')!.playerId;
  other.ask('move@enter', { x: 100, y: 50 });
  other.ask('move@move', { x: 500, y: 9000 });
  await game.waitFor(() => field().getNpc(id)?.node.x === 500);
  expect(field().getNpc(id)!.node.y).toBe(PLAZA_STREET.top);

  await steerTo(game, field(), { x: 200, y: 60 });
  await game.advance(0.5);
  const moves = other.pushed('push@fifa').flatMap(push => push.event.events);
  expect(moves.filter(event => event.playerId === game.veteran.playerId).at(-1).x).toBe(
    Math.round(field().user.node.x),
  );

  other.ask('move@move', { x: 0, y: 50 });
  other.ask('move@leave');
  other.ask('move@enter', { x: 50, y: 50 });
  await game.advance(3);
  expect(field().getNpc(id)?.node.x).toBe(50);
  game.server.world.accountNamed('walker')!.link!.close();
  await game.waitFor(() => !field().getNpc(id));
});

it('signs in after two unbroken seconds at the desk, once, and is offered the group chat', async () => {
  field().association.data.qrCodeUrl = 'pages/group';
  const before = playerOf(game.veteran).fifaPoint;
  await visitBuilding(game, 'sign');
  await game.advance(1.2);
  await steerTo(game, field(), { x: -660, y: 60 });
  await tryPlazaDoor(game, 'sign');
  await game.advance(1.2);
  expect(playerOf(game.veteran).fifaPoint).toBe(before);
  await closeRewards(game);
  await game.advance(3);
  expect(playerOf(game.veteran).fifaPoint).toBe(before + 50);
  await game.tap('prefab_wxgroup/window/btn_close');
});

it('takes donations up to the cap, and no more', async () => {
  const { gold } = playerOf(game.veteran);
  await visitBuilding(game, 'donate');
  await game.advance(12);
  expect(playerOf(game.veteran).gold).toBe(gold - 100_000);
  expect(field().buildings.getBuilding('donate')!.node.find('tip')!.active).toBe(false);
});

it('sends a float whose chests can be picked up', async () => {
  await game.open('prefab_huache', GameModule.Huache);
  await game.tap('prefab_huache/window/tableview/view/content/type6/btn_send');
  await closeRewards(game);
  await game.tap('prefab_huache/window/btn_close');
  const best = () => [...field().chests.boxes.values()].filter(box => box.data.type === 5);
  await game.waitFor(() => best().length >= 3, 75);

  const [box] = best();
  const lying = lyingChests(game.veteran)[5];
  field().user.setPos({ x: box.data.x, y: Math.min(box.data.y, 150) });
  await game.advance(1);
  field().user.setPos(box.data);
  await game.waitFor(() => !best().includes(box));
  expect(lyingChests(game.veteran)[5]).toBeLessThan(lying);
  gcore.uiMgr.closeAllDialog();
});

it('lets the leader change the emblem and claim technologies in the hall', async () => {
  const power = playerOf(game.veteran).playerBattlePoint;
  await visitBuilding(game, 'union');
  await game.tap(`${HALL}/infoContent/bg/playerContent/info/btnHead`);
  await game.tap('prefab_unionHeadChange/bg/ItemList/view/content/3/btnNode');
  await game.tap('prefab_unionHeadChange/bg/btnChange');
  await game.waitFor(() => User.Instance.unionData?.pic === 'sprite_badge_3');

  await game.tap('prefab_unionView/bottom/btnScience');
  await game.advance(1);
  await game.tapText(`${HALL}/scienceContent`, '6级');
  await closeRewards(game);
  expect(playerOf(game.veteran).playerBattlePoint).toBeGreaterThan(power);
  await game.tap('prefab_unionView/btn_back');
});

it('opens the shop on the tab of its door, with goods locked by level', async () => {
  await visitBuilding(game, 'diamshop');
  const list = 'prefab_unionShop/shop_content/bg/diamList';
  await game.waitForText(list, '足协7级解锁');
  await game.tap('prefab_unionShop/btn_back');
});

it('can be walked from end to end, whatever stands in the town below, and opens the quiz at the booth', async () => {
  for (const x of [4440, -4440]) expect(await steerTo(game, field(), { x, y: 110 })).toBe(true);
  await tryPlazaDoor(game, 'caipiao');
  await game.waitFor('prefab_guess');
  await game.advance(1);
  gcore.uiMgr.closeAllDialog();
});

it.each([
  ['runs on along the shops', 'diamshop', 'prefab_unionShop', [[1, 0]]],
  [
    'is drawn up and down before the quiz',
    'caipiao',
    'prefab_guess',
    [
      [0, -1],
      [0, 1],
      [0, -1],
      [0, 1],
    ],
  ],
] as const)('opens one door for a finger that %s, however late the answer', async (_how, door, view, ways) => {
  const stick = { x: 375, y: 400 };
  const trigger = field().buildings.getBuilding(door)!.node.find('collider_trigger')!;
  field().user.setPos({ x: field().layer('mid').toLocal(trigger.worldPosition).x, y: 110 });
  await game.advance(0.2);
  game.network.delay = 600;
  touches.press(stick);
  for (const [x, y] of [[0, 1], ...ways]) {
    await game.advance(0.1);
    touches.move({ x: stick.x + 80 * x, y: stick.y + 80 * y });
    await game.advance(0.7);
  }
  await game.advance(3);
  touches.release(stick);
  game.network.delay = 0;
  const open = gcore.uiMgr.dialogLayer!.children.filter(({ name, active }) => active && name.startsWith('prefab_'));
  expect(open.map(({ name }) => name)).toEqual([view]);
  gcore.uiMgr.closeAllDialog();
  await game.advance(1);
});

it('has who left it from a doorway come back before the door, which stays shut', async () => {
  await visitBuilding(game, 'union');
  await game.tap('prefab_unionView/btn_back');
  await game.tap('prefab_topnav/btn_shequ');
  await game.waitFor(() => !openPlaza());
  await enterPlaza(game);
  await game.advance(1);
  expect(game.textOf('prefab_unionView')).toBeUndefined();
});

it('leaves through the park, and stands before it on the way back', async () => {
  await visitBuilding(game, 'park');
  await game.waitFor('prefab_hot');
  expect(peopleInPlaza(game.server.world)).toEqual([]);
  gcore.uiMgr.popPanel();
  await game.waitFor(openPlaza);
  expect(field().user.node.position).toMatchObject({ x: 1462, y: 134 });
});

it('leads a newcomer through the first visit to his first float', async () => {
  core.message.dispatchEvent(Events.Event_Guide_Union_Script, 'enter');
  const mask = 'prefab_city_full_screen_mask/btn';
  await game.advance(1);
  const covers = () => gcore.uiMgr.guideLayer!.children.some(node => node.active && mask.startsWith(node.name));
  for (let taps = 0; covers() && taps < 60; taps++) {
    game.finger.tap({ x: 375, y: 700 });
    await game.advance(0.5);
  }
  expect(covers()).toBe(false);
  core.message.dispatchEvent(Events.Event_SendHuache);
  await game.waitFor(() => !field().guide);
  expect([field().extras.size, covers()]).toEqual([0, false]);
});

it('goes with the main scene', async () => {
  void gcore.uiMgr.changePrefabScene(GameScene.Login, GameModule.Login);
  await game.advance(1);
  expect(director.scene.find('prefab_union_canvas')).toBeUndefined();
});
