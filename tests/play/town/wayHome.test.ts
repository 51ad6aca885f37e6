import { beforeAll, expect, it, vi } from 'vitest';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { FuncId } from '../../../src/names/FuncId';
import { TopNavModule } from '../../../src/names/screens/TopNavModule';
import { shows } from '../harness/findNode';
import { beatEverybody, INTO, signUpForTournaments } from '../harness/intoMatches';
import { finishMatch, runningMatch, skipMatch } from '../harness/match';
import { jump, type Move, play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { placesOfTown } from '../harness/town';
import { answerYes, closeAllRewards } from '../harness/windows';
import { withoutGuides } from '../harness/withoutGuides';

const game = playGame();
const user = () => User.Instance;

const { Shequ: STREET, Liansai: HUB, Fuben: CAMPAIGN } = TopNavModule;

const tab = (name: string) => `prefab_topnav/btn_${name}`;
const back = (panel: string) => `prefab_${panel}/top/btn_back`;
const TOWN = tab('shequ');
const CHAPTER = 'prefab_mission/btn_back';
const LEAGUE = 'match/main/top/btn_back';
const ARENA = 'prefab_arenaView/sprite_top/btn_back';

const LEAVE_TEAM = 'prefab_teambattle_team/window/btn_quit';

/** To the end, and past what it brings. */
const match: Move = async () => {
  await finishMatch(game);
  await game.advance(1);
  await closeAllRewards(game);
};
const followAdvice: Move = async () => {
  await skipMatch(game);
  await game.tap('prefab_battle_result/xunlian/line0/btn_goto');
};
const breakOff: Move = async () => runningMatch()!.forceQuit();
const stopWatching: Move = async () => {
  await game.tap('prefab_battle_viewer/dialogs/btn_quit');
  await answerYes(game);
};

/** What a player is to see in the town as soon as he is there. */
async function news(): Promise<void> {
  game.change(account =>
    account.world.push(account, 'push@tips', {
      tips: {
        groundChest: { type: 1, num: 1 },
        structureEffect: { pic: 'fans', name: '球迷商店', effectIntro: '更多球迷' },
        mainTask: {},
      },
    }),
  );
  await game.advance(0.5);
}

beforeAll(async () => {
  withoutGuides();
  beatEverybody();
  game.setDeviceClock();
  await game.enter();
  await game.advance(3);
  await signUpForTournaments(game);
});

it.each<[way: string, tab: TopNavModule, out: Move[], ...home: Move[]]>([
  ['the squad, by the tab', TopNavModule.Qiuyuan, [tab('qiuyuan')], TOWN],
  ['the plaza, by the tab', TopNavModule.Union, [tab('union')], TOWN],
  ['the chests, by the tab', TopNavModule.Kuaidi, [tab('kuaidi')], TOWN],
  ['the campaign, by the tab', CAMPAIGN, [tab('fuben')], TOWN],
  ['the campaign, by its arrow', CAMPAIGN, [tab('fuben')], CHAPTER],
  ['a stage, by its arrow', CAMPAIGN, [jump('Army:1:1:101')], 'prefab_missionDetail/btn_back'],
  ['the competitions, by a jump', HUB, [tab('bisai')], jump('WarOrder')],
  ['the league, by its arrow', HUB, [jump('Match')], LEAGUE],
  ['the market, by its arrow', STREET, [jump('Market')], 'prefab_marketView/btn_back'],

  ['a friendly match', STREET, INTO.friendly, match],
  ['a lost match, by the advice of its result', STREET, INTO.lost, followAdvice, TOWN],
  ['a replay', STREET, INTO.replay, match],
  ['a match that he watches', STREET, INTO.watched, stopWatching],
  ['a stage match', CAMPAIGN, INTO.stage, match, CHAPTER],
  ['a league match', STREET, INTO.league, match, LEAGUE],
  ['an arena match', HUB, INTO.arena, match, ARENA, TOWN],
  ['an arena match that breaks off', HUB, INTO.arena, breakOff, ARENA, TOWN],
  ['a weekly challenge', HUB, INTO.weekly, match, 'prefab_challengeEnter/top/btnBack', TOWN],
  ['a ranked match', HUB, INTO.ranked, match, back('rankMain'), TOWN],
  ['a ladder match', HUB, INTO.ladder, match, back('pipei'), TOWN],
  ['a ladder match that has begun over the hub', HUB, INTO.ladderFromHub, match, TOWN],
  ['a ladder match that has begun over the town', STREET, INTO.ladderFromTown, match],
  ['a team battle', HUB, INTO.team, match, LEAVE_TEAM, back('teambattle'), TOWN],
  ['a team battle that has broken off', HUB, INTO.team, breakOff, match, LEAVE_TEAM, back('teambattle'), TOWN],
  ["a match of the club's army", STREET, INTO.army, match, back('hot'), back('club')],
  ['an impeachment', STREET, INTO.impeach, match, back('club')],
  ['a club league match', HUB, INTO.clubLeague, match, back('kfmatch_match2'), back('kfmatch_enter2'), TOWN],
  ['a cup match', HUB, INTO.cup, match, back('spcup_cup2'), back('spcup_enter2'), TOWN],
  ['a match of the world event', HUB, INTO.worldEvent, match, back('worldcup_cup'), back('worldcup_enter'), TOWN],
  ['a knockout match of the cup', HUB, INTO.knockout, match, back('spcup_cup2'), back('spcup_enter2'), TOWN],
  ["the world event's knockout", HUB, INTO.worldKnockout, match, back('worldcup_cup'), back('worldcup_enter'), TOWN],
])('tells a player who comes home from %s what has happened', async (_way, place, out, ...home) => {
  for (const move of out) {
    await play(game, [move]);
    await game.advance(1);
  }
  expect(gcore.uiMgr.topNav!.getCurrModule()).toBe(place);
  await news();
  for (const move of home) {
    expect(user().recordStreetBoxsArray).toHaveLength(1);
    await play(game, [move]);
    await game.advance(1);
  }
  await game.waitFor('prefab_structureUpLv');
  gcore.uiMgr.closeAllDialog();
  expect(gcore.uiMgr.topNav!.getCurrModule()).toBe(STREET);
  expect([user().recordStreetBoxsArray, user().RefreshTask, shows(`${TOWN}/sprite_choose`)]).toEqual([[], false, true]);
  expect(placesOfTown()).not.toEqual([]);
});

it('takes a caller at his word until a panel comes or goes, and waits with the news until the player is home', async () => {
  const { message } = core;
  const nav = gcore.uiMgr.topNav!;
  const announced = vi.fn();
  nav.updateUI(HUB);
  expect(nav.getCurrModule()).toBe(HUB);
  await game.tap(tab('qiuyuan'));
  expect(nav.getCurrModule()).toBe(TopNavModule.Qiuyuan);

  message.once(Events.Event_ShowOpenFunc, announced);
  user().recordFuncOpenIdMap.set(FuncId.Bag, {});
  message.dispatchEvent(Events.Event_ResetTopNav);
  expect([nav.getCurrModule(), announced.mock.calls.length]).toEqual([0, 0]);
  await game.tap(TOWN);
  expect([nav.getCurrModule(), announced.mock.calls]).toEqual([STREET, [[Events.Event_ShowOpenFunc, FuncId.Bag]]]);
  user().recordFuncOpenIdMap.clear();
});
