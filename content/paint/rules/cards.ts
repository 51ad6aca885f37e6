import { letters } from '../lettering';
import { color, line, qualityTone, type Tone, tones } from '../palette';
import type { RuleSet } from '../rules';
import { circle, path, rays, rect, star, svg } from '../svg';
import { starMark } from './ui';

/** Goalkeeper to forward, each with its colour. */
const positions: [string, Tone][] = [
  ['门将', tones.yellow],
  ['后卫', tones.blue],
  ['后腰', tones.green],
  ['前腰', tones.purple],
  ['前锋', tones.red],
];

export async function positionTag(type: string): Promise<string> {
  const [word, { main, dark, light }] = positions[Number(type)] ?? ['全能', tones.gray];
  return svg(
    72,
    48,
    rect(2, 2, 68, 44, 13, { fill: dark, line: color.ink }) +
      rect(5, 5, 62, 34, 10, { fill: main }) +
      rect(11, 7, 50, 5, 2.5, { fill: light, opacity: 0.9 }) +
      (await letters(word, 36, 23, 27, { lineWidth: 3 })),
  );
}

/** The ground of a player's card: rays and a frame in the colour of his quality. */
export function cardGround(width: number, height: number, quality: string): string {
  const { light, main, dark } = qualityTone(quality);
  const id = `c${quality}${width}`;
  const inner = rect(11, 11, width - 22, height - 24, 15, { fill: main });
  const best = Number(quality) > 4;
  return svg(
    width,
    height,
    rect(2.5, 2.5, width - 5, height - 5, 24, { fill: best ? color.gold : dark, line: color.ink, width: 5 }) +
      rect(6, 6, width - 12, height - 17, 20, { fill: best ? '#ffe98f' : light }) +
      inner +
      `<clipPath id="${id}">${inner}</clipPath><g clip-path="url(#${id})">` +
      path(rays(width / 2, height * 0.4, height, 9), { fill: light, opacity: 0.45 }) +
      circle(width / 2, height * 0.4, width * 0.36, { fill: light, opacity: 0.5 }) +
      (best
        ? path(star(width * 0.14, height * 0.7, 13, 5, 4) + star(width * 0.86, height * 0.34, 16, 6, 4), {
            fill: color.white,
          })
        : '') +
      '</g>',
    [32, 32, 32, 36],
  );
}

/** The tag of special cards. */
/** What players who are not special are called, by quality. */
const RANKS: Record<number, string> = { 2: '新秀', 3: '主力', 4: '精英', 5: '球星', 6: '传奇' };

async function specialTag(quality: string, word: string): Promise<string> {
  const { main, dark } = qualityTone(quality);
  return svg(
    96,
    58,
    path('M12 4H84L93 29 84 54H12L3 29Z', { fill: dark, line: color.ink }) +
      path('M15 8H81L88 27 81 46H15L8 27Z', { fill: main }) +
      (await letters(word, 48, 27, 32, { fill: '#fff2a8', lineWidth: 4, maxWidth: 78 })),
  );
}

const stars: Record<string, string> = {
  light: starMark(color.gold, '#fff0a8'),
  red: starMark('#ff5c50', '#ffc0b4'),
  dark: starMark('#8d8478', '#a9a094'),
  cai: starMark('#b76cf5', '#8ff0ff'),
  '2': starMark(color.gold, '#fff0a8'),
  '3': starMark('#ff5c50', '#ffc0b4'),
};

async function seasonTag(season: string): Promise<string> {
  const tone = season === 'sp' ? tones.purple : tones.blue;
  return svg(
    84,
    44,
    rect(2, 2, 80, 40, 12, { fill: tone.main, line: color.ink, width: line.normal }) +
      (await letters(season === 'sp' ? 'SP' : `S${season}`, 42, 22, 28, { lineWidth: 3 })),
  );
}

export const rules: RuleSet = {
  common: [
    [/^(?:role\/tag\/sprite|texture\/card\/sprite_card)_type_(\d+)$/, positionTag],
    [/^role\/smallBg\/sprite_quality_(\d+)$/, quality => cardGround(200, 270, quality)],
    [/^role\/bg\/sprite_quality_(\d+)$/, quality => cardGround(230, 340, quality)],
    [/^texture\/newrole\/sprite_newrole_quality(\d+)$/, quality => cardGround(420, 560, quality)],
    [/^texture\/card\/sprite_card_star_?(\w+)$/, name => stars[name] ?? stars.light!],
    [
      /^texture\/membertag\/tag(\d+)_(\d+)$/,
      (quality, sp) => specialTag(quality, sp === '1' ? '巨星' : (RANKS[Number(quality)] ?? '球员')),
    ],
    [/^texture\/icon\/season_(\w+)$/, seasonTag],
  ],
  coachcommon: [[/^textures\/sprite_tag(\d+)_\d+$/, quality => specialTag(quality, '名帅')]],
};
