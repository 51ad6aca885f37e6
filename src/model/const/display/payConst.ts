import { getText } from '../../../core/text/LanguageMgr';

const periods: Readonly<Record<number, string>> = { 1: 'text01264', 2: 'text01668', 3: 'text01669', 4: 'text01670' };
const limits: Readonly<Record<number, string>> = { 1: 'text00241', 2: 'text01266', 3: 'text00243' };

/** Texts about how often an offer can be bought, by its kind of limit. */
export class payConst {
  static getPayConst(kind: number): { delta: string } {
    return { delta: payConst.getTypeStr(kind) };
  }

  /** The period's name; empty for offers without a limit. */
  static getTypeStr(kind: number): string {
    return kind in periods ? getText(periods[kind]!) : '';
  }

  /** The limit with its amount. */
  static getPayConst2(kind: number, amount: number): string | undefined {
    return kind in limits ? getText(limits[kind]!, amount) : undefined;
  }
}
