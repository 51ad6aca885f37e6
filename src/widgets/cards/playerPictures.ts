import { GameModule } from '../../names/GameModule';

/** Where a picture lies. It is spread into the calls that show one. */
export type PicturePath = readonly [path: string, module: string];

/** A record without one gets the neutral picture. */
type Pic = string | number | undefined;

/** A player from head to foot. */
export const fullPortrait = (pic: Pic): PicturePath => [
  `textures/player_full/sprite_portrait_full_${pic}`,
  GameModule.PlayerRoleFull,
];

/** A player from the waist up. */
export const halfPortrait = (pic: Pic): PicturePath => [
  `textures/player_half/sprite_portrait_half_${pic}`,
  GameModule.PlayerRoleHalf,
];

/** A player's face. */
export const headPortrait = (pic: Pic): PicturePath => [
  `textures/player_head/sprite_portrait_head_${pic}`,
  GameModule.PlayerRoleHead,
];

/** The tag of a player's quality; special players have their own. */
export const qualityTag = (quality: number, sp: number): PicturePath => [
  `texture/membertag/tag${quality}_${sp}`,
  GameModule.Common,
];

/** The icon of a player's or a partner's skill. */
export const skillIcon = (pic: string): PicturePath => [`texture/skill/sprite_qte_icon_${pic}`, GameModule.Common];
