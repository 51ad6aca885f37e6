import { loadCodeBundle } from '../src/core/assets/codeBundles';
import { gcore } from '../src/core/gcore';
import { BaseView } from '../src/core/view/BaseView';
import { getNativeBundleName } from '../src/core/view/manager/bundleNames';
import { assets } from '../src/engine/assets/current';
import type { Prefab } from '../src/engine/prefab/Prefab';
import { director } from '../src/engine/scene/Director';
import { Node } from '../src/engine/scene/Node';
import { screen } from '../src/engine/scene/Screen';

/** The gallery's own screens that show something only when they run. */
const DEMOS = ['gallery:shapes', 'gallery:ranks'];

/** Puts one prefab into the middle of the screen, as it is declared. What it opens lies over it. */
export async function showPrefab(module: string, path: string): Promise<void> {
  void gcore.uiMgr.changePrefabScene('Opened');
  await loadCodeBundle(getNativeBundleName(module));
  if (DEMOS.includes(`${module}:${path}`)) return void (await gcore.uiMgr.openUI(path, module));
  const bundle = await assets().loadBundle(`module-${module}-prefab`);
  const prefab = (await bundle.load(path, 'prefab')) as Prefab;
  const root = new Node('Gallery');
  const center = () => {
    root.setSize(screen.width, screen.height);
    root.setPosition(screen.width / 2, screen.height / 2);
  };
  center();
  screen.on('resized', center);
  const node = prefab.instantiate();
  // Nobody has opened the view: it must not run.
  const view = node.get(BaseView);
  if (view) view.enabled = false;
  // Many screens are kept hidden until their code opens them.
  node.active = true;
  root.addChild(node);
  director.scene.addChild(root);
  root.siblingIndex = 0;
}
