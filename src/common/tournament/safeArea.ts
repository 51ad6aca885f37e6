import { WidgetUtil } from '../../core/util/WidgetUtil';
import type { Node } from '../../engine/scene/Node';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';

/** Keeps the parts of a screen that stand in its title bar clear of the notch, as the bar itself is. */
export function padTop(screen: Node, ...paths: string[]): void {
  for (const path of paths) {
    const edges = screen.find(path)?.get(PinnedEdges);
    if (edges) WidgetUtil.padTop(edges);
  }
}
