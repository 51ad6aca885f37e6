import { beforeAll, beforeEach, expect, it } from 'vitest';
import { placesOf, swapPlaces } from '../../../server/features/arena/places';
import { playerOf } from '../../../server/world/player';
import { mailsOf } from '../../../server/world/society/mail';
import { HOUR, spanOf } from '../../../server/world/time/periods';
import { gcore } from '../../../src/core/gcore';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { textOf } from '../../../src/engine/testing/textOf';
import { ScrollView } from '../../../src/engine/widgets/ScrollView';
import { ROUNDS } from '../../../src/names/competitions/league';
import { GameModule } from '../../../src/names/GameModule';
import { findNode, shows } from '../harness/findNode';
import { ANSWER, ARENA_FIGHT, competition, START } from '../harness/intoMatches';
import { finishMatch, runningMatch } from '../harness/match';
import { play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { closeRewards, toastText } from '../harness/windows';

const game = playGame();
const now = () => game.server.world.clock.now();
const numberIn = (text = '') => Number(/\d+/.exec(text)![0]);
const PROMOTION = 'prefab_matchLvUp_popWindow';
const EXCHANGE = 'prefab_embattle_exchangeMember';
const ARENA = 'prefab_arenaView/bg/sprite_ground_bg/content';
const OPPONENTS = `${ARENA}/prefab_competitorView`;
const FIGHTS = `${OPPONENTS}/richText_league_times`;

async function backToTown(): Promise<void> {
  await game.advance(1);
  if (shows(PROMOTION)) await game.tap(`${PROMOTION}/mask`);
  popMgr.Instance.clearPopWindow();
  gcore.uiMgr.closeAllDialog();
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  await game.advance(0.5);
}

async function enter(button: string): Promise<void> {
  await backToTown();
  await play(game, competition(button));
  await game.advance(1);
}

const challenge = () => play(game, ARENA_FIGHT);

/** Whoever was sent off in the last round has to make room. */
async function startWithTheBest(): Promise<void> {
  await game.tap('prefab_embattle/bot/btn_AllOn');
  await game.advance(1);
  while (shows(EXCHANGE)) {
    await game.tap(`${EXCHANGE}/window/btn_change`);
    await game.advance(1);
  }
  await game.tap(START);
}

beforeAll(() => game.enter());
beforeEach(backToTown);

it('plays every round of a league season, on fight times that come back, and begins the next', async () => {
  const round = () => game.textOf('match/main/top/label_match_index');
  const beginSeason = async (season: number) => {
    await game.tap('prefab_matchReport/bg/sprite_report_contentBG/btn_enter');
    await game.waitFor(() => round() === `第${season}赛季 第01轮`);
    await game.advance(3);
  };
  game.gm('rounds', '9');
  await enter('page1/btnMatch');
  await beginSeason(16);
  for (let played = 0; played < ROUNDS; played++) {
    game.gm('clock', '2h');
    await enter('page1/btnMatch');
    expect(game.textOf('match/main/top/label_match_left')).toBe(`还剩${ROUNDS - played}轮`);
    await game.tap('match/main/top/btn_challenge');
    await startWithTheBest();
    await play(game, ANSWER);
    await finishMatch(game);
    await closeRewards(game);
  }
  await beginSeason(17);
}, 180_000);

it('tells of an opponent who has moved, charges no fight, and plays against the next', async () => {
  const { world } = game.server;
  await enter('page1/btnArena');
  const fights = game.textOf(FIGHTS);
  const rank = Number(game.textOf(`${OPPONENTS}/ItemList/view/content/competitor3/label_sort`));
  world.run(() => swapPlaces(world, placesOf(world)[rank - 1], placesOf(world)[0]));
  await challenge();
  expect(await toastText(game)).toBe('对手的排名已经变化，请换一批对手');
  await game.tap(`${OPPONENTS}/btn_change`);
  await game.advance(0.5);
  expect([runningMatch(), game.textOf(FIGHTS)]).toEqual([undefined, fights]);
  await challenge();
  await finishMatch(game);
  await closeRewards(game);
  expect(game.textOf(FIGHTS)).not.toBe(fights);
}, 60_000);

it("brings back the arena's fights with the day, and its weekly goods only with the week", async () => {
  const scrolls = () =>
    findNode(`${ARENA}/prefab_shopView/ItemList/view/content`)!.children.find(
      cell => cell.active && textOf(cell).startsWith('球探卷轴'),
    )!;
  const look = async () => {
    await enter('page1/btnArena');
    const fights = numberIn(game.textOf(FIGHTS));
    await game.tap('prefab_arenaView/sprite_bottom_bg/btn_reward');
    await game.advance(1);
    return { fights, scrolls: numberIn(textOf(scrolls()).split('剩余')[1]) };
  };
  game.gm('clock', `${Math.ceil((spanOf('week', now()).end - now()) / HOUR)}h`);
  game.gm('item', 'icon_pvppoint 600');
  const full = await look();
  findNode(`${ARENA}/prefab_shopView/ItemList`)!.get(ScrollView)!.scrollToOffset(0, 400);
  await game.advance(0.5);
  await game.tapText(`${ARENA}/prefab_shopView/ItemList`, '600');
  await game.tap('prefab_buyDetail/window/buttons/btn_buy');
  await closeRewards(game);
  await enter('page1/btnArena');
  await challenge();
  await finishMatch(game);
  await closeRewards(game);
  expect(await look()).toEqual({ fights: full.fights - 1, scrolls: full.scrolls - 1 });
  game.gm('clock', '1d');
  expect(await look()).toEqual({ ...full, scrolls: full.scrolls - 1 });
  game.gm('clock', '6d');
  expect(await look()).toEqual(full);
}, 60_000);

it('pays the places of both ladders as their season ends, and halves the points', async () => {
  const points = async () => {
    await enter('page1/btnRank');
    const ranked = game.textOf('prefab_rankMain/bg/match/score/txtRatio');
    await enter('page2/btn_pipei');
    return [ranked, game.textOf('prefab_pipei/content/prefab_pipei_detail/lv/label_score')].map(numberIn);
  };
  const before = await points();
  const known = mailsOf(game.veteran).length;
  game.gm('clock', `${Math.ceil((spanOf('season', now()).end - now()) / HOUR)}h`);
  expect(await points()).toEqual(before.map(point => Math.floor(point / 2)));
  const arrived = mailsOf(game.veteran).slice(0, -known);
  expect(arrived.map(({ title }) => title)).toEqual(expect.arrayContaining(['排位赛赛季奖励', '巅峰天梯赛季奖励']));
});

it('keeps a stage shut that is not reached or wants a higher level, and takes no energy', async () => {
  const tapStage = async (reached: number, place: number) => {
    game.gm('stage', `${reached}`);
    await backToTown();
    await game.open('prefab_mission', GameModule.Mission);
    await game.advance(1);
    game.finger.tap(findNode(`prefab_mission/Mission/mission${place}`)!.worldPosition);
    await game.advance(1);
    return ['prefab_missionDetail', 'prefab_itemDetail'].filter(shows);
  };
  const { energy } = playerOf(game.veteran);
  expect(await tapStage(1101, 1)).toEqual(['prefab_missionDetail']);
  expect(await tapStage(1101, 2)).toEqual([]);
  // The dialog of the team's experience tells where to get it.
  expect(await tapStage(2501, 1)).toEqual(['prefab_itemDetail']);
  expect(game.textOf('prefab_mission/Mission/mission1/tip')).toMatch(/^需要\d+级$/);
  await game.tap('prefab_itemDetail/window/btn_close');
  await game.tap('prefab_mission/btn_back');
  expect(playerOf(game.veteran).energy).toBe(energy);
});
