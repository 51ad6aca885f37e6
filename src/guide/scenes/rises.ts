import { gcore } from '../../core/gcore';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { lookForRise, showPowerRise } from '../../town/main/showPowerRise';
import type { Scene } from './Scene';

/** Shows the latest rise of strength, of one player or of the team, if there is one. */
export const popBattle = (scene: Scene, isSingle = false): Promise<void> =>
  scene.wait(done => showPowerRise(scene.town.main, isSingle, done));

/** Shows the team's latest new level, if there is one. */
export async function popLv(scene: Scene): Promise<void> {
  const user = User.Instance;
  const find = () =>
    user.lvUpdateInfo && user.lvUpdateInfo.newLv > user.lvUpdateInfo.oldLv ? user.lvUpdateInfo : undefined;
  const rise = await scene.wait<ReturnType<typeof find>>(done => lookForRise(scene.town.main, find, done));
  if (!rise) return;
  user.lvUpdateInfo = undefined;
  await scene.wait(done =>
    gcore.uiMgr.openUI('prefab_teamLevelUp_popWindow', GameModule.Common, null, rise.oldLv, rise.newLv, done),
  );
}

/** The level first: showing the strength forgets both. */
export async function popLVandBattle(scene: Scene): Promise<void> {
  await popLv(scene);
  await popBattle(scene);
}
