import { triggerGuide } from '../../../model/guideEvents';
import { Events } from '../../../names/Events';
import { StructureType } from '../../../names/town';
import type { CityPlayer } from '../../../town/figure/CityPlayer';
import { COACH } from '../../engine/stepParts';
import type { Scene, Spot } from '../Scene';

async function goLeft(scene: Scene, coach: CityPlayer, spots: [coach: Spot, user: Spot], seconds: number) {
  for (const figure of [coach, scene.user]) figure.face(false);
  await Promise.all([scene.walk(coach, spots[0], seconds), scene.walk(scene.user, spots[1], seconds)]);
}

/** The coach has the first stand built. Its guide goes on when the stand's dialog closes. */
export async function GuideType1Kantai(scene: Scene): Promise<void> {
  scene.hold();
  scene.put(scene.user, [0, 100]);
  const coach = scene.put(await scene.npc(COACH), [200, 100], 'left');
  coach.idle();
  // Between the two, or his bubble would be cut off.
  await scene.pan(100, 0.5);
  for (const line of ['text02225', 'text02215']) await scene.say(coach, line);
  scene.town.cityCamera.resume();
  await goLeft(
    scene,
    coach,
    [
      [-1600, 180],
      [-1740, 215],
    ],
    2,
  );
  scene.town.cityBuildingStructure.getBuilding(StructureType.grandStand1)?.upGradeStructure();
  await scene.delay(1.5);
}

/** The coach shows where the meals are fetched. */
export async function GuideType1Hefan(scene: Scene): Promise<void> {
  scene.hold();
  await scene.delay(0.5);
  const coach = await scene.npc(COACH);
  await scene.say(coach, 'text02216');
  await goLeft(
    scene,
    coach,
    [
      [-2400, 180],
      [-2577, 250],
    ],
    1,
  );
  scene.town.cityUI.chaocaiProgress?.getExp();
  await scene.delay(1.2);
  for (const line of ['text02217', 'text02218']) await scene.say(coach, line);
  coach.guideFollow();
  triggerGuide(Events.Event_Guide_Trigger_OutCoffee);
}
