import type { ChapterRecord } from '../../../model/records/competitions/campaign';
import { isUnlocked } from './stageNode';

/** By main task: the chapter in which it is done, and the places at which the hand helps on the way. */
const HANDS: Record<number, { chapter: number; places: number[] }> = {
  4008: { chapter: 1, places: [4, 6] },
  4011: { chapter: 1, places: [7, 8, 9] },
  4015: { chapter: 2, places: [1] },
};

/** The place of the stage that a main task has its hand point at: one of its own, when that is the next to be won. */
export function placeOfTaskHand(taskId: number, { id, armyList }: ChapterRecord): number | undefined {
  const hands = HANDS[taskId];
  if (hands?.chapter !== id) return undefined;
  return hands.places.find(place => {
    const [stage, next] = [armyList[place - 1], armyList[place]];
    return isUnlocked(stage) && (next ? !isUnlocked(next) : !stage.star);
  });
}
