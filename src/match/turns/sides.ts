import { BattleTeam, Directional } from '../../names/match/BattleConst';
import type { PlayerActor } from '../actors/PlayerActor';

/** The way that a ball travels which he plays forward. */
export const directionOf = ({ team }: PlayerActor): Directional =>
  team === BattleTeam.left ? Directional.right : Directional.left;

/** The keeper of the goal that he attacks. */
export const keeperFacing = ({ team, battle: { field } }: PlayerActor): PlayerActor =>
  (team === BattleTeam.left ? field.rightGoalKeeper : field.leftGoalKeeper)!;
