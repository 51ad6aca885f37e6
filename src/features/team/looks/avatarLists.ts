import type { AvatarPart, AvatarParts } from '../../../model/records/avatarString';
import type { AvatarItem } from '../../../model/records/LookRecords';
import { AvatarType } from '../../../names/avatar';

/** A tab of the wardrobe. */
export interface AppearanceTab {
  button: string;
  type: AvatarType;
  /** The places of the avatar that its items go into. */
  parts: AvatarPart[];
  /** Its list begins with a card that takes the part off. */
  isOptional?: boolean;
}

export const TABS: readonly AppearanceTab[] = [
  { button: 'btnHair', type: AvatarType.hair, parts: ['hair'] },
  { button: 'btnFace', type: AvatarType.face, parts: ['face'] },
  { button: 'btnCloth', type: AvatarType.cloth, parts: ['cloth'] },
  { button: 'btnPants', type: AvatarType.pant, parts: ['pant'] },
  { button: 'btnCar', type: AvatarType.ride, parts: ['ride'], isOptional: true },
  { button: 'btnPet', type: AvatarType.pet, parts: ['pet1', 'pet2', 'pet3'], isOptional: true },
  { button: 'btnSuit', type: AvatarType.suit, parts: ['suit'], isOptional: true },
];

/** Null stands for the card that takes off. */
export type Entry = AvatarItem | null;

export const isWorn = ({ parts }: AppearanceTab, entry: Entry, worn: AvatarParts): boolean =>
  entry ? parts.some(part => worn[part] === entry.pic) : parts.every(part => !worn[part]);

/** Worn ones first, then owned ones, each by quality. Rides keep the server's order. */
export function listOf(tab: AppearanceTab, items: readonly AvatarItem[], worn: AvatarParts): Entry[] {
  const weight = (item: AvatarItem) => item.quality + (item.unlock ? 100 : 0) + (isWorn(tab, item, worn) ? 1000 : 0);
  const own = items.filter(({ type }) => type === tab.type);
  if (tab.type !== AvatarType.ride) own.sort((a, b) => weight(b) - weight(a));
  return tab.isOptional ? [null, ...own] : own;
}

/** What changes when the entry is put on. A pet takes the first free place, if there is one. */
export function changeFor({ parts }: AppearanceTab, entry: Entry, worn: AvatarParts): Partial<AvatarParts> {
  if (!entry) return Object.fromEntries(parts.map(part => [part, '']));
  const place = parts.length === 1 ? parts[0] : parts.find(part => !worn[part]);
  return place ? { [place]: entry.pic } : {};
}
