import { Status } from '../../../names/match/BattleConst';
import { IconBuff } from './IconBuff';

/** He is injured. */
export class BuffShoushang extends IconBuff {
  protected readonly icon = Status.blpq;
}
