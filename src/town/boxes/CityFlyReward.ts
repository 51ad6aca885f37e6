/*
 * Spawns one icon per reward around a point of the street and sends each to a goal near the top of
 * the screen. `drop` spreads the icons and asks for their pictures; the picture's callback fills
 * in the amount and starts `fly`.
 */
import { currencyPicture } from '../../common/shop/prices';
import { getText } from '../../core/text/LanguageMgr';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { screen } from '../../engine/scene/Screen';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { GameModule } from '../../names/GameModule';
import { CityLayer } from '../city/CityConst';
import type { CityView } from '../city/CityView';

const RISE = { by: 100, seconds: 0.2 };
const FLIGHT_SECONDS = 0.4;
/** Between the icons of one box. */
const GAP = 120;
/** From the screen's top down to the bar of currencies. */
const BAR_DEPTH = 60;

/** Lets rewards rise from a place of the street and fly to the bar of currencies. */
export class CityFlyReward {
  constructor(private readonly town: CityView) {}

  drop({ x, y }: PointData, rewards: readonly Pick<RewardRecord, 'pic' | 'num'>[]): void {
    const { town } = this;
    // The row is centred on x: three rewards at x = 500 stand at 380, 500 and 620, two at 440 and
    // 560.
    for (const [i, { pic, num }] of rewards.entries())
      town.spawn(
        'city/prefab_city_fly_reward',
        CityLayer.mid_front,
        { x: x + (i - (rewards.length - 1) / 2) * GAP, y },
        item => {
          const fly = () => {
            town.setLabel(item.find('label_num'), getText('text00303', num));
            this.fly(item);
          };
          town.setSpriteFrame(item.find('sprite_drop'), currencyPicture(pic), GameModule.Common, fly, fly);
        },
      );
  }

  private fly(item: Node): void {
    const { town } = this;
    const middle = town.cityCamera.camera.worldPosition;
    // Worked out once, at take-off, in the layer's own coordinates: a screen height of 1280 puts
    // it 640 - 60 = 580 above the camera's centre, wherever the camera goes later.
    const bar = town.layer(CityLayer.mid_front).toLocal({ x: middle.x, y: middle.y + screen.height / 2 - BAR_DEPTH });
    const flight = tween(item).by(RISE.seconds, { y: RISE.by }).to(FLIGHT_SECONDS, bar);
    town.discardAfter(flight, item);
  }
}
