import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../server/testing/TestPlayer';
import { liveMatchOfPlayer } from '../../../server/world/match/running/liveMatches';
import { playerOf } from '../../../server/world/player';
import { counted, type Deed } from '../../../server/world/progress/counters';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { gcore } from '../../../src/core/gcore';
import { textOf } from '../../../src/engine/testing/textOf';
import { User } from '../../../src/model/User';
import { GameModule } from '../../../src/names/GameModule';
import { Actions, Network } from '../../../src/net/Network';
import { findNode, shows } from '../harness/findNode';
import { competition, INTO, START } from '../harness/intoMatches';
import { finishMatch, openedMatch, runningMatch } from '../harness/match';
import { play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { answerYes, closeRewards, toastText } from '../harness/windows';

const game = playGame();
const done = (deed: Deed) => counted(game.veteran, deed, 1);
const enter = (button: string) => play(game, competition(button));

/** `meanwhile` happens while the connection is down. */
async function loseConnection(meanwhile = () => {}): Promise<void> {
  game.network.cut();
  await game.advance(0.2);
  meanwhile();
  game.network.restore();
  await game.advance(5);
}

beforeAll(() => game.enter());
beforeEach(async () => {
  gcore.uiMgr.closeAllDialog();
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  await game.advance(1);
});

async function playRound(): Promise<void> {
  await play(game, INTO.league);
  await finishMatch(game);
  await closeRewards(game);
}

it('plays rounds of the league, and goes from the last rewards by the report into the next season', async () => {
  await playRound();
  expect(game.textOf('match/main/top/label_match_index')).toBe('第15赛季 第07轮');

  game.gm('rounds', '7');
  game.gm('clock', '2h');
  await game.tap('match/main/top/btn_back');
  await playRound();
  await game.tap('prefab_matchReport/bg/sprite_report_contentBG/btn_enter');
  await game.waitFor(() => game.textOf('match/main/top/label_match_index') === '第16赛季 第01轮');
  await game.advance(3);
  if (shows('prefab_matchLvUp_popWindow')) await game.tap('prefab_matchLvUp_popWindow/mask');
}, 60_000);

it('offers fight times in place of the challenge once none is left', async () => {
  // The round before has started the clock that brings them back.
  game.server.world.run(() => Object.assign(playerOf(game.veteran), { leagueTimes: 0 }));
  await enter('page1/btnMatch');
  await game.tap('match/main/top/btn_buy');
  await game.tap('prefab_matchBuyTimes/window/slider/btn_add');
  await game.tap('prefab_matchBuyTimes/window/buy/btn_buy');
  await game.waitFor('match/main/top/btn_challenge');
  expect(game.textOf('match/main/top/label_canChallenge')).toBe('挑战次数：2');
});

it('jumps from the hub once, and shows the hub on the way back', async () => {
  void gcore.uiMgr.openPanel('prefab_bisaiEnter', GameModule.BisaiEnter, null, 3);
  await game.tap('prefab_challengeEnter/top/btnBack');
  await game.advance(2);
  expect([shows('prefab_bisaiEnter'), shows('prefab_challengeEnter')]).toEqual([true, false]);
});

it('finds the user in the ranking of the campaign', async () => {
  await game.open('prefab_rank', GameModule.Rank, 2);
  await game.waitFor(() => game.textOf('prefab_rank/window/userInfo/score/label_score') === '10-8');
});

it('fights in the arena, and buys a further fight', async () => {
  const page = 'prefab_arenaView/bg/sprite_ground_bg/content/prefab_competitorView';
  await play(game, INTO.arena);
  await finishMatch(game);
  await closeRewards(game);
  expect(game.textOf(`${page}/richText_league_times`)).toContain('7');
  await game.tap(`${page}/richText_league_times/btn_add`);
  await game.tap('prefab_buyDetail/window/buttons/btn_buy');
  await game.waitForText(`${page}/richText_league_times`, '8');
}, 60_000);

it('sweeps a weekly challenge, plays its next difficulty, and has no times left', async () => {
  const week = 'prefab_challengeEnter/content/prefab_week';
  const rows = `${week}/detail/prefab_weekDetail/window/tbview`;
  await enter('page1/btnChallenge');
  await game.tap(`${week}/scroll/view/content/btnCard1`);
  await game.advance(1);
  const sweep = () => game.tap(`${rows}/view/content/sweep/btn_fight`);
  const won = findNode(`${rows}/view/content`)!.children.find(
    row => textOf(row.find('label_difficulty')!) === '难度4',
  )!;
  won.name = 'sweep';
  for (const _ of [1, 2]) {
    await sweep();
    await closeRewards(game);
  }
  expect(done('challengeWon')).toBe(2);
  await game.tapText(rows, '挑战');
  await game.tap(START);
  await finishMatch(game);
  await game.advance(2);
  if (shows('DropReward')) await closeRewards(game);
  expect(game.textOf('prefab_challengeEnter/botBg/times/rich_times')).toContain('0');
}, 60_000);

it('replays a match of the ranked ladder, and claims the task for it', async () => {
  await play(game, INTO.ranked);
  await finishMatch(game);
  await game.waitFor(() => game.textOf('prefab_rankMain/bg/match/tip/txt') === '今日还可以比赛9场');
  await game.tap('prefab_rankMain/bg/common/btnReward');
  await game.tapText('prefab_rewardView/window/daily', '领取');
  await closeRewards(game);
}, 60_000);

it('shows the coins of the matchmaking ladder to who comes straight to its shop', async () => {
  await game.open('prefab_pipei', GameModule.Pipei, 'shop');
  await game.waitFor('prefab_pipei/content/side/shopView');
  expect(User.Instance.pipeiPoint).toBe(playerOf(game.veteran).kfPvpCoin);
});

it('opens a chest of the matchmaking ladder, and plays against whoever comes, also after a lost connection', async () => {
  const page = 'prefab_pipei/content/prefab_pipei_detail';
  await enter('page2/btn_pipei');
  await game.waitFor(`${page}/box/1/bot`);
  await game.tap(`${page}/box/1`);
  await closeRewards(game);
  await game.tap(`${page}/btn_pipei`);
  await game.advance(1);
  await loseConnection();
  await game.advance(9);
  await finishMatch(game);
  await game.waitFor(() => game.textOf(`${page}/info/times/label_num`) === '64');
  expect(game.textOf(`${page}/btn_pipei/label_btn`)).toBe('开始匹配');
}, 60_000);

it('takes who leaves the matchmaking ladder out of its queue, also when the answer to his sign-up was lost', async () => {
  await enter('page2/btn_pipei');
  game.network.delay = 100;
  await game.tap('prefab_pipei/content/prefab_pipei_detail/btn_pipei');
  if (shows('prefab_tip_window')) await answerYes(game);
  await game.advance(0.13);
  game.network.delay = 0;
  await loseConnection();
  await game.tap('prefab_pipei/top/btn_back');
  await game.advance(9);
  expect(game.server.world.run(() => liveMatchOfPlayer(game.veteran))).toBeUndefined();
});

it('leads who waits for the matchmaking ladder into his match, also when the call to it was lost', async () => {
  game.network.delay = 100;
  await play(game, INTO.ladder.slice(0, -1));
  await game.waitFor(() => game.server.world.run(() => liveMatchOfPlayer(game.veteran)), 20);
  await loseConnection();
  game.network.delay = 0;
  await finishMatch(game);
}, 60_000);

/** The connection is lost on the way back into a team's match, which is to open once. */
async function breakOffAndComeBack(): Promise<void> {
  (await openedMatch(game)).forceQuit();
  await game.waitFor(() => !runningMatch());
  const opened = vi.spyOn(BattleManager.Instance, 'initBattle');
  game.network.delay = 100;
  await loseConnection();
  game.network.delay = 0;
  expect(opened).toHaveBeenCalledOnce();
  opened.mockRestore();
}

it('invites a friend into a team, plays beside him, and finds the next partner', async () => {
  const room = 'prefab_teambattle_team/window';
  await play(game, INTO.team);
  await breakOffAndComeBack();
  await finishMatch(game);
  await game.advance(2);
  if (shows('DropReward')) await closeRewards(game);
  expect(done('teamBattlePlayed')).toBe(1);
  await game.advance(50);
  await game.waitFor(`${room}/back/sprite_ready`);
  await game.tap(`${room}/btn_quit`);
  await game.waitFor(() => !shows(room));
}, 60_000);

it('catches up with a team whose line-up has begun, or that has broken up, while the connection was down', async () => {
  const partner = await TestPlayer.enter(game.server, 'rival');
  const armyId = 100 * partner.ask('fcmatch@getInfo').dayWeek + 1;
  partner.ask('fcmatch@createTeam', { armyId, battlePoint: 0, autoStartFlag: 0 });
  await enter('page2/btnTeam');
  await game.tap('prefab_teambattle/mission/prefab_teambattle_mission/missions/tableview/view/content/0');
  await game.tap('prefab_teambattle_join/window/tableview/view/content/prefab_teambattle_joinnode/right/btn_join');
  // What the room shows now comes with replies, and after a reconnection.
  Network.Instance.removePushListener(Actions.TeamBattlePush);
  await game.tap('prefab_teambattle_team/window/btn_ready');
  await game.waitFor('prefab_teambattle_team/window/back/sprite_ready');
  const { energy } = playerOf(game.veteran);

  await loseConnection(() => partner.ask('fcmatch@startMatch'));
  await game.waitFor(START);
  // What lay over the room can lead into the town.
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  await game.waitFor(() => !shows(START));
  await enter('page2/btnTeam');
  await game.waitFor(START);
  await loseConnection(() => partner.ask('fcmatch@quit'));
  await game.waitFor(() => !shows(START) && !shows('prefab_teambattle_team'));
  expect(playerOf(game.veteran).energy).toBeGreaterThanOrEqual(energy);
  await game.tap('prefab_teambattle/top/btn_back');
});

it('joins whom he invites back', async () => {
  const room = 'prefab_teambattle_team/window';
  const partner = await TestPlayer.enter(game.server, 'rival');
  const armyId = 100 * partner.ask('fcmatch@getInfo').dayWeek + 1;
  partner.ask('fcmatch@createTeam', { armyId, battlePoint: 0, autoStartFlag: 0 });
  await enter('page2/btnTeam');
  partner.ask('fcmatch@invite', { targetId: User.Instance.playerId });
  await game.tap('prefab_teambattle/mission/prefab_teambattle_mission/missions/tableview/view/content/0');
  await game.tap('prefab_teambattle_join/window/btn_create');
  await game.tap('prefab_teambattle_create/window/btn_create');
  await game.tap(`${room}/back`);
  await game.advance(1);
  await game.tapText('prefab_teambattle_invite/window/tableview', '邀请');
  await game.waitForText(`${room}/front`, '绿茵宿敌');
  await game.tap(`${room}/btn_ready`);
  await game.waitFor(`${room}/back/sprite_ready`);
  expect(partner.ask('fcmatch@getTeamInfo').players).toHaveLength(2);
  partner.leave();
  await game.waitFor(() => !shows('prefab_teambattle_team'), 40);
  expect(await toastText(game)).toBe('队伍已解散');
});

it.each([
  ['a ladder match over its page', INTO.ladder],
  ['a ladder match over the hub', INTO.ladderFromHub],
  ["a team's match", INTO.team],
])(
  'opens %s once when the connection is lost as soon as the match is made',
  async (_, way) => {
    const opened = vi.spyOn(BattleManager.Instance, 'initBattle');
    await play(game, way.slice(0, -1));
    await game.waitFor(() => game.server.world.run(() => liveMatchOfPlayer(game.veteran)), 50);
    await loseConnection();
    await finishMatch(game);
    expect(opened).toHaveBeenCalledOnce();
    opened.mockRestore();
  },
  60_000,
);

it('sees that a chest is ready whose time has run out while the connection was down', async () => {
  const page = 'prefab_pipei/content/prefab_pipei_detail';
  await enter('page2/btn_pipei');
  await game.tap(`${page}/box/2`);
  await game.waitFor(`${page}/box/2/unlock`);
  game.gm('clock', '3590s');
  await game.tap('prefab_pipei/top/btn_back');
  await enter('page2/btn_pipei');
  await game.waitFor(`${page}/box/2/unlock`);
  game.network.cut();
  await game.advance(10);
  game.network.restore();
  await game.waitFor(() => !shows(`${page}/box/2/unlock`));
});
