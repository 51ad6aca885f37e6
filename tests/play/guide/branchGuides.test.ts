import { beforeEach, describe, expect, it, vi } from 'vitest';
import { playerById, playersOf } from '../../../content/catalogue/players';
import { itemReward } from '../../../content/catalogue/rewards';
import { minutesToNextShow } from '../../../server/features/plaza/stage/programme';
import { runCommand } from '../../../server/world/commands';
import { showReward } from '../../../server/world/rewards';
import { fillBest, lineupOf } from '../../../server/world/squad/lineups';
import { newLegend } from '../../../server/world/squad/outfit/Legend';
import { findNumber } from '../../../server/world/squad/outfit/numberSkills';
import { addCard, cardsOf } from '../../../server/world/squad/roster';
import { seatOf } from '../../../server/world/structures/posts';
import { waitingChests } from '../../../server/world/things/expressChests';
import { MINUTE } from '../../../server/world/time/periods';
import { guideData, tutorialOf } from '../../../server/world/tutorial/progress';
import { gcore } from '../../../src/core/gcore';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { BranchGuideManager } from '../../../src/guide/branch/BranchGuideManager';
import { BranchGuides } from '../../../src/guide/branch/BranchGuides';
import { triggerGuide } from '../../../src/model/guideEvents';
import { queueLevelUp, queuePowerRise } from '../../../src/model/pushes/popups';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { branchGuideIds } from '../../../src/names/guide/branchGuideIds';
import { LegendState } from '../../../src/names/squad/legend';
import { returnToLogin } from '../../../src/net/connection/returnToLogin';
import { Actions, Network } from '../../../src/net/Network';
import { pageHook } from '../../../src/start/pageHook';
import { shown, shows } from '../harness/findNode';
import { Apprentice } from '../harness/followers/Apprentice';
import { bringAbout, type Case, cases, MET_ELSEWHERE } from '../harness/followers/branchCases';
import { followBranch, noteTrouble } from '../harness/followers/followBranch';
import { playGame } from '../harness/playGame';
import { answerYes, BESIDE } from '../harness/windows';

const game = playGame();
const engine = BranchGuideManager.Instance;
const trouble = noteTrouble();
let name = 'veteran';
const account = () => game.server.world.accountNamed(name)!;
const saved = () => guideData(account()).text.split('|')[1].split(',');
const TO_CHESTS = 'prefab_itemDetail/window/taskGroup/view/content/line1/btn_goto';

/** A player comes back without having seen these guides: the veteran, or a new club that has been `given` its progress. */
async function enterWithout(ids: string[], { given, guideType = 0, readyLegend }: Partial<Case> = {}): Promise<void> {
  const { world } = game.server;
  const leave = async () => {
    pageHook.closeAll();
    await game.advance(0.5);
    returnToLogin();
  };
  if (account()) await leave();
  name = given ? `club${ids[0]}` : 'veteran';
  if (!account()) {
    await game.enter(name);
    await leave();
  }
  world.run(() => {
    for (const line of given ? ['tutorial skip', 'task 4021', 'stage 302', ...given] : []) {
      const [command, ...param] = line.split(' ');
      runCommand(command, account(), world, param.join(' '));
    }
    const seen = Object.values(branchGuideIds).filter(id => !ids.includes(id));
    guideData(account()).text = ['Finish', seen, Array.from({ length: 19 }, (_, i) => i + 1)].join('|');
    tutorialOf(account()).type = guideType;
    if (readyLegend) findNumber(account(), readyLegend)!.legend = { ...newLegend(), state: LegendState.coronation };
  });
  await game.enter(name);
  trouble.length = 0;
}

