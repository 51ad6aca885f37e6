/*
 * Composes the short effects as lists of notes, once, when the module loads. Small helpers wrap
 * `line` with a fixed voice or a fixed mix and take the moment at which they begin, so that an
 * entry is a spread of layers on one time axis. The order of notes in a list does not matter, for
 * playing adds them up by their `at`. `lengthOf` then tells how many seconds of samples a list
 * needs.
 */
import { line, type Note } from './score';

/**
 * `lengthOf` takes the latest end, which need not belong to the last note listed: in
 * `sfx_street_cook` the first one ends at 1.4 and the last at 0.96. A list needs at least one
 * note, since the maximum of nothing is -Infinity.
 */
const { max } = Math;

/**
 * B5 starts at 0 and E6 at 0.07 while B5 still rings; each lasts 0.4, so the whole takes 0.47
 * seconds.
 */
const coin = line('bell', 'B5 E6', 0.07, 0.4, 0.4);
/**
 * Five soft notes laid over the end of a reward. The last starts 0.2 after `at` and rings for
 * 0.25, so an effect must allow for 0.45 seconds from there: `sparkle(0.4)` ends at 0.85.
 */
const sparkle = (at: number): Note[] => line('bell', 'C7 G6 E7 C7 G7', 0.05, 0.25, 0.13, at);
/**
 * The gain holds for each pitch, so a chord of three is louder than a single note. A closing chord
 * is a second call with step 0, whose `at` has to be worked out from the run before it: in
 * `ui_leagueWin` seven words of 0.13, the rest included, take 0.91 and the chord enters at 0.94.
 */
const fanfare = (text: string, step: number, length: number, at = 0): Note[] =>
  line('brass', text, step, length, 0.22, at);
/**
 * The number becomes text because `line` reads words; `pitch` takes a plain number back as hertz.
 * With a single word the step has no effect.
 */
const crowd = (hz: number, seconds: number, gain: number, at = 0): Note[] =>
  line('crowd', `${hz}`, 0, seconds, gain, at);
/**
 * Calls are spaced by hand: the final whistle blows at 0, 0.34 and 0.68, which leaves 0.12 of
 * silence after each short blow of 0.22.
 */
const whistle = (at: number, seconds: number): Note[] => line('whistle', '2750', 0, seconds, 0.4, at);
/**
 * A low body, a higher knock and a noisy slap start together. The two upper layers follow `gain`,
 * so that a softer thump keeps its colour: 0.6 gives 0.6, 0.3 and 0.36.
 */
const thump = (at = 0, gain = 0.7): Note[] => [
  ...line('kick', '70', 0, 0.16, gain, at),
  ...line('kick', '330', 0, 0.07, gain * 0.5, at),
  ...line('tick', '1800', 0, 0.07, gain * 0.6, at),
];
/**
 * Takes only `at`, so it can be handed to `each` as it is.
 */
const knock = (at: number): Note[] => [
  ...line('kick', '240', 0, 0.07, 0.7, at),
  ...line('tick', '2600', 0, 0.09, 0.5, at),
];
/**
 * The pop comes 0.09 after the rush of air, before that has ended at 0.12, and makes the card last
 * 0.14 in all.
 */
const card = (at: number): Note[] => [
  ...line('whoosh', '2400', 0, 0.12, 0.5, at),
  ...line('pop', '520', 0, 0.05, 0.3, at + 0.09),
];
/**
 * `make` gets the offset of its turn, starting with 0, and may use it for more than time: in
 * `ui_mrt_draw` it also raises the gain from 0.15 to 0.525 over 16 ticks. Turns may overlap: ten
 * cards 0.075 apart run into each other and end at 0.815.
 */
const each = (count: number, step: number, make: (at: number) => Note[]): Note[] =>
  Array.from({ length: count }, (_, i) => make(i * step)).flat();

