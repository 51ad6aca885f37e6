/*
 * Paints coach replies and portraits, great member tags, point icons and season cups, choosing
 * each by picture name. The drawing of portraits, tags and items is left to shared painters. The
 * pattern for sprite_tag_custom stands before the wider sprite_tag_ one, which matches that name
 * too, so keep that order.
 */
import { coachEditions } from '../../../catalogue/coachEvents';
import { icon } from '../../icon';
import { letters } from '../../lettering';
import { lookOf } from '../../looks';
import { color, tones } from '../../palette';
import type { RuleSet } from '../../rules';
import { path, rect, svg } from '../../svg';
import { itemPicture } from '../items';
import { portrait } from '../people';
import { header } from '../screens';

const MEDALS = ['1st-place-medal', '2nd-place-medal', '3rd-place-medal'];

/**
 * Places count from 1, so cup3 reads MEDALS[2]. The rule admits only 1 to 3, which keeps the index
 * within the list.
 */
const cup = async (place: string) =>
  svg(240, 240, (await icon('trophy', 110, 110, 182, 5)) + (await icon(MEDALS[Number(place) - 1]!, 178, 178, 100, 5)));

/**
 * The tail is drawn first: its top edge at y 80 then disappears under the body, which reaches down
 * to 84.
 */
const bubble = async (text: string, fill: string) =>
  svg(
    300,
    110,
    path('M70 80 54 106 112 80Z', { fill: color.cream, line: color.ink }) +
      rect(4, 4, 292, 80, 30, { fill: color.cream, line: color.ink }) +
      (await letters(text, 150, 44, 34, { fill, maxWidth: 256 })),
  );

/** What the draws of coaches and great members, and the season's results, change by their data. */
export const rules: RuleSet = {
  'activity-coach': [
    [/^talk\/sprite_join$/, () => bubble('好，我加盟！', color.gold)],
    [/^talk\/sprite_think$/, () => bubble('我再考虑一下', color.white)],
    [/^tanpan\/sprite_coach([1-3])$/, n => portrait(lookOf(coachEditions[Number(n) - 1]!.prize.pic, 'coach'), 'half')],
  ],
  'activity-mingrentang': [
    [/^sprite_tag_custom$/, () => header(tones.blue, 336, 96, ['index-pointing-up'])],
    [/^sprite_tag_\w+$/, () => header(tones.purple, 336, 96, ['crown'])],
  ],
  'activity-mingrentangzhuli': [
    [/^sprite_zhaomujifen$/, () => itemPicture('scroll')],
    [/^sprite_xiliajifen$/, () => itemPicture('crystal-ball')],
  ],
  'activity-seasonresults': [[/^cup([1-3])$/, cup]],
};
