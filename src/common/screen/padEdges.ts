import { Config } from '../../core/config/Config';
import { WidgetUtil } from '../../core/util/WidgetUtil';
import type { Node } from '../../engine/scene/Node';
import { DESIGN, screen } from '../../engine/scene/Screen';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';

/** What is to be made smaller by where the device's notch and the host's buttons leave less than the designed height. */
export function roomScale(): number {
  const { offset_top, offset_bottom } = Config.Instance;
  return Math.min(1, (screen.height - offset_top - offset_bottom) / DESIGN.height);
}

/**
 * Lays a whole screen out in the room that the notch and the host's buttons leave. What is pinned to the top or the bottom
 * moves in; the rest keeps its place in that room, at its `roomScale`. What covers the screen stays, as backgrounds and shades
 * do, and the parts in it move.
 */
export function padEdges(view: Node): void {
  const { offset_top, offset_bottom } = Config.Instance;
  if (!offset_top && !offset_bottom) return;
  const scale = roomScale();
  for (const part of view.children) {
    const edges = part.get(PinnedEdges);
    const isPinned = edges && (edges.top !== null || edges.bottom !== null);
    const covers = isPinned ? edges.top === 0 && edges.bottom === 0 : part.height >= DESIGN.height;
    if (covers) padEdges(part);
    else if (isPinned) {
      WidgetUtil.padTop(edges);
      WidgetUtil.padBot(edges);
    } else {
      part.setPosition(part.x * scale, part.y * scale + (offset_bottom - offset_top) / 2);
      part.setScale(part.scaleX * scale, part.scaleY * scale);
    }
  }
}
