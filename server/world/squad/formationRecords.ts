import { skillsOfPlayer } from '../../../content/catalogue/skills';
import { coaches } from '../../../content/catalogue/squad/coaches';
import { formations } from '../../../content/catalogue/squad/formations';
import type {
  FormationRecord,
  LineupEntry,
  SubstituteEntry,
  TeamRecord,
} from '../../../src/model/records/squad/FormationRecord';
import { FuncId } from '../../../src/names/FuncId';
import type { AttrKey } from '../../../src/names/squad/attrs';
import { Booking } from '../../../src/names/squad/lineup';
import { MIDDLE_COLUMN, type Slot } from '../../../src/names/squad/member';
import type { Account } from '../Account';
import { opponentFor } from '../bots/strangers';
import { levelOpening } from '../functions';
import { controlRateOf } from '../match/game/turns';
import { defineSlice } from '../Owner';
import { BANNED_FOR, bookingsOf } from './bookings';
import { playerOn } from './cards/Card';
import { reachableLevel } from './cards/cardLevels';
import { teamMember } from './cards/cardRecords';
import { formationOf, hasFormation, type LineupKey, lineupOf, MAIN, placesOf } from './lineups';
import { cardOf, playableCards } from './roster';
import { attrsReader, isRightFoot } from './strength';
import { MAX_SUBSTITUTIONS, strengthOf, type Team, type TeamMember, type Terms } from './Team';
import { ownTeam } from './teams';
import { FORM_RATIOS, memberOn, teamOn } from './terms';

/** By card. Who has not played yet is missing. */
type Stamina = Record<number, number>;

/** What a kind of match shows beside the user's line-up. */
export interface Fixture {
  opponent?: Team;
  /** Who is shown in place of the user's own line-up. */
  own?: Team;
  /** What its competition gives to that line-up, and to the substitutes for it. */
  terms?: Terms;
  /** Campaign stages: 1 attack drill, 2 defence drill, 3 and 4 full matches. */
  attType?: number;
  /** While the match runs: its kind, the user's substitutions so far, and the players' stamina. */
  running?: { type: number; changeTimes: number; replaced: number[]; stamina: Stamina; opponentStamina: Stamina };
  /** Where a partner fields the other half: which slots are the user's, and how the partner hears of a change. */
  shared?: { isOwn(slot: Slot): boolean; onChange(): void };
}

type LineupKind = (account: Account, args: LineupKey['args']) => Fixture;

const kinds = new Map<number, LineupKind>();

/** Tells the line-ups of a `type` their opponent, also in the replies to changes, whose requests don't name him. */
export function defineLineupKind(type: number, kind: LineupKind): void {
  if (kinds.has(type)) throw new Error(`Line-ups of type ${type} are defined twice.`);
  kinds.set(type, kind);
}

const fixtureOf = (account: Account, { type, args }: LineupKey): Fixture => kinds.get(type)?.(account, args) ?? {};

/** The word for a position's headline attribute, and the attribute. */
const HEADLINES: readonly [string, AttrKey][] = [
  ['keep', 'keep'],
  ['intercept', 'intercept'],
  ['intercept', 'intercept'],
  ['low-pass', 'pass'],
  ['kick', 'kick'],
];

function headline({ type, attType, attrs }: TeamMember): string {
  const [word, key] = attType === 2 ? (['resist', 'resist'] as const) : HEADLINES[type];
  return `${word}|${Math.round(attrs[key] / 10)}`;
}

function lineupEntry(member: TeamMember): LineupEntry {
  const {
    playerMemberId,
    memberId,
    name,
    pic,
    quality,
    sp,
    star,
    lv,
    type,
    line,
    x,
    attrs,
    numberSkill: jersey,
  } = member;
  return {
    ...{ playerMemberId, memberId, name, pic, quality, sp, star, lv, type, line, x, attrs },
    yellowCardNum: member.yellowCardNum,
    mStatus: member.mStatus,
    canUpLv: false,
    rightLine: type === line,
    rightFoot: isRightFoot(member, member),
    numberSkill: jersey
      ? {
          id: jersey.skillId,
          legend: jersey.branch ? 1 : 0,
          action: jersey.branch ? `${jersey.number}_${jersey.branch}` : `${jersey.number}`,
        }
      : {},
    videoSkill: { name: member.videoSkill?.name },
    greatMemberSkill: { name: member.greatMember?.skillName },
    analyze2: headline(member),
    analyze4: skillsOfPlayer(memberId)[0]?.name ?? '',
    isImage: member.isImage ?? false,
  };
}

const inLines = ({ members }: Team, ...lines: number[]) =>
  strengthOf(members.filter(({ line }) => lines.includes(line)));

/** How dangerous a team's attack is to a defence: 50 where they are equal. */
function danger(team: Team, against: Team): number {
  const own = inLines(team, 3, 4);
  return Math.round((100 * own) / (own + inLines(against, 0, 1)));
}

