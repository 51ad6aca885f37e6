/*
 * Paints skills, abilities, league badges, shirts, honours and quality frames from the words and
 * numbers in a sprite's path. A painter looks its name up in a table or catalogue first and then
 * falls back to an icon derived from the name, so that an unlisted name still gets a picture.
 * Skills and shirts use a hash of the name for this choice, which ties the look to the spelling.
 * The `common` and `any` tables share the painters and end with the same quality rules.
 */
import { clubs } from '../../catalogue/clubs';
import { findSkill } from '../../catalogue/skills';
import { formationIcon } from '../formation';
import { hash } from '../hash';
import { icon } from '../icon';
import { letters } from '../lettering';
import { color, qualityTone, type Tone, type ToneName, tones } from '../palette';
import type { Painter, Rule, RuleSet } from '../rules';
import { shield } from '../shields';
import { circle, path, rect, star, svg } from '../svg';
import { iconForName } from '../words';
import { cardGround } from './cards';
import { itemPicture, numberShirt } from './items';

const SIDE = 100;

const named: Painter = name => itemPicture(iconForName(name));

/** The eight abilities of a player. */
export const abilityIcons: Record<string, string> = {
  hp: 'red-heart',
  att: 'soccer-ball',
  keep: 'gloves',
  intercept: 'raised-hand',
  def: 'shield',
  kick: 'running-shoe',
  resist: 'flexed-biceps',
  pass: 'bullseye',
};

/**
 * The table is searched in lower case, so `Att` and `att` give the same ball; a name it lacks goes
 * on to the word lookup with its case kept.
 */
const ability: Painter = name => itemPicture(abilityIcons[name.toLowerCase()] ?? iconForName(name));

/**
 * Order and length both matter: the index comes from a hash modulo the length, so adding or moving
 * an icon changes the pictures of skills that have no icon of their own.
 */
const skillIcons =
  'soccer-ball goal-net fire high-voltage comet shield flexed-biceps bullseye dashing-away brain eyes megaphone handshake whirlwind crossed-swords rocket tornado glowing-star stopwatch magnet boomerang chess-pawn'.split(
    ' ',
  );

const skill: Painter = async name => {
  if (name.startsWith('formation_')) return formationIcon(name.slice('formation_'.length));
  // The catalogue wins over the abilities. A name such as `attr_att` that it doesn't know loses
  // its prefix, finds `att` and gets the soccer ball.
  const known = findSkill(name)?.icon ?? abilityIcons[name.replace('attr_', '')];
  // One hash makes two choices: the remainder by 6 gives the tone, and the bits above the lowest
  // four give the icon, so skills of one tone can differ in icon. A seed of 100 gives 100 % 6 = 4,
  // orange, and 100 >>> 4 = 6, the flexed biceps.
  const seed = hash(name);
  const tone = tones[(['blue', 'red', 'green', 'purple', 'orange', 'pink'] as ToneName[])[seed % 6]!];
  return svg(
    SIDE,
    SIDE,
    circle(50, 50, 45, { fill: tone.dark, line: color.ink, width: 5 }) +
      circle(50, 47, 39, { fill: tone.main }) +
      path('M20 34a34 34 0 0 1 60 0Q50 20 20 34Z', { fill: tone.light, opacity: 0.8 }) +
      (await icon(known ?? skillIcons[(seed >>> 4) % skillIcons.length]!, 50, 50, 54, 2.5)),
  );
};

const skillFrame: Painter = quality => {
  const { light, main, dark } = qualityTone(quality);
  return svg(
    120,
    120,
    circle(60, 60, 55, { fill: dark, line: color.ink, width: 5 }) +
      circle(60, 58, 48, { fill: main }) +
      circle(60, 58, 41, { fill: light, opacity: 0.5 }),
  );
};

/** A league's badge: higher leagues are worth more. */
const league: Painter = async tier => {
  const level = Number(tier);
  const metals: Tone[] = [tones.brown, tones.gray, tones.yellow, tones.blue, tones.purple, tones.red];
  // Three tiers share a metal, and the cap keeps high tiers on the last one: tier 7 gives index 2,
  // yellow, while tier 18 would give 6 and is held at 5, red.
  const metal = metals[Math.min(metals.length - 1, Math.floor(level / 3))]!;
  return svg(
    200,
    200,
    shield(3, metal, { ...metal, main: metal.light }) +
      path(star(60, 42, 15, 7) + star(100, 34, 19, 9) + star(140, 42, 15, 7), {
        fill: color.gold,
        line: color.ink,
        width: 3,
      }) +
      (await letters(tier, 100, 112, 92, { lineWidth: 9 })),
  );
};

/** How a player feels, from very bad to very good. */
const moods = ['face-with-thermometer', 'tired-face', 'slightly-smiling-face', 'star-struck'];

const medals: Record<string, string> = { '1': '1st-place-medal', '2': '2nd-place-medal', '3': '3rd-place-medal' };

