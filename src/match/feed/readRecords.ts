import { Logger } from '../../core/log/Logger';
import type { Frame, PassRecord, PlayerEntry } from '../../model/records/match/Frame';
import type { MatchRecord } from '../../model/records/match/MatchRecord';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import { AttSide, BattleLine } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';

/** Codes and ids, which servers send as numbers or as their digits. */
const NUMBERS = new Set([
  ...['matchType', 'attType', 'attSide', 'needShootout', 'frameNum', 'line', 'x', 'type', 'key', 'result'],
  ...['panelType', 'attOpt', 'defOpt', 'skillState', 'spotOver', 'id', 'skillId', 'linkSkillId', 'ballOwner'],
  ...['toPlayer', 'keeper', 'kickId', 'cornerKickId', 'spotKickId', 'targetId', 'defId', 'toId', 'intercept'],
  ...['attMiddleId', 'shootId', 'freeKickResult', 'shensuResult', 'linkSkillState', 'defPlayer'],
]);
const ID_LISTS = new Set(['resists', 'xuanyun', 'renqiangIds', 'yellowCard']);
const TEXTS = new Set(['passType', 'action']);
const SKILL_LISTS = ['skills', 'numSkills', 'coachSkills', 'equipSkills', 'videoSkills'] as const;

const toNumbers = (value: unknown): unknown => (Array.isArray(value) ? value.map(Number) : Number(value));

function settle(this: object, key: string, value: unknown): unknown {
  if (value === null) return undefined;
  const isOwnerOfTeam = key === 'id' && 'member' in this;
  if (isOwnerOfTeam || TEXTS.has(key)) return String(value);
  if (ID_LISTS.has(key) && Array.isArray(value)) return value.map(toNumbers);
  return NUMBERS.has(key) && typeof value === 'string' && /^-?\d+$/.test(value) ? Number(value) : value;
}

/** A copy that the match may write into: without nulls, and with every code and id in the type that its record says. */
export const readRecord = <T>(record: T): T => JSON.parse(JSON.stringify(record), settle);

/** The record of a match, with all its lists. */
export function readMatch(record: MatchRecord): MatchRecord {
  const match = readRecord(record);
  match.turns ??= [];
  for (const member of [...match.attTeam.member, ...match.defTeam.member]) member.skills ??= [];
  return match;
}

/** A frame that can be played as the match stands. What names a player or a skill that nobody has is logged and left out. */
export function readFrame(record: Frame, { field, blackBoard }: BattleEngine): Frame {
  const frame = readRecord(record);
  const { attTeam, defTeam } = frame.autoChangeInfo ?? {};
  const arriving = [...(attTeam?.member ?? []), ...(defTeam?.member ?? [])].map(({ id }) => id);
  const check = (isKnown: unknown, what: string) => {
    if (!isKnown) Logger.error('[battle] frame {} names an unknown {}', frame.frameNum, what);
    return !!isKnown;
  };
  const isPlayer = (id: number) => check(field.getActor(id) ?? arriving.includes(id), `player ${id}`);
  const isSkill = ({ id, skillId, action }: SkillEntry) => {
    const actor = field.getActor(id);
    if (!actor || action !== undefined || skillId === undefined) return true;
    const isOwn = [...actor.skillMap.values()].some(skill => skill.id === skillId);
    return check(isOwn || actor.data.getLinkSkilldata(skillId), `skill ${skillId}`);
  };
  const players = (entries: PlayerEntry[] = []) =>
    entries
      .filter(({ id }) => isPlayer(id))
      .map(entry => ({ ...entry, resists: entry.resists?.filter(isPlayer), xuanyun: entry.xuanyun?.filter(isPlayer) }));
  // The ball has to be with somebody: another attacker stands in.
  const holder = (id: number | undefined, line: BattleLine) => {
    if (id === undefined || isPlayer(id)) return id;
    const lines = (frame.attSide ?? blackBoard.attSide) === AttSide.left ? field.left_line : field.right_line;
    return lines.get(line)?.[0]?.data.id;
  };

  for (const list of SKILL_LISTS) {
    frame[list] ??= [];
    if (list !== 'coachSkills') frame[list] = frame[list].filter(entry => isPlayer(entry.id) && isSkill(entry));
  }
  frame.attPlayers = players(frame.attPlayers);
  frame.defPlayers = players(frame.defPlayers);
  frame.ballOwner = holder(frame.ballOwner, BattleLine.att_midfield);
  for (let pass: PassRecord | undefined = frame.pass; pass; pass = pass.pass)
    pass.toPlayer = holder(pass.toPlayer, BattleLine.foward);
  return frame;
}
