import { castTeam } from '../../../server/world/match/staging';

/** A team of players whom the catalogue gives no skills. */
export function unskilled(name: string) {
  const team = castTeam(name);
  return { ...team, members: team.members.map(member => ({ ...member, memberId: 0, greatMember: undefined })) };
}
