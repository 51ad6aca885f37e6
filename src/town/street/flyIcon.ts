import { AnimUtil } from '../../common/ui/AnimUtil';
import type { PointData } from '../../engine/pixi';
import { CityLayer } from '../city/CityConst';
import type { WalkField } from '../walk/WalkField';

export const FLYING_ICON = 'city/ui/prefab_city_res_fly';

/** Lets the picture of a resource fly through the street. */
export function flyIcon(town: WalkField, from: PointData, to: PointData, pic: string): void {
  town.spawn(FLYING_ICON, CityLayer.mid_front, from, icon =>
    AnimUtil.ResFlyAnim(town.tweenContainer, icon, from, to, pic),
  );
}
