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
  /** Forwards only: the kind of forward. */
  attType: number;
  country: string;
  clubId: number;
  number: number;
}

const COUNT = 330;

/** How often each quality and position comes; the rows are dealt out in turn. */
const qualities = [2, 1, 3, 2, 4, 3, 2, 5, 3, 1, 4, 2, 3, 4, 5, 2, 3, 4, 6];
const positions = [4, 1, 3, 2, 1, 4, 0, 3, 2, 1, 4];
const numbers = [
  [1, 13, 25],
  [2, 3, 4, 5, 15, 22],
  [6, 8, 14, 16],
  [10, 7, 20, 18],
  [9, 11, 17, 19, 21],
];

export const players: readonly Player[] = Array.from({ length: COUNT }, (_, i) => {
  const quality = qualities[i % qualities.length]!;
  const type = positions[i % positions.length]!;
  return {
    memberId: 1001 + i,
    name: surnames[i]!,
    pic: `m${1001 + i}`,
    quality,
    sp: quality >= 4 && i % 3 === 0 ? 1 : 0,
    type,
    attType: type === 4 ? 1 + (i % 2) : 0,
    country: countries[(i * 7) % countries.length]!.code,
    clubId: clubs[(i * 5) % clubs.length]!.id,
    number: numbers[type]![i % numbers[type]!.length]!,
  };
});

const byId = new Map(players.map(player => [player.memberId, player]));
const byPic = new Map(players.map(player => [player.pic, player]));

export const playerById = (memberId: number): Player | undefined => byId.get(memberId);
export const playerByPic = (pic: string): Player | undefined => byPic.get(pic);