it('lets a player out whose screen never comes, and gives him his popups back', async () => {
  await enterWithout(['32']);
  triggerGuide(Events.Event_Guide_Trigger_EnterTeam);
  await game.advance(0.5);
  engine.jump(3);
  const open = vi.fn(() => null);
  popMgr.Instance.addPopup(0 as never, 0 as never, open);
  for (let second = 0; second < 10 && !game.textOf('prefab_tip_window'); second++) {
    game.finger.tap(BESIDE);
    await game.advance(1.2);
  }
  expect(open).not.toHaveBeenCalled();
  await answerYes(game);
  await game.advance(1.5);
  expect([engine.isGuiding(), saved().includes('32'), open.mock.calls.length]).toEqual([false, true, 1]);
  await game.tap('prefab_topnav/btn_qiuyuan');
});

it('lets a player tap 重试 over a lesson whose connection has died without a word, and leads on', async () => {
  const lesson = cases.find(({ ids }) => ids === '39')!;
  await enterWithout(['39'], lesson);
  await bringAbout(game, lesson);
  await game.waitFor(() => engine.isGuiding());
  game.network.die();
  const retry = 'Modal/btn_retry';
  await followBranch(game, () => shows(retry));
  while (shows(retry)) {
    await game.tap(retry);
    await game.advance(6);
  }
  await followBranch(game, () => !engine.isGuiding() && saved().includes('39'));
});

it('calls the player back from a panel that is still loading before a scene of the town begins', async () => {
  await enterWithout(['41']);
  void gcore.uiMgr.openPanel('prefab_role', GameModule.Role);
  triggerGuide(Events.Event_Guide_Trigger_GotoBrazil_trigger);
  await game.advance(1);
  expect([engine.isCurrGuideEqual('41'), gcore.uiMgr.getCurPanel()]).toEqual([true, undefined]);
});

it('has a later guide wait for one that waits in vain', async () => {
  await enterWithout(['13', '44']);
  triggerGuide(Events.Event_Guide_Trigger_LeagueBattle_End);
  await game.advance(31);
  triggerGuide(Events.Event_Guide_Trigger_FinishTask, 60020);
  expect([engine.isCurrGuideEqual('13'), engine.checkGuideDown('44')]).toEqual([true, false]);
});

it.each([
  ['the queue still knows', false],
  ['the queue has forgotten', true],
])('leaves the screen to a window that %s, and points when that has closed', async (_, isForgotten) => {
  await enterWithout(['16']);
  await game.tap('prefab_topnav/btn_fuben');
  await game.advance(1);
  triggerGuide(Events.Event_Guide_Trigger_FubenStar, 15);
  triggerGuide(Events.Event_Guide_Trigger_CloseDropCommon);
  popMgr.Instance.clearPopWindow();
  popMgr.Instance.addPopup(0 as never, 0 as never, () => gcore.uiMgr.openUI('prefab_Vip', GameModule.Vip));
  await game.advance(1);
  if (isForgotten) popMgr.Instance.closePopup();
  await game.advance(3);
  expect(engine.widgets?.isShowing).toBe(false);
  await game.tap('prefab_Vip/window/btn_close');
  await game.waitFor(() => engine.widgets?.light.target1?.name === 'btn_collect');
});

it('keeps the second of two quick taps on a window off what lies beneath', async () => {
  await enterWithout(['16']);
  await game.tap('prefab_topnav/btn_fuben');
  await game.advance(1);
  const stage = shown('prefab_mission/Mission/mission2')!.worldPosition;
  triggerGuide(Events.Event_Guide_Trigger_FubenStar, 15);
  triggerGuide(Events.Event_Guide_Trigger_CloseDropCommon);
  await game.advance(1.5);
  queueLevelUp(User.Instance, 2, 3);
  await game.advance(0.8);
  expect([shows('prefab_teamLevelUp_popWindow'), shows('mask_branch')]).toEqual([true, false]);
  for (let taps = 0; taps < 2; taps++) game.finger.tap(stage);
  expect(shows('prefab_teamLevelUp_popWindow')).toBe(false);
  await game.waitFor(() => engine.widgets?.light.target1?.name === 'btn_collect');
  expect(gcore.uiMgr.getCurPanel()).toBe('Mission');
});

