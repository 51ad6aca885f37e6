import { Status } from '../../../names/match/BattleConst';
import { IconBuff } from './IconBuff';

/** He can't use his skills. */
export class BuffForbidSkill extends IconBuff {
  protected readonly icon = Status.chenmo;
}
