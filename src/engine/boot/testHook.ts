import { director } from '../scene/Director';

// Browser tests and screenshots work a running page with these; see announceReady.

/** Taps a node as a finger would; throws when a finger could not reach it. */
export { tap } from '../testing/finger';

/** Whether an active node is at a path from below the scene's root. */
export const find = (path: string): boolean => director.scene.find(path)?.activeInHierarchy === true;
