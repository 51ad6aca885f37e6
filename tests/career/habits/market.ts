import { FuncId } from '../../../src/names/FuncId';
import { SaleState } from '../../../src/names/shop';
import type { Manager } from '../Manager';
import { rosterOf } from './squad';

/** He spends no greater share of his gold on one deal. */
const SHARE_OF_GOLD = 0.5;
const PLAINEST = 2;

export function visitMarket(manager: Manager): void {
  if (!manager.isOpen(FuncId.Market)) return;
  const { marketMemberList, matchLv, signProp } = manager.ask('market@getMarketMemberList');
  let props = signProp[0].currNum;
  for (const { marketShopId, basePrice, buyMatchLv, signTimesLimit, succ } of marketMemberList) {
    if (succ || buyMatchLv > matchLv || basePrice > manager.me.gold * SHARE_OF_GOLD) continue;
    for (let left = signTimesLimit; left > 0; left--)
      if (manager.attempt('market@marketSign', { marketShopId, useSignProp: Number(props-- > 0) })?.succ) break;
  }
}

/** One plain card a day is listed, and goes for whatever is offered the next. */
export function sellSpare(manager: Manager): void {
  if (!manager.isOpen(FuncId.Jiaoyi)) return;
  const [listing] = manager.ask('sell@getInfo').sellInfo;
  if (listing?.state === SaleState.offered)
    manager.ask('sell@agreeTransaction', { playerSellId: listing.playerSellId });
  const spare = rosterOf(manager).find(
    ({ quality, group, appointType }) => quality === PLAINEST && !group && !appointType,
  );
  if (spare) manager.attempt('sell@sell', { playerMemberId: spare.playerMemberId });
}
