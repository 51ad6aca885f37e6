import type { Picture } from '../../engine/assets/Picture';
import { GameModule } from '../../names/GameModule';
import { core } from '../core';

/** The picture that a rich text names, such as "sprite_icon_diam": those of rewards lie with the common art. */
export function findTextPicture(name: string, done: (picture: Picture | null) => void): void {
  const bundle = core.uiMgr.getResBundleName(GameModule.Common);
  core.loader.load({ bundle, path: `texture/res/${name}`, type: 'picture', onComplete: done });
}
