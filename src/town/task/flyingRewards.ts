import { currencyPicture } from '../../common/shop/prices';
import type { BaseView } from '../../core/view/BaseView';
import { tween } from '../../engine/motion/tween/Tween';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { GameModule } from '../../names/GameModule';

const DRAW_TICKET = { id: 120001, pic: 'icon_draw' };
/** From the task bar to the button of the draw. */
const DRAW_BUTTON = { x: 358, y: -953 };

const HOME = { x: -50, y: 10 };
/** From the task bar to the places of experience and currencies. */
const GOALS = { sprite_exp: { x: -280, y: 140 }, sprite_diamond: { x: 230, y: 160 }, sprite_gold: { x: 50, y: 160 } };
const WAVES = [
  { ending: '', after: 0 },
  { ending: '2', after: 0.2 },
];

/** Two waves of icons fly from a finished task's bar to the top of the screen. */
export function showResAnim(bar: BaseView): void {
  for (const [name, goal] of Object.entries(GOALS))
    for (const { ending, after } of WAVES) {
      const icon = bar.getNode(name + ending)!;
      icon.active = true;
      icon.position = HOME;
      bar.addTween(
        tween(icon)
          .delay(after)
          .to(0.3, goal)
          .call(() => bar.setShown(icon, false))
          .start(),
      );
    }
}

/** A ticket among the rewards flies to where it is spent. */
export function showRewardFlyToBag(bar: BaseView, rewards: readonly (RewardRecord & { id?: number })[]): void {
  if (!rewards.some(({ id, pic }) => id === DRAW_TICKET.id || pic === DRAW_TICKET.pic)) return;
  bar.loadPrefab('city/ui/prefab_cityUI_res_fly', GameModule.Main, prefab => {
    const ticket = bar.getNode('grid')!.addChild(prefab.instantiate());
    bar.setSpriteNode(ticket.find('sprite_res'), currencyPicture(DRAW_TICKET.pic), GameModule.Common);
    bar.addTween(
      tween(ticket)
        .to(1, DRAW_BUTTON, { easing: 'expoOutIn' })
        .call(() => ticket.destroy())
        .start(),
    );
  });
}