/**
 * The digits at the end of the key become the number, or 10 if it has none. The club's colour
 * comes from a hash of the whole key, so two keys ending in the same number may wear different
 * colours.
 */
const shirt: Painter = async key =>
  svg(SIDE, SIDE, await numberShirt(/(\d+)$/.exec(key)?.[1] ?? '10', tones[clubs[hash(key) % clubs.length]!.main]));

/** The title that a manager wears above the head. */
const honour: Painter = async key => {
  const tone = /champion|super|world/.test(key) ? tones.yellow : tones.blue;
  return svg(
    260,
    84,
    path('M6 20H254L238 46 254 72H6L22 46Z', { fill: tone.dark, line: color.ink }) +
      rect(36, 8, 188, 60, 14, { fill: tone.main, line: color.ink }) +
      (await icon(iconForName(key), 130, 38, 50, 3)) +
      path(star(70, 38, 15, 7) + star(190, 38, 15, 7), { fill: color.white, line: color.ink, width: 3 }),
  );
};

/**
 * The picture grows with the text, with 0.4 of a letter's size to spare in width. At size 90, "12"
 * gives 216 by 117 with its centre at 108. Spreading the string counts code points, so a character
 * stored as a surrogate pair is one letter.
 */
const word =
  (fill: string, size = 120): Painter =>
  async text =>
    svg(
      size * ([...text].length + 0.4),
      size * 1.3,
      await letters(text, (size * ([...text].length + 0.4)) / 2, size * 0.62, size, { fill }),
    );

const digits: Painter = number => word('#fff2a8', 90)(number);

const mark =
  (name: string): Painter =>
  async () =>
    svg(64, 64, await icon(name, 32, 32, 54, 3));

const frame: Painter = number => {
  // The number wraps around the four tones: frame 1 is blue, frame 3 red and frame 4 yellow again.
  const tone = tones[(['yellow', 'blue', 'purple', 'red'] as ToneName[])[Number(number) % 4]!];
  return svg(
    120,
    120,
    rect(5, 5, 110, 110, 24, { line: color.ink, width: 10 }) + rect(5, 5, 110, 110, 24, { line: tone.main, width: 5 }),
    [34, 34, 34, 34],
  );
};

/** Frames and grounds in the colour of a quality, under the names that single features use. */
const qualities: Rule[] = [
  [/sprite_(?:big)?(?:b|B)g?Skill_(\d+)$/, skillFrame],
  [/sprite_skillBg_(\d+)$/, skillFrame],
  [/sprite_(?:role_)?quality_(\d+)$/, quality => cardGround(230, 340, quality)],
  [/sprite_gridBg_(\d+)$/, quality => cardGround(200, 270, quality)],
];

/**
 * Patterns overlap, and the narrow ones stand ahead of the wide ones: `texture/icon/sprite_NO_1`
 * also fits the general icon rule, and a purely numeric `cqnumber` path also fits the shirt rule.
 * Keep that order when adding a rule.
 */
export const rules: RuleSet = {
  common: [
    [/^texture\/func(?:\/sprite_|\/|_)(\w+)$/, named],
    [/^texture\/icon\/sprite_NO_(\d)$/, place => itemPicture(medals[place] ?? 'sports-medal')],
    [/^texture\/icon\/sprite_right\d?$/, mark('check-mark-button')],
    [/^texture\/icon\/sprite_wrong\d?$/, mark('cross-mark')],
    [/^texture\/icon\/sprite_skilltag_(\w+)$/, skill],
    [/^texture\/icon\/(?:sprite_)?(\w+)$/, named],
    [/^texture\/attr\/sprite_icon_Affect_(\w+)$/, ability],
    [/^texture\/skill\/sprite_qte_icon_(.+)$/, skill],
    [/^texture\/(?:coachskills|buff)\/(?:sprite_)?(.+)$/, skill],
    [/^texture\/memberstatus\/sprite_status(\d)$/, level => itemPicture(moods[Number(level) - 1] ?? 'neutral-face')],
    [/^texture\/(?:icon)?cqnumber\/sprite_(?:number)?(\d+)$/, digits],
    [/^texture\/(?:icon)?cqnumber\/sprite_(?!icon_number)(.+)$/, shirt],
    [/^texture\/headframe\/sprite_headframe(\d+)$/, frame],
    [/^texture\/match\/(.+)$/, honour],
    [/^texture\/pipei\/sprite_lv(\d+)$/, league],
    [/^role\/sprite_cloth_(?:icon_number)?(.+)$/, shirt],
    ...qualities,
  ],
  any: [
    [/sprite_match_(?:lv_)?(\d+)$/, league],
    [/sprite_report_lv_(\d+)$/, league],
    [/sprite_attr_(\w+)$/, ability],
    [/sprite_icon_(?:Affect_)?(hp|att|keep|intercept|def|kick|resist|pass)$/, ability],
    [/^skill\/(.+)$/, skill],
    [/sprite_buff_(.+)$/, skill],
    [/sprite_(?:hasGet|hasBuy)$/, mark('check-mark-button')],
    ...qualities,
  ],
};
