/*
 * Answers the requests that show, change and save line-ups, for the main team and for competitions
 * that keep their own. `openLineup` chooses what is edited, and later requests act on that line-up
 * without naming it again. Changes go through `edit`, which checks who may touch which slots and
 * how many substitutions a second half has made. A second half is compared with its first, and
 * choices and saving are kept under the first half's key. Coach group and level exchange are
 * passed on to the world modules.
 */
import type { FormationRecord } from '../../../src/model/records/squad/FormationRecord';
import { FuncId } from '../../../src/names/FuncId';
import { AUTO_PLAYED, type AutoPlayed, Booking } from '../../../src/names/squad/lineup';
import type { Slot } from '../../../src/names/squad/member';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { isFunctionOpen } from '../../world/functions';
import { give } from '../../world/rewards';
import { exchangeLevels } from '../../world/squad/cards/cardLevels';
import { coachesFor, coachGroup, coachView, hasFreeSeat, setCoachGroup } from '../../world/squad/coaches';
import {
  editedLineup,
  formationRecord,
  openLineup,
  sharingOf,
  substitutesFor,
} from '../../world/squad/formationRecords';
import {
  canImprove,
  changeFormation,
  fillBest,
  firstHalfOf,
  keepLineup,
  type LineupKey,
  lineupOf,
  move,
  readMoves,
  setAutoPlay,
} from '../../world/squad/lineups';
import { MAX_SUBSTITUTIONS } from '../../world/squad/Team';
import { keepingStores } from '../../world/structures/stores';
import { defineTip } from '../../world/tips';

/** The line-ups that competitions keep, by type: the `args` that each may have. */
const KEPT = new Map<number, readonly number[]>([
  ...Object.values<AutoPlayed>(AUTO_PLAYED).map(({ type, halves }) => [type, halves] as const),
  [54, []],
  [58, [14, 22]],
  [59, [15]],
  [62, []],
  [64, []],
  [68, [22]],
]);

/** How many of a second half's players have not begun the match. */
function substitutionsIn(account: Account, key: LineupKey): number {
  // Line-ups without a first half have nothing to be compared with, so they never count a
  // substitution.
  const first = firstHalfOf(key);
  if (!first) return 0;
  const starters = lineupOf(account, first).ids;
  // Compares players and not slots: two starters who swap places cost nothing, and taking a
  // substitute off again gives the change back.
  return lineupOf(account, key).ids.filter(id => !starters.includes(id)).length;
}

function withSubstitutions(account: Account, key: LineupKey, record: FormationRecord): FormationRecord {
  // The number shown stops at the limit, even if changes to the first half have pushed the real
  // one beyond it.
  if (firstHalfOf(key)) record.attTeam.changeTimes = Math.min(substitutionsIn(account, key), MAX_SUBSTITUTIONS);
  return record;
}

/** In a line-up that two users field, each may touch only his own slots. Without `slots`, all are meant. */
function demandOwn(account: Account, slots?: Slot[]): void {
  const shared = sharingOf(account, editedLineup(account));
  demand(!shared || slots?.every(shared.isOwn), '只能调整自己负责的半场');
}

/** Makes a change to the line-up that is being edited, and answers it. */
function edit(account: Account, change: (key: LineupKey) => void, slots?: Slot[]): FormationRecord {
  const key = editedLineup(account);
  demandOwn(account, slots);
  // Measured before the change. A second half that already differs by more than the limit, say by
  // five, can still be edited as long as it doesn't reach six; otherwise three is the most.
  const allowed = Math.max(MAX_SUBSTITUTIONS, substitutionsIn(account, key));
  change(key);
  demand(substitutionsIn(account, key) <= allowed, '换人次数已用完');
  // Comes last, so the other user of a shared line-up hears only of changes that were accepted.
  sharingOf(account, key)?.onChange();
  return withSubstitutions(account, key, formationRecord(account, key));
}

register('formation@getFormationInfo', ({ account, args }) => {
  const key = { type: args.int('type'), args: args.has('args') ? args.int('args') : undefined };
  const known = KEPT.get(key.type);
  // A type with an empty list must come without `args`, and the others need one of theirs: 62
  // stands alone, while 58 takes 14 or 22.
  demand(known && (key.args === undefined ? known.length === 0 : known.includes(key.args)), '没有这套阵容');
  return withSubstitutions(account, key, openLineup(account, key));
});

register('formation@getSubMembers', ({ account, args }) => {
  const slot = { line: args.int('line'), x: args.int('x') };
  demandOwn(account, [slot]);
  return { subMember: substitutesFor(account, editedLineup(account), slot) };
});

register('formation@changeMember', ({ account, args }) => {
  const moves = args.text('formationStr', { min: 1, max: 200 });
  // The moves are read once more for their slots, so that `edit` can check them before anything is
  // moved.
  return edit(account, key => move(account, key, moves), readMoves(moves));
});

// Passes no slots, as it may touch the whole team. In a line-up shared by two users it is
// therefore refused, and so is a change of formation.
register('formation@oneKeyChange', ({ account }) => edit(account, key => fillBest(account, key)));

register('formation@changeFormation', ({ account, args }) =>
  edit(account, key => changeFormation(account, key, args.int('formationId'))),
);

// The choices hold for the whole match, whichever half is on show.
register('formation@updateAI', ({ account, args }) => {
  const key = editedLineup(account);
  // Stored under the first half when there is one, so both halves read the same choices.
  setAutoPlay(account, firstHalfOf(key) ?? key, args.text('param'));
  return {};
});

// These commands differ only in name: what gets saved is the line-up being edited, whichever
// competition asks.
for (const command of [
  'fifaArena@saveFormation',
  'cupMatch@saveQualifyFormation',
  'cup2Match@saveQualifyFormation',
  'worldCup@saveQualifyFormation',
  'cl@saveFormation',
  'kl@saveFormation',
  'cupMatch@saveFormation',
  'cup2Match@saveFormation',
  'worldCup@saveFormation',
  'kfpvp@saveFormation',
] as const)
  register(command, ({ account }) => {
    const key = editedLineup(account);
    const { members } = formationRecord(account, key).attTeam;
    // Answered as a reply with `succ: 0` and a message, not as a refusal, and the line-up isn't
    // kept.
    if (members.some(({ yellowCardNum }) => yellowCardNum === Booking.sentOff))
      return { succ: 0, msg: '阵容中有红牌停赛的球员' };
    keepLineup(account, firstHalfOf(key) ?? key);
    return { succ: 1 };
  });

register('member@exchangeMember', ({ account, args }) => ({
  reward: give(
    account,
    keepingStores(account, () => exchangeLevels(account, args.int('fromId'), args.int('toId'))),
  ),
}));

register('coachGroup@getInfo', ({ account }) => ({ list: [coachGroup(account)] }));

register('coachGroup@getSubCoaches', ({ account, args }) => ({
  subCoaches: coachesFor(account, args.int('slot')).map(coach => coachView(account, coach)),
}));

register('coachGroup@update', ({ account, args }) => {
  // Text that is no number becomes NaN, which matches no coach and is refused as unknown.
  setCoachGroup(account, args.text('coaches').split(',').map(Number));
  return {};
});

defineTip('autoFormation', account => ({ hasTips: canImprove(account) }));
defineTip('coachGroup', account => ({ hasTips: isFunctionOpen(account, FuncId.CoachGroup) && hasFreeSeat(account) }));
