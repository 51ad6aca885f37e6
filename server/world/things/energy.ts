import type { Owner } from '../Owner';
import { playerOf } from '../player';

/** One point of energy comes back in this time. */
const ENERGY_TIME = 6 * 60_000;

/** Gives the energy that has come back since it was last looked at. `now` may be rounded down. */
export function restoreEnergy(owner: Owner, now: number): void {
  const player = playerOf(owner);
  const points = Math.floor((now - player.energyTime) / ENERGY_TIME);
  if (player.energy < player.maxEnergy && points > 0) {
    player.energy = Math.min(player.maxEnergy, player.energy + points);
    player.energyTime += points * ENERGY_TIME;
  }
  if (player.energy >= player.maxEnergy) player.energyTime = now;
}
