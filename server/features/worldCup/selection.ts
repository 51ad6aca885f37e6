import { itemReward } from '../../../content/catalogue/rewards';
import type { SelectionRound, SignUpRound } from '../../../src/features/worldcup/records';
import { LadderState, SelectionStep, WORLD_ROUNDS } from '../../../src/names/competitions/worldCup';
import { FuncId } from '../../../src/names/FuncId';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { demandOpen } from '../../world/functions';
import { playerOf } from '../../world/player';
import { give } from '../../world/rewards';
import { involves, kickoffOf, matchRecord } from '../../world/tournament';
import type { World } from '../../world/World';
import { seasonOf, selectionRound } from './calendar';
import { defeatOf, isIn, type Ladder, laddersOf, rankIn } from './ladders';
import { countryOf, noteSignUp, placesOf, signUpsOf } from './signUps';
import { clubsFor, managerOf } from './teams';

/** For the first sign-up of an edition. */
export const SIGN_UP_GIFT = [itemReward('icon_diam', 100)];

const ROUNDS = Array.from({ length: WORLD_ROUNDS }, (_, index) => index + 1);

const ladders = (world: World) => laddersOf(world, seasonOf(world));

/** Milliseconds until the sign-up of a round closes. */
const timeToSignUp = (world: World, round: number) =>
  selectionRound(world, seasonOf(world), round).start - world.clock.now();

/** For a round, or for any. */
export const hasSignedUp = ({ world, playerId }: Account, round?: number): boolean =>
  signUpsOf(world, seasonOf(world)).some(signUp => signUp.id === playerId && (round ?? signUp.round) === signUp.round);

const isChosen = (account: Account) =>
  hasSignedUp(account) && ladders(account.world).some(({ winner }) => winner?.id === account.playerId);

/** The next round that he could enter. */
export function openRound(account: Account): number | undefined {
  const round = ROUNDS.find(round => timeToSignUp(account.world, round) > 0);
  return round && !isChosen(account) ? round : undefined;
}

function signUpRound({ world, playerId }: Account, round: number, offered: Ladder[]): SignUpRound {
  const own = offered.find(ladder => isIn(ladder, playerId));
  return {
    round,
    cd: Math.max(0, timeToSignUp(world, round)),
    hasSignUp: Number(!!own),
    countryInfo: own && { countryId: own.countryId, pic: countryOf(own.countryId).code },
    countryList: offered.map(({ countryId, candidates }) => {
      const { name, code } = countryOf(countryId);
      return { countryId, name, pic: code, signNum: candidates.length };
    }),
    signList: own?.candidates.map((one, index) => ({
      ...managerOf(world, one),
      battlePoint: one.power,
      rank: index + 1,
    })),
  };
}

function stepOf(now: number, round: { start: number; end: number }): SelectionStep {
  if (now < round.start) return SelectionStep.signUp;
  if (now < kickoffOf(round)) return SelectionStep.listed;
  return now < round.end ? SelectionStep.playing : SelectionStep.finished;
}

function ownRound(account: Account, ladder: Ladder): SelectionRound {
  const { world, playerId } = account;
  const span = selectionRound(world, seasonOf(world), ladder.round);
  const { name, code } = countryOf(ladder.countryId);
  return {
    round: ladder.round,
    step: stepOf(world.clock.now(), span),
    state: defeatOf(ladder, playerId) ? LadderState.out : LadderState.in,
    countryName: name,
    pic: code,
    myRank: rankIn(ladder, playerId),
    totalPlayerNum: ladder.candidates.length,
    qualifyMatchTime: kickoffOf(span),
    matchList: ladder.meetings
      .filter(meeting => involves(meeting, playerId))
      .map(meeting => {
        const { id, round, group, matchState, attTeam, defTeam, result, reportId } = matchRecord(
          meeting,
          clubsFor(account),
        );
        const ranks = { hostRank: group, guestRank: group + 1 };
        return { id, round, state: matchState, ...ranks, hostTeam: attTeam, guestTeam: defTeam, result, reportId };
      }),
  };
}

register('worldCup@signUp', ({ account, world, args }) => {
  demandOpen(account, FuncId.WorldCup);
  const [season, countryId] = [seasonOf(world), args.int('country')];
  const { round } = placesOf(season).find(place => place.countryId === countryId) ?? refuse('该国家没有参加本届大赛');
  demand(timeToSignUp(world, round) > 0, '本轮报名已经截止');
  demand(!isChosen(account), '你已经获得代表资格');
  const reward = hasSignedUp(account) ? [] : give(account, SIGN_UP_GIFT);
  const { playerId } = account;
  noteSignUp(world, season, { id: playerId, playerId, countryId, round, power: playerOf(account).playerBattlePoint });
  return { reward };
});

register('wcup@getSignUpInfo', ({ account, world }) => {
  const all = ladders(world);
  return {
    roundList: ROUNDS.map(round =>
      signUpRound(
        account,
        round,
        all.filter(ladder => ladder.round === round),
      ),
    ),
  };
});

register('wcup@getQualifyInfo', ({ account, world }) => ({
  roundList: ladders(world)
    .filter(ladder => isIn(ladder, account.playerId))
    .map(ladder => ownRound(account, ladder)),
}));

register('wcup@getQualifyFinalInfo', ({ world }) => {
  const all = ladders(world);
  const qualifierOf = ({ winner, countryId }: Ladder) => {
    const { name, code } = countryOf(countryId);
    return winner ? [{ ...managerOf(world, winner), pic: code, countryName: name }] : [];
  };
  return {
    roundList: ROUNDS.map(round => ({ countryList: all.filter(one => one.round === round).flatMap(qualifierOf) })),
  };
});
