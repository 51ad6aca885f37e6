/*
 * Names cup rounds and matches by number, from one table each.
 */
import { getText } from '../../../core/text/LanguageMgr';
import { textOf } from './textOf';

const rounds: Readonly<Record<number, string>> = {
  1: 'text01539',
  2: 'text01801',
  3: 'text01540',
  4: 'text01541',
  5: 'text01542',
  6: 'text01543',
};
const matches: Readonly<Record<number, string>> = { 4: 'text01550', 5: 'text01551' };

/** Names of the rounds and matches of cups. */
export class SuperCupConst {
  static getRoundTxt(round: number): string | undefined {
    return textOf(rounds, round);
  }

  static getMatchName(kind: number): string {
    // Kinds other than 4 and 5 share one general name, whereas an unlisted round, such as 7, gives
    // undefined.
    return getText(matches[kind] ?? 'text00997');
  }
}
