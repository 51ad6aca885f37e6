import { icon } from '../../icon';
import { letters } from '../../lettering';
import { type Tone, tones } from '../../palette';
import type { RuleSet } from '../../rules';
import { ribbon } from '../../surfaces';
import { svg } from '../../svg';

const banner = (text: string, sign: string, tone: Tone) => async () =>
  svg(
    260,
    80,
    ribbon(260, 80, tone) + (await icon(sign, 62, 32, 46, 2)) + (await letters(text, 148, 33, 26, { maxWidth: 128 })),
  );

/** The banners that champions wear above their heads. */
export const rules: RuleSet = {
  title: [
    [/^banner\/super_cup_champion$/, banner('冠军杯冠军', 'trophy', tones.purple)],
    [/^banner\/world_cup_champion$/, banner('世界大赛冠军', 'crown', tones.red)],
  ],
};
