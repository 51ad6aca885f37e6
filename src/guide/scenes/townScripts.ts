import type { TownScripts } from '../../town/townSlots';
import { CityBranchSpecial } from './branch/CityBranchSpecial';
import { GuideType1Hefan, GuideType1Kantai } from './branch/guideType1';
import { CitySpeical } from './CitySpeical';
import type { Script } from './Scene';
import { StepGuide14, StepGuide15, StepGuide16 } from './story/departure';
import { StepGuide1, StepGuide4, StepGuide5, StepGuide6 } from './story/firstDay';
import { StepGuide17, StepGuide18, StepGuide19, StepGuide20, StepGuide21, StepGuide22 } from './story/homecoming';
import { StepGuide7, StepGuide8 } from './story/restaurant';
import { StepGuide9, StepGuide10, StepGuide11, StepGuide12 } from './story/visitors';
import { townStep } from './townStep';

/** The scenes whose end the main guide waits for. */
const reporting: Record<number, Script> = {
  1: StepGuide1,
  4: StepGuide4,
  6: StepGuide6,
  7: StepGuide7,
  8: StepGuide8,
  9: StepGuide9,
  10: StepGuide10,
  11: StepGuide11,
  12: StepGuide12,
  14: StepGuide14,
  15: StepGuide15,
  16: StepGuide16,
  17: StepGuide17,
  18: StepGuide18,
  19: StepGuide19,
  20: StepGuide20,
  21: StepGuide21,
  22: StepGuide22,
};

/** All that the tutorials play in the town. */
export const townScripts: TownScripts = {
  steps: {
    ...Object.fromEntries(Object.entries(reporting).map(([step, script]) => [step, townStep(script, Number(step))])),
    5: townStep(StepGuide5),
    101: townStep(GuideType1Kantai),
    102: townStep(GuideType1Hefan),
  },
  createSpecial: town => new CitySpeical(town),
  createBranchSpecial: town => new CityBranchSpecial(town),
};
