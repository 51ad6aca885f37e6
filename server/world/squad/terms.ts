import { makeAttrs } from '../../../content/catalogue/squad/attributes';
import { between, seeded } from '../chance';
import { battlePointOf } from './strength';
import { strengthOf, type Team, type TeamMember, type Terms } from './Team';

/** By form from 1 to 4: the fraction by which attributes change. */
export const FORM_RATIOS = [0, -0.1, -0.05, 0.05, 0.1];

/** A player of a team that has no terms yet, as he plays on these. */
export function memberOn(terms: Terms | undefined, member: TeamMember): TeamMember {
  if (!terms) return member;
  const { formSeed, lift, barredSkills, barredNumbers } = terms;
  const mStatus = formSeed === undefined ? undefined : between(seeded(`${formSeed} ${member.memberId}`), 1, 4);
  const form = 1 + FORM_RATIOS[mStatus ?? 0];
  const attrs = makeAttrs(key => Math.round(member.attrs[key] * form * (lift?.[key] ?? 1)));
  const isBarred = barredNumbers?.includes(member.numberSkill?.skillId ?? 0);
  const numberSkill = isBarred ? undefined : member.numberSkill;
  return { ...member, attrs, battlePoint: battlePointOf(attrs), mStatus, barredSkills, numberSkill };
}

export function teamOn(terms: Terms | undefined, team: Team): Team {
  const members = team.members.map(member => memberOn(terms, member));
  return { ...team, terms, members, battlePoint: strengthOf(members) };
}
