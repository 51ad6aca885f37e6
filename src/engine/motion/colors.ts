/** The colour between two others (0xrrggbb), each channel for itself. */
export function mixColors(from: number, to: number, ratio: number): number {
  let mixed = 0;
  for (const shift of [16, 8, 0]) {
    const a = (from >> shift) & 255;
    const b = (to >> shift) & 255;
    mixed |= Math.max(0, Math.min(255, Math.round(a + (b - a) * ratio))) << shift;
  }
  return mixed;
}
