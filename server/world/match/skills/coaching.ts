import { attackers, carrier, healAll, isMarked, keeper, markers, press, shapeShot, spare } from './parts';
import type { Rule } from './Rule';

const GOAL_ANNULLED = 0.3;

/** What the benches do as the first duel begins. */
export const midfieldCoaching: Rule[] = [
  {
    code: 'WQDZ',
    by: carrier,
    when: attack => attackers(attack).some(({ hp, maxHp }) => hp < maxHp),
    play: (attack, { entry, amounts }) => {
      entry.recoverList = healAll(attackers(attack), amounts.hp);
    },
  },
  { code: 'QGZH', by: carrier, when: isMarked, play: spare },
  { code: 'CSZJ', by: markers, play: press },
];

/** What they do for the pass to the forward. */
export const passCoaching: Rule[] = [{ code: 'YSCD', by: carrier, play: shapeShot }];

/** What they do after a goal against them. */
export const goalAppeals: Rule[] = [
  {
    code: 'JLSU',
    by: keeper,
    play: ({ game }, { entry }) => {
      entry.shensuResult = game.happens(GOAL_ANNULLED) ? 1 : 0;
    },
  },
];
