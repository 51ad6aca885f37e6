import { FuncId } from '../../names/FuncId';

type Offset = readonly [x: number, y: number, z: number];

// From the bottom bar; for the equipment draw from its button. No offset: the dialog shows, and no hand.
const hands = new Map<number, Offset | undefined>([
  [FuncId.League, [286, 14, 0]],
  [FuncId.Arena, [286, 14, 0]],
  [FuncId.EquipDrop, [0, 0, 0]],
  [FuncId.NumberSkill, [-160, 14, 0]],
  [FuncId.FormationGroup, [-305, 14, 0]],
  [FuncId.RunFast, undefined],
]);

/** Functions whose opening is announced by a dialog, and where a hand then points to. */
export class ShowFuncConst {
  static isShowFunc(id: number): boolean {
    return hands.has(id);
  }

  static getShowFuncConst(id: number): Offset | undefined {
    return hands.get(id);
  }
}
