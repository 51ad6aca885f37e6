import type { Frame, PanelInfo, PlayerEntry } from '../../../src/model/records/match/Frame';
import type { MatchRecord, Replay, TeamRecord } from '../../../src/model/records/match/MatchRecord';
import type { MemberRecord, SkillRecord } from '../../../src/model/records/match/MemberRecord';
import { AttSide, BattleLine, PanelType, PassType, SkillType } from '../../../src/names/match/BattleConst';
import { BattleType, Choice, MatchForm, Outcome } from '../../../src/names/match/battle';

/** The last digit of a player's id; the left team's ids begin with 1, the right one's with 2. */
export const Role = { keeper: 0, back: 1, otherBack: 2, marker: 3, passer: 4, otherPasser: 5, forward: 6 } as const;

const PLACES: [BattleLine, row: number][] = [
  [BattleLine.goal_keeper, 9],
  [BattleLine.back, 7],
  [BattleLine.back, 12],
  [BattleLine.def_midfield, 9],
  [BattleLine.att_midfield, 8],
  [BattleLine.att_midfield, 14],
  [BattleLine.foward, 8],
];
const HP = 1000;
const option = { skillState: 0, l_value: 0.1, r_value: 20 };
const panelInfo: PanelInfo = {
  ...{ panelType: PanelType.DM, attPanel: option, defPanel: option, shootEffect: '' },
  ...{ shootValue: 300, defValue: 0, keeperValue: HP, minValue: 10, shootProb: 0.8, defProb: 0, defNum: 0 },
};

/** The id of the player who has a role in a side. */
export const playerId = (side: AttSide, role: number): number => side * 10 + role;

/** One attack: its side, and its frames. */
export interface Attack {
  side: AttSide;
  frames: Partial<Frame>[];
}

/** What sets an attack apart from one in which a ground pass and both duels succeed. */
export interface AttackScript {
  /** Nobody marks anybody. */
  free?: boolean;
  opening?: Partial<Frame>;
  /** Its `pass` is merged into the usual one. */
  passing?: Partial<Frame>;
  /** Without a shot, the attack has no third frame. */
  shot?: number;
  shooting?: Partial<Frame>;
}

/** An attack through the passer and the forward, each against one marker. */
export function attack(side: AttSide, { free, opening, passing, shot, shooting }: AttackScript): Attack {
  const other = side === AttSide.left ? AttSide.right : AttSide.left;
  const marked = (role: number, by: number): PlayerEntry => ({
    ...{ id: playerId(side, role), hp: HP, maxHP: HP },
    resists: free ? [] : [playerId(other, by)],
  });
  const duel = { attDam: 120, defDam: 80 };
  const attPlayers = [marked(Role.passer, Role.marker), marked(Role.forward, Role.back)];
  const pass = {
    ...duel,
    passType: PassType.floor,
    toPlayer: playerId(side, Role.forward),
    panelInfo,
    ...passing?.pass,
  };
  const frames: Partial<Frame>[] = [
    { attSide: side, ballOwner: playerId(side, Role.passer), attPlayers, ...opening },
    { ...duel, ...passing, pass },
  ];
  if (shot)
    frames.push({ attOpt: Choice.left, defOpt: Choice.right, shoot: { result: shot, shootDam: 200 }, ...shooting });
  return { side, frames };
}

function team(side: AttSide, skills: Record<number, SkillRecord[]>): TeamRecord {
  const member = PLACES.map(([line, x], role): MemberRecord => {
    const id = playerId(side, role);
    const values = { att: 50, def: 50, keep: 50, resist: 50, intercept: 50, kick: 50, ability: 50, quality: 3 };
    const looks = { name: `球员${id}`, skin: '', pic: `p${id}` };
    const own = skills[id] ?? [];
    const linkPlayer = { ...looks, skills: own.filter(({ type }) => type === SkillType.link) };
    return { id, line, x, hp: HP, realStar: 1, yellowCardNum: 0, skills: own, linkPlayer, ...values, ...looks };
  });
  const looks = { badge: 'sprite_badge_10', clothes: `${side}` };
  return { id: `owner${side}`, name: `球队${side}`, member, controlRate: 0.5, changeMemberTimes: 0, ...looks };
}

/** A replay of exactly these attacks, for `playVedio`: the way to put one flow to the test. `skills` go by player id. */
export function scriptedMatch(
  attacks: Attack[],
  skills: Record<number, SkillRecord[]> = {},
  record: Partial<MatchRecord> = {},
): Replay {
  const matchId = 'scripted';
  const initData: MatchRecord = {
    ...{ matchId, matchType: BattleType.instance, attType: MatchForm.attacks, totalTime: 90 },
    ...{ attTurn: attacks.length, defTurn: 0, turns: attacks.map(({ side }) => ({ attSide: side })) },
    ...{ attTeam: team(AttSide.left, skills), defTeam: team(AttSide.right, skills), ...record },
  };
  // The lists that a frame leaves out are filled in as it is read, and a replay's frames go by their order.
  const events = attacks.flatMap(({ frames }) => frames as Frame[]);
  return { initData, events, halfData: [], result: { matchId, result: Outcome.draw } };
}
