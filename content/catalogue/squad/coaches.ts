import { countries } from '../countries';
import { surnames } from '../names';

export interface Coach {
  coachId: number;
  name: string;
  /** Key of his portraits. */
  pic: string;
  /** 3 to 6. */
  quality: number;
  sp: 0 | 1;
  /** 1 attack, 2 balance, 3 defence. */
  style: number;
  country: string;
  home: string;
}

const COUNT = 48;

/** Coaches take their names from the end of the list, players from its start. */
export const coaches: readonly Coach[] = Array.from({ length: COUNT }, (_, i) => {
  const quality = 3 + (i % 4);
  const { code, continent } = countries[(i * 11) % countries.length]!;
  return {
    coachId: 2001 + i,
    name: surnames.at(-1 - i)!,
    pic: `c${2001 + i}`,
    quality,
    sp: quality >= 5 && i % 3 === 0 ? 1 : 0,
    style: 1 + (i % 3),
    country: code,
    home: continent,
  };
});

const byId = new Map(coaches.map(coach => [coach.coachId, coach]));

export const coachById = (coachId: number): Coach | undefined => byId.get(coachId);
