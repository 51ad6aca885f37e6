/*
 * Checks the designs as plain data, without drawing them: each name the match uses must lead to a
 * look, and each look must be made of sound parts.
 */
import { expect, it } from 'vitest';
import { Anim } from '../../src/names/match/Anim';
import { Effect } from '../../src/names/match/Effect';
import { hasIcon } from '../paint/icon';
import { otherNames, poses } from '../puppet/animations';
import { effectDesigns } from './designs';
import { goalDesign } from './designs/goal';
import { motifIcons } from './motifs';
import { skeletonOf } from './scene';

it('has a look of its own for every effect: no two are the same motifs in other colours', () => {
  const names = [...new Set(Object.values(Effect))];
  expect(names.filter(name => !effectDesigns.has(name))).toEqual([]);
  // Only the pictures count, in the order of their slots; tints are left out, so a mere change of
  // colour is still a double.
  const looks = names.map(name => `${skeletonOf(effectDesigns.get(name)!).slots.map(({ picture }) => picture)}`);
  expect(names.filter((_, i) => looks.indexOf(looks[i]!) < i)).toEqual([]);
});

it('moves everything by numbers, and draws it with icons that exist', async () => {
  // JSON writes NaN and Infinity as null, so a division by zero, as from a `during` of no length,
  // shows up here.
  for (const [name, design] of [...effectDesigns, ['goal', goalDesign('1')] as const])
    expect(JSON.stringify(skeletonOf(design).clips), name).not.toContain('null');
  for (const icon of motifIcons) expect(await hasIcon(icon), icon).toBe(true);
});

it('can show every animation that a match asks of players and goals', () => {
  const goal = goalDesign('1');
  const missing = Object.entries(Anim).filter(([key, name]) => {
    if (key === 'none' || key.startsWith('pet_')) return false;
    return key.startsWith('door_') ? !goal[name] : !poses[otherNames[name] ?? name];
  });
  expect(missing).toEqual([]);
});
