import { CupStep, CupType, GUESS_TYPES } from '../../../../src/names/competitions/cup';
import { BracketPageNo, Stage } from '../../../../src/names/competitions/tournament';
import { demand, refuse } from '../../../net/Refusal';
import { type Request, register } from '../../../net/registry';
import type { Account } from '../../../world/Account';
import { onEveryVisit } from '../../../world/accounts/visits';
import { showReward } from '../../../world/rewards';
import { defineLineupKind } from '../../../world/squad/formationRecords';
import { hasSuspended } from '../../../world/squad/lineups';
import { defineTip } from '../../../world/tips';
import {
  bracketPlace,
  bracketReply,
  defineCalendarCommand,
  defineCompetition,
  groupMatchRecord,
  involves,
  lineupFor,
  nextMeeting,
  scheduleRow,
  standingRecords,
} from '../../../world/tournament';
import { isImminent } from '../Seasons';
import { type Cup, cupCalendar, cupOf, cups, type Draw, GROUPS, groupOf, liveMeetings } from './Cup';

const CUP_TYPES = [CupType.champion, CupType.union];

/** The running season, for a request that names it. */
function drawOf(cup: Cup, { world, args }: Request<'matchId'>): Draw {
  const { season, step } = cup.banner(world);
  demand(args.int('matchId') === season, '本届杯赛已经结束');
  demand(step >= CupStep.cups, '正赛尚未开始');
  return cup.draw(world);
}

const ownGroup = (draw: Draw, { playerId }: Account) => groupOf(draw, playerId) ?? refuse('你的球队没有参加小组赛');

const bookOf = (cup: Cup, matchType: number) =>
  cup.books[CUP_TYPES.find(type => GUESS_TYPES[type] === matchType) ?? refuse('没有这项竞猜')];

function nextOf(cup: Cup, { world, playerId }: Account) {
  const { season, step } = cup.banner(world);
  const isIn = step === CupStep.cups && cup.signedUp(world, season).some(({ id }) => id === playerId);
  return isIn ? nextMeeting(liveMeetings(cup.draw(world)), playerId) : undefined;
}

for (const [module, game, cup] of [
  ['cup', 'cupMatch', cups[1]],
  ['cup2', 'cup2Match', cups[2]],
] as const) {
  const { group, knockout, lineup } = cup.kinds;

  defineCompetition(cup.name, [group, knockout], (world, season) => {
    const draw = cup.draw(world, season);
    return [
      ...draw.ladders.flatMap(({ challenges }) => challenges.flatMap(({ meeting }) => meeting ?? [])),
      ...liveMeetings(draw),
    ];
  });

  onEveryVisit((_account, world) => cup.catchUp(world));

  defineLineupKind(lineup.type, account => lineupFor(account, nextOf(cup, account)));

  register(`${module}@getInfo`, request => {
    const draw = drawOf(cup, request);
    const { playerId } = request.account;
    const infoOn = (type: CupType) => ({
      step: draw.knockouts[type].length > 0 ? Stage.knockout : Stage.groups,
      ...bracketPlace(draw.knockouts[type], playerId),
    });
    return {
      teamType: cupOf(draw, playerId) ?? 0,
      championCupInfo: infoOn(CupType.champion),
      associationCupInfo: infoOn(CupType.union),
    };
  });

  register(`${module}@getMatchInfo`, request => {
    const { account } = request;
    const reward = [showReward(account, cup.winReward)];
    return groupMatchRecord(ownGroup(drawOf(cup, request), account), account.playerId, cup.describe(account), reward);
  });

  register(`${module}@getScoreRankInfo`, request => {
    const asked = drawOf(cup, request).groups[request.args.int('group', { min: 1, max: GROUPS }) - 1];
    return { teamRankList: standingRecords(asked, cup.describe(request.account)) };
  });

  register(`${module}@getMatchSchedule`, request => {
    const { account } = request;
    const own = ownGroup(drawOf(cup, request), account).meetings.filter(meeting => involves(meeting, account.playerId));
    return { results: own.map(meeting => scheduleRow(meeting, cup.describe(account))) };
  });

  for (const [letter, type] of [
    ['C', CupType.champion],
    ['A', CupType.union],
  ] as const) {
    register(`${module}@get${letter}Schedule`, request => ({
      matchList: drawOf(cup, request).knockouts[type].map(meeting =>
        scheduleRow(meeting, cup.describe(request.account)),
      ),
    }));

    register(`${module}@get${letter}FinalInfo`, request => {
      const page = request.args.int('type', { min: BracketPageNo.upperHalf, max: BracketPageNo.final });
      return bracketReply(drawOf(cup, request).knockouts[type], page, cup.describe(request.account));
    });
  }

  const book = ({ args }: Request<'matchType'>) => bookOf(cup, args.int('matchType'));
  register(`${module}@getGuessInfo`, request => book(request).info(request.account));
  register(`${module}@refreshGuessInfo`, request => book(request).poll(request.account));
  register(`${module}@getGuessRecord`, request => book(request).records(request.account));
  register(`${module}@getGuessFormation`, request => book(request).formation(request.account, request.args.text('id')));
  register(`${game}@getGuessReward`, request => book(request).claim(request.account, request.args.text('id')));

  register(`${module}@joinGuess`, request => {
    book(request).join(request.account);
    return {};
  });

  register(`${module}@leaveGuess`, request => {
    book(request).leave(request.account);
    return {};
  });

  register(`${game}@guess`, request => {
    const { account, args } = request;
    book(request).place(account, args.text('id'), args.int('winSide'), args.int('coinNum'));
    return {};
  });
}

defineCalendarCommand('cup', cupCalendar, ['groups', 'knockout']);

/** A notice of the generation that the user follows, if he follows any. */
const noticeOf =
  <Notice>(make: (cup: Cup, account: Account) => Notice | null | undefined | false) =>
  (account: Account): Notice | null => {
    const cup = Object.values(cups).find(one => one.isFollowedBy(account));
    return (cup && make(cup, account)) || null;
  };

defineTip(
  'playerCup',
  noticeOf((cup, { world, playerId }) => cup.notice(world, playerId)),
);

defineTip(
  'playerCupMatch',
  noticeOf(
    (cup, account) => isImminent(account.world, nextOf(cup, account)) && cup.noticeFields(cup.season(account.world)),
  ),
);

defineTip(
  'playerCupFormation',
  noticeOf((cup, account) => {
    const isAtRisk = hasSuspended(account, cup.kinds.lineup) && nextOf(cup, account);
    return isAtRisk && { hasTips: true, teamType: cupOf(cup.draw(account.world), account.playerId) };
  }),
);

defineTip(
  'playerCupGuess',
  noticeOf((cup, account) => {
    const type = CUP_TYPES.find(one => cup.books[one].awaitsBet(account));
    if (!type) return null;
    const round = cup.books[type].awaitsBet(account);
    return { ...cup.noticeFields(cup.season(account.world)), matchType: GUESS_TYPES[type], round };
  }),
);

defineTip(
  'playerCupGuessReward',
  noticeOf((cup, account) => {
    const type = CUP_TYPES.find(one => cup.books[one].hasFreeTickets(account));
    return type && { matchType: GUESS_TYPES[type] };
  }),
);
