/** Windows that are asked for by name. */
export const WindowName = {
  playerInfo: 'playerInfo',
  playerRes: 'playerRes',
} as const;
