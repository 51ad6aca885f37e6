/*
 * Finds the picture that belongs to a record and puts it on a sprite. `iconOf` first rules out
 * records without a picture, then takes the path from a table keyed by drop type and fills in
 * module and scale where the kind gives none. `showIcon` acts on that result: it either resets the
 * sprite or starts a picture change, whose callback sets the scale and then tells the caller.
 */
import { Logger } from '../../core/log/Logger';
import type { BaseNode } from '../../core/view/BaseNode';
import type { Sprite } from '../../engine/draw/sprite/Sprite';
import { DropConst } from '../../model/const/reward/DropConst';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { AvatarType } from '../../names/avatar';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { changePicture, resetPicture } from './pictures';

export interface Icon {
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
  // The path depends on `quality` alone, yet the record still needs a `pic`, because `hasPicture`
  // is asked first.
  [DropTypes.huache]: ({ quality }) => ({ path: `texture/res/sprite_icon_huache${quality}` }),
  [DropTypes.Equip]: equipment,
  [DropTypes.equipPiece]: equipment,
  [DropTypes.pipeiBox]: ({ pic }) => ({ path: `texture/pipei/sprite_icon_${pic}` }),
  [DropTypes.avatar]: ({ pic, type }) => ({
    path: DropConst.getIconSpritePath({ dropType: DropTypes.avatar, pic, type }),
    module: GameModule.Avatar,
  }),
  [DropTypes.coach]: ({ pic }) => ({ path: `sprite_portrait_head_${pic}`, module: GameModule.CoachRoleHead }),
};

/** Skins and unknown parts of an avatar have none. */
const hasPicture = ({ pic, dropType, type = 0 }: ItemRecord): boolean =>
  !!pic && (dropType !== DropTypes.avatar || (type >= AvatarType.hair && type <= AvatarType.suit));

/** The picture of a record. Kinds that no table lists are common items. */
export function iconOf(record: ItemRecord): Icon | undefined {
  if (!hasPicture(record)) return undefined;
  // A record without a kind counts as a member and gets a portrait; only a kind that is given but
  // not listed falls through to `item`.
  const icon = icons[record.dropType ?? DropTypes.Member] ?? item;
  // The spread must come last so that a kind's own values win over the defaults: a badge ends with
  // scale 0.5 but keeps the common module.
  return { module: GameModule.Common, scale: 1, ...icon(record) };
}

/** `onIcon` is called when the icon is there. A record without one leaves the place empty. */
export function showIcon(
  cards: BaseNode,
  sprite: Sprite | undefined,
  record: ItemRecord,
  onIcon?: (record: ItemRecord) => void,
): void {
  const icon = iconOf(record);
  // What comes back when there is no icon is of full size.
  sprite?.node.setScale(1);
  if (!icon) {
    Logger.info('【CardFactory:setIcon:没有对应数据】');
    return resetPicture(sprite);
  }
  // Scale and `onIcon` wait for this callback, so a badge stays at scale 1 until then. `onIcon` is
  // not called for a record without an icon.
  changePicture(cards, sprite, icon.path, icon.module, () => {
    sprite!.sizeFrom = 'picture';
    sprite!.node.setScale(icon.scale);
    onIcon?.(record);
  });
}
