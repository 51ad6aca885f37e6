import { fillStateCard } from '../../common/claim/fillSlots';
import { setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import type { LinkedPacks } from '../../model/records/activities/ActivityRows';
import { TaskState } from '../../names/TaskState';

/** The stars stand on this share of the bar; the rest leads to the prize. */
const STARS_END = 0.82;

/** Fills the strip of the kit's `linkedPacks`. */
export function showLinkedProgress(
  strip: Node,
  { process, maxProcess, grandPrize }: Omit<LinkedPacks, 'packList'>,
): void {
  const prize = strip.find('reward')!;
  const isWon = process === maxProcess;
  for (const [index, star] of strip.find('stars')!.children.entries()) setShown(star.find('light'), index < process);
  strip.find('progress/sprite_slider')!.get(Sprite)!.fillRange = isWon ? 1 : (process / maxProcess) * STARS_END;
  fillStateCard(prize, grandPrize?.[0], isWon ? TaskState.claimed : TaskState.running);
  // A server need not name the prize: the card's own picture then stands for it.
  prize.active = true;
  setShown(prize.find('hasGet'), isWon);
}
