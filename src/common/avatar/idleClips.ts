import { type IdleClip, IdleConst } from '../../model/const/figure/IdleConst';
import { parseAvatar } from '../../model/records/avatarString';
import { idOf } from './avatarPictures';

/** How an avatar stands about when its hair has a way of its own; with shirt and trousers to match, in a grander one. */
export function idleClipsOf(avatar: string): readonly IdleClip[] | null {
  const { hair, cloth, pant } = parseAvatar(avatar);
  const id = idOf(hair);
  const isWholeSet = idOf(cloth) === id && idOf(pant) === id;
  return IdleConst.getIdleAnimMap(isWholeSet ? `${id}2` : id) ?? null;
}
