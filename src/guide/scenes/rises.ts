import { showPowerRise } from '../../town/main/showPowerRise';
import type { Scene } from './Scene';

/** Shows the latest rise of strength, of one player or of the team, if there is one. */
export const popBattle = (scene: Scene, isSingle = false): Promise<void> =>
  scene.wait(done => showPowerRise(scene.town.main, isSingle, done));
