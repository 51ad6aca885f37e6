import { getText } from '../../../core/text/LanguageMgr';
import { POSITION_TEXTS } from './positionName';

const keys: Readonly<Record<string, string>> = {
  ...Object.fromEntries(POSITION_TEXTS.entries()),
  '1,2': 'text01647',
  '2,3': 'text01648',
  '3,4': 'text01649',
  '1,2,3,4': 'text01650',
  '0,1,2,3,4': 'text01651',
};

/** Names of the positions that an item of equipment fits. */
export class EquipConst {
  /** @param positions members of `MemberPosType`, joined by "," */
  static getMemberType(positions: string): string {
    return getText(keys[positions] ?? '');
  }
}
