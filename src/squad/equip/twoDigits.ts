import { pad2 } from '../../core/util/texts/durationTexts';

/** A jersey number as the forge writes it: "00" for none. */
export const twoDigits = (number: number): string => pad2(Math.max(number, 0));
