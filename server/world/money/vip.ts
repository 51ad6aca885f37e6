import type { VipInfo } from '../../../src/model/records/money/VipInfo';
import type { Account } from '../Account';
import { defineSlice, type Owner } from '../Owner';
import { playerOf } from '../player';
import type { World } from '../World';

/** For one unit of money. */
export const VIP_POINTS_PER_UNIT = 10;

/** The points from which on each level holds. */
const LEVELS = [0, 60, 300, 1000, 2000, 5000, 10_000, 20_000, 30_000, 50_000, 80_000, 120_000, 200_000];
const ENERGY_PER_LEVEL = 5;

const vipData = defineSlice('vip', owner => ({ points: LEVELS[playerOf(owner).vipLv] ?? 0 }));

/** What a level brings, each as a line for players. */
const privileges: ((level: number) => string)[] = [];

export function definePrivilege(lineOf: (level: number) => string): void {
  privileges.push(lineOf);
}

definePrivilege(level => `体力上限累计提升${level * ENERGY_PER_LEVEL}点`);

export function gainVipPoints(account: Account, world: World, points: number): void {
  const data = vipData(account);
  const player = playerOf(account);
  data.points += points;
  const [oLdVipLv, newVipLv] = [player.vipLv, LEVELS.filter(from => from <= data.points).length - 1];
  if (newVipLv <= oLdVipLv) return;
  player.vipLv = newVipLv;
  player.maxEnergy += (newVipLv - oLdVipLv) * ENERGY_PER_LEVEL;
  world.push(account, 'push@tips', { tips: { vipLv: { oLdVipLv, newVipLv } } });
}

export const HIGHEST_VIP_LEVEL = LEVELS.length - 1;

export function vipStanding(owner: Owner): VipInfo['vipInfo'] {
  const lv = playerOf(owner).vipLv;
  const next = LEVELS[lv + 1];
  return { lv, currVipPoint: vipData(owner).points, nextLvVipPoint: next ?? LEVELS[lv]!, isMaxLv: !next };
}

/** Lines that each end in ";". */
export const privilegesOf = (level: number): string =>
  level ? privileges.map(line => `${line(level)};`).join('') : '';

/** An amount that grows with the level, and is promised by a line of the VIP screen: the `max` of a limit, for instance. */
export function vipAllowance(amountAt: (level: number) => number, lineOf: (amount: number) => string) {
  definePrivilege(level => lineOf(amountAt(level)));
  return (owner: Owner): number => amountAt(playerOf(owner).vipLv);
}
