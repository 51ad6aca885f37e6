import { getText } from '../../../core/text/LanguageMgr';
import { differencesOf } from '../../../names/activities/spotLevels';

/** One pair of pictures, and what an attempt at it is allowed. */
export interface SpotLevel {
  name: string;
  /** Seconds. */
  time: number;
  life: number;
  /** The differences; `size` is the side of the square in which a tap finds one. */
  pos: { x: number; y: number; size: number }[];
  picture(half: 'top' | 'bot'): string;
}

const LEVELS_A_BUNDLE = 5;

/** Levels count from 1. */
export const spotLevel = (level: number): SpotLevel => ({
  name: getText('text01960', level),
  time: 240,
  life: 5,
  pos: differencesOf(level).map(point => ({ ...point, size: 70 })),
  picture: half =>
    `zhaocha/texture/mission/bundle${Math.ceil(level / LEVELS_A_BUNDLE)}/sprite_${level}_${half}/spriteFrame`,
});
