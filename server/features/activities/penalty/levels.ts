/** What the levels of the penalty game bring. */
export const MAX_LEVEL = 10;
export const HALL_LEVEL = 5;

/** By the quality of a player: the level from which he may shoot, and the progress that wins a card of him. */
const PLAYERS: Record<number, { needLv: number; progress: number }> = {
  3: { needLv: 1, progress: 10 },
  4: { needLv: 1, progress: 30 },
  5: { needLv: 3, progress: 80 },
  6: { needLv: 7, progress: 160 },
};
const CHEAPER_AT = [4, 8, 10];
const SURER_AT = [2, 4, 6, 9];
const BEST_GREATS_AT = 8;

const reached = (levels: number[], lv: number) => levels.filter(level => level <= lv).length;

export const expFor = (lv: number): number => 30 * lv;
export const canShoot = (quality: number): boolean => quality in PLAYERS;
export const playerLevel = (quality: number): number => PLAYERS[quality]!.needLv;
export const greatLevel = (quality: number): number => (quality > 5 ? BEST_GREATS_AT : HALL_LEVEL);
export const goalChance = (lv: number): number => 0.5 + 0.03 * reached(SURER_AT, lv);

export const progressFor = (quality: number, lv: number): number =>
  Math.round(PLAYERS[quality]!.progress * (1 - 0.1 * reached(CHEAPER_AT, lv)));

const NEWS: [levels: number[], text: string][] = [
  [[1], '可以选择紫色和橙色的球员'],
  [[playerLevel(5)], '可以选择红色球员'],
  [[playerLevel(6)], '可以选择最高品质的球员'],
  [[HALL_LEVEL], '可以选择名人堂名宿'],
  [[BEST_GREATS_AT], '可以选择最高品质的名宿'],
  [SURER_AT, '进球率提升3%'],
  [CHEAPER_AT, '获得球员所需的进度降低10%'],
];

export const introOf = (lv: number): string =>
  NEWS.flatMap(([levels, text]) => (levels.includes(lv) ? text : [])).join(';');
