import { AvatarType } from '../../../names/avatar';
import { DropTypes } from '../../../names/DropTypes';

/** What a reward record tells about its looks. */
export interface RewardLooks {
  dropType: number;
  pic?: string;
  quality?: number;
  /** Jersey number of a number skill. */
  action?: number | string | null;
  type?: number;
  memberType?: number;
}

export type DropCellKind = 'member' | 'common' | 'cloth' | 'equip';

const cellKinds: Readonly<Record<number, DropCellKind>> = {
  [DropTypes.MemberPiece]: 'member',
  [DropTypes.Member]: 'member',
  [DropTypes.Cloth]: 'cloth',
  [DropTypes.ClothPiece]: 'cloth',
  [DropTypes.Equip]: 'equip',
};

// Jersey numbers use the cell of player cards.
const cellPrefabs: Readonly<Record<DropCellKind, string>> = {
  member: 'drop/prefab_member',
  common: 'drop/prefab_common',
  cloth: 'drop/prefab_member',
  equip: 'drop/prefab_equip',
};

type IconPath = (reward: RewardLooks) => string;

const portrait: IconPath = ({ pic }) => `textures/player_head/sprite_portrait_head_${pic}`;
const jerseyNumber: IconPath = ({ action }) => `texture/res/sprite_icon_number${action}`;
const common: IconPath = ({ pic }) => `texture/res/sprite_${pic}`;

const icons: Readonly<Record<number, IconPath>> = {
  [DropTypes.Member]: portrait,
  [DropTypes.MemberPiece]: portrait,
  [DropTypes.Cloth]: jerseyNumber,
  [DropTypes.ClothPiece]: jerseyNumber,
  [DropTypes.Equip]: ({ pic }) => `texture/equip/${pic}`,
  [DropTypes.huache]: ({ quality }) => `texture/res/sprite_icon_huache${quality}`,
  [DropTypes.badge]: ({ pic }) => `texture/team/${pic}`,
  [DropTypes.avatar]: reward => (avatarIcons[reward.type ?? 0] ?? common)(reward),
  [DropTypes.coach]: ({ pic }) => `sprite_portrait_head_${pic}`,
};

const inFolder =
  (folder: string): IconPath =>
  ({ pic }) =>
    `${folder}/${pic}`;

/** Clothes come in several cuts of one picture: the first two words of its name. */
const withoutCut =
  (folder: string): IconPath =>
  ({ pic = '' }) =>
    `${folder}/${String(pic).split('_').slice(0, 2).join('_')}`;

const avatarIcons: Readonly<Record<number, IconPath>> = {
  [AvatarType.face]: inFolder('face'),
  [AvatarType.hair]: inFolder('hair'),
  [AvatarType.ride]: inFolder('ride'),
  [AvatarType.pet]: inFolder('pet'),
  [AvatarType.suit]: inFolder('suit'),
  [AvatarType.cloth]: withoutCut('cloth'),
  [AvatarType.pant]: withoutCut('pant'),
};

/** From a reward record to its cell, frame and icon. */
export class DropConst {
  static getDropPrefabType(dropType: number): DropCellKind {
    return cellKinds[dropType] ?? 'common';
  }

  static getDropPrefabPath(dropType: number): string {
    return cellPrefabs[DropConst.getDropPrefabType(dropType)];
  }

  static getDropPrefabPathByName(kind: DropCellKind): string {
    return cellPrefabs[kind];
  }

  /** Frames exist for the qualities 1 to 6. */
  static getDropQuality({ quality }: Pick<RewardLooks, 'quality'>): number {
    return Math.min(Math.max(quality ?? 4, 1), 6);
  }

  static getDropQualitySpritePath(reward: Pick<RewardLooks, 'quality'>): string {
    return `texture/bg/sprite_item_bg${DropConst.getDropQuality(reward)}/spriteFrame`;
  }

  static getMemberTypeSpritePath({ type, memberType }: Pick<RewardLooks, 'type' | 'memberType'>): string {
    return `role/tag/sprite_type_${type ?? memberType}/spriteFrame`;
  }

  /** Inside the bundle of player portraits, coach portraits, avatar parts or, for all else, the common one. */
  static getIconSpritePath(reward: RewardLooks): string {
    return `${(icons[reward.dropType] ?? common)(reward)}/spriteFrame`;
  }
}
