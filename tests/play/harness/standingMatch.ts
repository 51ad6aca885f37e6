import type { PanelInfo } from '../../../src/model/records/match/Frame';
import type { MatchRecord, TeamRecord } from '../../../src/model/records/match/MatchRecord';
import type { MemberRecord } from '../../../src/model/records/match/MemberRecord';
import { AttSide, PanelType, SkillType } from '../../../src/names/match/BattleConst';
import { BattleType, MatchForm } from '../../../src/names/match/battle';

/** Line and row of each player. */
const PLACES = ['0 9', '1 2', '1 6', '1 11', '1 15', '2 6', '2 11', '3 4', '3 13', '4 6', '4 11'];

/** Players by their ids; the right team's are 100 higher. Each has an active skill with ten times his id. */
export const KEEPER = 1;
export const BACK = 2;
export const FORWARD = 11;
export const RIGHT = 100;
export const PARTNER_SKILL = 7;

function member(id: number, place: string): MemberRecord {
  const [line, x] = place.split(' ').map(Number);
  const action = ['XJFJ', 'SYCP'][line] ?? 'QWSK';
  const abilities = { att: 90, def: 90, keep: 90, resist: 90, intercept: 90, kick: 90, ability: 90, quality: 4 };
  return {
    ...{ id, line, x, name: `球员${id}`, skin: '', pic: `card${id}`, hp: 1200, realStar: 3, yellowCardNum: 0 },
    ...abilities,
    skills: [
      { id: id * 10, type: SkillType.active, action, name: '千万伏特', pic: action },
      { id: id * 10 + 1, type: SkillType.number, action: line === 4 ? '7_2' : '3', name: '', pic: '' },
    ],
    linkPlayer: {
      ...{ name: '老将', pic: 'card50', skin: '' },
      skills: [{ id: PARTNER_SKILL, action: 'QSBF', name: '起势爆发', pic: 'QSBF' }],
    },
  };
}

const team = (id: string, name: string, offset: number): TeamRecord => ({
  ...{ id, name, controlRate: offset ? 0.43 : 0.57, changeMemberTimes: 3, clothes: `${1 + offset / RIGHT}` },
  badge: offset ? 'sprite_badge_4,,,0,2' : 'sprite_badge_10,,,0,0',
  member: PLACES.map((place, i) => member(offset + i + 1, place)),
  coaches: [{ id: offset + 50, type: 1, name: '教练', pic: 'coach1', quality: 5, sp: 1, lv: 30, star: 3 }],
});

/** A match of the player against another, for tests that call its panels themselves. */
export const standingMatch = (playerId: string, changes: Partial<MatchRecord> = {}): MatchRecord => ({
  matchId: 1,
  matchType: BattleType.instance,
  attType: MatchForm.attacks,
  attTurn: 2,
  defTurn: 1,
  totalTime: 90,
  turns: [600, 2000, 3300].map((time, i) => ({ time, attSide: i === 1 ? AttSide.right : AttSide.left })),
  attTeam: team(playerId, '绿茵老将', 0),
  defTeam: team('rival', '海港联合俱乐部', RIGHT),
  ...changes,
});

/** A shot along the ground with both sides' skills ready. */
export const groundShot = (): PanelInfo => ({
  panelType: PanelType.DM,
  attPanel: { skillState: 2, l_value: 0.15, r_value: 120 },
  defPanel: { skillState: 2, l_value: 0.15, r_value: 90 },
  ...{ shootValue: 1260, shootProb: 0.62, minValue: 100, keeperValue: 0, shootEffect: 'kick=150&kicke=0.05' },
  ...{ defNum: 2, defValue: 210, defProb: 0.1 },
});