it('keeps the screen while the rise of strength lies over what it points at, as that closes by itself', async () => {
  await enterWithout(['16']);
  await game.tap('prefab_topnav/btn_fuben');
  await game.advance(1);
  triggerGuide(Events.Event_Guide_Trigger_FubenStar, 15);
  triggerGuide(Events.Event_Guide_Trigger_CloseDropCommon);
  await game.advance(1.5);
  queuePowerRise(5932, 257);
  await game.advance(1);
  expect([shows('prefab_teamBattleUp_popWindow'), shows('mask_branch')]).toEqual([true, true]);
  await game.waitFor(() => engine.widgets?.light.target1?.name === 'btn_collect');
});

it.each([
  { id: '15', stars: 10, who: 'a better striker', arrived: [1018, playersOf(6, 4)[0].memberId] },
  { id: '14', stars: 5, who: 'the newcomer himself', arrived: [1042] },
])('has nobody replaced in guide $id by a newcomer when $who plays', async ({ id, stars, arrived }) => {
  await enterWithout([id], { given: ['stage 306', 'level 12'] });
  game.server.world.run(() => {
    for (const memberId of arrived) Object.assign(addCard(account(), memberId), { lv: 20 });
    fillBest(account());
  });
  const { ids } = lineupOf(account());
  await bringAbout(game, { ids: id, steps: ['prefab_topnav/btn_fuben'] });
  await game.advance(1);
  triggerGuide(Events.Event_Guide_Trigger_FubenStar, stars);
  triggerGuide(Events.Event_Guide_Trigger_CloseDropCommon);
  await followBranch(game, () => engine.widgets?.light.target1?.name === 'btn_start');
  expect(lineupOf(account()).ids).toEqual(ids);
  expect(trouble).toEqual([]);
});

it('leads a player without experience to a pile that has chests', async () => {
  await enterWithout(['20']);
  game.server.world.run(() => waitingChests(account()).counts.splice(0, 2, 0, 2));
  triggerGuide(Events.Event_Guide_Trigger_ExpDontEnough);
  // The window comes just as its guide looks for it.
  await game.advance(0.25);
  await game.open('item/prefab_itemDetail', GameModule.Common, showReward(account(), itemReward('icon_memberexp', 1)));
  const button = await game.waitFor(() => engine.widgets?.light.target1);
  expect([button?.name, button?.scaleX]).toEqual(['btn_goto', 1]);
  await game.tap(TO_CHESTS);
  await game.waitFor('prefab_chest/bg/btn_open/prefab_common_guide_hand');
  expect(game.textOf('prefab_chest/bg/btn_open/txt')).toBe('踢开2个');
});

it('leaves a player on sale whom the club has listed before the lesson that leads there', async () => {
  await enterWithout(['6'], { given: ['level 9'] });
  const [{ id, memberId }] = cardsOf(account());
  Network.Instance.send(Actions.sellRole, () => {}, id);
  triggerGuide(Events.Event_Guide_Trigger_FubenOpenFunc_DSLS);
  await followBranch(game, () => engine.widgets?.light.target1?.name === 'btn_close');
  expect(game.textOf('prefab_marketSale/window/sell/txt_name')).toBe(playerById(memberId)!.name);
  expect(trouble).toEqual([]);
});

it('leaves a player at his post whom the button for all posts has appointed during the lesson', async () => {
  await enterWithout(['1'], { given: ['level 9'] });
  triggerGuide(Events.Event_Guide_Trigger_UpdateTask, 4020);
  const posts = 'prefab_appoint/window/appoint';
  await followBranch(game, () => shows(`${posts}/ItemList/view/content/jianshen/card1/add`));
  await game.tap(`${posts}/btn_auto`);
  await game.waitFor(`${posts}/ItemList/view/content/jianshen/card1/taken`);
  const seated = () => cardsOf(account()).filter(card => seatOf(account(), card));
  const before = seated();
  await followBranch(game, () => !engine.running);
  expect(before.length).toBeGreaterThan(0);
  expect(seated()).toEqual(before);
  expect(trouble).toEqual([]);
});

