import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { sprite } from '../sprite';

/** The game's name, in the sky of the background `title`. It keeps its place from one start screen to the next. */
export const gameTitle = (): NodeData => sprite('sprite_title', 'ui/title/绿茵经理人', { at: [0, 416] });
