/*
 * Gathers legends and pairs them with starters. Scrolls are drawn first, so that the list of
 * legends read afterwards reflects them; then each legend is merged or raised where a tip shows,
 * and offered to a starter of its type who has none. Last, one legend is refined. The legend being
 * collected is left in manager.collects, where the opening of boxes looks for it.
 */
import { FuncId } from '../../../src/names/FuncId';
import { AdType } from '../../../src/names/hosts/AdType';
import { NOT_OWNED } from '../../../src/names/squad/growth';
import type { Manager } from '../Manager';
import { doneIds } from './claims';
import { rosterOf, startersIn } from './squad';

const FREE_PACK = 1;
const TEN = 10;

/** His scrolls all go to one great member, until that one has all stars. */
function drawLegends(manager: Manager): void {
  manager.watch(AdType.Mingrentang_shop);
  if (manager.seesDot('greatCardShop', 'hasShopTips')) manager.ask('greatCardShop@buy', { id: FREE_PACK, num: 1 });
  const { typeInfo, itemOneCost, taskList } = manager.ask('greatCardShop@getInfo');
  for (const id of doneIds(taskList ?? [])) manager.ask('greatCardShop@doneTask', { id });
  // The first in the server's order that still lacks stars. The assertion requires that there is
  // one.
  const type = typeInfo.find(({ superCard }) => superCard.star < superCard.maxStar)!.superCard.greatMemberId;
  // Set before the early return, so that boxes favour this legend even on days with too few
  // scrolls for a draw.
  manager.collects.legend = type;
  if (itemOneCost.currNum < TEN) return;
  manager.ask('greatCardShop@chooseGreatMember', { type });
  manager.repeat('greatCardShop@call', { type, times: TEN });
}

export function honourLegends(manager: Manager): void {
  if (!manager.isOpen(FuncId.MingRenTang)) return;
  drawLegends(manager);
  const single = startersIn(rosterOf(manager)).filter(({ greatMember }) => !greatMember);
  const legends = manager.ask('greatMember@getInfo').greatMemberInfo;
  for (const { greatMemberId, star, hasTips, type, memberInfo } of legends) {
    // star is the value from before this request, so a legend merged here is still skipped below
    // and finds its partner in a later call.
    if (hasTips) manager.ask(star === NOT_OWNED ? 'greatMember@mergeSkill' : 'greatMember@upStar', { greatMemberId });
    // Taking the partner out of single keeps two legends from going to the same player. He is
    // taken out even if the request fails.
    const partner = single.findIndex(({ memberType }) => memberType === type);
    if (star === NOT_OWNED || memberInfo?.group || partner < 0) continue;
    manager.attempt('greatMember@takeSkill', {
      greatMemberId,
      playerMemberId: single.splice(partner, 1)[0].playerMemberId,
    });
  }

  // Two throws a day, the second with the first line locked.
  const { greatMemberId } = legends.find(({ canRefined, itemCost }) => canRefined && itemCost.currNum >= 2) ?? {};
  // Without a legend that can be refined and has items for both throws, the empty object leaves
  // this id undefined.
  if (!greatMemberId) return;
  for (const position of [0, 1]) manager.attempt('greatMember@refine', { greatMemberId, position });
  manager.ask('greatMember@replace', { greatMemberId });
}
