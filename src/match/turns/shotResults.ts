import { ShootResult } from '../../names/match/BattleConst';
import { ShotCode } from '../../names/match/battle';

/** Saves that skills have codes of their own for. */
const OTHER_SAVES = [7, 11, 12, 17];

const RESULTS = new Map<number, ShootResult>([
  [ShotCode.goal, ShootResult.win],
  [ShotCode.wide, ShootResult.fly],
  [ShotCode.post, ShootResult.doorBorder],
  [ShotCode.ownGoal, ShootResult.wulong],
  [ShotCode.openGoal, ShootResult.win2],
  [ShotCode.corner, ShootResult.jiaoqiu],
  [ShotCode.parried, ShootResult.tuoshou],
  ...[ShotCode.saved, ...OTHER_SAVES].map((code): [number, ShootResult] => [code, ShootResult.lose]),
]);

/** What a frame's code means for the flows. One that is not known stays as it is; a frame without a shot shows a save. */
export const shootResultOf = (code: number = ShotCode.saved): ShootResult => RESULTS.get(code) ?? code;

/** Whether the attacking side has scored. */
export const isGoal = (result: ShootResult | undefined): boolean =>
  result === ShootResult.win || result === ShootResult.win2 || result === ShootResult.wulong;
