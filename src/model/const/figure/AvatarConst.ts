/** Animations of what an avatar rides, found from the words of the ride's key. */
export class AvatarConst {
  static getRideIdleAnim(ride: string): string {
    return byRide(ride, 'zuoji_tianma2', 'zuoji_feidie1', 'zuoji2');
  }

  static getRideMoveAnim(ride: string): string {
    return byRide(ride, 'zuoji_tianma', 'zuoji_feidie2', 'zuoji');
  }

  static getRideIdleEffect(ride: string): string {
    return isUfo(ride) ? 'idle1' : '';
  }

  static getRideMoveEffect(ride: string): string {
    return isUfo(ride) ? 'idle2' : '';
  }
}

/**
 * Compares the second word alone: 'ride_ufo_1' matches, while a key without an underscore has no
 * second word and gives false.
 */
const isUfo = (ride: string) => ride.split('_')[1] === 'ufo';

function byRide(ride: string, winged: string, ufo: string, other: string): string {
  // The first word decides before the second, so 'ride2_ufo' gets the winged animation.
  if (ride.split('_')[0] === 'ride2') return winged;
  return isUfo(ride) ? ufo : other;
}
