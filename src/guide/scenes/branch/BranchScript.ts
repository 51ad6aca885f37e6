import type { CityPlayer } from '../../../town/figure/CityPlayer';
import type { Scene } from '../Scene';

/** A scene of a branch guide. The player's controls are held when it begins. */
export type BranchScript = (scene: Scene, coach: CityPlayer) => Promise<void>;
