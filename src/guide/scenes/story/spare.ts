import { BattleManager } from '../../../common/battle/BattleManager';
import { guideWidgets } from '../../../common/guide/guideWidgets';
import type { FrameValue } from '../../../common/guide/lightFrame';
import { TipManager } from '../../../common/tips/TipManager';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel } from '../../../core/view/widgets';
import { GameConst as G } from '../../../model/const/GameConst';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { GuideBattle } from '../../../names/match/battle';
import { CityPlayerAnim as Anim } from '../../../names/town';
import { Actions } from '../../../net/Network';
import { CityLayer } from '../../../town/city/CityConst';
import { needsName } from '../../engine/needsName';
import { COACH, vec } from '../../engine/stepParts';
import { WINDOW } from '../../paths';
import { Car } from '../Car';
import { type Banner, Banners, runBy } from '../crowd';
import { find, orPatience, press, shown } from '../highlights';
import type { Scene, Spot } from '../Scene';
import { BaseCityGuide } from './BaseCityGuide';

// Other tellings of some scenes. The present story uses none of them: a number in `townScripts` puts one into it.

const PARKED: Spot = [100, -25];
const TRUCK = 0.8;
const PARTY_SECONDS = 7.5;
/** Who runs by with a banner, and who goes back to work after it. */
const PARTY: [skin: string, banner?: Banner, works?: boolean][] = [
  ['korvel'],
  ['nubrik'],
  ['sevtan'],
  ['folmet', Banners.small, true],
  ['pirwalt', undefined, true],
  ['hesmar', Banners.wide],
];

/** A team from the country comes for a match, and invites the user to its own ground after that. */
export class GuideStep15 extends BaseCityGuide {
  private truck?: Car;
  private hasBegun = false;

  override handleTrigger(name: string): void {
    if (this.hasBegun || !name.includes('enterbattle')) return;
    this.hasBegun = true;
    this.rootView.cityInterActive.enterbattle?.hideFont();
    BattleManager.Instance.createBattle();
  }

  protected override excute(): Promise<void> {
    return User.Instance.armyId === GuideBattle.countrySide ? this.unload() : this.arrive();
  }

  protected override async endGuide(): Promise<void> {
    const { scene } = this;
    const truck = this.truck!;
    while (BattleManager.Instance.battle) await scene.delay(0.1);
    scene.hold();
    scene.put(scene.user, [150, 250]);
    truck.resize(TRUCK);
    for (const line of ['text00796', 'text00797']) await truck.say(line);
    await scene.say(scene.user, 'spare.dare');
    await truck.say('text00798');
    await truck.drive([-2000, 50], 2);
    truck.node.destroy();

    await scene.ask(Actions.GuideChestBox);
    for (const [skin, banner, works] of PARTY) {
      const mate = await scene.npc(skin);
      runBy(scene, mate, banner, () => works && mate.playAnim(Anim.work_idle, true));
    }
    await scene.delay(PARTY_SECONDS);
    User.Instance.downTask('army', '1');
  }

  /** The team is there already, and has brought parcels. */
  private async unload(): Promise<void> {
    const { scene } = this;
    const truck = await Car.bring(scene, 'car2', PARKED, -TRUCK);
    truck.play('ren_idle3');
    this.showSign();
    await scene.delay(3);
    await scene.ask(Actions.GuideChestBox);
    await scene.delay(2);
    User.Instance.downTask('army', '1');
  }

  private async arrive(): Promise<void> {
    const { scene, rootView } = this;
    const { user } = scene;
    scene.hold();
    await scene.wait(done => rootView.cityUI.showChapter(3, 'text01477', done));
    const hesmar = await scene.npc('hesmar');
    rootView.delay(() => void scene.walk(hesmar, [-2050, 200], 0.5), 1.5);
    const truck = await Car.bring(scene, 'car2', [-3100, 0], -TRUCK);
    this.truck = truck;
    rootView.delay(() => truck.play('idle3', false), 1.5);
    await truck.drive([-2400, 0], 2);
    await truck.say('text00793');
    await scene.say(user, 'text01478', Anim.jingya);
    for (const line of ['text00794', 'text00795']) await truck.say(line);

    rootView.joystick.resume();
    await truck.drive([-1300, 50], 2);
    truck.node.setPosition(...PARKED);
    truck.play('idle3');
    core.message.once(Events.Event_Battle_End, () => this.play(() => this.endGuide()), rootView);
    this.showSign();
  }

  private showSign(): void {
    this.rootView.cityInterActive.enterbattle?.showFont();
  }
}

async function explain(scene: Scene, textKey: string, first: string, second?: string): Promise<void> {
  const { light } = guideWidgets;
  const target = await shown(scene, first);
  if (!target) return;
  const speech = [getText(textKey), 'user', vec(0, 250)] as const;
  await scene.wait<unknown>(done =>
    second ? light.show5(target, find(second), ...speech, done) : light.show3(target, ...speech, done),
  );
}

const DETAIL = `${WINDOW}/prefab_missionDetail`;
const PITCH: [size: FrameValue, offset: FrameValue] = [vec(675, 555), vec(0, -180)];

/** The club gets its name, and the user finds his own way through the first stage. */
export class GuideStep24 extends BaseCityGuide {
  protected override async excute(): Promise<void> {
    const { scene, rootView } = this;
    if (needsName()) {
      rootView.closeFullScreenMask();
      await scene.wait(done => TipManager.Instance.showRename(done, true));
    }
    rootView.joystick.resume();
    scene.hold();
    await scene.say(scene.user, 'spare.gone');
    gcore.uiMgr.topNav?.unlockFuben();
    await scene.say(scene.user, 'spare.train');
    rootView.closeFullScreenMask();
    await this.pressFor(G.Guide_UI_TopNav_Fuben, Events.Event_EenterMission);
    await this.pressFor(G.Guide_UI_TopNav_missionDetail1, Events.Event_EenterMissionDetail);
    await explain(scene, 'spare.goal', `${DETAIL}/top/tag`, `${DETAIL}/top/label_require`);
    await explain(scene, 'spare.cost', `${DETAIL}/bottom/label_cost`, `${DETAIL}/bottom/costHp`);
    await this.pressFor(`${DETAIL}/bottom/btnGroup/btn_league`, Events.Event_EenterEmbattle);
    guideWidgets.light.showLight(await shown(scene, G.Guide_UI_EmBattle_Mid), ...PITCH);
    await explain(scene, 'spare.lineup', G.Guide_UI_EmBattle_Mid);
    await press(scene, find(G.Guide_UI_EmBattle_btnStart));
    scene.release();
    await scene.event(Events.Event_ExitGetMissionDetailReward);
    await this.endGuide();
  }

  /** The report fetches the tasks anew. */
  protected override async endGuide(): Promise<void> {
    User.Instance.downTask('power_army:101', '1');
  }

  private async pressFor(path: string, event: Parameters<Scene['event']>[0]): Promise<void> {
    const opened = this.scene.event(event);
    await press(this.scene, await shown(this.scene, path));
    await orPatience(this.scene, opened);
  }
}

/** The coach walks off, and calls a last word back. */
export async function coachLeaves(scene: Scene): Promise<void> {
  scene.hold();
  const coach = await scene.npc(COACH);
  await scene.walk(coach, [700, 100], 1);
  scene.remove(coach);
  const call = await scene.prop('city/prefab_city_common_dialog2', [150, 200]);
  call.parent = scene.town.layer(CityLayer.mid_front);
  setLabel(call.find('label_content'), getText('text00803'));
  await scene.tap();
  call.destroy();
}
