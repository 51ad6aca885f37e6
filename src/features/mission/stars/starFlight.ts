import { core } from '../../../core/core';
import type { BaseView } from '../../../core/view/BaseView';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';

/** Seconds: from one star to the next, on the way, and until the new counts show. */
const [PAUSE, FLIGHT, WHOLE] = [0.3, 1, 1.5];

function fly(view: BaseView, star: Node, from: Node, target: Node): void {
  const burst = () => {
    const figure = star.get(Skeleton)!;
    figure.onComplete = () => star.destroy();
    figure.play('idle2');
  };
  view.node.addChild(star).worldPosition = from.worldPosition;
  const { x, y } = view.node.toLocal(target.worldPosition);
  view.addTween(tween(star).to(FLIGHT, { x, y }, { easing: 'sineOut' }).call(burst).start());
}

/** Lets so many stars fly from a stage to a node of the view, and tells when they are there. */
export function starEffect(view: BaseView, count: number, stage: Node, target: Node): void {
  view.loadPrefab('prefab_star', GameModule.Mission, prefab => {
    for (const [k, from] of stage.find('starGroup')!.children.slice(0, count).entries())
      view.delayTask(() => fly(view, prefab.instantiate(), from, target), PAUSE * k);
  });
  view.delayTask(() => core.message.dispatchEvent(Events.Event_Mission_starAnim_Finish), WHOLE);
}
