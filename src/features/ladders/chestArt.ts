import { levelPicture } from './ladders';
import type { Chest } from './records';

/** The pictures of a chest and of the level at which it was won, both of the module `Common`. */
export function chestArt({ reward: [{ pic }] }: Chest): { box: string; level: string } {
  const [kind, level] = pic.replace(/^.*matchbox/, '').split('_');
  return { box: `texture/pipei/sprite_machbox_${kind}`, level: levelPicture(level) };
}
