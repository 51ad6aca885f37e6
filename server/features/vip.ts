import { itemReward as item } from '../../content/catalogue/rewards';
import { FuncId } from '../../src/names/FuncId';
import { TaskState } from '../../src/names/TaskState';
import { register } from '../net/registry';
import { Account } from '../world/Account';
import { defineCommand, readAmount } from '../world/commands';
import { isFunctionOpen } from '../world/functions';
import { defineTaskMeasure } from '../world/mainTask';
import { gainVipPoints, HIGHEST_VIP_LEVEL, privilegesOf, vipStanding } from '../world/money/vip';
import { playerOf } from '../world/player';
import { starsAt } from '../world/progress/campaign';
import { claimedIds, claimGoals, type Goal, type GoalList, hasClaimable, listGoals } from '../world/progress/goals';
import { defineTaskList } from '../world/progress/taskLists';
import { defineHolding } from '../world/rewards';
import { defineTip } from '../world/tips';

const points = (amount: number) => item('icon_vippoint', amount);

defineHolding(points(0).dropType, {
  count: owner => vipStanding(owner).currVipPoint,
  change(owner, _thing, by) {
    if (owner instanceof Account) gainVipPoints(owner, owner.world, by);
  },
});

const gifts: GoalList = {
  key: 'vipLevels',
  period: 'ever',
  goals: Array.from({ length: HIGHEST_VIP_LEVEL }, (_, i) => i + 1).map(level => ({
    id: level,
    intro: `贵宾${level}`,
    progress: owner => playerOf(owner).vipLv,
    target: level,
    reward: [
      item('icon_diam', 50 * level),
      item('icon_draw', level),
      item('icon_money', 50_000 * level),
      item(level < 5 ? 'box_silver' : 'box_gold', Math.ceil(level / 4)),
    ],
  })),
};

const teamLevel: Goal['progress'] = owner => playerOf(owner).playerLv;
const FIRST_TASK_ID = 9001;
const taskRows: [intro: string, progress: Goal['progress'], target: number, points: number, gotoStr?: string][] = [
  ['累计登录1天', 'login', 1, 60],
  ['球队等级达到10级', teamLevel, 10, 60, 'Army'],
  ['招募20名球员', 'playerDrawn', 20, 60, 'Drop'],
  ['赢下30场比赛', 'matchWon', 30, 120, 'Army'],
  ['累计登录7天', 'login', 7, 100],
  ['在商店购买20件商品', 'goodsBought', 20, 100, 'DailyShop'],
  ['在转会市场签下5名球员', 'playerSigned', 5, 150, 'Market'],
  ['完成任意一笔充值', 'paid', 1, 150, 'Pay'],
  ['球队等级达到40级', teamLevel, 40, 200, 'Army'],
  ['赢下1000场比赛', 'matchWon', 1000, 500, 'Army'],
  ['通关征程第一章', owner => Math.sign(starsAt(owner, 109)), 1, 40, 'Army'],
];

const tasks: GoalList = {
  key: 'vipTasks',
  period: 'ever',
  goals: taskRows.map(([intro, progress, target, amount, gotoStr], i) => ({
    id: FIRST_TASK_ID + i,
    intro,
    progress,
    target,
    gotoStr,
    reward: [points(amount)],
  })),
};
defineTaskList(tasks, FuncId.Vip);
defineTaskMeasure('vipTasks', owner => claimedIds(owner, tasks).length);

register('vip@getVipInfo', ({ account }) => ({
  vipInfo: vipStanding(account),
  vips: [{ id: 0, reward: [], state: TaskState.claimed }, ...listGoals(account, gifts)].map(
    ({ id, reward, state }) => ({
      lv: id,
      intro: privilegesOf(id),
      reward,
      rewardState: state,
    }),
  ),
  vipTaskList: listGoals(account, tasks),
}));

// The screen asks unbidden, and several times in a row: nothing due is no refusal.
register('vip@receiveVipReward', ({ account }) => ({
  reward: hasClaimable(account, gifts) ? claimGoals(account, gifts) : [],
}));

const isDue = (account: Account, list: GoalList) => isFunctionOpen(account, FuncId.Vip) && hasClaimable(account, list);
defineTip('vip', account => ({ hasTips: isDue(account, gifts) }));
defineTip('vipTask', account => ({ hasFinishTask: isDue(account, tasks) }));

defineCommand('vipPoint', (account, world, param) => gainVipPoints(account, world, readAmount(param)));
