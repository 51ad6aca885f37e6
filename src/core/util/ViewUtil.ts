import type { TouchEvent } from '../../engine/input/TouchEvent';
import { ClipPlayer } from '../../engine/motion/clip/ClipPlayer';
import type { PointData } from '../../engine/pixi';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { core } from '../core';

/** What many screens do with nodes. */
export class ViewUtil {
  /**
   * All nodes below the root by name. Of several with one name the last one counts; names with a blank are left out.
   */
  static nodeTreeInfoLite(root: Node, map = new Map<string, Node>()): Map<string, Node> {
    for (const node of ViewUtil.findNodes(/^\S*$/, root)) map.set(node.name, node);
    return map;
  }

  /** Adds every node below the root whose name matches to the list, parents first. */
  static findNodes(pattern: RegExp, root: Node, list: Node[] = []): Node[] {
    for (const child of root.children) {
      if (child.name.search(pattern) >= 0) list.push(child);
      ViewUtil.findNodes(pattern, child, list);
    }
    return list;
  }

  /** A point seen from A's anchor, as it is seen from B's. */
  static calculateASpaceToBSpacePos(a: Node, b: Node, point: PointData): PointData {
    return b.toLocal(a.toWorld(point));
  }

  /** Where a touch is, seen from the node's anchor. */
  static calculateScreenPosToSpacePos(touch: TouchEvent, node: Node): PointData {
    return node.toLocal(touch.point);
  }

  /** The largest size of the same shape that fits, in whole units. */
  static uniformScale(
    width: number,
    height: number,
    maxWidth: number,
    maxHeight: number,
  ): { width: number; height: number } {
    // Multiplied first: a rounded quotient would cost the side that fits exactly its last unit.
    const [to, from] = maxWidth * height < maxHeight * width ? [maxWidth, width] : [maxHeight, height];
    return { width: Math.floor((width * to) / from), height: Math.floor((height * to) / from) };
  }

  /** The prefab must be loaded. */
  static createPrefabNode(path: string, bundle: string): Node {
    const prefab = core.loader.get(path, bundle, 'prefab');
    if (!prefab) throw new Error(`The prefab ${path} of ${bundle} is not loaded.`);
    return prefab.instantiate();
  }

  /** Calls back only when the prefab could be loaded. */
  static loadPrefabNode(path: string, bundle: string, callback?: (node: Node) => void): void {
    core.loader.load({
      bundle,
      path,
      type: 'prefab',
      onComplete: prefab => prefab && callback?.(prefab.instantiate()),
    });
  }

  /** Gives null when the prefab can't be loaded. */
  static createPrefabNodeAsync(path: string, bundle: string): Promise<Node | null> {
    return new Promise(resolve => {
      const onComplete = (prefab: Prefab | null) => resolve(prefab?.instantiate() ?? null);
      core.loader.load({ bundle, path, type: 'prefab', onComplete });
    });
  }

  /**
   * Plays a loaded clip on the node. As default it becomes what the node shows from now on; otherwise the node goes back
   * to its default clip when this one has ended.
   */
  static addNodeAnimation(
    path: string,
    node: Node | null | undefined,
    bundle: string,
    skipIfPlaying = true,
    asDefault = false,
  ): void {
    if (!node?.isValid) return;
    const player = node.getOrAdd(ClipPlayer);
    const clip = core.loader.get(path, bundle, 'clip');
    if (!clip || (skipIfPlaying && player.isPlaying(clip.name))) return;
    // Where there is no default clip, this one must not become it by being the first.
    player.defaultClip = asDefault ? clip.name : (player.defaultClip ?? '');
    player.addClip(clip);
    player.events.off('finished', undefined, ViewUtil);
    if (!asDefault) player.events.once('finished', () => player.play(), ViewUtil);
    player.play(clip.name);
  }
}
