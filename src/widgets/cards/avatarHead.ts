import { GameConst } from '../../model/const/GameConst';
import { parseAvatar } from '../../model/records/avatarString';
import { GameModule } from '../../names/GameModule';

export interface HeadPart {
  /** Name of the child that shows it. */
  child: string;
  path: string;
  module: string;
}

/** The pictures that make up the head and shoulders of an avatar: the usual one's for a player without. */
export function headParts(avatar: string): HeadPart[] {
  const { hair, face, cloth, skinColor } = parseAvatar(avatar || GameConst.default_avatar);
  const [, style = '', sleeve] = cloth.split('_');
  const [, skin = ''] = skinColor.split('_');
  const clothes = (child: string, folder = child): HeadPart => ({
    child,
    path: `textures/cloth_city/${style}/${folder}/texture`,
    module: GameModule.PlayerClothCity,
  });
  const body = (child: string, path: string): HeadPart => ({
    child,
    path: `${path}/texture`,
    module: GameModule.Avatar,
  });
  return [
    // Short sleeves leave the arm bare.
    clothes('zuodabi', sleeve === 's' ? 'zuodabi_d' : 'zuodabi'),
    clothes('youxiu'),
    clothes('qugan'),
    body('tou', `skin_${skin}/tou`),
    body('face', `faceT2D/${face}`),
    body('hair', `hairT2D/${hair}`),
  ];
}
