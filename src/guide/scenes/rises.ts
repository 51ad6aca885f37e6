import { gcore } from '../../core/gcore';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import type { Scene } from './Scene';

const LOOK_EVERY = 0.1;
const MOST_LOOKS = 20;

/** The news of a rise may come a moment after what has caused it. */
async function lookFor<T>(scene: Scene, find: () => T | undefined): Promise<T | undefined> {
  for (let looks = 0; looks < MOST_LOOKS; looks++) {
    await scene.delay(LOOK_EVERY);
    const found = find();
    if (found) return found;
  }
  return undefined;
}

const showRise = (scene: Scene, path: string, from: number, by: number) =>
  scene.wait(done => gcore.uiMgr.openUI(path, GameModule.Common, null, from, by, done));

/** Shows the latest rise of strength, of one player or of the team, if there is one. */
export async function popBattle(scene: Scene, isSingle = false): Promise<void> {
  const user = User.Instance;
  const rise = await lookFor(scene, () => {
    const news = isSingle ? user.SinbattleUpdateInfo : user.battleUpdateInfo;
    if (!news || news.addBattle <= 0) return undefined;
    Object.assign(user, { lvUpdateInfo: undefined, SinbattleUpdateInfo: undefined, battleUpdateInfo: undefined });
    return news;
  });
  if (rise) await showRise(scene, 'prefab_teamBattleUp_popWindow', rise.oldBattle, rise.addBattle);
}
