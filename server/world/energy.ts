import type { Owner } from './Owner';
import { playerOf } from './player';

/** One point of energy comes back in this time. */
export const ENERGY_TIME = 6 * 60_000;

/** Gives the energy that has come back since it was last looked at. */
export function restoreEnergy(owner: Owner, now: number): void {
  const player = playerOf(owner);
  if (player.energy >= player.maxEnergy) {
    player.energyTime = 0;
    return;
  }
  if (player.energyTime === 0) player.energyTime = now;
  const points = Math.floor((now - player.energyTime) / ENERGY_TIME);
  if (points <= 0) return;
  player.energy = Math.min(player.maxEnergy, player.energy + points);
  player.energyTime = player.energy < player.maxEnergy ? player.energyTime + points * ENERGY_TIME : 0;
}
