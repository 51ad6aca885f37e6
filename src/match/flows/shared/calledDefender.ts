import { LinkSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BattleUtils } from '../../rules/BattleUtils';
import type { AnyFlow } from '../BaseFlow';

/** Before a pass, a partner may call a defender to its receiver. Goes on when he stands there, or at once. */
export function checkLinkSkill({ board, battle, workflow }: AnyFlow, receiver: PlayerActor, then: () => void): void {
  const calls = BattleUtils.getAllLinkSkill(LinkSkill.ydjg, board.currEvent, battle);
  const call = calls?.filter(({ defId }) => defId === receiver.data.id).at(-1);
  if (call) workflow.playLinkSkillFlow(LinkSkill.ydjg, then, call);
  else then();
}
