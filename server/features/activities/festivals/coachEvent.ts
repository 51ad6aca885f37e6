/*
 * Sets up one activity for each entry of COACH_EDITIONS, in which a player wins over a chosen
 * candidate coach by talking to him. A draw is paid for first, with a free talk or invitations,
 * and each talk then adds points to a total kept by account and coach. Rounds and progress are
 * worked out from that total whenever they are needed, while the chosen candidate belongs to the
 * run. The goals and the packs hand out invitations, which flow back into further talks.
 */
import { coachEditions } from '../../../../content/catalogue/coachEvents';
import { coachReward, itemReward } from '../../../../content/catalogue/rewards';
import type { Coach } from '../../../../content/catalogue/squad/coaches';
import type { CoachProgress, Talk, TalkReply } from '../../../../src/activities/coachevent/records';
import { COACH_EDITIONS } from '../../../../src/names/activities/activity';
import { demand } from '../../../net/Refusal';
import type { Account } from '../../../world/Account';
import { defineActivity, defineRunState, Goals, PackShelf, type Run, task, things } from '../../../world/activities';
import { between, pick, pickWeighted } from '../../../world/chance';
import { defineSlice } from '../../../world/Owner';
import { count } from '../../../world/progress/counters';
import { left, use } from '../../../world/progress/limits';
import { countHeld, give, take } from '../../../world/rewards';
import { coachView, newCoach } from '../../../world/squad/coaches';
import { spanOf } from '../../../world/time/periods';

/**
 * This merges a key into the shared Deeds interface so that count accepts 'coachPersuaded'. It
 * exists for the type checker and adds nothing at run time.
 */
declare module '../../../world/progress/counters' {
  interface Deeds {
    /** The points of all talks with coaches. */
    coachPersuaded: true;
  }
}

const INVITATION = itemReward('icon_invitation', 1);
/**
 * Looked up by the style of a coach, so the order matters. Slot 0 only fills the place that lets
 * style 1 reach the first title.
 */
const TITLES = ['', '进攻大师', '战术鬼才', '铁血教头'];
/**
 * The weights add up to 100, and the average multiple is 0.82 + 0.30 + 0.15 = 1.27.
 */
const MULTIPLES = [
  { multiple: 1, weight: 82 },
  { multiple: 2, weight: 15 },
  { multiple: 5, weight: 3 },
];
const SMALL_TALK = things({ icon_coachexp: 1000, icon_money: 20_000, icon_diam: 20, item_playbook: 2, box_silver: 1 });
const EXPERIENCE_A_TALK = 100;
const TaskKind = { daily: 1, target: 2 };
/** The ids of the targets lie above it. */
const TARGET_IDS = 100;
const TEN = 10;

const invitations = (num: number) => things({ icon_invitation: num });
const daily = new Goals(
  'daily',
  [task('login', 1, invitations(1)), task('matchWon', 3, invitations(1)), task('spent:diam', 300, invitations(2))],
  'day',
);
/**
 * The invitations follow from the target: 10 talks give 2, 30 give 4 and 80 give 9. A target that
 * is no multiple of ten would give a fraction.
 */
const targets = new Goals('targets', [
  ...[10, 30, 80].map(talks => task('coachDrawn', talks, invitations(1 + talks / 10))),
  task('coachLevelUp', 10, invitations(3)),
]);

/** By coach. They outlast the runs, so that no talk is lost. */
const talked = defineSlice<Record<number, number>>('coachTalks', () => ({}));
/**
 * Holds a position in the edition's candidates, not a coach id. The first candidate therefore
 * counts as chosen until the player picks another.
 */
const chosen = defineRunState('candidate', () => ({ index: 0 }));

/**
 * Splits the lifetime total into rounds. With 13,000 points and 6000 a round, currHp is 1000,
 * round is 3 and process is 1/6. No round is stored, so changing the size of a round would also
 * redraw the rounds players have already filled.
 */
function standingWith(account: Account, { coachId, quality }: Coach) {
  const [hp, points] = [quality > 5 ? 12_000 : 6000, talked(account)[coachId] ?? 0];
  return { hp, currHp: points % hp, round: Math.floor(points / hp) + 1, process: (points % hp) / hp };
}

const progressOf = (account: Account, coach: Coach): CoachProgress => ({
  ...coachView(account, newCoach(coach.coachId)),
  ...standingWith(account, coach),
  title: TITLES[coach.style],
});

