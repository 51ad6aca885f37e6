import type { LineupEntry } from '../../model/records/squad/FormationRecord';

/** What a step of the tutorial asks about a player of the line-up. */
export interface MemberLvCheck {
  memberId: number;
  canUpLv?: boolean;
  line?: number;
  compareFunc: string;
  lv: number;
}

const SIGNS: Record<string, number> = { less: -1, equal: 0, greater: 1 };

/** Whether the player is in the line-up, and as the step describes him. */
export function guideCheckMemberLv(members: LineupEntry[], wanted: MemberLvCheck): boolean {
  const entry = members.find(({ memberId }) => memberId === wanted.memberId);
  if (!entry) return false;
  const { canUpLv = entry.canUpLv, line = entry.line, compareFunc, lv } = wanted;
  return canUpLv === entry.canUpLv && line === entry.line && Math.sign(entry.lv - lv) === SIGNS[compareFunc];
}
