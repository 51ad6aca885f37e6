import { playersOf } from '../../../content/catalogue/players';
import { playerReward } from '../../../content/catalogue/rewards';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { NORMAL_WISHES, SelectType } from '../../../src/names/squad/draws';
import type { Candidate } from '../../../src/squad/drop/records';
import { demand } from '../../net/Refusal';
import { defineActivity, defineRunState, type Run } from '../../world/activities';
import { seeded, shuffled } from '../../world/chance';
import { left } from '../../world/progress/limits';
import { showReward } from '../../world/rewards';
import { call, favouring, historyOf, oddsOf, playerPool, termsOf } from './terms';

const wishesOf = defineRunState('wishes', () => ({ normal: [] as number[], super: [] as number[] }));

const someOf = (id: ActivityId, quality: number, count: number): number[] =>
  shuffled(seeded(`wishes${id}`), playersOf(quality))
    .sort((a, b) => b.sp - a.sp)
    .slice(0, count)
    .map(({ memberId }) => memberId);

function offerOf(run: Run) {
  const wishes = wishesOf(run);
  return { pool: playerPool(run.key('pool'), favouring([...wishes.normal, ...wishes.super])), free: run.free() };
}

const listed = (run: Run, offered: number[], wished: number[]): Candidate[] =>
  offered.map(id => ({ choose: wished.includes(id), reward: [{ ...showReward(run.account, playerReward(id)), id }] }));

function readWishes(text: string, offered: number[], most: number): number[] {
  const ids = text.split(',').filter(Boolean).map(Number);
  demand(ids.length > 0, '请先选择心愿球员');
  demand(ids.length <= most && new Set(ids).size === ids.length, '心愿球员的数量有误');
  demand(
    ids.every(id => offered.includes(id)),
    '该球员不在心愿名单中',
  );
  return ids;
}

for (const [id, superList] of [
  [ActivityId.BrazilPreActivity, 'baxiMemberList'],
  [ActivityId.JustarPreActivity, 'xdMemberList'],
] as const) {
  const [normal, supers] = [someOf(id, 4, 12), someOf(id, 5, 6)];
  const info = (run: Run) => ({
    ...termsOf(run.account, offerOf(run)),
    leftTime: run.leftTime,
    memberList: listed(run, normal, wishesOf(run).normal),
    [superList]: listed(run, supers, wishesOf(run).super),
  });
  defineActivity(id, {
    info,
    hasTip: run => left(run.account, run.free()) > 0,
    leavesDotToList: true,
    chooseCoach(run, type, text) {
      const wishes = wishesOf(run);
      if (type === SelectType.super) {
        demand(wishes.super.length === 0, '超级心愿已经确定，不能更改');
        wishes.super = readWishes(text, supers, 1);
      } else wishes.normal = readWishes(text, normal, NORMAL_WISHES);
      return info(run);
    },
    getReward(run, type) {
      const wishes = wishesOf(run);
      demand(wishes.super.length > 0 && wishes.normal.length === NORMAL_WISHES, '请先选满心愿球员');
      return call(run.account, offerOf(run), Number(type));
    },
    getProb: run => ({ normalCall: oddsOf(offerOf(run).pool) }),
    getExploreRecord: run => historyOf(run.account, offerOf(run).pool),
  });
}