describe('the lesson of levels', () => {
  const light = () => engine.widgets?.light.target1?.name;

  beforeEach(async () => {
    await enterWithout(['9']);
    // Nobody stands before a break.
    game.server.world.run(() => {
      for (const card of cardsOf(account())) if (playerById(card.memberId)!.type === 3) Object.assign(card, { lv: 30 });
    });
    await game.tap('prefab_topnav/btn_qiuyuan');
    await game.advance(1);
    triggerGuide(Events.Event_Guide_Trigger_EnterRole, 4007);
    await game.advance(0.5);
    await game.tap('prefab_role/ToggleGroup/Toggle3');
  });

  it('marks the tab that a player presses under the highlight', () =>
    game.waitFor('prefab_role/ToggleGroup/Toggle3/selected'));

  async function openExperience(): Promise<void> {
    await followBranch(game, () => light() === 'btn_upLevel');
    await game.tap('prefab_commonRoleDetail/window/upLevel/btn_upLevel');
    await game.advance(0.3);
    const experience = showReward(account(), itemReward('icon_memberexp', 1));
    await game.open('item/prefab_itemDetail', GameModule.Common, experience);
    await game.advance(6);
  }

  it('points at the button again when the player has closed the window that he has opened over it', async () => {
    await openExperience();
    expect(light()).toBeUndefined();
    await game.tap('prefab_itemDetail/window/btn_close');
    await game.waitFor(() => light() === 'btn_upLevel');
  });

  it('takes no touches from a player whom that window has led elsewhere', async () => {
    await openExperience();
    await game.tap(TO_CHESTS);
    await game.advance(0.2);
    expect([gcore.uiMgr.getCurPanel(), engine.isCurrGuideEqual('9'), shows('mask_branch')]).toEqual([
      'Chest',
      true,
      false,
    ]);
  });
});

it('starts guides that are triggered together by their weight', async () => {
  await enterWithout(['38', '33', '30']);
  await game.waitFor(() => engine.isGuiding());
  expect(engine.running?.guideData.id).toBe('33');
});

it('leaves the first flower of the stage show to the player', async () => {
  const club = { ids: '37 36', given: ['level 25'], steps: ['gm level 26'] };
  const { world } = game.server;
  // Between two shows: a running one would take the place of the guide's.
  world.moveClock((minutesToNextShow(world) + 5) * MINUTE);
  await enterWithout(club.ids.split(' '), club);
  await bringAbout(game, club);
  await followBranch(game, () => engine.widgets?.light.target1?.name === 'btn_flower');
  await game.advance(2);
  expect(game.textOf('prefab_laolunsi/btn_flower/label_num')).toBe('0');
  await followBranch(game, () => !engine.isGuiding());
  expect(trouble).toEqual([]);
});

it.each(cases)('leads through guide $ids and saves it', async guide => {
  const chain = guide.ids.split(' ');
  await enterWithout(chain, guide);
  await bringAbout(game, guide);
  await followBranch(game, () => !engine.isGuiding() && chain.every(id => saved().includes(id)), guide.aids);
  expect(trouble).toEqual([]);
});

// Last: the veteran stays there.
it('takes a club to the second town, and through the guides of its first tasks there', async () => {
  await enterWithout(MET_ELSEWHERE.journey);
  await bringAbout(game, { ids: '', steps: ['gm stage 1302'] });
  await game.open('prefab_gotoBrazil', GameModule.GotoBrazil);
  await game.advance(0.5);
  await game.tap('prefab_gotoBrazil/window/btn_goto');
  await new Apprentice(game).follow(
    () => !engine.isGuiding() && MET_ELSEWHERE.journey.every(id => saved().includes(id)),
  );
  expect(trouble).toEqual([]);
});

it('has a case for every guide of the list', () => {
  const played = [...cases.flatMap(({ ids }) => ids.split(' ')), ...Object.values(MET_ELSEWHERE).flat()];
  expect(BranchGuides.map.map(({ id }) => id).filter(id => !played.includes(id))).toEqual([]);
});