/** Short sounds by the last word of their path. */
export const effects: Record<string, Note[]> = {
  ui_btn_click: [...line('pop', '560', 0, 0.07, 0.55), ...line('tick', '3400', 0, 0.03, 0.25)],
  ui_getReward: [...line('bell', 'C5 E5 G5 C6+E6', 0.08, 0.55, 0.34), ...sparkle(0.32)],
  ui_food_reward: [...line('pop', '420 560 700', 0.07, 0.08, 0.4), ...line('bell', 'G5 C6', 0.09, 0.4, 0.34, 0.2)],
  ui_grant: coin,
  ui_handbook_point: line('bell', 'A5 D6', 0.06, 0.35, 0.34),
  ui_storyText: line('pop', '640 700 600 680 740', 0.055, 0.035, 0.34),
  ui_mission_complete: [
    ...line('pluck', 'G4 C5 E5', 0.09, 0.3, 0.45),
    ...fanfare('C5+E5+G5', 0, 0.5, 0.27),
    ...sparkle(0.4),
  ],
  ui_mrt_draw: [
    ...each(16, 0.05, at => line('tick', '900', 0, 0.06, 0.15 + at * 0.5, at)),
    ...line('bell', 'C6+G6', 0, 0.6, 0.35, 0.82),
  ],
  ui_search_getPlayer: [
    ...fanfare('G4 G4 C5+E5', 0.13, 0.14),
    ...fanfare('C5+E5+G5', 0, 0.7, 0.39),
    ...crowd(900, 1.3, 0.5, 0.3),
  ],
  ui_player_LvUp: line('pluck', 'C5 D5 E5 G5 C6', 0.065, 0.3, 0.5),
  ui_player_StarUp: [...line('pluck', 'E5 G5 B5 E6', 0.07, 0.3, 0.45), ...sparkle(0.26)],
  ui_team_LvUp: [...fanfare('C5 E5 G5', 0.11, 0.12), ...fanfare('C5+G5+C6', 0, 0.6, 0.33), ...sparkle(0.45)],
  ui_vip_LvUp: [...line('bell', 'C5 G5 E6 C6 G6 C7', 0.07, 0.5, 0.28), ...fanfare('C4+G4+E5', 0, 0.6, 0.2)],
  ui_leagueWin: [
    ...fanfare('C5 C5 C5 E5 . D5 E5', 0.13, 0.13),
    ...fanfare('G4+C5+G5', 0, 0.9, 0.94),
    ...crowd(950, 1.8, 0.5, 0.5),
  ],
  ui_leagueLose: line('sink', 'G4 F#4 F4 E4', 0.28, 0.28, 0.5),
  ui_armyfinish: fanfare('E4+G4 D4+F4 C4+E4', 0.18, 0.26),
  ui_armyfinish_win: [
    ...fanfare('G4 C5 E5 G5', 0.11, 0.13),
    ...fanfare('E5+G5+C6', 0, 0.7, 0.44),
    ...crowd(950, 1.4, 0.45, 0.4),
  ],
  ui_armystar_car1: line('motor', '62', 0, 1.1, 0.5),
  ui_armystar_car2: [...line('motor', '84', 0, 0.9, 0.5), ...line('horn', '392 392', 0.16, 0.12, 0.3, 0.5)],
  ui_armystar_flight: [...line('whoosh', '700', 0, 1.5, 0.8), ...line('motor', '130', 0, 1.4, 0.2)],

  sfx_match_start: whistle(0, 0.6),
  sfx_match_over: [...whistle(0, 0.22), ...whistle(0.34, 0.22), ...whistle(0.68, 0.8)],
  sfx_match_league_start: [...whistle(0, 0.6), ...crowd(850, 1.6, 0.45, 0.2)],
  sfx_match_league_over: [
    ...whistle(0, 0.22),
    ...whistle(0.34, 0.22),
    ...whistle(0.68, 0.8),
    ...crowd(850, 2, 0.45, 0.6),
  ],
  sfx_match_goal: [...thump(0, 0.6), ...crowd(1000, 2.4, 0.9, 0.06), ...line('horn', '233', 0, 0.9, 0.22, 0.25)],
  sfx_match_volley: thump(),
  sfx_match_hitGate: [...line('bell', '310+466', 0, 0.6, 0.5), ...thump(0, 0.5), ...crowd(520, 1.1, 0.35, 0.1)],
  sfx_match_skill: [...line('whoosh', '1300', 0, 0.4, 0.7), ...line('bell', 'E5 B5 E6', 0.05, 0.35, 0.26, 0.2)],
  sfx_match_crash2: [...thump(0, 0.7), ...line('tick', '500', 0, 0.25, 0.7, 0.02)],

  sfx_street_smash: [...knock(0), ...line('tick', '700 1100 800', 0.045, 0.16, 0.7, 0.03)],
  sfx_street_mow: line('whoosh', '3200 2800', 0.11, 0.16, 0.36),
  sfx_street_construct: each(4, 0.19, knock),
  sfx_street_cook: [
    ...line('tick', '4200', 0, 1.4, 0.22),
    ...line('tick', '3600 4400 3900 4600 3700', 0.16, 0.22, 0.25, 0.1),
  ],
  sfx_street_sign1: line('whoosh', '3000 3400 2600', 0.1, 0.11, 0.4),
  sfx_street_sign2: [...thump(0, 0.7), ...line('pop', '300', 0, 0.08, 0.3)],
  sfx_street_getbox: [...line('pop', '330 500', 0.07, 0.09, 0.5), ...line('bell', 'G5', 0, 0.3, 0.3, 0.13)],
  sfx_street_openbox: [
    ...line('whoosh', '500', 0, 0.3, 0.6),
    ...line('bell', 'C5 G5 C6 E6', 0.06, 0.45, 0.32, 0.22),
    ...sparkle(0.42),
  ],
  sfx_street_horn: line('horn', '415 415', 0.2, 0.14, 0.4),
  sfx_street_cheer: [...crowd(1000, 1.9, 0.75), ...each(7, 0.16, at => line('clap', '1500', 0, 0.1, 0.45, 0.2 + at))],
  sfx_brazil_ship: line('horn', '98', 0, 1.6, 0.5),

  sfx_yx_drop1: [...card(0), ...line('bell', 'E6', 0, 0.35, 0.25, 0.14)],
  sfx_yx_drop10: [...each(10, 0.075, card), ...line('bell', 'C6+E6+G6', 0, 0.6, 0.2, 0.8)],
  sfx_drop_bazhu_putong: [...line('whoosh', '900', 0, 0.4, 0.6), ...line('pluck', 'C5+E5+G5', 0, 0.4, 0.35, 0.32)],
  sfx_drop_bazhu_cai: [
    ...line('whoosh', '900', 0, 0.5, 0.7),
    ...line('bell', 'C5 E5 G5 B5 D6 G6', 0.06, 0.6, 0.28, 0.36),
    ...sparkle(0.7),
  ],
  sfx_drop_wuyiyouxue: [
    ...line('pluck', 'C5 E5 G5 E5 F5 A5 C6 . G5 C6', 0.14, 0.3, 0.4),
    ...line('bass', 'C3 . . . F3 . . . C3', 0.14, 0.5, 0.4),
  ],
  sfx_peaksummer_loop: line('pop', '880 1174', 0.05, 0.05, 0.42),
  act_dls_zhyx_right: line('bell', 'E5 G5 C6', 0.09, 0.4, 0.38),
  act_dls_zhyx_wrong: line('horn', '156 147', 0.2, 0.18, 0.36),
};

/** When the last note of a sound has gone. */
export const lengthOf = (notes: readonly Note[]): number => max(...notes.map(note => note.at + note.seconds));
