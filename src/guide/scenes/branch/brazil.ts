import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { CityPlayerAnim as Anim } from '../../../names/town';
import { CityCasualPlayer, CityLayer } from '../../../town/city/CityConst';
import type { CityPlayer } from '../../../town/figure/CityPlayer';
import { Banners, runBy } from '../crowd';
import type { Scene } from '../Scene';
import type { BranchScript } from './BranchScript';
import { withoutBars } from './withoutBars';

const RUNNERS = 10;
const CHINATOWN = [2120, 200] as const;
/** From here the camera has room for the bubbles of all who speak there. */
const CHINATOWN_VIEW = 2090;

/** Old friends look at the new house. */
export const CityChinatownGuide: BranchScript = (scene, coach) =>
  withoutBars(async () => {
    const { user } = scene;
    const arrive = async (skin: string, y: number) => {
      const friend = scene.put(await scene.cast(skin), [1798, y]);
      await scene.walk(friend, [2028, y], 1);
      return friend;
    };
    // After a new login he is not where he has built it.
    if (!scene.town.cityCamera.sees(CHINATOWN[0], 0)) {
      scene.put(user, CHINATOWN, 'left');
      scene.town.cityCamera.focusUser();
    }
    void scene.pan(CHINATOWN_VIEW);
    void scene.walk(coach, [1960, 250], 1).then(() => coach.face(true));
    await scene.say(user, 'text01421');
    const friends = await Promise.all([arrive('folmet', 150), arrive('pirwalt', 190)]);
    await scene.say(friends[0], 'text01422');
    await Promise.all(friends.map(friend => scene.walk(friend, [2220, 297], 1)));
    scene.remove(...friends);

    await scene.say(coach, 'text01423');
    await scene.say(coach, 'text01424');
    await scene.say(user, 'text01425', Anim.cheer_idle);
    await scene.panBack();
    coach.guideFollow();
  });

/** An animation that is played once, for so many seconds. */
async function act(scene: Scene, figure: CityPlayer, anim: string, seconds: number): Promise<void> {
  figure.playAnim(anim);
  await scene.delay(seconds);
  figure.idle();
}

/** The club has won all that there is to win at home. */
export const CityGotoBrazilGuide: BranchScript = (scene, coach) =>
  withoutBars(async () => {
    const { town, user } = scene;
    scene.put(user, [-210, 410], 'left');
    scene.put(coach, [-635, 410]).idle();
    user.cheerTeam.showAllActor(false);
    town.cityCamera.setCameraPos({ x: -215, y: 0 });
    for (let i = 0; i < RUNNERS; i++)
      void scene
        .cast(CityCasualPlayer.getCasualChestBoxPlayer(), true)
        .then(fan => runBy(scene, fan, i % 2 ? Banners.wide : undefined));
    await scene.delay(2);
    scene.pose(user, Anim.cheer);
    user.talk(getText('text01434'));
    await scene.delay(6);
    user.endTalk();
    scene.pose(user);

    await scene.walk(coach, [-385, 410], 1);
    await scene.say(coach, 'text01435');
    for (const line of ['text01436', 'text01437']) await scene.say(user, line);
    await act(scene, coach, Anim.idle_tanqi, 1.2);
    for (const line of ['text01438', 'text01807']) await scene.say(coach, line);
    await scene.say(user, 'text01439', Anim.cheer_idle);
    for (const line of ['text01440', 'text01441']) await scene.say(coach, line);
    scene.pose(user, Anim.syr3);
    for (const line of ['text01442', 'text01443', 'text01444', 'text01445']) await scene.say(user, line);
    scene.pose(user);
    await scene.say(coach, 'text01446');
    await act(scene, user, Anim.cheer, 1.35);
    await scene.say(user, 'text01447');

    await scene.panBack();
    user.cheerTeam.showAllActor(true);
    void gcore.uiMgr.openUI('prefab_gotoBrazil', GameModule.GotoBrazil);
    coach.guideFollow();
  }, [gcore.uiMgr.popupLayer]);

async function voyage(scene: Scene, ship: Node): Promise<void> {
  const { user } = scene;
  const deck = ship.find('node_pos_2');
  const chat = async () => {
    await scene.delay(3);
    scene.pose(user, Anim.cheer);
    for (const line of ['text01448', 'text01449']) {
      user.talk(getText(line), null, null, deck);
      await scene.delay(2);
    }
    core.audioMgr.stopEffect();
    user.endTalk();
    scene.pose(user);
  };
  scene.town.cityCamera.setCameraPos({ x: -3480, y: 0 });
  scene.sound(MusicRes.BrazilShip);
  await Promise.all([scene.pan(-3480), scene.move(ship, [-3940, 936], 8), chat()]);
}

/** The arrival in the second town. */
export const CityGotoBrazilShipGuide: BranchScript = (scene, coach) =>
  withoutBars(async () => {
    const { town, user } = scene;
    const { interlude } = town.main;
    const ship = town.place(await scene.load('city/mid/prefab_city_ship'), 'mid', { x: -4468, y: 936 });
    const board = (figure: CityPlayer, seat: string) => {
      figure.closeCollider();
      figure.node.parent = ship.find(seat)!;
      scene.put(figure, [0, 0]).idle();
    };
    board(coach, 'node_pos_1');
    board(user, 'node_pos_2');
    user.cheerTeam.showAllActor(false);
    await voyage(scene, ship);

    interlude.show();
    interlude.showProgress(false);
    interlude.showTip(getText('text01450'));
    for (const { node } of [user, coach]) node.parent = town.layer(CityLayer.mid_mid);
    scene.put(user, [350, 398], 'left').openCollider();
    scene.put(coach, [225, 398]);
    user.resetDialogParent();
    ship.destroy();
    void scene.delay(1.5).then(() => {
      interlude.showProgress(true);
      interlude.showTip();
      interlude.close();
    });
    await scene.pan(350, 0.5);

    await scene.say(user, 'text01451', Anim.user_yiwen_idle);
    await scene.say(user, 'text01452');
    for (const line of ['text01453', 'text01454']) await scene.say(coach, line);
    await scene.say(user, 'text01455');
    await scene.panBack();
    user.cheerTeam.showAllActor(true);
    coach.guideFollow();
  });
