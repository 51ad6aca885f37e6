/** Part of the avatar that an item dresses. */
export enum AvatarType {
  skin = 1,
  hair = 2,
  face = 3,
  cloth = 4,
  pant = 5,
  ride = 6,
  pet = 7,
  suit = 8,
}

/** Skin colours in the avatar text. */
export const SkinConst = {
  flesh: 'skin_fleshcolor',
  black: 'skin_black',
} as const;

/** Skins of the avatar's body animation. */
export const SpineConst = {
  user: 'user_body_avatar',
} as const;

/** What a cheering pet is doing. */
export enum CheerState {
  idle = 1,
  move = 2,
  dance = 3,
}
