import { SkinConst } from '../../names/avatar';

/** The parts of an avatar string, in its order. */
export const AVATAR_PARTS = [
  'hair',
  'face',
  'cloth',
  'pant',
  'skinColor',
  'ride',
  'pet1',
  'pet2',
  'pet3',
  'suit',
] as const;

export type AvatarPart = (typeof AVATAR_PARTS)[number];

/** What an avatar wears. An empty text: nothing there. */
export type AvatarParts = Record<AvatarPart, string>;

/** Reads an avatar string. One that ends early wears nothing more, and has the usual skin. */
export function parseAvatar(text: string): AvatarParts {
  const values = text.split(',');
  const parts = AVATAR_PARTS.map((part, index) => [
    part,
    values[index] ?? (part === 'skinColor' ? SkinConst.flesh : ''),
  ]);
  return Object.fromEntries(parts);
}

export const avatarText = (parts: AvatarParts, change: Partial<AvatarParts> = {}): string =>
  AVATAR_PARTS.map(part => change[part] ?? parts[part]).join(',');
