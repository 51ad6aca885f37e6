import { WidgetUtil } from '../../core/util/WidgetUtil';
import type { Node } from '../../engine/scene/Node';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';

/**
 * Keeps the parts of a full screen that are pinned to its top or bottom clear of the device's notch and bar. What fills the
 * screen stays, as a shade does, but for the `holders`: the children in which such parts lie.
 */
export function padEdges(screen: Node, holders: readonly string[] = []): void {
  for (const part of screen.children) {
    const edges = part.get(PinnedEdges);
    if (!edges || (edges.top === 0 && edges.bottom === 0 && !holders.includes(part.name))) continue;
    WidgetUtil.padTop(edges);
    WidgetUtil.padBot(edges);
  }
}
