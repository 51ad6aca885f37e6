import { Config } from '../../core/config/Config';
import type { Node } from '../../engine/scene/Node';
import { DESIGN, screen } from '../../engine/scene/Screen';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { ScrollView } from '../../engine/widgets/ScrollView';

/** Where a layout's headers leave next to nothing, the rest lies over them, and can still be tapped. */
const LEAST_SCALE = 0.7;

/** The part of the screen in which something lies. */
interface Room {
  /** Its height by design, and by how much the device and the host leave less. */
  designed: number;
  lost: number;
  /** What is pinned to its edges moves in by so much. */
  above: number;
  below: number;
  /** What headers and bars take of it. */
  top: number;
  bottom: number;
}

/** By how much the notch and the host's buttons leave less than the designed height; nothing where there are none. */
function lostHeight(): number {
  const { offset_top, offset_bottom } = Config.Instance;
  const kept = offset_top + offset_bottom;
  return kept && Math.max(0, DESIGN.height + kept - screen.height);
}

/** The size at which something as high as the designed screen still fits. */
export const roomScale = (): number => 1 - lostHeight() / DESIGN.height;

/**
 * Lays a whole screen out in the room that the notch and the host's buttons leave. What is pinned to the top or the bottom
 * moves in; the rest keeps its place between those, and gets smaller where it no longer fits. What covers the screen stays, as
 * backgrounds and shades do, and the parts in it move.
 * @param bottom height of the bar that stands below the view's own parts
 */
export function padEdges(view: Node, bottom = 0): void {
  const { offset_top: above, offset_bottom: below } = Config.Instance;
  if (above || below) layOut(view, { designed: DESIGN.height, lost: lostHeight(), above, below, top: 0, bottom });
}

function layOut(area: Node, room: Room): void {
  // A list shows fewer rows.
  if (area.get(ScrollView)) return;
  const { designed, lost, above, below } = room;
  let { top, bottom } = room;
  const parts = area.children.map(part => {
    const edges = part.get(PinnedEdges);
    const { top: high = null, bottom: low = null } = edges ?? {};
    return { part, edges, high, low, isStretched: high !== null && low !== null };
  });
  for (const { part, high, low, isStretched } of parts) {
    const own = isStretched ? 0 : part.height;
    if (high !== null) top = Math.max(top, high + own);
    if (low !== null) bottom = Math.max(bottom, low + own);
  }
  const scale = Math.min(1, Math.max(LEAST_SCALE, 1 - lost / (designed - top - bottom)));
  const middle = (bottom - top) / 2;
  for (const { part, edges, high, low, isStretched } of parts) {
    if (isStretched ? !high && !low : part.height >= DESIGN.height) layOut(part, { ...room, top, bottom });
    else if (high === null && low === null) {
      part.setPosition(part.x * scale, (part.y - middle) * scale + middle + (below - above) / 2);
      part.setScale(part.scaleX * scale, part.scaleY * scale);
    } else {
      if (isStretched) layOut(part, { designed: designed - high! - low!, lost, above: 0, below: 0, top: 0, bottom: 0 });
      if (high !== null) edges!.top = high + above;
      if (low !== null) edges!.bottom = low + below;
    }
  }
}
