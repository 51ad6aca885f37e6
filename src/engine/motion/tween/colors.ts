type Mix = (from: number, to: number, ratio: number) => number;

/** The colour between two others (0xrrggbb), each channel for itself. */
export const mixColors: Mix = (from, to, ratio) => {
  let mixed = 0;
  for (const shift of [16, 8, 0]) {
    const a = (from >> shift) & 255;
    const b = (to >> shift) & 255;
    mixed |= Math.max(0, Math.min(255, Math.round(a + (b - a) * ratio))) << shift;
  }
  return mixed;
};

const mixNumbers: Mix = (from, to, ratio) => from + (to - from) * ratio;

/** How values of a property are mixed: those with a colour's name channel by channel. */
export function mixerOf(property: string): Mix {
  return property === 'color' || property.endsWith('Color') ? mixColors : mixNumbers;
}
