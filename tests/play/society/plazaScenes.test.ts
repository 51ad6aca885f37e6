import { describe, expect, it, vi } from 'vitest';
import { depart } from '../../../server/features/plaza/coffee/house';
import { audience } from '../../../server/features/plaza/stage/hall';
import { performersOf } from '../../../server/features/plaza/stage/performers';
import { minutesToNextShow, publicShow } from '../../../server/features/plaza/stage/programme';
import { peopleInPlaza } from '../../../server/features/plaza/street';
import { TestPlayer } from '../../../server/testing/TestPlayer';
import { openFunction } from '../../../server/world/functions';
import { playerOf } from '../../../server/world/player';
import { MINUTE } from '../../../server/world/time/periods';
import { draw, playerPrizes } from '../../../server/world/trade/draws';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { director } from '../../../src/engine/scene/Director';
import { textOf } from '../../../src/engine/testing/textOf';
import { Button } from '../../../src/engine/widgets/Button';
import { CoffeeField } from '../../../src/features/plaza/coffee/CoffeeField';
import { enterGuidedStage } from '../../../src/features/plaza/scene/enterScenes';
import type { StageField } from '../../../src/features/plaza/stage/StageField';
import { branchGuide } from '../../../src/model/guides';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { ChatType } from '../../../src/names/society/chat';
import { COFFEE_SPOTS, LaolunsiStep, stationOf } from '../../../src/names/society/plazaScenes';
import { Actions, Network } from '../../../src/net/Network';
import { playGame } from '../harness/playGame';
import { enterPlaza, openPlaza, openScene, visitBuilding } from '../harness/plaza';
import { steerTo, stickSpot } from '../harness/town';
import { answerYes, closeRewards, lookInto, toastText } from '../harness/windows';

const game = playGame();
const cafe = () => openScene() as CoffeeField;
const stage = () => openScene() as StageField;
const FINISH = 'prefab_finishcoffee';

async function walk(x: number, y: number, laneY = y): Promise<void> {
  await game.waitFor(() => stickSpot(openScene()!));
  await steerTo(game, openScene()!, { x, y }, laneY);
}

async function enter(building: string): Promise<void> {
  await visitBuilding(game, building);
  await game.waitFor(openScene);
  await game.advance(1);
}

/** Another player, with every function open. */
async function guest(name: string): Promise<TestPlayer> {
  const player = await TestPlayer.enter(game.server, name, '');
  game.server.world.run(() => openFunction(game.server.world.accountNamed(name)!, 0));
  return player;
}

async function orderLatte(): Promise<void> {
  await walk(-160, -460);
  // He has stepped off the mark and onto it again.
  openScene()!.buildings.getBuilding('order')!.ability!.excuteTrigger();
  await game.advance(0.5);
  await game.tap('prefab_menu/window/btnPick');
  await game.waitFor('prefab_coffeeInvite/window/union/tableview/view/content/prefab_lineNode');
  expect(game.textOf('prefab_menu')).toBeUndefined();
}

/** Another player orders an iced milk, and the user agrees to make it. */
async function acceptOrder(): Promise<TestPlayer> {
  const other = await guest('thirsty');
  other.ask('fifaCoffee@enterRoom');
  other.ask('fifaCoffee@createOrder', { type: 3 });
  other.ask('fifaCoffee@invite', { targetId: game.veteran.playerId });
  await game.waitFor(() => User.Instance.coffeeBubble === 1);
  await game.tap(
    gcore.uiMgr.topAround!.node.getAllBelow(Button).find(({ node }) => node.path.includes('coffeeBubble'))!.node.path,
  );
  await answerYes(game);
  return other;
}

/** Something happens as the next coffee house loads: what is pushed then is delivered before anybody listens. */
const whileLoading = (act: () => void) =>
  vi.spyOn(CoffeeField.prototype, 'init').mockImplementationOnce(function (this: CoffeeField) {
    act();
    this.delay(() => this.init(), 0.5);
  });

/** As the maker: takes each part at its station. */
async function fill(recipe: string): Promise<void> {
  for (const part of recipe.split(',').map(Number)) {
    await walk(Math.max(-300, COFFEE_SPOTS[stationOf(part)!].x), 85, 10);
    await game.advance(1.7);
  }
}

