/** The grid of the pitch: columns run along it, rows across it. The origin is the place of column 0, row 0. */
export const PitchGrid = { cell: 40, originX: -800, originY: -382, rows: 18, columns: 41 } as const;

/** The one slot of the formation in which a goalkeeper takes part. */
export const KEEPER_SLOT = 9;

/** Where the two parts of the right goal stand; the left one is their mirror image. */
export const GoalPlace = { frame: { x: 829.67, y: -99.24 }, floor: { x: 838.31, y: 73.185 } } as const;

/** The slots of a figure that wear its side's kit, named like the folders of their pictures. */
export const KIT_SLOTS = ['dangbu', 'qugan', 'youdatui', 'youyixiu', 'zuodatui', 'zuoyixiu'] as const;

/** The layer of the match's world, which only its own camera draws. */
export const PITCH_LAYER = 1 << 4;

/** The picture of the ground with its stands; its middle is the pitch's 0, 0. */
export const GROUND_SIZE = { width: 2048, height: 1670 } as const;

/** A full bar of hit points. */
export const HP_BAR = { width: 35, height: 5 } as const;

/** The panel over a shooter or a goalkeeper. Its name ends in a character that can't be seen. */
export const AGAINST_PREFAB = 'prefab_battle_against\u200c';
