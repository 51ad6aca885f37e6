import { core } from '../../../core/core';
import { Events } from '../../../names/Events';
import { CityPlayerAnim as Anim } from '../../../names/town';
import { Actions } from '../../../net/Network';
import { Car } from '../Car';
import { type Banner, Banners, runBy } from '../crowd';
import type { Scene, Spot } from '../Scene';

const TRUCK = 0.8;
/** Beside the pitch. */
const PARKED: Spot = [100, -25];

/** A team from the country drives up, and asks for a match. */
export async function StepGuide9(scene: Scene): Promise<void> {
  const { town, user } = scene;
  scene.hold();
  await scene.wait(done => town.cityUI.showChapter(3, 'text01477', done));
  const truck = await Car.bring(scene, 'car2', [-3100, 0], -TRUCK);
  town.delay(() => truck.play('idle3', false), 1.5);
  await truck.drive([-2400, 0], 2);

  void scene.pan(-2400);
  truck.play('idle3');
  await truck.say('text00793');
  await scene.say(user, 'text01478', Anim.jingya);
  await truck.say('text00794');
  await truck.say('text00795');

  await scene.panBack();
  await truck.drive([-1300, 50], 2);
  truck.node.setPosition(...PARKED);
  truck.play('idle3');
  town.cityInterActive.enterbattle?.showFont();
  core.message.dispatchEvent(Events.Event_CityTask_showPointHand);
}

/** After the draw they invite the user to their ground, and drive off. */
export async function StepGuide10(scene: Scene): Promise<void> {
  scene.hold();
  const truck = await Car.bring(scene, 'car2', PARKED, TRUCK);
  truck.play('idle3');
  scene.user.setPos({ x: 150, y: 150 });
  await truck.say('text00796');
  await truck.say('text00797');
  await scene.say(scene.user, 'text01456');
  await truck.say('text00798');
  await truck.drive([-750, -25], 0.5);
  truck.node.destroy();
}

const FANS: [skin: string, banner?: Banner][] = [
  ['laoban'],
  ['mimei'],
  ['qiumi', Banners.small],
  ['jizhe', Banners.wide],
];

/** The street cheers, and brings parcels. */
export async function StepGuide11(scene: Scene): Promise<void> {
  scene.hold();
  const fans = await Promise.all(FANS.map(([skin]) => scene.cast(skin, true)));
  await scene.ask(Actions.GuideChestBox);
  for (const [i, fan] of fans.entries()) runBy(scene, fan, FANS[i][1]);
  await scene.delay(2);
}

/** The user picks up a parcel, unless none is left. */
export async function StepGuide12(scene: Scene): Promise<void> {
  const { town } = scene;
  scene.hold();
  await scene.say(scene.user, 'text01457', Anim.jingya);
  scene.release();
  if (town.cityInterActive.boxView.hasBoxes) await scene.contact('streetBox');
  await scene.delay(0.1);
}
