import type { BaseView } from '../../core/view/BaseView';
import type { MaybeNode } from '../../core/view/widgets';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { Tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { AnimUtil } from '../ui/AnimUtil';

/** Seconds after which a result offers to be shared. */
export const SHARE_DELAY = 0.5;
const FADE_SECONDS = 0.5;

/** Lets a node come from beside its place. It stays hidden until it starts. */
export function slideIn(
  view: BaseView,
  node: MaybeNode,
  from: { x?: number; y?: number },
  seconds: number,
  delay = 0,
): void {
  if (!node) return;
  const { x, y } = node;
  node.setPosition(x + (from.x ?? 0), y + (from.y ?? 0));
  view.addTween(shownAfter(node, delay).to(seconds, { x, y }).start());
}

/** The head of a `resultScreen`: the title rises, it and the hero fade in, and the light behind them bursts. */
export function playResultHead(view: BaseView, title: MaybeNode, hero?: MaybeNode): void {
  const effect = view.findComponent('top/effect', Skeleton);
  effect?.play('idle1');
  effect?.queue('idle2', true);
  if (hero) AnimUtil.appear(view, hero, FADE_SECONDS);
  if (!title) return;
  const { y } = title;
  title.active = true;
  title.y -= 100;
  view.addTween(new Tween(title).to(0.3, { y }, { easing: 'backOut' }).start());
  AnimUtil.appear(view, title, FADE_SECONDS);
}

/** A `stepRow`: what was slides in, the arrow follows, and what is now swells after `delay`. */
export function playStep(view: BaseView, row: Node, before: string, after: string, delay = 0.1): void {
  slideIn(view, row.find(before), { x: -335 }, 0.2);
  slideIn(view, row.find('arrow'), { x: -35 }, 0.2, 0.2);
  view.addTween(shownAfter(row.find(after)!, delay).to(0.3, { scale: 2 }).to(0.3, { scale: 1 }).start());
}

/** Earned stars; for none, one that is dark. */
export function showStepStars(group: Node, count: number): void {
  group.active = true;
  for (const [index, star] of group.children.entries()) {
    star.active = index < Math.max(count, 1);
    star.find('blank')!.active = count === 0;
  }
}

function shownAfter(node: Node, delay: number): Tween<Node> {
  if (delay === 0) return new Tween(node);
  node.active = false;
  return new Tween(node).delay(delay).call(() => {
    node.active = true;
  });
}
