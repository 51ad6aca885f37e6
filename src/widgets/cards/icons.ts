import { Logger } from '../../core/log/Logger';
import type { BaseNode } from '../../core/view/BaseNode';
import type { Sprite } from '../../engine/draw/sprite/Sprite';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { AvatarType } from '../../names/avatar';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { changePicture, resetPicture } from './pictures';

interface Icon {
  path: string;
  module: string;
  scale: number;
}

type IconOf = (record: ItemRecord) => Partial<Icon> & { path: string };

const portrait: IconOf = ({ pic }) => ({
  path: `textures/player_head/sprite_portrait_head_${pic}`,
  module: GameModule.PlayerRoleHead,
});
const item: IconOf = ({ pic }) => ({ path: `texture/res/sprite_${pic}` });
const equipment: IconOf = ({ pic }) => ({ path: `texture/equip/${pic}` });

const icons: Readonly<Record<number, IconOf>> = {
  [DropTypes.Member]: portrait,
  [DropTypes.MemberPiece]: portrait,
  [DropTypes.badge]: ({ pic }) => ({ path: `texture/team/${pic}`, scale: 0.5 }),
  [DropTypes.huache]: ({ quality }) => ({ path: `texture/res/sprite_icon_huache${quality}` }),
  [DropTypes.Equip]: equipment,
  [DropTypes.equipPiece]: equipment,
  [DropTypes.pipeiBox]: ({ pic }) => ({ path: `texture/pipei/sprite_icon_${pic}` }),
  [DropTypes.coach]: ({ pic }) => ({ path: `sprite_portrait_head_${pic}`, module: GameModule.CoachRoleHead }),
};

/** Clothes come in several cuts of one picture: only the first two words of the key name it. */
const avatarFolders: Readonly<Record<number, { folder: string; words?: number }>> = {
  [AvatarType.hair]: { folder: 'hair' },
  [AvatarType.face]: { folder: 'face' },
  [AvatarType.cloth]: { folder: 'cloth', words: 2 },
  [AvatarType.pant]: { folder: 'pant', words: 2 },
  [AvatarType.ride]: { folder: 'ride' },
  [AvatarType.pet]: { folder: 'pet' },
  [AvatarType.suit]: { folder: 'suit' },
};

function avatarIcon({ pic = '', type = 0 }: ItemRecord): Icon | undefined {
  const part = avatarFolders[type];
  if (!part) return undefined;
  const key = pic.split('_').slice(0, part.words).join('_');
  return { path: `${part.folder}/${key}`, module: GameModule.Avatar, scale: 1 };
}

/** The picture of a record. Kinds that no table lists are common items. */
export function iconOf(record: ItemRecord): Icon | undefined {
  const kind = record.dropType ?? DropTypes.Member;
  if (kind === DropTypes.avatar) return avatarIcon(record);
  return { module: GameModule.Common, scale: 1, ...(icons[kind] ?? item)(record) };
}

/** `onIcon` is called when the icon is there. A record without one leaves the place empty. */
export function showIcon(
  cards: BaseNode,
  sprite: Sprite | undefined,
  record: ItemRecord,
  onIcon?: (record: ItemRecord) => void,
): void {
  const icon = record.pic ? iconOf(record) : undefined;
  if (!icon) {
    Logger.info('【CardFactory:setIcon:没有对应数据】');
    return resetPicture(sprite);
  }
  changePicture(cards, sprite, icon.path, icon.module, () => {
    sprite!.sizeFrom = 'picture';
    sprite!.node.setScale(icon.scale);
    onIcon?.(record);
  });
}
