import { getText } from '../../../core/text/LanguageMgr';

const keys: Readonly<Record<string, string>> = {
  '0': 'text00632',
  '1': 'text00633',
  '2': 'text00634',
  '3': 'text00635',
  '4': 'text00636',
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
