import { BattleUtils } from './BattleUtils';

/** A cell of the grid with its place on the pitch. `logic_x` is the row, `logic_y` the column. */
export class RoadNode {
  readonly world_x: number;
  readonly world_y: number;

  constructor(
    readonly logic_x: number,
    readonly logic_y: number,
  ) {
    ({ x: this.world_x, y: this.world_y } = BattleUtils.converLogicPos2WorldPos(logic_x, logic_y));
  }
}
