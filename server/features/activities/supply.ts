/*
 * Hands out energy in three slots of the day, of which the last needs the month card. A slot's
 * state is derived from the hour, the card and the claims noted for that day. A missed slot can be
 * bought later the same day, and the free slots missed yesterday can be bought back together. Each
 * way of claiming ends in note, which is what stops a second claim.
 */
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { SupplyClaim, SupplyState } from '../../../src/names/activities/supply';
import { MonthCard } from '../../../src/names/shop';
import { demand } from '../../net/Refusal';
import { defineActivity, defineRunState, type Run, shown, things } from '../../world/activities';
import { hasMonthCard } from '../../world/money/monthCards';
import { playerOf } from '../../world/player';
import { give, take } from '../../world/rewards';

/** From and until which hour; the last one needs the month card. */
const SLOTS = [
  [0, 12],
  [12, 20],
  [20, 24],
] as const;
const FREE_SLOTS = [0, 1];
const ENERGY = 50;
const MORE_AT_VIP = [3, 6, 9, 12];
const MORE_ENERGY = 10;
const LATE_PRICE = 20;

/** The slots claimed on the last two days, by the day of the run; a buy-back marks yesterday's. */
const supplyState = defineRunState('supply', () => ({ claimed: {} as Record<number, number[]> }));

const claimedOn = (run: Run, day: number) => supplyState(run).claimed[day] ?? [];

/**
 * Rebuilds the record from yesterday and today, so older days drop out. With [0] noted for today,
 * adding [1] gives [0, 1] and leaves yesterday as it was.
 */
function note(run: Run, day: number, slots: number[]): void {
  const kept = { [run.day - 1]: claimedOn(run, run.day - 1), [run.day]: claimedOn(run, run.day) };
  supplyState(run).claimed = { ...kept, [day]: [...claimedOn(run, day), ...slots] };
}

function stateOf(run: Run, slot: number): SupplyState {
  const [from, until] = SLOTS[slot]!;
  const hour = new Date(run.now).getHours();
  // Claimed is tested first, so a slot taken with the card stays claimed when the card runs out.
  // Locked comes before the hours, so without the card the last slot cannot be claimed.
  if (claimedOn(run, run.day).includes(slot)) return SupplyState.claimed;
  if (!FREE_SLOTS.includes(slot) && !hasMonthCard(run.account, MonthCard.normal)) return SupplyState.locked;
  if (hour < from) return SupplyState.early;
  return hour < until ? SupplyState.claimable : SupplyState.missed;
}

/**
 * VIP 7 has passed 3 and 6, which makes two steps: 50 + 2 * 10 = 70 energy a slot. The same number
 * is the index of the next level, here 9.
 */
const vipSteps = ({ account }: Run) => MORE_AT_VIP.filter(level => level <= playerOf(account).vipLv).length;
const energyOf = (run: Run, slots = 1) => things({ icon_energy: (ENERGY + vipSteps(run) * MORE_ENERGY) * slots });
const priceOf = (slots = 1) => things({ icon_diam: LATE_PRICE * slots });

const missedYesterday = (run: Run) =>
  run.day > 1 ? FREE_SLOTS.filter(slot => !claimedOn(run, run.day - 1).includes(slot)) : [];

function buyBack(run: Run) {
  const missed = missedYesterday(run);
  demand(missed.length > 0, '没有可以找回的体力');
  take(run.account, priceOf(missed.length));
  note(run, run.day - 1, missed);
  return give(run.account, energyOf(run, missed.length));
}

defineActivity(ActivityId.Supply, {
  info(run) {
    const missed = missedYesterday(run).length;
    return {
      rewardList: SLOTS.map((_, slot) => ({
        state: stateOf(run, slot),
        reward: shown(run, energyOf(run)),
        cost: shown(run, priceOf()),
      })),
      openTime: SLOTS.map(([from, until]) => `${from}:00-${until}:00`).join(';'),
      backReward: missed ? shown(run, energyOf(run, missed)) : [],
      backCost: shown(run, priceOf(missed)),
      nextAddEnergyVip: MORE_AT_VIP[vipSteps(run)] ?? -1,
      nextVipEnergy: MORE_ENERGY,
      now: run.now,
    };
  },
  hasTip: run => FREE_SLOTS.some(slot => stateOf(run, slot) === SupplyState.claimable),
  getReward(run, param) {
    // The parameter is the way and the slot joined by an underscore. Without a slot, -1 finds no
    // entry in SLOTS and the claim is refused.
    const [way, slot = -1] = param.split('_').map(Number);
    if (way === SupplyClaim.buyBack) return buyBack(run);
    const isLate = way === SupplyClaim.late;
    demand(SLOTS[slot] && stateOf(run, slot) === SupplyState[isLate ? 'missed' : 'claimable'], '现在不能领取这份补给');
    if (isLate) take(run.account, priceOf());
    note(run, run.day, [slot]);
    return give(run.account, energyOf(run));
  },
});
