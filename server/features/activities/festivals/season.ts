/*
 * Runs a season contest in weekly stages, with tasks, rankings and prizes served by the hegemony
 * commands, and a second activity that shows how the last season ended. The stage table is
 * flattened into one list of goals, which getInfo cuts back into stages by position. Places and
 * prizes come from the overlord module, and the commands here only shape them for the window.
 */
import type { NoteGroup } from '../../../../src/activities/season/records';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { StageState } from '../../../../src/names/activities/activity';
import { register } from '../../../net/registry';
import {
  defineActivity,
  defineRunState,
  Goals,
  listedRun,
  type Run,
  runOf,
  shown,
  task,
  things,
} from '../../../world/activities';
import { countedIn } from '../../../world/progress/counters';
import { showRewards } from '../../../world/rewards';
import {
  associations,
  BEST_PLAYERS,
  lastSeason,
  overlordRanking,
  POINTS,
  PRIZES,
  placesIn,
  prizeFor,
} from '../../../world/society/overlord';
import { type Place, placeOf, top } from '../../../world/society/rankings';
import { DAY, type Span } from '../../../world/time/periods';

const PLACES_SHOWN = 50;
const STAGE_LENGTH = 7 * DAY;
/**
 * Each stage must have exactly two tasks, because getInfo takes them back from the flat list in
 * pairs. Inserting or moving a stage also shifts the tasks and rewards of those after it.
 */
const STAGES = [
  ['群雄并起', ['matchWon', 10], ['goalScored', 30]],
  ['逐鹿绿茵', ['leagueWon', 8], ['playerDrawn', 20]],
  ['强强对话', ['arenaWon', 10], ['goalScored', 50]],
  ['问鼎霸主', ['matchWon', 30], ['leagueWon', 15]],
] as const;

/** The last stage lasts until the season ends. */
function spanOfStage({ span }: Run, index: number): Span {
  // Stages follow each other without a gap: index 1 starts seven days into the season and ends
  // where index 2 starts.
  const start = span.start + index * STAGE_LENGTH;
  return { start, end: index === STAGES.length - 1 ? span.end : start + STAGE_LENGTH };
}

/**
 * The first task of a stage pays diamonds and the second pays draws. The third stage, index 2,
 * gives 300 diamonds and 5 draws.
 */
const tasks = new Goals(
  'tasks',
  STAGES.flatMap(([, ...rows], index) =>
    rows.map(([deed, target], slot) => ({
      ...task(deed, target, things(slot ? { icon_draw: 3 + index } : { icon_diam: 100 * (index + 1) })),
      // Replaces the progress that task supplies, so that only deeds within the stage count.
      // Matches are asked for in the first and the last stage, and wins from the first do not help
      // with the last.
      progress: (run: Run) => countedIn(run.account, deed, spanOfStage(run, index)),
    })),
  ),
);

// Its window speaks the commands below.
defineActivity(ActivityId.OverLord, {
  info: () => ({}),
  hasTip: tasks.hasClaimable,
  leavesDotToList: true,
  owed: tasks.settleDue,
});

register('hegemony@getInfo', ({ account }) => {
  const run = listedRun(account, ActivityId.OverLord);
  const all = tasks.list(run);
  const pool = runOf(account, ActivityId.BazhuDrop)
    ? `activity_id:${ActivityId.BazhuDrop}`
    : '足协的名次决定下个赛季的卡池。';
  const hegemonyList = STAGES.map(([stageName], index) => {
    const { start, end } = spanOfStage(run, index);
    // Tells only running from ended, and a stage still to come also passes as running here. The
    // state below therefore tests for waiting first.
    const begun = run.now < end ? StageState.running : StageState.ended;
    return {
      stage: index + 1,
      stageName,
      state: run.now < start ? StageState.waiting : begun,
      leftTime: Math.max(0, end - run.now),
      taskList: all.slice(2 * index, 2 * index + 2),
      openIntro: '比赛可得“霸主积分”;足协争夺“霸主卡池”',
      openPreview: `每赢一场比赛得${POINTS.matchWon}分，每进一球得${POINTS.goalScored}分，同时计入你的足协。;${pool}`,
    };
  });
  return { hegemonyList };
});

register('hegemony@doneTask', ({ account, args }) => ({
  reward: tasks.claim(listedRun(account, ActivityId.OverLord), args.int('taskId')),
}));

register('hegemony@getRankInfo', ({ world }) => ({ rankInfo: associations(world) }));

register('hegemony@getSeasonReward', ({ account }) => ({
  ...placesIn(account),
  seasonList: PRIZES.map(({ pool, brackets }) => ({
    ...pool,
    rankList: brackets.map(bracket => ({
      ...bracket,
      rank: BEST_PLAYERS,
      reward: showRewards(account, bracket.reward),
    })),
  })),
}));

/**
 * Gives the rows of the list and the player's own row the same shape.
 */
const contestant = ({ rank, score, person: { playerId, name, serverName, avatar } }: Place) => ({
  rank,
  value: score,
  playerId,
  playerName: name,
  serverName,
  avatar,
});

register('hegemony@getPlayerRankInfo', ({ account, world }) => ({
  rankInfo: top(world, overlordRanking(), PLACES_SHOWN).map(contestant),
  myRank: contestant(placeOf(account, overlordRanking())),
}));

register('hegemony@getSeasonPlayerReward', ({ account }) => {
  const places = placesIn(account);
  // The rank is set after the spread, so it replaces any rank the prize may carry.
  return { ...prizeFor(places), rank: places.serverRank };
});

/**
 * Entries come out in the order they are written, so the order of the notes below is the order in
 * the window.
 */
const group = (typeName: string, notes: Record<string, string>): NoteGroup => ({
  typeName,
  list: Object.entries(notes).map(([title, content]) => ({ title, content })),
});

const KEPT = [
  group('球队', {
    球员与教练: '等级、星级和突破全部保留;阵容保持不变',
    装备与球衣: '强化和号码全部保留',
    名人堂: '名宿和碎片全部保留',
  }),
  group('资产与进度', { 货币与道具: '钻石、欧元和背包里的道具全部保留', 联赛与征程: '联赛级别和征程进度全部保留' }),
];
const RESET = [
  group('赛事', { 绿茵霸主: '个人和足协的积分清零;阶段任务重新开始' }),
  group('活动', {
    赛季战令: '等级和任务重新开始;付费奖励需要重新解锁;未领取的等级奖励通过邮件补发',
    累计充值: '充值金额重新计算;未领取的奖励通过邮件补发',
  }),
];

const results = defineRunState('results', () => ({ isSeen: false }));

defineActivity(ActivityId.SeasonResults, {
  info(run) {
    const { serverRank, playerRank } = lastSeason(run.account);
    // The reward is taken out of the prize because it is sent separately, in the form that shown
    // makes of it.
    const { reward, ...prize } = prizeFor({ serverRank, playerRank });
    // The number of associations scales the estimate below. With 4 of them, player rank 3 and
    // server rank 2, it is (3 - 1) * 4 + 2 = 10.
    const rivals = associations(run.account.world);
    // Asking for the info counts as having seen the results, and this is what puts out the tip.
    results(run).isSeen = true;
    return {
      ...prize,
      serverRank,
      playerRank,
      // The other servers have as many managers, and as good ones.
      serverPlayerRank: playerRank > 0 ? (playerRank - 1) * rivals.length + serverRank : -1,
      reward: shown(run, reward),
      closeTime: run.span.end,
      mergeServerName: rivals.map(({ serverName }) => serverName),
      tab1: KEPT,
      tab2: RESET,
    };
  },
  hasTip: run => !results(run).isSeen,
});
