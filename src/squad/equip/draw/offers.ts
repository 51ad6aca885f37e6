import { TEN } from '../../../common/draw/prices';
import { getText } from '../../../core/text/LanguageMgr';
import type { EquipPoolRecord } from '../../../model/records/squad/equipReplies';
import { ColorAuto } from '../../../names/ColorAuto';

/** What a draw button offers. */
export interface DrawOffer {
  times: number;
  /** Rich text; empty when the draw is free. */
  cost: string;
  /** What the player is asked about first; 0 for nothing. */
  diamonds: number;
  hasDot: boolean;
}

const colorFor = (canPay: boolean) => (canPay ? ColorAuto.White : ColorAuto.Red);
const drawsHeld = ({ itemOneCost }: EquipPoolRecord) => Math.floor(itemOneCost.currNum / itemOneCost.num);

/** Of a purple or yellow pool: the free draw, or as many as the tickets pay for, up to ten. */
export function ticketOffer(pool: EquipPoolRecord): DrawOffer {
  if (pool.freeTimes === 1) return { times: 1, cost: '', diamonds: 0, hasDot: true };
  const held = drawsHeld(pool);
  const times = Math.max(1, Math.min(held, TEN));
  const cost = getText('text00695', colorFor(held > 0), pool.itemOneCost.num * times);
  return { times, cost, diamonds: 0, hasDot: times === TEN };
}

/** Of a red pool: diamonds pay for the tickets that are lacking. */
export function redOffer(pool: EquipPoolRecord, times: 1 | typeof TEN): DrawOffer {
  const { itemOneCost, diamOneCost, diamTenCost } = pool;
  const held = Math.min(drawsHeld(pool), times);
  const tickets = held * itemOneCost.num;
  if (held === times) return { times, cost: getText('text00696', tickets), diamonds: 0, hasDot: times === TEN };
  const diamonds = times - held === TEN ? diamTenCost!.num : diamOneCost!.num * (times - held);
  const color = colorFor(diamOneCost!.currNum >= diamonds);
  const cost = held > 0 ? getText('text00702', tickets, color, diamonds) : getText('text00697', color, diamonds);
  return { times, cost, diamonds, hasDot: false };
}
