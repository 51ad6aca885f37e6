/*
 * Paints people as heads, half figures or full figures. Each rule turns the captured name into a
 * look with `lookOf`, and the same whole figure is drawn for all three, with heads and halves
 * being enlarged or reduced cuttings of it.
 */
import { FIGURE, figure, type Look } from '../figure';
import { lookOf } from '../looks';
import type { RuleSet } from '../rules';
import { group, svg } from '../svg';

/** Parts of a whole figure that portraits show: left, top, side; and the side of the picture. */
const crops = {
  head: { at: [75, 48], side: 250, size: 104 },
  half: { at: [35, 34], side: 330, size: 300 },
} as const;

/** Head or upper half of somebody. */
export async function portrait(look: Look, crop: keyof typeof crops): Promise<string> {
  const { at, side, size } = crops[crop];
  // For a head this is 104 / 250 = 0.416.
  const scale = size / side;
  // The shift applies before the scaling, so `at` is measured in the figure's own units.
  return svg(size, size, group(`scale(${scale}) translate(${-at[0]} ${-at[1]})`, await figure(look)));
}

const full = async (look: Look): Promise<string> => svg(...FIGURE, await figure(look));

/**
 * The first full pattern must precede the second, which matches those names too but would not set
 * the role `legend`.
 */
export const rules: RuleSet = {
  playerrolehead: [[/sprite_portrait_head_(?:mingrentang_)?(.+)$/, pic => portrait(lookOf(pic), 'head')]],
  playerrolehalf: [[/sprite_portrait_half_(?:mingrentang_)?(.+)$/, pic => portrait(lookOf(pic), 'half')]],
  playerrolefull: [
    [/sprite_portrait_full_mingrentang_(.+)$/, pic => full({ ...lookOf(pic), role: 'legend' })],
    [/sprite_portrait_full_(.+)$/, pic => full(lookOf(pic))],
  ],
  coachhead: [[/sprite_portrait_head_(.+)$/, pic => portrait(lookOf(pic, 'coach'), 'head')]],
  coachhalf: [[/sprite_portrait_half_(.+)$/, pic => portrait(lookOf(pic, 'coach'), 'half')]],
  coachfull: [[/sprite_portrait_full_(.+)$/, pic => full(lookOf(pic, 'coach'))]],
};
