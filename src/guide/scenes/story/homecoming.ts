import { ActivityManager } from '../../../common/activity/ActivityManager';
import { TipManager } from '../../../common/tips/TipManager';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { popMgr } from '../../../core/view/popup/popMgr';
import { setLabel } from '../../../core/view/widgets';
import type { Picture } from '../../../engine/assets/Picture';
import { ActivityId } from '../../../names/activities/ActivityId';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { popType, popWeight } from '../../../names/screens/popups';
import { CityPlayerAnim as Anim } from '../../../names/town';
import { UI } from '../../../names/UI';
import { Actions } from '../../../net/Network';
import { CityLayer } from '../../../town/city/CityConst';
import type { CityPlayer } from '../../../town/figure/CityPlayer';
import { needsName } from '../../engine/needsName';
import { COACH } from '../../engine/stepParts';
import { DIALOG, NOTIFY, POPUP } from '../../paths';
import { Car } from '../Car';
import { type Banner, Banners, wave } from '../crowd';
import { shown } from '../highlights';
import type { Scene, Spot } from '../Scene';

/** Where each celebrates, and how: with a banner, or by an animation. The cooks stay at work, so theirs are doubles. */
const PARTY: [skin: string, at: Spot, cheer: Banner | string, isDouble?: boolean][] = [
  ['voridudi', [-505, 418], Anim.huanhu_move],
  ['hesmar', [-422, 353], Anim.huanhu_move],
  ['nubrik', [-541, 322], Anim.lapao_move],
  ['sevtan', [-450, 270], Banners.small],
  ['pirwalt', [-312, 327], Banners.wide, true],
  ['folmet', [-219, 370], Anim.huanhu_move, true],
];
const RUN_UP = 500;

/** They stay until another scene sends them home. */
async function celebrate(scene: Scene): Promise<void> {
  const join = async ([skin, [x, y], cheer, isDouble]: (typeof PARTY)[number]): Promise<CityPlayer> => {
    const mate = scene.put(await scene.cast(skin, isDouble), [x - RUN_UP, y]);
    void scene
      .walk(mate, [x, y], 1)
      .then(() => (typeof cheer === 'string' ? mate.playAnim(cheer, true) : wave(mate, cheer)));
    return mate;
  };
  const team = await Promise.all(PARTY.map(join));
  core.message.once(Events.Event_StepGuide17_DestroyNpc, () => scene.remove(...team), scene.town);
}

/** Until the window at the path is there, however long it loads, nobody leaves the town. */
async function cover(scene: Scene, path: string, open: () => Promise<void>): Promise<void> {
  scene.hold();
  const closed = open();
  await shown(scene, path);
  scene.release();
  await closed;
}

async function offerFirstCharge(scene: Scene): Promise<void> {
  const activities = ActivityManager.Instance;
  if (!activities.getActivity(ActivityId.FirstCharge)) return;
  const open = () => gcore.uiMgr.openUI(UI.activity_firstcharge, GameModule.Activity_FirstCharge, null, 'dialog');
  await cover(scene, `${DIALOG}/${UI.activity_firstcharge}`, () => {
    activities.getInfo(() =>
      popMgr.Instance.addPopup(popType.ActivityFirstCharge, popWeight.ActivityFirstCharge, open),
    );
    return scene.event(Events.Event_Activity_FirstCharge_Close);
  });
}

/** The team is back as the winner, and a scout leaves a gift. */
export async function StepGuide17(scene: Scene): Promise<void> {
  const { town, user } = scene;
  scene.hold();
  scene.put(user, [-228, 107], 'left').show();
  town.cityCamera.focusUser();
  await celebrate(scene);
  scene.put(await scene.cast(COACH), [-100, 100], 'left').idle();
  const scout = scene.put(await scene.cast('bsgastow'), [-850, 90]);
  void scene.walk(scout, [-350, 90], 1);

  const chant = await scene.prop('city/prefab_city_common_dialog', [-360, 590]);
  chant.parent = town.layer(CityLayer.mid_front);
  setLabel(chant.find('label_content'), getText('text00802'));
  await scene.tap();
  chant.destroy();
  await scene.say(scout, 'text01462');
  await scene.say(scout, 'text01463');
  const gift = await scene.ask(Actions.GetguideExploreReward);
  town.closeFullScreenMask();
  await scene.wait(done => gcore.uiMgr.showDropReward(gift?.reward, done));

  await scene.say(scout, 'story.farewell');
  const taxi = await Car.bring(scene, 'car', [600, 20], 0.65);
  await taxi.drive([-500, 20], 2);
  taxi.play('idle2', false);
  scene.remove(scout);
  await scene.delay(0.5);
  await taxi.drive([-1100, 20], 2);
  taxi.node.destroy();
  await offerFirstCharge(scene);
  town.cityInterActive.hideEnterBattle();
}

/** A club that has no name yet gets one. */
export async function StepGuide18(scene: Scene): Promise<void> {
  if (!needsName()) return;
  await cover(scene, `${POPUP}/prefab_rename`, () => scene.wait(done => TipManager.Instance.showRename(done, true)));
}

/** The window of the league's opening goes to its button. */
export async function StepGuide19(scene: Scene): Promise<void> {
  scene.hold();
  await scene.delay(1);
  core.message.dispatchEvent(Events.Event_LeagueOpen_Close_Manual);
  core.message.dispatchEvent(Events.Event_TopAround_activeLeagueOpen);
}

/** The coach hands over his plan. */
export async function StepGuide20(scene: Scene): Promise<void> {
  const path = 'textures/city/guide/sprite_city_guide_jihuashu/spriteFrame';
  await cover(scene, `${NOTIFY}/prefab_show_openfunc`, async () => {
    const plan = await scene.wait<Picture>(done => scene.town.loadSpriteFrame(path, GameModule.Main, done));
    await scene.wait(done => TipManager.Instance.showOpenfunc(plan, getText('text01464'), done));
  });
}

/** The party is over. */
export function StepGuide21(): void {
  core.message.dispatchEvent(Events.Event_StepGuide17_DestroyNpc);
}

/** The coach stops following. */
export async function StepGuide22(scene: Scene): Promise<void> {
  const coach = await scene.npc(COACH);
  coach.face(false);
  coach.idle();
}
