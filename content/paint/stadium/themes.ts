import { hash } from '../hash';
import { tones } from '../palette';

/** The colours of one ground. */
export interface Theme {
  sky: string;
  grass: [light: string, dark: string];
  lines: string;
  boards: string;
  /** How much the stands lie in the dark. */
  dusk: number;
}

const WHITE = '#ffffff';

const themes = {
  day: { sky: '#8fd6f5', grass: ['#5cc466', '#4fb65b'], lines: WHITE, boards: tones.red.main, dusk: 0.16 },
  evening: { sky: '#f7b57a', grass: ['#6cb85a', '#5da950'], lines: WHITE, boards: tones.purple.main, dusk: 0.28 },
  night: { sky: '#14305a', grass: ['#3f9e5a', '#37904f'], lines: WHITE, boards: tones.blue.main, dusk: 0.45 },
  sand: { sky: '#a9e4f7', grass: ['#e9cf8d', '#e0c27a'], lines: WHITE, boards: tones.green.main, dusk: 0.14 },
  snow: { sky: '#c9d9e8', grass: ['#e6f1f5', '#d5e6ee'], lines: '#f0794a', boards: tones.blue.dark, dusk: 0.22 },
  arcade: { sky: '#2b1b52', grass: ['#5a48c8', '#5040b8'], lines: '#7ff5ff', boards: tones.pink.main, dusk: 0.35 },
} satisfies Record<string, Theme>;

const byKey: Record<string, Theme> = {
  1: themes.day,
  2: themes.night,
  3: themes.evening,
  4: themes.snow,
  5: themes.night,
  6: themes.sand,
  dianwan: themes.arcade,
};

const all: Theme[] = Object.values(themes);

/** `key` is a number of the match record, or the name of a ground that the player has chosen, such as 'field_2'. */
export const themeOf = (key: string): Theme => byKey[key.replace(/^field_/, '')] ?? all[hash(key) % all.length]!;
