/*
 * Plain objects stand in for textures here, as `slotFor` reads and writes nothing but `texID`.
 */
import { expect, it } from 'vitest';
import { SLOTS, type SlotHolder, TextureSlots } from './TextureSlots';

const textures = (count: number): SlotHolder[] => Array.from({ length: count }, () => ({}));

it('gives eight textures their slots, and those that hold one keep it when all are taken', () => {
  const batch = new TextureSlots();
  const [ninth, ...held] = textures(SLOTS + 1);
  const slots = held.map(texture => batch.slotFor(texture));
  expect(slots).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
  expect(batch.slotFor(ninth!)).toBe(-1);
  expect(held.map(texture => batch.slotFor(texture))).toEqual(slots);
});

it('takes all slots back when a batch is closed', () => {
  const batch = new TextureSlots();
  const [a, b, c] = textures(3);
  for (const texture of [a, b, c]) batch.slotFor(texture!);
  batch.reset();
  // The reset moved `incID` to 3, so the old numbers 0 to 2 give negative slots and count as none;
  // the second `c` finds 3 - 3 = 0 again.
  expect([c, a, c, b].map(texture => batch.slotFor(texture!))).toEqual([0, 1, 0, 2]);
});
