import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, qualityTone, type ToneName, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { shield } from '../../shields';
import { circle, path, rays, rect, svg } from '../../svg';

/** A thing on a shield. */
const emblem = async (tone: ToneName, thing: string) =>
  svg(
    200,
    200,
    shield(3, tones[tone], { ...tones[tone], main: tones[tone].light }) + (await icon(thing, 100, 94, 96, 4)),
  );

const HUB_EMBLEMS: Record<string, [ToneName, string]> = {
  liansai: ['green', 'soccer-ball'],
  arena: ['red', 'crossed-swords'],
  challenge: ['blue', 'spiral-calendar'],
  rank: ['purple', 'crown'],
  hot: ['orange', 'fire'],
  team: ['blue', 'handshake'],
  kfmatch: ['gray', 'stadium'],
  kfmatch3: ['green', 'stadium'],
  supercup: ['gray', 'trophy'],
  supercup3: ['orange', 'trophy'],
  worldcup: ['red', 'globe-showing-americas'],
  pipei: ['purple', 'ladder'],
};

/** The league of any later town has the same one. */
const hubEmblem: Painter = name => emblem(...(HUB_EMBLEMS[name] ?? ['yellow', 'parrot']));

const CLASSES: [ToneName, string][] = [
  ['brown', 'running-shoe'],
  ['gray', 'soccer-ball'],
  ['yellow', 'star'],
  ['green', 'glowing-star'],
  ['blue', 'gem-stone'],
  ['red', 'crown'],
];

const CHALLENGES: [ToneName, string][] = [
  ['red', 'fire'],
  ['purple', 'tornado'],
  ['gray', 'shield'],
  ['green', 'gloves'],
  ['blue', 'high-voltage'],
  ['yellow', 'trophy'],
];

/** A lit ground with the challenge's sign at a place. */
const challengePicture =
  (width: number, height: number, x: number, y: number): Painter =>
  async id => {
    const [name, thing] = CHALLENGES[(Number(id) - 1) % CHALLENGES.length];
    const { light, main } = tones[name];
    return svg(
      width,
      height,
      rect(3, 3, width - 6, height - 6, 24, { fill: main, line: color.ink, width: 5 }) +
        path(rays(x, y, 92, 12), { fill: light, opacity: 0.7 }) +
        (await icon(thing, x, y, 120, 4)),
    );
  };

const chest: Painter = async quality => {
  const { light, main, dark } =
    quality === '5' ? { light: '#777', main: '#444', dark: '#2a2a2a' } : qualityTone(quality);
  const edge = { line: color.ink, width: 5 };
  return svg(
    160,
    140,
    rect(16, 62, 128, 68, 10, { fill: dark, ...edge }) +
      path('M12 68V48Q12 14 50 14H110Q148 14 148 48V68Z', { fill: main, ...edge }) +
      path('M28 40Q32 26 52 26H108', { line: light, width: 6 }) +
      rect(36, 14, 16, 116, 3, { fill: color.gold, line: color.ink, width: 3 }) +
      rect(108, 14, 16, 116, 3, { fill: color.gold, line: color.ink, width: 3 }) +
      (await icon('soccer-ball', 80, 70, 44, 3)),
  );
};

/** The carnival's stripes of light behind the league of the second town. They fade into the pitch below. */
const carnival: Painter = () =>
  svg(
    750,
    600,
    '<linearGradient id="g" x2="0" y2="1"><stop offset=".85" stop-color="#fff"/><stop offset="1"/></linearGradient>' +
      `<mask id="m">${rect(0, 0, 750, 600, 0, { fill: 'url(#g)' })}</mask><g mask="url(#m)">` +
      `${rect(0, 0, 750, 600, 0, { fill: tones.orange.dark })}${path(rays(375, 330, 700, 16), { fill: tones.orange.main })}</g>`,
  );

const SLOT_TONES: Record<string, ToneName> = { empty: 'night', opening: 'blue', open: 'yellow' };

export const rules: RuleSet = {
  bisaienter: [
    [/^enter\/sprite_icon_(\w+)$/, hubEmblem],
    [
      /^enter\/sprite_spot_(light|dark)$/,
      kind =>
        svg(
          28,
          28,
          circle(14, 14, 11, { fill: kind === 'light' ? color.gold : color.night, line: color.ink, width: 3 }),
        ),
    ],
  ],
  match: [
    [/^textures\/dlc\d\/sprite_bg$/, carnival],
    [/^textures\/dlc\d\/sprite_front$/, async () => svg(160, 160, await icon('parrot', 80, 80, 140, 4))],
    [/^textures\/dlc\d\/sprite_matchlabel$/, async () => svg(520, 110, await letters('桑巴赛季开幕', 260, 54, 76))],
  ],
  matchcommon: [[/^class_(\d)$/, kind => emblem(...CLASSES[Number(kind) % CLASSES.length])]],
  bisaichallenge: [
    [/^texture\/sprite_weekCard_(\d+)$/, challengePicture(326, 290, 163, 150)],
    [/^texture\/week_(\d+)$/, challengePicture(660, 250, 550, 104)],
  ],
  pipei: [
    [
      /^sprite_bg_(empty|opening|open)$/,
      state =>
        svg(164, 220, rect(3, 3, 158, 214, 20, { fill: tones[SLOT_TONES[state]].main, line: color.ink, width: 5 })),
    ],
  ],
  common: [[/^texture\/pipei\/sprite_machbox_(\d)$/, chest]],
};
