import type { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { Config } from '../config/Config';

/**
 * Keeps bars clear of what the device or the host lays over the screen. Both add to the margin that the prefab gave, so
 * a screen calls them once for each of its parts.
 */
export class WidgetUtil {
  static padTop(widget: PinnedEdges, extra = 0): void {
    if (widget.top !== null) widget.top += Config.Instance.offset_top + extra;
  }

  static padBot(widget: PinnedEdges, extra = 0): void {
    if (widget.bottom !== null) widget.bottom += Config.Instance.offset_bottom + extra;
  }
}
