import { WORLD_GROUPS, WorldTeamType } from '../../../src/names/competitions/worldCup';
import { refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { halfTimeFormation, saveHalfTimeFormation } from '../../world/match';
import { showReward } from '../../world/rewards';
import { defineLineupKind } from '../../world/squad/formationRecords';
import {
  bracketPlace,
  bracketReply,
  cheer,
  groupMatchRecord,
  involves,
  lineupFor,
  nextMeeting,
  scheduleRow,
  standingRecords,
} from '../../world/tournament';
import { cupOf, groupOf, LINEUP, meetingsOf } from './cup';
import { WIN_PRIZE } from './prizes';
import { hasSignedUp } from './selection';
import { countriesFor } from './teams';

const BRACKET_PAGES = 4;

const ownGroup = ({ world, playerId }: Account) => groupOf(cupOf(world), playerId) ?? refuse('你没有参加小组赛');

/** The user's next match in the cup. */
export const ownMeeting = (account: Account) =>
  hasSignedUp(account) ? nextMeeting(meetingsOf(cupOf(account.world)), account.playerId) : undefined;

register('wcup@getInfo', ({ account: { playerId }, world }) => {
  const cup = cupOf(world);
  const teamType = groupOf(cup, playerId) ? WorldTeamType.player : WorldTeamType.spectator;
  return { teamType, ...bracketPlace(cup.knockout, playerId) };
});

register('wcup@getMatchInfo', ({ account }) =>
  groupMatchRecord(ownGroup(account), account.playerId, countriesFor(account), [showReward(account, WIN_PRIZE)]),
);

register('wcup@getScoreRankInfo', ({ account, world, args }) => {
  const group =
    cupOf(world).groups.at(args.int('group', { min: 1, max: WORLD_GROUPS }) - 1) ?? refuse('小组赛尚未开始');
  return { teamRankList: standingRecords(group, countriesFor(account)) };
});

register('wcup@getMatchSchedule', ({ account }) => ({
  results: ownGroup(account)
    .meetings.filter(meeting => involves(meeting, account.playerId))
    .map(meeting => scheduleRow(meeting, countriesFor(account))),
}));

register('wcup@getCSchedule', ({ account, world }) => ({
  matchList: cupOf(world).knockout.map(meeting => scheduleRow(meeting, countriesFor(account))),
}));

register('wcup@getCFinalInfo', ({ account, world, args }) =>
  bracketReply(cupOf(world).knockout, args.int('type', { min: 1, max: BRACKET_PAGES }), countriesFor(account)),
);

register('worldCup@guwu', ({ account, world, args }) => {
  cheer(
    account,
    meetingsOf(cupOf(world)).find(({ id }) => id === args.text('id')),
  );
  return {};
});

register('worldCup@getHalfFormation', ({ account }) => halfTimeFormation(account));

register('worldCup@saveHalfFormation', ({ account }) => ({ succ: Number(saveHalfTimeFormation(account)) }));

defineLineupKind(LINEUP.type, account => lineupFor(account, ownMeeting(account)));
