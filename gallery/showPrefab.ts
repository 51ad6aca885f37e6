import './demos';
import { assets } from '../src/engine/assets/current';
import type { Prefab } from '../src/engine/prefab/Prefab';
import { director } from '../src/engine/scene/Director';
import { Node } from '../src/engine/scene/Node';
import { screen } from '../src/engine/scene/Screen';
import { startServices } from './startServices';

/** Puts one prefab into the middle of the screen, as it is declared. */
export async function showPrefab(module: string, path: string): Promise<void> {
  await startServices();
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
  // Many screens are kept hidden until their code opens them.
  node.active = true;
  root.addChild(node);
  director.scene.addChild(root);
}
