import type { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { parseAvatar } from '../../model/records/avatarString';
import { avatarPictures } from './avatarPictures';
import { CommonPlayerBackPiece } from './CommonPlayerBackPiece';
import { dressFigure } from './dressFigure';

const PLAIN_SKIN = 'a';

/** Dresses skeletons of the user's body as an avatar string says. */
export class AvatarFactory {
  static readonly Instance = new AvatarFactory();

  /** `done` runs when all has been asked for: the pictures arrive later. */
  setAvatar(skeleton: Skeleton, avatar: string | null | undefined, done?: () => void): void {
    const { cloth, suit } = parseAvatar(avatar ?? '');
    if (skeleton.isValid) {
      skeleton.skin = suit || PLAIN_SKIN;
      dressFigure(skeleton, avatarPictures(avatar ?? ''));
      CommonPlayerBackPiece.wear(skeleton, cloth);
    }
    done?.();
  }
}
