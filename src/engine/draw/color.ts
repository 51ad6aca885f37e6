import type { ColorValue } from '../prefab/ComponentSettings';

/** The words that texts use for colours. */
const NAMES: Record<string, number> = {
  black: 0x000000,
  white: 0xffffff,
  red: 0xff0000,
  green: 0x00ff00,
  blue: 0x0000ff,
  yellow: 0xffff00,
  orange: 0xffa500,
  gray: 0x808080,
};

/** 0xrrggbb from a number, 'rrggbb' or 'rgb', with or without '#', or a common name. Anything else is white, so that a bad text never hides a label. */
export function parseColor(value: ColorValue): number {
  if (typeof value === 'number') return value & 0xffffff;
  const word = value.trim().toLowerCase();
  if (Object.hasOwn(NAMES, word)) return NAMES[word]!;
  const hex = word.replace(/^#/, '');
  if (/^[0-9a-f]{3}$/i.test(hex)) return Number.parseInt(hex.replace(/./g, '$&$&'), 16);
  // Eight digits carry an alpha at their end, which has a setting of its own.
  return /^[0-9a-f]{6}([0-9a-f]{2})?$/i.test(hex) ? Number.parseInt(hex.slice(0, 6), 16) : 0xffffff;
}

/** The grey of equal brightness. */
export function grayOf(color: number): number {
  const value = Math.round(((color >> 16) & 255) * 0.299 + ((color >> 8) & 255) * 0.587 + (color & 255) * 0.114);
  return value * 0x010101;
}

/** 0 to 255; what is no number counts as full. */
export function clampAlpha(value: number): number {
  return value >= 0 ? Math.min(value, 255) : value < 0 ? 0 : 255;
}

/** One colour seen through another. */
export function multiplied(a: number, b: number): number {
  const channel = (shift: number) => Math.round((((a >> shift) & 255) * ((b >> shift) & 255)) / 255) << shift;
  return channel(16) | channel(8) | channel(0);
}
