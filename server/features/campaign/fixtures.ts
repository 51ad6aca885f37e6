import { chapterById, type Land } from '../../../content/catalogue/chapters';
import { stageIds, stageKind } from '../../../content/catalogue/stages';
import { chapterOf, STARS_A_STAGE, StageKind } from '../../../src/names/competitions/stages';
import { MatchForm } from '../../../src/names/match/battle';
import { stageTeam } from '../../world/bots/botTeam';
import type { Fixture, Script } from '../../world/match/Fixture';
import type { Finished } from '../../world/match/results';

type Result = Pick<Finished, 'score' | 'rounds'>;

/** How a kind of stage is played, and the stars that a result earns. A result without a star is a defeat. */
interface StageRules {
  form: MatchForm;
  attacks?: number;
  mayConcede?: number;
  stars(result: Result): number;
}

const DRILL_ATTACKS = 6;

/** Nobody loses the very first stage: the last shot is on target, and too strong for that keeper. The stars are left to chance. */
const SURE_WIN: Script = {
  attacks: Array.from({ length: DRILL_ATTACKS - 1 }, () => ({})),
  otherwise: { skills: [], direct: true, midfieldMarked: false, forwardMarked: false, onTarget: true },
};

const match: StageRules = { form: MatchForm.full, stars: ({ score: [own, other] }) => own - other };

const RULES: Record<StageKind, StageRules> = {
  [StageKind.attackDrill]: {
    form: MatchForm.untilGoal,
    attacks: DRILL_ATTACKS,
    stars: ({ score: [own], rounds }) => own && STARS_A_STAGE + 1 - Math.ceil(rounds / 2),
  },
  [StageKind.defenceDrill]: {
    form: MatchForm.attacks,
    attacks: 4,
    mayConcede: STARS_A_STAGE - 1,
    stars: ({ score: [, other] }) => STARS_A_STAGE - other,
  },
  [StageKind.homeMatch]: match,
  [StageKind.awayMatch]: match,
};

const GROUNDS: Record<Land, number> = { meadow: 1, town: 1, night: 2, coast: 3, snow: 4, desert: 6 };

/** What a stage says about its match. */
export function stageFixture(
  stageId: number,
): Pick<Fixture, 'guest' | 'form' | 'attacks' | 'mayConcede' | 'bg' | 'script'> {
  const { form, attacks, mayConcede } = RULES[stageKind(stageId)];
  const bg = GROUNDS[chapterById(chapterOf(stageId)).land];
  return {
    guest: stageTeam(stageId),
    form,
    attacks,
    mayConcede,
    bg,
    ...(stageId === stageIds[0] && { script: SURE_WIN }),
  };
}

export const starsFor = (stageId: number, result: Result): number =>
  Math.max(0, Math.min(STARS_A_STAGE, RULES[stageKind(stageId)].stars(result)));