async function make(recipe: string): Promise<void> {
  await fill(recipe);
  await walk(0, -95, 10);
  await game.advance(1.7);
}

async function closeFinish(): Promise<void> {
  await game.waitFor(FINISH, 30);
  await game.advance(1);
  game.finger.tap({ x: 375, y: 60 });
  await game.waitFor(() => !openScene());
}

/** Taps through what a script says until the condition holds. */
async function listenUntil(isOver: () => unknown): Promise<void> {
  for (let taps = 0; !isOver(); taps++) {
    expect(taps).toBeLessThan(120);
    game.finger.tap({ x: 375, y: 1000 });
    await game.advance(0.5);
  }
}

describe('the coffee house', () => {
  it('has a bot make the ordered drink, while a past order is acted out', async () => {
    await game.enter();
    await enterPlaza(game);
    await enter('coffee');
    await lookInto(game, 'prefab_coffee_btns/btn_rank', 'prefab_coffeerank', '绿茵老将');
    const { energy } = playerOf(game.veteran);
    await orderLatte();
    await game.tap('prefab_coffeeInvite/window/union/tableview/view/content/prefab_lineNode/btnInvite');
    await game.waitFor(
      () =>
        cafe()
          .getNpc(cafe().partner?.playerId ?? '')
          ?.coffee?.getOrder() === '1,3,5',
      30,
    );
    expect([cafe().canQuit, cafe().extras.size]).toEqual([false, 2]);
    await closeFinish();
    expect(playerOf(game.veteran).energy).toBeGreaterThanOrEqual(energy + 60);
    expect(openPlaza()!.user.node.position).toMatchObject({ x: 2552, y: 116 });
  });

  it('lets the user make a drink for another player, after one for the bin and one that he spits out', async () => {
    const other = await acceptOrder();
    await game.waitFor(openScene);
    await game.advance(1);

    const { fifaPoint } = playerOf(game.veteran);
    await fill('1,3');
    await walk(-260, -80, 10);
    await game.advance(1.7);
    await make('2,4');
    await game.advance(5);
    await make('2,5,4');
    await closeFinish();
    const served = other
      .pushed('push@coffee')
      .map(push => push.event.event)
      .filter(event => event.recipe);
    expect(served.map(({ recipe, isValid }) => [recipe, isValid])).toEqual([
      ['2,4', false],
      ['2,4,5', true],
    ]);
    expect(playerOf(game.veteran).fifaPoint).toBe(fifaPoint + 30);
  });

  it('lets the maker out when his orderer has gone while the scene loaded', async () => {
    const leave = vi.fn(() => game.server.world.run(() => depart(game.server.world.accountNamed('thirsty')!)));
    const load = whileLoading(leave);
    await acceptOrder();
    await game.waitFor(() => leave.mock.calls.length > 0);
    await game.waitFor(() => !director.scene.find('prefab_scene_canvas'));
    load.mockRestore();
  });

  it('lets the user out when his orderer leaves as he accepts', async () => {
    await game.advance(5);
    const leave = () => {
      if (User.Instance.coffeeBubble === 0)
        game.server.world.run(() => depart(game.server.world.accountNamed('thirsty')!));
    };
    core.message.on(Events.Event_TopAround_updateCoffeeBuble, leave);
    await acceptOrder();
    await game.waitFor(openScene);
    core.message.off(Events.Event_TopAround_updateCoffeeBuble, leave);
    expect(cafe().partner).toBeUndefined();
    await walk(0, -570, -460);
    await game.waitFor(() => !openScene());
  });

  it('lets the orderer out when his maker has lost the connection', async () => {
    const other = await TestPlayer.enter(game.server, 'thirsty', '');
    const maker = game.server.world.accountNamed('thirsty')!;
    await enter('coffee');
    await orderLatte();
    Network.Instance.send(Actions.CoffeeInvite, () => {}, maker.playerId);
    await game.advance(1);
    other.ask('fifaCoffee@accept', { roomId: other.ask('fifaCoffee@getInviteList').inviteList[0]!.roomId });
    await game.advance(6);
    await walk(0, -570, -460);
    expect(await toastText(game)).toContain('不能离开');

    maker.link!.close();
    await walk(0, -470);
    await walk(0, -570);
    await answerYes(game);
    await game.waitFor(() => !openScene());
  });

  it('keeps the order of one who was cut off, without its maker', async () => {
    await enter('coffee');
    await orderLatte();
    await game.tap('prefab_coffeeInvite/window/union/tableview/view/content/prefab_lineNode/btnInvite');
    await game.waitFor(() => cafe().partner);
    game.veteran.link!.close();
    await game.waitFor(() => !cafe().partner, 30);
    await game.advance(6);
    expect([cafe().npc.size, cafe().room.coffeeType]).toEqual([0, 1]);
    await walk(0, -570, -460);
    await answerYes(game);
    await game.waitFor(() => !openScene());
  });

  it('lets the user order anew when the server has lost his order', async () => {
    await enter('coffee');
    await orderLatte();
    game.network.cut();
    game.change(depart);
    game.network.restore();
    await game.waitFor(() => cafe().room.coffeeType === 0, 30);
    expect(await toastText(game)).toBe('这一单已经结束了');
    expect(cafe().user.node.find('qipao')!.active).toBe(false);
    await game.tap('prefab_coffeeInvite/window/btn_close');
    await walk(0, -470);
    await orderLatte();
    await game.tap('prefab_coffeeInvite/window/btn_close');
    await walk(0, -570, -460);
    await answerYes(game);
    await game.waitFor(() => !openScene());
  });

  it('keeps who comes back to his order until he stops it', async () => {
    await enter('coffee');
    await orderLatte();
    await game.tap('prefab_coffeeInvite/window/btn_close');
    cafe().close();
    await game.waitFor(() => !openScene());
    await enter('coffee');
    await walk(0, -570, -460);
    expect(await toastText(game)).toContain('不能离开');
    await game.tap('prefab_coffee_btns/btn_stoporder');
    await game.waitFor(() => !openScene());
  });

  it('shows the maker his pay when he was cut off while his drink was drunk', async () => {
    await acceptOrder();
    await game.waitFor(openScene);
    await game.advance(1);
    await make('2,4,5');
    game.veteran.link!.close();
    await game.waitFor(FINISH, 30);
    expect(game.textOf(FINISH)).toContain('你的顾客\n经理');
    await closeFinish();
  });

  it('lets a user who was cut off before he ordered go on', async () => {
    await enter('coffee');
    game.veteran.link!.close();
    await game.advance(30);
    await orderLatte();
    await game.tap('prefab_coffeeInvite/window/btn_close');
    await walk(0, -570, -460);
    await answerYes(game);
    await game.waitFor(() => !openScene());
    await game.waitFor(() => peopleInPlaza(game.server.world).includes(game.veteran));
  });

  it('lets a user order who was cut off while the scene loaded', async () => {
    const load = whileLoading(() => game.veteran.link!.close());
    await enter('coffee');
    load.mockRestore();
    await orderLatte();
    await game.tap('prefab_coffeeInvite/window/btn_close');
    await walk(0, -570, -460);
    await answerYes(game);
    await game.waitFor(() => !openScene());
  });

  it('lets a user walk at once whose line is slow', async () => {
    const load = whileLoading(() => Object.assign(game.network, { delay: 2000 }));
    await enter('coffee');
    load.mockRestore();
    expect(stickSpot(openScene()!)).toBeDefined();
    game.network.delay = 0;
    await game.advance(3);
    await walk(0, -570, -460);
    await game.waitFor(() => !openScene());
  });

  it('ends the tutorial of one who has come back to its second half alone', async () => {
    await game.advance(3);
    const isDown = vi.spyOn(branchGuide, 'checkGuideDown').mockImplementation(id => id !== '29');
    const told: unknown[] = [];
    core.message.on(Events.Event_Guide, (_event, { event }: { event: string }) => told.push(event));
    await enter('coffee');
    expect(cafe().room.isGuide).toBe(true);
    told.length = 0;
    cafe().close();
    await game.waitFor(() => !openScene());
    expect(told).toContain(Events.Event_Guide_Trigger_OutCoffee);
    isDown.mockRestore();
  });

  it('leads a newcomer there, through his first cup, also when he is cut off as it is made, and out again', async () => {
    await game.advance(3);
    core.message.dispatchEvent(Events.Event_Guide_Union_Script, 'coffee');
    await listenUntil(openScene);
    // Only now has the door loaded, around him.
    openPlaza()!.buildings.getBuilding('coffee')!.ability!.excuteTrigger();
    core.message.dispatchEvent(Events.Event_Guide_Scene_Script, 'coffee');
    await listenUntil(() => openScene()!.layer('mid/back').find('prefab_union_building_range'));
    await orderLatte();
    await game.tap('prefab_coffeeInvite/window/union/tableview/view/content/prefab_lineNode/btnInvite');
    await game.waitFor(() => cafe().partner);
    await game.advance(5);
    // The server is done with the order, and he still walks.
    game.veteran.link!.close();
    await listenUntil(() => game.textOf(FINISH));
    await closeFinish();
    await listenUntil(() => !openPlaza()!.guide);
    expect([openScene(), openPlaza()!.extras.size]).toEqual([undefined, 0]);
  });
});

