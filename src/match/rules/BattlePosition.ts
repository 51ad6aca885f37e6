import type { PointData } from '../../engine/pixi';
import { BattleLine, BattleTeam } from '../../names/match/BattleConst';
import { KEEPER_SLOT, PitchGrid } from '../../names/match/pitch';

/** A place in the formation. Unlike everywhere else, `x` is the row and `y` the column. */
export interface FormationCell {
  x: number;
  y: number;
}

/** From this slot on, up to the next band, a line stands in this column. */
type Band = [fromSlot: number, column: number];
type Line = [team: BattleTeam, line: BattleLine, ...bands: Band[]];

const { left, right } = BattleTeam;

/** The key of a member in the formation tables. */
export const formationKey = (team: BattleTeam, line: BattleLine, slot: number): string => `${team}_${line}_${slot}`;

function formation(...lines: Line[]): ReadonlyMap<string, FormationCell> {
  const cells = new Map([
    [formationKey(left, BattleLine.goal_keeper, KEEPER_SLOT), { x: KEEPER_SLOT as number, y: 2 }],
    [formationKey(right, BattleLine.goal_keeper, KEEPER_SLOT), { x: KEEPER_SLOT, y: 38 }],
  ]);
  for (const [team, line, ...bands] of lines)
    for (const [from, column] of bands)
      for (let slot = from; slot < PitchGrid.rows; slot++)
        cells.set(formationKey(team, line, slot), { x: slot, y: column });
  return cells;
}

const pets = (side: number): readonly PointData[] => [611, 521, 432].map(x => ({ x: x * side, y: 370 }));

/** Where players stand when a round begins, and where pets cheer. Who has no cell takes no part in the round. */
export class BattlePosition {
  /** While the left side attacks. */
  static readonly left_att_position = formation(
    [left, BattleLine.att_midfield, [0, 16]],
    [left, BattleLine.foward, [0, 29], [9, 28]],
    [right, BattleLine.def_midfield, [0, 21]],
    [right, BattleLine.back, [0, 36], [3, 35], [12, 34]],
  );

  /** While the right side attacks. */
  static readonly left_def_position = formation(
    [left, BattleLine.back, [0, 4], [2, 5], [11, 6]],
    [left, BattleLine.def_midfield, [0, 19]],
    [right, BattleLine.foward, [0, 11], [8, 12]],
    [right, BattleLine.att_midfield, [0, 24]],
  );

  static readonly left_pet_position = pets(-1);
  static readonly right_pet_position = pets(1);

  static getAttPosition(key: string): FormationCell | undefined {
    return BattlePosition.left_att_position.get(key);
  }

  static getDefPosition(key: string): FormationCell | undefined {
    return BattlePosition.left_def_position.get(key);
  }

  static getLeftPetPosition(index: number): PointData | undefined {
    return BattlePosition.left_pet_position[index];
  }

  static getRightPetPosition(index: number): PointData | undefined {
    return BattlePosition.right_pet_position[index];
  }
}
