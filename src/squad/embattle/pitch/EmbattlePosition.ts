import type { PointData } from '../../../engine/pixi';
import { MIDDLE_COLUMN } from '../../../names/squad/member';

const COLUMNS = 18;
const RIGHT_EDGE = 340;
const COLUMN_WIDTH = 40;

/** Columns count from the right; the two in the middle share one place. */
const xOf = (column: number) =>
  column === MIDDLE_COLUMN || column === MIDDLE_COLUMN - 1 ? 0 : RIGHT_EDGE - COLUMN_WIDTH * column;

function table(...heights: number[]): ReadonlyMap<string, Readonly<PointData>> {
  const columnsOf = (line: number) => (line === 0 ? [MIDDLE_COLUMN] : [...Array(COLUMNS).keys()]);
  return new Map(heights.flatMap((y, line) => columnsOf(line).map(x => [`${line}_${x}`, { x: xOf(x), y }] as const)));
}

/** Where the slots stand on the editor's pitch, by line, "_" and column. */
export const EmbattlePosition = {
  att_position: table(-394, -302, -100, 126, 322),
  def_position: table(490, 400, 205, -29, -229),
  /** The defence leaves room for the goalkeeper's portrait. */
  att_role_position: table(-394, -240, -100, 126, 322),
};
