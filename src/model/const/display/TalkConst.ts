import { getText } from '../../../core/text/LanguageMgr';

const lines = ['text01609', 'text01610', 'text01611'] as const;

/** Things that bystanders say. */
export class TalkConst {
  /** @param n any whole number from 0 */
  static getRandomTalkConst(n: number): string {
    return getText(lines[n % lines.length]!);
  }
}
