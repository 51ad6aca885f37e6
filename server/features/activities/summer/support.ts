/*
 * Lets a player support one side of a daily match and mails the prize when the match is over.
 * Fixture and outcome are drawn from a seed made of the date, so they are worked out again
 * whenever needed and only the pick is stored. info hides the outcome until the end, while
 * getReward already uses it to book the mail.
 */
import { countries } from '../../../../content/catalogue/countries';
import type { FocusMatch } from '../../../../src/activities/summer/records';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { FocusResult } from '../../../../src/names/activities/summer';
import { BAD_ARGUMENT } from '../../../net/Arguments';
import { demand } from '../../../net/Refusal';
import { defineActivity, defineRunState, type Run, shown } from '../../../world/activities';
import { between, seeded, shuffled } from '../../../world/chance';
import { dayNumber, dayStart, noonOf } from '../../../world/days';
import { sendMailAt } from '../../../world/society/laterMail';
import { DAY, HOUR } from '../../../world/time/periods';
import { demandShown, noteShown } from './shownDay';
import { tokens } from './tokens';

const KICKOFF = 22 * HOUR;
/**
 * From 22:00 the match runs 105 minutes, so its result is out at 23:45 on the same day.
 */
const MATCH_LENGTH = 1.75 * HOUR;
const DRAW_CHANCE = 0.2;
const PRIZE = 120;

/** By the day of the run. */
const picks = defineRunState('picks', () => ({}) as Record<number, FocusResult>);

const kickoffOn = (run: Run, day: number) => dayStart(noonOf(run.span.start) + (day - 1) * DAY) + KICKOFF;
const isOpen = (run: Run) => run.now < kickoffOn(run, run.day) && !picks(run)[run.day];

/** It is the same for all players, and follows from the date. */
function fixtureOn(run: Run, day: number) {
  const matchTime = kickoffOn(run, day);
  // The order of the draws is part of the fixture: one more or one fewer would change the teams or
  // outcomes of every date. With a host share of 60, the host wins 0.8 * 60 = 48% of the time, the
  // guest 32%, and 20% are draws.
  const random = seeded(`focus match ${dayNumber(matchTime)}`);
  const [host, guest] = shuffled(random, countries);
  const hostShare = between(random, 25, 75);
  const winner = random() * 100 < hostShare ? FocusResult.host : FocusResult.guest;
  return { host, guest, matchTime, hostShare, outcome: random() < DRAW_CHANCE ? FocusResult.draw : winner };
}

function matchOn(run: Run, day: number): FocusMatch {
  const { host, guest, matchTime, outcome } = fixtureOn(run, day);
  return {
    title: `第${day}比赛日`,
    host: host.name,
    guest: guest.name,
    hostPic: host.code,
    guestPic: guest.code,
    matchTime,
    cd: Math.max(0, matchTime - run.now),
    result: run.now >= matchTime + MATCH_LENGTH ? outcome : FocusResult.none,
    myResult: picks(run)[day] ?? FocusResult.none,
  };
}

defineActivity(ActivityId.DLS_JDSS, {
  info(run) {
    noteShown(run);
    const { hostShare } = fixtureOn(run, run.day);
    const days = Object.keys(picks(run));
    return {
      ...matchOn(run, run.day),
      id: run.day,
      reward: shown(run, [tokens(PRIZE)]),
      winSupportRate: hostShare,
      loseSupportRate: 100 - hostShare,
      recordList: days.length > 0 ? days.map(day => matchOn(run, Number(day))) : undefined,
    };
  },
  hasTip: isOpen,
  getReward(run, param) {
    const side = Number(param);
    demand(side === FocusResult.host || side === FocusResult.guest, BAD_ARGUMENT);
    demandShown(run);
    // This has to come before the pick is stored, since a stored pick closes the match.
    demand(isOpen(run), '本场比赛已经不能支持了');
    picks(run)[run.day] = side;
    const { host, guest, matchTime, outcome } = fixtureOn(run, run.day);
    const isDraw = outcome === FocusResult.draw;
    // A draw pays 60 whichever side was picked, the right side 120; a wrong pick books no mail.
    if (isDraw || outcome === side)
      sendMailAt(run.account, matchTime + MATCH_LENGTH, {
        title: '焦点赛事奖励',
        content: `${host.name}对阵${guest.name}的比赛结束了，${isDraw ? '双方握手言和' : '你支持的球队赢了'}！`,
        items: [tokens(isDraw ? PRIZE / 2 : PRIZE)],
      });
    return {};
  },
});
