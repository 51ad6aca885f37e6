import type { AttrKey } from '../../../src/names/squad/attrs';

/** A jersey number that gives its wearer a skill. */
export interface JerseyNumber {
  skillId: number;
  number: number;
  name: string;
  /** Key of the jersey's pictures: `role/sprite_cloth_<pic>`, and on item cards `texture/res/sprite_<pic>`. */
  pic: string;
  quality: number;
  /** Positions that may wear it, joined by ",". */
  condition: string;
  /** What it raises. */
  attr: AttrKey;
}

const rows: [number: number, title: string, quality: number, condition: string, attr: AttrKey][] = [
  [10, '球场核心', 5, '3', 'pass'],
  [7, '边路快马', 5, '4', 'att'],
  [9, '禁区杀手', 5, '4', 'kick'],
  [1, '最后防线', 5, '0', 'keep'],
  [4, '后防统帅', 4, '1', 'def'],
  [11, '盘带精灵', 4, '3', 'att'],
  [8, '全能中场', 4, '2', 'hp'],
  [6, '中场屏障', 4, '1,2', 'def'],
  [5, '防空塔', 4, '1', 'intercept'],
  [3, '自由人', 4, '1', 'hp'],
  [2, '老江湖', 4, '1,2', 'hp'],
  [12, '铁臂', 4, '3,4', 'hp'],
  [13, '牛皮糖', 4, '1,2', 'def'],
  [14, '永动机', 4, '1,2', 'def'],
  [15, '机会主义者', 4, '4', 'resist'],
  [16, '定海神针', 4, '0', 'keep'],
  [17, '定位球专家', 4, '3,4', 'kick'],
];

export const jerseyNumbers: readonly JerseyNumber[] = rows.map(([number, title, quality, condition, attr]) => ({
  skillId: 4000 + number,
  number,
  name: `${number}号·${title}`,
  pic: `icon_number${number}`,
  quality,
  condition,
  attr,
}));

export const jerseyNumberById = (skillId: number): JerseyNumber | undefined =>
  jerseyNumbers.find(jersey => jersey.skillId === skillId);
