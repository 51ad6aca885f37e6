import { FuncId } from '../../../src/names/FuncId';
import { fitsPosition } from '../../../src/names/squad/equip';
import { VideoState } from '../../../src/names/squad/growth';
import type { Manager } from '../Manager';
import { materialsFor, raiseStar, rosterOf, startersIn } from './squad';

/** He works on one video at a time: the stars of its player unlock it, cards raise it, and a starter carries it. */
export function studyVideos(manager: Manager): void {
  if (!manager.isOpen(FuncId.SkillVideo)) return;
  const roster = rosterOf(manager);
  const { skillList } = manager.ask('videoskill@getInfo');
  const idle = startersIn(roster).filter(card => skillList.every(({ equipId }) => equipId !== card.playerMemberId));
  for (const { skillId, memberId, condition } of skillList.filter(({ state }) => state === VideoState.active)) {
    const carrier = idle.findIndex(card => card.memberId !== memberId && fitsPosition(condition, card.memberType));
    if (carrier >= 0) manager.attempt('videoskill@equip', { skillId, pmId: idle.splice(carrier, 1)[0].playerMemberId });
  }

  const [{ currNum: standIns }] = manager.ask('member@getMemberItemInfo').itemInfo;
  for (const { skillId, memberId, state } of skillList) {
    if (state === VideoState.locked) continue;
    const { upStarCost } = manager.ask('videoskill@getSkillInfo', { skillId });
    const consumerIds = materialsFor(roster, upStarCost, memberId, standIns);
    if (consumerIds) return void manager.ask('videoskill@upStar', { skillId, consumerIds });
  }
  const isLocked = (id: number) =>
    skillList.some(({ memberId, state }) => memberId === id && state === VideoState.locked);
  const [next] = roster.filter(({ memberId }) => isLocked(memberId)).sort((a, b) => b.star - a.star);
  if (next) raiseStar(manager, roster, next);
}