/** He joins each time a round is full. */
function talk(account: Account, coach: Coach): Talk {
  const { random } = account.world;
  const { multiple } = pickWeighted(random, MULTIPLES);
  const finalAtt = multiple * between(random, 80, 120);
  // The standing has to be read before the new points are added, or a talk that fills the round
  // would go unnoticed. At 5900 of 6000, a talk worth 120 brings the coach, and the 20 points left
  // over open the next round.
  const { hp, currHp } = standingWith(account, coach);
  const joined = currHp + finalAtt >= hp ? give(account, [coachReward(coach.coachId)]) : undefined;
  talked(account)[coach.coachId] = (talked(account)[coach.coachId] ?? 0) + finalAtt;
  count(account, 'coachDrawn');
  count(account, 'coachPersuaded', finalAtt);
  // Here have is currNum less the num just given. The whole field stays undefined when the talk
  // did not fill a round.
  const bigReward = joined?.map(record => ({ ...record, have: record.currNum - record.num }));
  return { multiple, finalAtt, reward: give(account, [pick(random, SMALL_TALK)]), bigReward };
}

function talkTimes(run: Run, coach: Coach, times: number): TalkReply {
  const { account } = run;
  demand(times === 1 || times === TEN, '抽取次数有误');
  // Only a single talk can use the free one. Ten talks cost ten invitations even while a free talk
  // is left.
  if (times === 1 && left(account, run.free('day')) > 0) use(account, run.free('day'));
  else take(account, [{ ...INVITATION, num: times }]);
  // The start must be read before the list is made and the end after it, since both come from the
  // same growing total. The pair shows how far these talks moved the coach, perhaps across a
  // round.
  const start = standingWith(account, coach);
  const list = Array.from({ length: times }, () => talk(account, coach));
  const end = standingWith(account, coach);
  const pointReward = give(account, things({ icon_coachexp: EXPERIENCE_A_TALK * times }));
  return {
    list,
    pointReward,
    startProgress: start.process,
    startRound: start.round,
    endProgress: end.process,
    endRound: end.round,
  };
}

// Editions and ids are matched by position, so both lists must keep the same order. An id without
// an edition would throw while the module loads.
for (const [edition, id] of COACH_EDITIONS.entries()) {
  const { candidates } = coachEditions[edition];
  const shelf = new PackShelf(id, [
    { id: 1, name: '每日赠礼', price: 'free', per: 'day', reward: things({ icon_coachexp: 2000 }) },
    { id: 2, name: '初次见面', price: { diam: 400 }, per: 'day', discount: 50, reward: invitations(4) },
    {
      id: 3,
      name: '诚意十足',
      price: { money: 30 },
      max: 3,
      discount: 40,
      reward: things({ icon_diam: 300, icon_invitation: 10 }),
    },
    {
      id: 4,
      name: '三顾茅庐',
      price: { money: 98 },
      max: 5,
      discount: 50,
      reward: things({ icon_diam: 980, icon_invitation: 30 }),
    },
  ]);
  const itemNum = (run: Run) => countHeld(run.account, INVITATION);
  const info = (run: Run) => ({
    leftTime: run.leftTime,
    coachId: candidates[chosen(run).index].coachId,
    progressInfo: candidates.map(coach => progressOf(run.account, coach)),
    freeTimes: left(run.account, run.free('day')),
    freeLeftTime: spanOf('day', run.now).end - run.now,
    itemNum: itemNum(run),
    taskList: [
      ...daily.list(run).map(row => ({ ...row, type: TaskKind.daily })),
      ...targets.list(run).map(row => ({ ...row, id: TARGET_IDS + row.id, type: TaskKind.target })),
    ],
    packList: shelf.list(run),
  });

  defineActivity(id, {
    info,
    // Paid talks raise the tip only from ten invitations on, although a single one already pays
    // for a talk.
    hasTip: run =>
      left(run.account, run.free('day')) > 0 ||
      itemNum(run) >= TEN ||
      shelf.hasFree(run) ||
      daily.hasClaimable(run) ||
      targets.hasClaimable(run),
    draw: (run, times) => talkTimes(run, candidates[chosen(run).index], times),
    chooseCoach(run, coachId) {
      // An unknown id gives -1, which has to be refused before it is stored. With a stored -1,
      // both info and draw would read a candidate that does not exist.
      const index = candidates.findIndex(coach => coach.coachId === coachId);
      demand(index >= 0, '该教练不在本期名单中');
      chosen(run).index = index;
      return info(run);
    },
    // Undoes the offset that info adds to the ids of targets: 103 claims target 3, while 3 claims
    // daily task 3. Daily ids must therefore stay at 100 or below.
    getReward: (run, param) =>
      Number(param) > TARGET_IDS ? targets.claim(run, Number(param) - TARGET_IDS) : daily.claim(run, Number(param)),
    buyDiamGift: shelf.buy,
    owed: targets.settleDue,
  });
}
