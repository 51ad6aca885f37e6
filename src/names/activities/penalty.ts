/** Who takes the kicks of the penalty game. */
export enum ShooterKind {
  role = 0,
  mingrentang = 1,
}

export enum KickSide {
  left = 0,
  right = 1,
}

/** The `type` of the pack that holds all others. */
export const ONE_KEY_PACK = 2;

/** Behind the side in the `param` of a kick. */
export const WITH_SKILL = '_1';
