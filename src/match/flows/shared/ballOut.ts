import type { Frame } from '../../../model/records/match/Frame';
import { Directional } from '../../../names/match/BattleConst';
import { NumberSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { AnyFlow } from '../BaseFlow';

const MIDDLE_ROW = 9;
const OUTSIDE = { lower: -4, upper: 24 };

/**
 * When the frame says that a lost ball goes over the touchline: sends it out, and ends the attack with a throw-in to follow.
 * Answers whether it does; the flow's own ending is then called off.
 */
export function ballOut(
  flow: AnyFlow,
  owner: PlayerActor,
  frame: Frame | undefined,
  onOut = () => flow.endAttack(),
): boolean {
  const entry = flow.getNumberSkillData(NumberSkill.dlss, frame?.numSkills);
  if (!entry) return false;
  const isUpField = owner.data.x > MIDDLE_ROW;
  flow.removeEndFunction();
  flow.board.jwq_round = true;
  flow.board.jwq_data = { ...entry, line: owner.data.line, isUpField };
  const row = isUpField ? OUTSIDE.upper : OUTSIDE.lower;
  flow.endsWith(flow.ball.shootted({ to: [owner.getLogicX(), row], seconds: 0.8, dir: Directional.left }, onOut));
  return true;
}
