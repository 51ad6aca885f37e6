import { gcore } from '../../core/gcore';
import type { ArgsOf } from '../../core/view/Views';
import { GameModule } from '../../names/GameModule';
import { COOK_DROPS } from '../../names/guide/tutorial';
import { MusicRes } from '../../names/MusicRes';
import { Actions } from '../../net/Network';
import { forgetRises } from '../../town/main/showPowerRise';
import { popBattle } from './rises';
import type { Scene } from './Scene';

const BROTHERS = [1004, 1005];

/** One after the other; a card that could not be had is passed over. */
async function present(
  scene: Scene,
  cards: (ArgsOf<'common', 'drop/prefab_manual_drop_member'>[0] | undefined)[],
): Promise<void> {
  scene.town.closeFullScreenMask();
  for (const card of cards) {
    if (!card) continue;
    scene.sound(MusicRes.GetPlayer);
    await scene.wait(done => gcore.uiMgr.openUI('drop/prefab_manual_drop_member', GameModule.Common, null, card, done));
  }
}

/** The two brothers join the team. */
export async function getRole1(scene: Scene): Promise<void> {
  scene.hold();
  const cards = [];
  for (const id of BROTHERS) cards.push(await scene.ask(Actions.NpcMemberInfo, id, ''));
  await present(scene, cards);
}

/** The two cooks join the team. */
export async function getRole2(scene: Scene): Promise<void> {
  scene.hold();
  forgetRises();
  const cards = [];
  for (const drop of COOK_DROPS) cards.push((await scene.ask(Actions.GuideDrop, drop))?.reward?.[0]);
  await present(scene, cards);
  scene.hold();
  await popBattle(scene);
  scene.town.cityUI.chaocaiProgress?.open();
}
