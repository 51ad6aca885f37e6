import { BANNER_BONE, holdBanner } from '../../../common/avatar/banner';
import type { CommonPlayer } from '../../../common/avatar/CommonPlayer';
import { CommonPlayerAnim } from '../../../common/avatar/CommonPlayerAnim';
import { RandomUtil } from '../../../core/util/RandomUtil';
import { tween } from '../../../engine/motion/tween/Tween';
import type { PointData } from '../../../engine/pixi';

/** A fan who runs across the screen, to the right (1) or to the left. */
interface Cheerer {
  way: 1 | -1;
  banner?: { key: number; at: PointData };
}

export const CHEER_SKIN = 'mimei';

export const CHEERERS: readonly Cheerer[] = [
  { way: 1 },
  { way: 1, banner: { key: 1, at: { x: -14, y: 5 } } },
  { way: -1 },
  { way: -1, banner: { key: 2, at: { x: 63, y: -16 } } },
];

const EDGE = 450;
const RUN_SECONDS = 2;

const anyLane = () => -150 + RandomUtil.nextInt(-50, 50);

export function runAcross(figure: CommonPlayer, { way, banner }: Cheerer): void {
  const { node } = figure;
  node.scaleX = way;
  node.setPosition(-way * (EDGE + RandomUtil.nextInt(0, 100)), anyLane());
  figure.playAnim(banner ? CommonPlayerAnim.huanhu_move : CommonPlayerAnim.lapao_move, true);
  if (banner) figure.spine.follow(BANNER_BONE, holdBanner(figure, node, banner.key, banner.at));
  figure.addTween(
    tween(node)
      .to(RUN_SECONDS, { x: way * EDGE, y: anyLane() })
      .start(),
  );
}
