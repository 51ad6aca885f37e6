import { gcore } from '../../core/gcore';
import type { Node } from '../../engine/scene/Node';
import { TopUILayout } from '../../names/screens/topBar';
import { TopAroundView } from '../hud/TopAroundView';
import { TopNavView } from './TopNavView';
import { TopUIView } from './TopUIView';

/** A bar may be asked for again while it loads, and its scene may end meanwhile: only one that is still wanted stays. */
async function openOnce(path: string, isThere: () => unknown, keep: (node: Node) => void, ...args: unknown[]) {
  const scene = gcore.uiMgr.currScene;
  const opened = (node: Node) => (isThere() || scene !== gcore.uiMgr.currScene ? node.destroy() : keep(node));
  if (!isThere()) await gcore.uiMgr.openCommUI(path, opened, ...args);
}

/** Gives the main scene its top bar with the town's layout, unless it has one. */
export function openTopUI(isHidden = false): Promise<void> {
  const keep = (node: Node) => {
    gcore.uiMgr.topUI = node.get(TopUIView);
    gcore.uiMgr.topUI?.layout(TopUILayout.main);
  };
  return openOnce('topui/prefab_topui', () => gcore.uiMgr.topUI, keep, isHidden);
}

/** Gives the main scene its navigation bar, unless it has one. */
export function openTopNav(isHidden = false): Promise<void> {
  const keep = (node: Node) => {
    gcore.uiMgr.topNav = node.get(TopNavView);
  };
  return openOnce('topui/prefab_topnav', () => gcore.uiMgr.topNav, keep, isHidden);
}

/** Gives the main scene the buttons around the town, unless it has them. They may have been asked to hide before. */
export function openTopAround(argument?: unknown): Promise<void> {
  const keep = (node: Node) => {
    gcore.uiMgr.topAround = node.get(TopAroundView);
    if (gcore.uiMgr._hideTopAround) gcore.uiMgr.topAround?.hide();
  };
  return openOnce('topui/prefab_toparound', () => gcore.uiMgr.topAround, keep, argument);
}
