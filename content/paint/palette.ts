/** The colours of the whole look: warm tones over pitch green, with one dark brown for every outline. */
export const color = {
  ink: '#3b2417',
  inkSoft: '#7a5639',
  white: '#ffffff',
  cream: '#fff8e6',
  paper: '#fdeecb',
  paperDark: '#f0d6a0',
  sand: '#d9b06c',
  wood: '#b9783f',
  woodDark: '#8a5228',
  pitch: '#3fae57',
  pitchLight: '#5cc56c',
  pitchDark: '#1f7a41',
  night: '#123c2a',
  sky: '#a9e4f7',
  gold: '#ffc93c',
  red: '#f0594a',
  shade: '#000000',
} as const;

/** Width of outlines in design units, by the size of what they surround. */
export const line = { thin: 2.5, normal: 4, thick: 6 } as const;

/** A surface from its soft highlight to its lower edge. */
export interface Tone {
  light: string;
  main: string;
  dark: string;
}

/** Colours of buttons, ribbons and marks. */
export const tones = {
  green: { light: '#a8ee8c', main: '#5fcb55', dark: '#36993f' },
  yellow: { light: '#ffe98f', main: '#ffc531', dark: '#e8921a' },
  red: { light: '#ffa58f', main: '#f4614e', dark: '#c93a32' },
  blue: { light: '#a5e2ff', main: '#4db4f2', dark: '#267fc9' },
  purple: { light: '#dcb5ff', main: '#a86ae6', dark: '#7540b8' },
  orange: { light: '#ffcf8f', main: '#ff9838', dark: '#d8691a' },
  pink: { light: '#ffc0da', main: '#f66ca5', dark: '#c63d7b' },
  gray: { light: '#e9e5de', main: '#c4beb4', dark: '#938c81' },
  brown: { light: '#dba36c', main: '#b0713a', dark: '#7d4a22' },
  cream: { light: '#ffffff', main: '#fff1cf', dark: '#eccf94' },
  night: { light: '#3f7a5a', main: '#235c40', dark: '#123c2a' },
} satisfies Record<string, Tone>;

export type ToneName = keyof typeof tones;

/** The tone that a picture's path names; green for any other word. */
export const toneOf = (name = ''): Tone => tones[name as ToneName] ?? tones.green;

/** The tone of each quality from 1 to 6, the same on frames, cards and tags. */
export const qualityTones: readonly ToneName[] = ['green', 'green', 'blue', 'purple', 'orange', 'red', 'pink'];

export const qualityTone = (quality: string | number): Tone => tones[qualityTones[Number(quality)] ?? 'gray'];
