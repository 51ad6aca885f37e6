import { kitNations } from '../../../catalogue/kits';
import { icon } from '../../icon';
import type { RuleSet } from '../../rules';
import { svg } from '../../svg';
import { shirt } from '../town/clubLooks';

const NATIONAL_KIT = `((?:${kitNations.map(({ code }) => code).join('|')})[12])`;

/** Shown in turn, the three flicker. */
const flame = async (frame: string) =>
  svg(400, 400, await icon('fire', 200, 232 - 12 * Number(frame), 272 + 32 * Number(frame), 5));

/** What the offers of outfits and kits show. */
export const rules: RuleSet = {
  common: [[RegExp(`^texture/res/sprite_${NATIONAL_KIT}$`), shirt]],
  'activity-baqiangrongyao': [[RegExp(`^${NATIONAL_KIT}$`), shirt]],
  'activity-saiyaren': [[/^icon([1-3])$/, flame]],
};
