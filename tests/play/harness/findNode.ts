import { director } from '../../../src/engine/scene/Director';
import type { Node } from '../../../src/engine/scene/Node';

const CANVAS = 'Root/RootCanvas';

/** The layers of the present scene, from the top. */
function layers(): Node[] {
  const scene = director.scene.find(CANVAS)?.children.find(node => node.find('console'));
  return [...(scene?.children ?? [])].reverse();
}

/** A node by its full path ("Root/RootCanvas/Main/dialog/…") or from below a layer of the scene ("prefab_bag/window/close"). */
export function findNode(path: string): Node | undefined {
  const found = [director.scene, ...layers()].map(node => node.find(path)).filter(node => node !== undefined);
  return found.find(node => node.activeInHierarchy) ?? found[0];
}

/** The nodes of a name that show below a path, from the top left. */
export function shownIn(path: string, name: string): Node[] {
  const found: Node[] = [];
  findNode(path)?.walk(node => node.name === name && node.activeInHierarchy && found.push(node));
  return found.sort((a, b) => b.worldPosition.y - a.worldPosition.y || a.worldPosition.x - b.worldPosition.x);
}

/** How far a path leads, for messages of failed tests. */
export function describePath(path: string): string {
  const node = findNode(path);
  if (node) return `"${node.path}" is there, but hidden.`;
  const cut = path.lastIndexOf('/');
  if (cut > 0) {
    const parent = findNode(path.slice(0, cut));
    if (!parent) return describePath(path.slice(0, cut));
    return `"${parent.path}" has only: ${parent.children.map(child => child.name).join(', ') || 'nothing'}.`;
  }
  const open = layers().flatMap(layer => layer.children.filter(child => child.active).map(child => child.path));
  return `Open now: ${open.join(', ') || 'nothing'}.`;
}

/** The node at the path, if a player could see it now. */
export function shown(path: string): Node | undefined {
  const node = findNode(path);
  return node?.activeInHierarchy ? node : undefined;
}

/** Whether a player could see a node at the path now. */
export const shows = (path: string): boolean => !!shown(path);
