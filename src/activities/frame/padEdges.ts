import { WidgetUtil } from '../../core/util/WidgetUtil';
import type { Node } from '../../engine/scene/Node';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';

/** Keeps the parts of a full screen that are pinned to its top or bottom clear of the device's notch and bar. */
export function padEdges(screen: Node): void {
  for (const part of screen.children) {
    const edges = part.get(PinnedEdges);
    if (!edges) continue;
    WidgetUtil.padTop(edges);
    WidgetUtil.padBot(edges);
  }
}
