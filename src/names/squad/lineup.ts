/** Formation types from here on are competitions that keep line-ups of their own; all lower ones play with the main one. */
export const FIRST_OWN_TYPE = 40;

/** A line-up that the server plays without the user: its formation type, and the `args` of its two halves. */
export interface AutoPlayed {
  type: number;
  halves: readonly [first: number, second: number];
}

/** By the mode in which the line-up editor shows them. */
export const AUTO_PLAYED = {
  matchrank: { type: 40, halves: [7, 8] },
  spcup_ruwei: { type: 56, halves: [12, 13] },
  spcup_ruwei2: { type: 66, halves: [20, 21] },
  worldcup_ruwei: { type: 60, halves: [16, 17] },
} as const satisfies Record<string, AutoPlayed>;

/** Why the line-up editor is open. Only half time, a sending-off and the auto-played line-ups change what it does. */
export type EditorMode = 'normal' | 'pipei' | 'middlerest' | 'redcard' | keyof typeof AUTO_PLAYED;

/** What an open line-up editor can be told. */
export type EditorMessage =
  'Guide1' | 'kfMatchClose' | 'kfMatchPrepareClose' | 'SPCupClose' | 'WorldCupClose' | 'midrestend';

/** The cards that a player has been shown. */
export enum Booking {
  none = 0,
  booked = 1,
  sentOff = 2,
}
