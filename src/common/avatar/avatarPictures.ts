import { parseAvatar } from '../../model/records/avatarString';
import { SkinConst } from '../../names/avatar';
import { GameModule } from '../../names/GameModule';
import type { SlotPicture } from './dressFigure';

const SKIN_PARTS = 'tou youdabi youxiaobi youshou zuoshangbi zuobi zuoshou youxiaotui zuoxiaotui zuoshou3'.split(' ');
const TOWN_PARTS = 'kudang qugan youdatui youjiao youxiu zuodabi zuodatui zuojiao'.split(' ');
const RIDE_SLOTS = {
  che1: 'che',
  che2: 'che/che2',
  cl11: 'che/cl11',
  cl12: 'che/cl12',
  cl21: 'che/cl21',
  cl22: 'che/cl22',
  zuo: 'che/zuo',
};
/** Rides that are part of their animations, and have no pictures to put on. */
const ANIMATED_RIDES = ['ride2', 'ufo'];
/** Pictures of trousers beside seat and shoes, by their cut: short, skirt, long. */
const CUTS: Readonly<Record<string, string[]>> = {
  s: ['zuodatui_d', 'youdatui_d'],
  q: ['zuodatui', 'youdatui', 'qunzi'],
  l: ['zuodatui', 'youdatui'],
};

/** The second word of a part of the avatar string, which says which one it is. */
export const idOf = (token: string): string => token.split('_')[1] ?? '';

/** A piece of the town's clothes for a slot. */
export const clothPicture = (id: string, part: string, slot = part): SlotPicture => ({
  slot,
  path: `textures/cloth_city/${id}/${part}/texture`,
  module: GameModule.PlayerClothCity,
});

/** What a person of the catalogue wears on a body of the town. */
export const townPictures = (skin: string): SlotPicture[] => TOWN_PARTS.map(part => clothPicture(skin, part));

const own = (slot: string, path: string): SlotPicture => ({ slot, path: `${path}/texture`, module: GameModule.Avatar });

/** The short form of a piece ("_d") goes into the same slot as the long one. */
const worn = (id: string, parts: string[]): SlotPicture[] =>
  id ? parts.map(part => clothPicture(id, part, `${part.replace('_d', '')}_a`)) : [];

function shirt(token: string): SlotPicture[] {
  const [, id = '', cut] = token.split('_');
  if (cut === 's') return [...worn(id, ['zuodabi_d', 'qugan', 'youxiu']), ...worn('empty', ['youxiaxiu'])];
  return worn(id, ['zuodabi', 'youxiaxiu', 'qugan', 'youxiu']);
}

function trousers(token: string): SlotPicture[] {
  const [, id = '', cut = ''] = token.split('_');
  const pieces = worn(id, ['kudang', 'youjiao', 'zuojiao', ...(Object.hasOwn(CUTS, cut) ? CUTS[cut]! : [])]);
  return pieces.some(({ slot }) => slot === 'qunzi_a') ? pieces : [...pieces, ...worn('empty', ['qunzi'])];
}

function cart(id: string): SlotPicture[] {
  if (!id || ANIMATED_RIDES.includes(id)) return [];
  return Object.entries(RIDE_SLOTS).map(([part, slot]) => own(slot, `rideT2D/${id}/${part}`));
}

/** All pictures that an avatar string names. An empty part names none. */
export function avatarPictures(avatar: string): SlotPicture[] {
  const { hair, face, cloth, pant, skinColor, ride } = parseAvatar(avatar);
  return [
    ...cart(idOf(ride)),
    ...(hair ? [own('faxing', `hairT2D/${hair}`)] : []),
    ...(face ? [own('mian', `faceT2D/${face}`)] : []),
    ...shirt(cloth),
    ...trousers(pant),
    ...SKIN_PARTS.map(part => own(part, `${skinColor || SkinConst.flesh}/${part}`)),
  ];
}
