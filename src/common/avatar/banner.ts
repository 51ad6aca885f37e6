import type { BaseNode } from '../../core/view/BaseNode';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';

/** The bone that a banner moves with. */
export const BANNER_BONE = 'root/bone/kudang/qugan/qugan2/tou';
const BANNER_ANGLE = 260;

/** Gives a cheering figure a banner. Answers its holder, which is to follow `BANNER_BONE`. */
export function holdBanner(
  loader: Pick<BaseNode, 'setSpriteFrame'>,
  figure: Node,
  key: number | string,
  at: PointData,
): Node {
  const holder = figure.find('hold_huanhu')!;
  const banner = holder.find('sprite_hold')!;
  holder.active = true;
  banner.position = at;
  banner.angle = BANNER_ANGLE;
  loader.setSpriteFrame(banner, `textures/player/sprite_player_hold${key}/spriteFrame`, GameModule.Main);
  return holder;
}
