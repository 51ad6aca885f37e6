import { playersOf } from '../../../content/catalogue/players';
import { pick, type Random, seeded } from '../chance';
import type { Team, TeamMember } from '../squad/Team';
import type { World } from '../World';

/** Another player of the catalogue who is as good in the same place, and in neither team. */
export function doubleOf(member: TeamMember, taken: readonly TeamMember[], random: Random): TeamMember {
  const others = playersOf(member.quality, member.type).filter(
    ({ memberId, attType }) => attType === member.attType && taken.every(other => other.memberId !== memberId),
  );
  if (others.length === 0) return member;
  const { memberId, name, pic, sp } = pick(random, others);
  return { ...member, memberId, name, pic, sp, avatar: '' };
}

/** An opponent for this team. Nobody whom the server fields plays for both; of two users, both may have him. */
export function opponentFor(world: World, { members: own }: Team, team: Team): Team {
  if (world.account(team.id)) return team;
  const members = [...team.members];
  for (const [i, member] of members.entries())
    if (own.some(({ memberId }) => memberId === member.memberId))
      members[i] = doubleOf(member, [...own, ...members], seeded(`${team.name} ${member.memberId}`));
  return { ...team, members };
}
