import { COACH, COACH_GAP } from '../engine/stepParts';
import type { Scene } from './Scene';

/** The coach steps to the user's side for a word: from before him, his bubble would hide the user's head. */
export async function coachBeside(scene: Scene, wantedSide?: -1 | 1): Promise<void> {
  const { user } = scene;
  const coach = await scene.npc(COACH);
  const side = wantedSide ?? (coach.node.x < user.node.x ? -1 : 1);
  await scene.walk(coach, [user.node.x + side * COACH_GAP, user.node.y], 0.25);
  coach.face(side < 0);
  user.face(side > 0);
}