describe('the stage show', () => {
  it('runs to its end, with the lucky user on the stage and a box for the flowers of each round', async () => {
    const [prize] = game.server.world.run(() => draw(game.veteran, { key: 'luck', prizes: playerPrizes({ 5: 1 }) }));
    game.gm('show');
    await enter('stage');
    expect(stage().npc.size).toBeGreaterThan(3);
    core.message.dispatchEvent(Events.Event_Chat, {
      type: ChatType.local,
      fromId: game.veteran.playerId,
      msg: '看我的',
    });
    await game.waitFor(() => textOf(stage().layer('mid/front')).includes('看我的'));
    await game.waitFor(() => textOf(stage().layer('mid/back/prefab_screen/content')).includes(prize.name), 20);
    expect(stage().extras.has(game.veteran.playerId)).toBe(true);
    for (const round of [1, 2, 3]) {
      await game.waitFor(() => stage().lls?.llsData?.currBoxNum === round, 45);
      expect(stage().extras.size).toBe(stage().lls!.performersOf(LaolunsiStep.onstage).length);
      await closeRewards(game);
    }
    await game.waitFor(() => stage().lls?.step === LaolunsiStep.end, 30);
    await game.waitFor(() => !openScene(), 10);
  });

  it('shows every kind of feat, alone and in a group, and lets the user walk out', async () => {
    game.gm('show');
    await enter('stage');
    for (let start = 0; start < 40; start++) {
      const record = performersOf(game.server.world, { ...publicShow(game.server.world), start }, 1);
      stage().lls!.screen.show({ step: LaolunsiStep.onstage, ...record }, 0);
      await game.advance(0.1);
      const [first] = record.players;
      const names = [first.playerName, first.cards?.[0].name, first.coaches?.[0].name];
      const text = textOf(stage().layer('mid/back/prefab_screen/content'));
      if (!first.equips) expect(names.some(name => name && text.includes(name))).toBe(true);
    }
    await walk(0, -650);
    await game.waitFor(() => !openScene());
  });

  it('plays a short one for a newcomer between the shows, and hands him back to his guide', async () => {
    const { world } = game.server;
    world.moveClock(10 * MINUTE);
    world.moveClock((minutesToNextShow(world) + 5) * MINUTE);
    await visitBuilding(game, 'stage');
    expect(await toastText(game)).toContain('下一场演出');
    core.message.dispatchEvent(Events.Event_Guide_Union_Script, 'lls');
    await listenUntil(openScene);
    core.message.dispatchEvent(Events.Event_Guide_Scene_Script, 'lls');
    expect(stage().inGuide).toBe(true);
    await game.waitFor(() => !openScene(), 45);
    await listenUntil(() => !openPlaza()!.guide);
  });

  it("gives up a newcomer's show that does not go on", async () => {
    enterGuidedStage(openPlaza()!, () => {});
    await game.waitFor(() => stage()?.lls?.llsData);
    audience.rooms.leave(game.veteran);
    await game.waitFor('prefab_tip_window', 15);
    await answerYes(game);
    await game.waitFor(() => !openScene());
  });
});
