import type { ResLoader } from '../../core/assets/ResLoader';
import type { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { GameModule } from '../../names/GameModule';
import { clothPicture, townPictures } from './avatarPictures';
import { dressFigure } from './dressFigure';

/** How a person of the catalogue looks in the town. */
export interface Outfit {
  /** Kind of the body's skeleton. */
  type: string;
  /** The skeleton's skin, which brings the head. */
  skin: string;
  /** Pictures beyond the usual eight. */
  slots?: readonly { texture: string; slot: string }[];
}

const outfit = (type: string, key: string): Outfit => ({ type, skin: `tou/${key}` });

/** The outfits of the people who walk about, by skin key. */
export class CommonPlayerCloth {
  /** Those who wear something else than a footballer's short sleeves. */
  static readonly map: ReadonlyMap<string, Outfit> = new Map(
    ['laoban', 'jizhe'].map(key => [key, outfit('changxiu', key)]),
  );

  static outfitOf(key: string): Outfit {
    return CommonPlayerCloth.map.get(key) ?? outfit('duanxiu', key);
  }

  /** Gives a skeleton the body, head and clothes of a person; `done` runs when the body is there. */
  static dress(
    skeleton: Skeleton,
    key: string,
    loader: ResLoader,
    done?: () => void,
    wears = CommonPlayerCloth.outfitOf(key),
  ): void {
    const { type, skin, slots = [] } = wears;
    const pictures = [...townPictures(key), ...slots.map(({ texture, slot }) => clothPicture(key, texture, slot))];
    loader.loadSpine(
      `spine/city_body_${type}/player`,
      GameModule.PlayerSpine,
      asset => {
        skeleton.skeleton = asset;
        skeleton.skin = skin;
        dressFigure(skeleton, pictures);
        done?.();
      },
      skeleton,
    );
  }
}
