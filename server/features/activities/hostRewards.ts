import type { Reward } from '../../../content/catalogue/rewards';
import { ActivityId as Id } from '../../../src/names/activities/ActivityId';
import { defineActivity, defineRunState, Goals, type Run, things } from '../../world/activities';

/** Rewards for what clients say that their host has confirmed. Nobody here can check it, so each is given once, or once a day. */
function hostFacts(name: string, rows: [intro: string, reward: Reward[]][], per?: 'day') {
  const facts = defineRunState(`${name} facts`, () => ({ told: [] as number[] }), per);
  const goals = rows.map(([intro, reward], index) => ({
    intro,
    reward,
    target: 1,
    progress: (run: Run) => Number(facts(run).told.includes(index + 1)),
  }));
  /** `id` is the place of its row, from 1. */
  const mark = (run: Run, id: number) => {
    if (rows[id - 1] && !facts(run).told.includes(id)) facts(run).told.push(id);
    return {};
  };
  return Object.assign(new Goals(name, goals, per), { mark });
}

const once = hostFacts('once', [['', things({ icon_diam: 100, icon_draw: 3, icon_money: 50_000 })]]);
const daily = hostFacts('daily', [['', things({ icon_diam: 20, icon_energy: 20 })]], 'day');

const single = (fact: typeof once) => ({
  info: (run: Run) => fact.list(run)[0],
  hasTip: fact.hasClaimable,
  leavesDotToList: true,
  markFinish: (run: Run) => fact.mark(run, 1),
  getReward: fact.claimAll,
});

const SHORTCUTS = [
  Id.DouyinAddToDesktop,
  Id.KuaishouAddToDesktop,
  Id.HuaweiAddDesk,
  Id.VivoAddDesk,
  Id.OppoAddDesk,
  Id.XiaomiAddDesk,
  Id.HonorAddDesk,
];

for (const id of [...SHORTCUTS, Id.DouyinFeed, Id.ZfbHomePage, Id.AlipayPCImport])
  defineActivity(id, { ...single(once), isFinish: once.isAllClaimed });

for (const id of [Id.DouyinEnter, Id.KuaishouSideEnter, Id.BilibiliSideEnter, Id.ZfbRevisit])
  defineActivity(id, single(daily));

const stageOf = (param: string) => (param === '1' ? once : daily);

defineActivity(Id.BilibiliAddDesk, {
  info(run) {
    const [shortcut] = once.list(run);
    return { ...daily.list(run)[0], favoriteState: shortcut.state, favoriteReward: shortcut.reward };
  },
  hasTip: run => once.hasClaimable(run) || daily.hasClaimable(run),
  leavesDotToList: true,
  markFinish: (run, param) => stageOf(param).mark(run, 1),
  getReward: (run, param) => stageOf(param).claimAll(run),
});

/** The host's kinds of deeds, in the order of their tasks. */
const CLUB_DEEDS = ['6', '7', '8', '9'];
const club = hostFacts(
  'club',
  [
    ['在游戏圈点赞1次', things({ icon_money: 20_000 })],
    ['在游戏圈评论1次', things({ icon_energy: 20 })],
    ['在游戏圈发表1条动态', things({ icon_diam: 20 })],
    ['在游戏圈发表1条视频', things({ icon_storm: 2 })],
  ],
  'day',
);

for (const id of [Id.WxGameClubDayTask, Id.AlipayClubDayTask] as const)
  defineActivity(id, {
    info: run => ({ taskList: club.list(run) }),
    hasTip: club.hasClaimable,
    leavesDotToList: true,
    markFinish(run, types) {
      for (const type of types.split(',')) club.mark(run, CLUB_DEEDS.indexOf(type) + 1);
      return {};
    },
    getReward: (run, taskId) => club.claim(run, Number(taskId)),
  });

const ways = hostFacts('ways', [
  ['从我的小程序进入', things({ icon_diam: 100, icon_draw: 2, icon_money: 50_000 })],
  ['从桌面进入', things({ icon_diam: 100, icon_draw: 2, icon_energy: 60 })],
]);

defineActivity(Id.WxFuliActivity, {
  info(run) {
    const [miniprogram, desktop] = ways.list(run);
    return { miniprogram, desktop };
  },
  hasTip: ways.hasClaimable,
  isFinish: ways.isAllClaimed,
  leavesDotToList: true,
  markFinish: (run, way) => ways.mark(run, Number(way)),
  getReward: (run, way) => ways.claim(run, Number(way)),
});
