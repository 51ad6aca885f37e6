/** How the connection ends an account. The player model, which lies above, fills it. */
export const accountSlot: {
  /** Forgets the player who was logged in. */
  changeAccount: () => void;
} = { changeAccount: () => {} };