/** One side of a formation record. Without `stamina`, as it stands before a match. */
export function teamRecord(team: Team, against: Team, isSelf: 0 | 1, stamina?: Stamina): TeamRecord {
  const { name, columns } = formationOf(team);
  return {
    isSelf,
    name: team.name,
    pic: team.badge,
    formationName: name,
    formationEffect: columns.map(line => line.join()).join(';'),
    members: team.members.map(member => ({
      ...lineupEntry(member),
      matchHp: stamina && (stamina[member.playerMemberId] ?? member.attrs.hp),
    })),
    coachList: team.coaches,
    aiParam: isSelf ? team.aiParam : undefined,
    changeTimes: 0,
    maxChangeTimes: MAX_SUBSTITUTIONS,
    controlRate: controlRateOf(team, against),
    dangrousAttack: danger(team, against),
    mStatusRatio: FORM_RATIOS,
  };
}

/** The answer to whatever fetches or changes a line-up. Without an opponent, the other side has no players. */
export function formationRecord(account: Account, key: LineupKey): FormationRecord {
  const fixture = fixtureOf(account, key);
  const { attType, running } = fixture;
  const own = fixture.own ?? teamOn(fixture.terms, ownTeam(account, key));
  // Once a match runs, its opponents stay who they are, whoever comes on.
  const opponent = running ? fixture.opponent : fixture.opponent && opponentFor(account.world, own, fixture.opponent);
  const attTeam = teamRecord(own, opponent ?? own, 1, running?.stamina);
  attTeam.changeTimes = running?.changeTimes ?? 0;
  if (!running && !fixture.own)
    for (const entry of attTeam.members)
      entry.canUpLv = !entry.isImage && reachableLevel(account, cardOf(account, entry.playerMemberId)) > entry.lv;
  const nobody = { ...attTeam, isSelf: 0, name: '', members: [], coachList: [] };
  return {
    attType,
    formationId: own.formationId,
    type: running?.type ?? key.type,
    args: key.args ?? '',
    myCoachs: formations.map((formation, index) => ({
      coachId: coaches[index].coachId,
      have: hasFormation(account, formation),
      // There is no choice before the training of formations opens.
      unlockLv: index === 0 ? formation.unlockLv : Math.max(formation.unlockLv, levelOpening(FuncId.FormationGroup)),
      coachSkillList: [{ formationId: formation.id, skillName: formation.name }],
    })),
    attTeam,
    defTeam: opponent ? teamRecord(opponent, own, 0, running?.opponentStamina) : nobody,
  };
}

/** Nothing for a line-up that is the user's alone. */
export const sharingOf = (account: Account, key: LineupKey): Fixture['shared'] => fixtureOf(account, key).shared;

const editor = defineSlice('lineupEditor', () => ({ key: MAIN }));

/** For requests that fetch a line-up: its record, and from now on it is the one that is edited. */
export function openLineup(account: Account, key: LineupKey): FormationRecord {
  editor(account).key = key;
  return formationRecord(account, key);
}

/** The line-up that was fetched last: requests that change one don't say which. */
export const editedLineup = (account: Account): LineupKey => editor(account).key;

/** Who could take a slot: the cards off the pitch, without copies of those who play elsewhere on it. */
export function substitutesFor(account: Account, key: LineupKey, slot: Slot): SubstituteEntry[] {
  const { shared, terms, running } = fixtureOf(account, key);
  const places = placesOf(account, lineupOf(account, key)).filter(place => shared?.isOwn(place.slot) ?? true);
  const bookings = bookingsOf(account, key);
  const isBlocked = (id: number, memberId: number) =>
    places.some(
      ({ card, slot: { line, x } }) =>
        card.id === id || (card.memberId === memberId && (line !== slot.line || x !== slot.x)),
    );
  const read = attrsReader(account);
  return playableCards(account)
    .filter(({ id, memberId }) => !isBlocked(id, memberId) && !running?.replaced.includes(id))
    .map(card => {
      const atHome = { line: playerOn(card).type, x: MIDDLE_COLUMN };
      const member = memberOn(terms, teamMember(account, card, atHome, read(card)));
      const { playerMemberId, memberId: id, name, pic, quality, sp, star, lv, type, line, battlePoint, foot } = member;
      const shown = { playerMemberId, id, name, pic, quality, sp, star, lv, type, line, battlePoint, foot };
      const { mStatus } = member;
      const yellowCarNum = bookings[card.id] ?? Booking.none;
      const forbidNum = yellowCarNum === Booking.sentOff ? BANNED_FOR : 0;
      return {
        ...shown,
        analyze2: headline(member),
        isImage: member.isImage ?? false,
        mStatus,
        yellowCarNum,
        forbidNum,
      };
    });
}
