import type { ColorValue } from '../prefab/ComponentSettings';

/** 0xrrggbb from a number, 'rrggbb' or 'rgb', with or without '#'. Anything else is white, so that a bad text never hides a label. */
export function parseColor(value: ColorValue): number {
  if (typeof value === 'number') return value & 0xffffff;
  const hex = value.trim().replace(/^#/, '');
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
