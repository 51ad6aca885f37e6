/** An effect as the pages of collectibles write it: grey while it doesn't count. */
export const effectText = (text: string, counts = true): string =>
  `<b><outline color=#000000 width=2><color=${counts ? '#ffffff' : '#b2b2b2'}>${text}</color></outline></b>`;
