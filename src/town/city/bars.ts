import { gcore } from '../../core/gcore';
import type { PrefabScene } from '../../core/view/PrefabScene';
import { BaseView } from '../../core/view/BaseView';
import { TopUILayout } from '../../names/topBar';

const PREFABS = { topUI: 'topui/prefab_topui', topNav: 'topui/prefab_topnav', topAround: 'topui/prefab_toparound' };

type Bar = keyof typeof PREFABS;

/** The scene that each bar is on its way to: asking twice must not bring two. */
const coming = new Map<Bar, PrefabScene>();

/** Opens a bar of the main scene, which the view manager keeps from then on. */
function open(bar: Bar, argument?: unknown, onOpened?: () => void): void {
  const { uiMgr } = gcore;
  const scene = uiMgr.currScene;
  if (coming.get(bar) === scene) return;
  coming.set(bar, scene);
  void uiMgr.openCommUI(PREFABS[bar], null, argument).then(node => {
    if (uiMgr.currScene !== scene) return;
    coming.delete(bar);
    if (!node?.isValid) return;
    Object.assign(uiMgr, { [bar]: node.get(BaseView) });
    onOpened?.();
  });
}

/** Opens the bar of currencies, unless it is there. */
export function openTopUI(isHidden?: boolean): void {
  if (!gcore.uiMgr.topUI) open('topUI', isHidden, () => gcore.uiMgr.topUI?.layout(TopUILayout.main));
}

/** Shows the navigation bar, which is opened the first time. */
export function showTopNav(): void {
  if (gcore.uiMgr.topNav) gcore.uiMgr.topNav.show();
  else open('topNav');
}

/** Shows the buttons around the town, which are opened the first time. */
export function showTopAround(argument?: unknown): void {
  const { uiMgr } = gcore;
  if (uiMgr.topAround) uiMgr.topAround.show();
  else open('topAround', argument, () => uiMgr._hideTopAround && uiMgr.topAround?.hide());
}

/** Both bars, shown or hidden, for a main scene without a town. */
export function initTops(isHidden: boolean): void {
  const { topUI, topNav } = gcore.uiMgr;
  for (const bar of [topUI, topNav]) bar?.[isHidden ? 'hide' : 'show']();
  openTopUI(isHidden);
  if (!topNav) open('topNav', isHidden);
}
