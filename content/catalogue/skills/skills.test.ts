/*
 * Checks the skill table against those who hold its skills: each dealt skill has a holder, number
 * conditions agree with positions, and icons and texts are complete.
 */
import { expect, it } from 'vitest';
import { SkillType } from '../../../src/names/match/BattleConst';
import { readPackageJson } from '../../paint/packages';
import { players } from '../players';
import { coaches } from '../squad/coaches';
import { suits } from '../squad/equipment';
import { jerseyNumbers } from '../squad/numberSkills';
import { skillOfCoach, skillOfNumber, skillOfSuit, skills, skillsOfPlayer } from '.';

it('deals out every skill that comes with a player, a coach, a suit or a number', () => {
  // The set compares by identity, which works because the lookups return the very objects of
  // `skills`.
  const dealt = new Set([
    ...players.flatMap(({ memberId }) => skillsOfPlayer(memberId)),
    ...coaches.map(({ coachId }) => skillOfCoach(coachId)),
    ...suits.map(({ suitId }) => skillOfSuit(suitId)),
    ...jerseyNumbers.flatMap(({ number }) => [undefined, 1, 2].map(branch => skillOfNumber(number, branch))),
  ]);
  // These families are not dealt by the four lookups above, so they are left out.
  const learnt: number[] = [SkillType.link, SkillType.vedio, SkillType.skin];
  expect(skills.filter(skill => !learnt.includes(skill.type) && !dealt.has(skill))).toEqual([]);
});

it('lets only those wear a number who can use its skill', () => {
  // Lines '12' become [1, 2] and join to "1,2", the form that `condition` must have.
  for (const { number, condition } of jerseyNumbers) expect(condition).toBe(skillOfNumber(number)?.lines.join());
});

it('has a picture and a whole text for each', async () => {
  const { icons } = await readPackageJson<{ icons: object }>('@iconify-json/fluent-emoji-flat/icons.json');
  // A text with more "{}" than its effect has parts shows "NaN%".
  expect(skills.filter(({ icon, intro }) => !(icon in icons) || intro.includes('NaN')).map(({ icon }) => icon)).toEqual(
    [],
  );
});
