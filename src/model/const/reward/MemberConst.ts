import { DropTypes } from '../../../names/DropTypes';

const withPosition = new Set<number>([
  DropTypes.Member,
  DropTypes.MemberPiece,
  DropTypes.casualPiece,
  DropTypes.casualBox,
  DropTypes.randomEquip,
]);

export class MemberConst {
  /** Whether the cell of a reward shows a football position. */
  static isShowPosType(dropType: number): boolean {
    return withPosition.has(dropType);
  }
}
