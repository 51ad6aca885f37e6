import { FuncId } from '../../../src/names/FuncId';
import { AdType } from '../../../src/names/hosts/AdType';
import { DrawType } from '../../../src/names/squad/draws';
import type { Manager } from '../Manager';

/** Diamonds that he keeps for energy and bargains. */
const RESERVE = 500;
const TEN = 10;

/** Tickets are saved up for ten draws at once; the diamonds that he can spare make up for those that he lacks. */
export function drawPlayers(manager: Manager): void {
  manager.watch(AdType.Draw);
  if (manager.seesDot('cardShop', 'freeTips')) manager.attempt('cardShop@call', { type: DrawType.single });
  const affordsTen = () => {
    const { itemCost, resCost } = manager.ask('cardShop@getInfo').drawTypes[1];
    const lacking = Math.max(0, TEN - itemCost.currNum);
    return lacking === 0 || (resCost.num * lacking) / TEN <= manager.me.diam - RESERVE;
  };
  while (affordsTen() && manager.attempt('cardShop@call', { type: DrawType.ten }));
}

export function drawEquipment(manager: Manager): void {
  if (!manager.isOpen(FuncId.EquipDrop)) return;
  manager.watch(AdType.Equip_shop_huang);
  for (const { type, freeTimes, itemOneCost } of manager.ask('cardShop@getCallEquipInfo').typeInfo) {
    if (freeTimes > 0) manager.ask('cardShop@callEquip', { type, times: 1 });
    for (let left = itemOneCost.currNum; left > 0; left -= TEN)
      manager.ask('cardShop@callEquip', { type, times: Math.min(TEN, left) });
  }
}

/** Every third day his diamonds go into the best crate in place of players. */
export function splurgeOnEquipment(manager: Manager, day: number): void {
  if (day % 3 > 0 || !manager.isOpen(FuncId.EquipDrop)) return;
  const { type, diamTenCost } = manager.ask('cardShop@getCallEquipInfo').typeInfo.at(-1)!;
  if (diamTenCost!.num <= manager.me.diam) manager.ask('cardShop@callEquip', { type, times: TEN });
}
