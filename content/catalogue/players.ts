import { type Foot, SPECIAL_SEASON } from '../../src/names/squad/member';
import { clubs } from './clubs';
import { countries } from './countries';
import { surnames } from './names';

/** A player as every copy of his card shares him. */
export interface Player {
  memberId: number;
  name: string;
  /** Key of his portraits. */
  pic: string;
  quality: number;
  /** 1 on special cards: stars with a tag of their own. */
  sp: 0 | 1;
  /** Position from 0 (goalkeeper) to 4 (forward). */
  type: number;
  /** Forwards only: 1 shoots, 2 heads. */
  attType: number;
  foot: Foot;
  /** How far star-ups lead; both 0 on cards that only serve as material. */
  maxStar: number;
  maxQuality: number;
  country: string;
  clubId: number;
  number: number;
  /** The one in which his card came out; 0 for those that were always there. */
  season: number;
}

const COUNT = 330;

/** How often each quality and position comes; the rows are dealt out in turn. */
const qualities = [2, 3, 3, 2, 4, 3, 2, 5, 3, 5, 4, 2, 3, 4, 5, 2, 3, 4, 6];
const positions = [4, 1, 3, 2, 1, 4, 0, 3, 2, 1, 4];
const numbers = [
  [1, 13, 25],
  [2, 3, 4, 5, 15, 22],
  [6, 8, 14, 16],
  [10, 7, 20, 18],
  [9, 11, 17, 19, 21],
];

const feet: Foot[] = ['R', 'L', 'R', 'B', 'R', 'L', 'B'];
/** The highest quality that star-ups reach, by the quality in the catalogue. Special cards reach the highest of all. */
const qualityCaps = [0, 0, 0, 4, 5, 6, 6];

/** The last players of the list came with the seasons: the first of each, by place. */
const SEASON_STARTS = [230, 280];

function seasonOf(place: number, quality: number, sp: number): number {
  const season = SEASON_STARTS.filter(start => place >= start).length;
  return season > 0 && sp && quality === 6 ? SPECIAL_SEASON : season;
}

/** Players whom the story names. They play on either side. */
const cast: Record<number, [type: number, quality: number]> = {
  1001: [0, 2],
  1002: [1, 2],
  1003: [1, 2],
  1004: [3, 2],
  1005: [3, 2],
  1006: [1, 3],
  1007: [2, 3],
  1008: [1, 2],
  1009: [1, 2],
  1010: [4, 3],
  1011: [2, 2],
  1012: [2, 2],
  1013: [3, 2],
  1018: [4, 4],
  1042: [3, 4],
};

/** The team that a new club has at the end of the story, in the order of the first formation's slots. */
export const FIRST_ELEVEN: readonly number[] = [1001, 1002, 1003, 1008, 1006, 1011, 1007, 1004, 1005, 1013, 1010];

/** By those who join in the story: the neighbours who play in their places until then, and are weaker. */
export const STAND_INS: Readonly<Record<number, number>> = { 1004: 1096, 1005: 1316, 1006: 1009, 1007: 1012 };

export const players: readonly Player[] = Array.from({ length: COUNT }, (_, i) => {
  const memberId = 1001 + i;
  const [type, quality] = cast[memberId] ?? [positions[i % positions.length]!, qualities[i % qualities.length]!];
  const sp = quality >= 4 && i % 3 === 0 ? 1 : 0;
  const maxQuality = sp ? 6 : qualityCaps[quality]!;
  return {
    memberId,
    name: surnames[i]!,
    pic: `m${memberId}`,
    quality,
    sp,
    type,
    attType: type !== 4 ? 0 : cast[memberId] ? 1 : 1 + (i % 2),
    foot: cast[memberId] ? 'B' : feet[i % feet.length]!,
    maxStar: maxQuality > 0 ? 5 : 0,
    maxQuality,
    country: countries[(i * 7) % countries.length]!.code,
    clubId: clubs[(i * 5) % clubs.length]!.id,
    number: numbers[type]![i % numbers[type]!.length]!,
    season: seasonOf(i, quality, sp),
  };
});

const byId = new Map(players.map(player => [player.memberId, player]));
const byPic = new Map(players.map(player => [player.pic, player]));

export const playerById = (memberId: number): Player | undefined => byId.get(memberId);
export const playerByPic = (pic: string): Player | undefined => byPic.get(pic);

/** The players of a quality, or those of one position among them. */
export const playersOf = (quality: number, type?: number): Player[] =>
  players.filter(player => player.quality === quality && (type === undefined || player.type === type));

export const nthPlayer = (quality: number, type: number, index: number): Player => playersOf(quality, type)[index]!;
