import { BuffZhongshang1 } from './BuffZhongshang1';

/** He is badly hurt, in this round only. */
export class BuffZhongshang2 extends BuffZhongshang1 {
  protected override roundsLeft = 1;
}
