import { core } from '../../core/core';
import type { PointData } from '../../engine/pixi';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { CityLayer } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import { FLYING_ICON, flyIcon } from './flyIcon';

const COINS = 10;
const COIN_GAP = 0.1;

/** Ten icons fly from the user to a building site; `onPaid` runs as the last one leaves. */
export function flyCost(town: CityView, site: PointData, onPaid: () => void, icon = 'icon_money'): void {
  town.loadPrefab(FLYING_ICON, GameModule.Main, () => {
    const fly = () => flyIcon(town, town.user.node.position, site, icon);
    for (let i = 0; i < COINS; i++) town.delay(fly, i * COIN_GAP);
    town.delay(onPaid, (COINS - 1) * COIN_GAP);
  });
}

/** Dust and noise at the points of a building site, for so many seconds. `onBegun` is given what ends them sooner. */
export function showConstruction(
  town: CityView,
  points: readonly PointData[],
  seconds: number,
  onEnd: () => void,
  onBegun?: (end: () => void) => void,
): void {
  town.loadPrefab('city/guide/prefab_city_guide_buildeffect', GameModule.Main, prefab => {
    const clouds = points.map(point => town.place(prefab, CityLayer.mid_mid, point));
    core.audioMgr.playEffect(MusicRes.StreetConstruct, GameModule.Music);
    const end = () => {
      town.cancel(timer);
      core.audioMgr.stopEffect();
      for (const cloud of clouds) cloud.destroy();
      onEnd();
    };
    const timer = town.delay(end, seconds);
    onBegun?.(end);
  });
}
