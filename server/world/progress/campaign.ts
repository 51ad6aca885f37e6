import { nextStage, stageIds, stagesBefore } from '../../../content/catalogue/stages';
import { STARS_A_STAGE } from '../../../src/names/competitions/stages';
import { defineSlice, type Owner } from '../Owner';
import { playerOf } from '../player';

/** A few of the veteran's later stages still lack a star or two. */
const veteranStars = (place: number) => (place < 30 || place % 4 ? STARS_A_STAGE : 1 + (place % 8) / 4);

/** The stars of each stage that has been won, in the campaign's order. */
const campaign = defineSlice('campaign', owner => ({
  stars: Array.from({ length: stagesBefore(playerOf(owner).armyId) }, (_, place) => veteranStars(place)),
}));

export const starsAt = (owner: Owner, stageId: number): number => campaign(owner).stars[stagesBefore(stageId)] ?? 0;

export const allStars = (owner: Owner): number => campaign(owner).stars.reduce((sum, stars) => sum + stars, 0);

export const stagesWon = (owner: Owner): number => campaign(owner).stars.length;

export const isReached = (owner: Owner, stageId: number): boolean => stageId <= playerOf(owner).armyId;

/** Keeps the best result of a stage that has been reached, and opens the next one. Answers the stars that are new. */
export function noteStars(owner: Owner, stageId: number, stars: number): number {
  const gained = Math.max(0, stars - starsAt(owner, stageId));
  const player = playerOf(owner);
  if (gained) campaign(owner).stars[stagesBefore(stageId)] = stars;
  if (gained && stageId === player.armyId) player.armyId = nextStage(stageId) ?? stageId;
  return gained;
}

/** For developers: wins all stages before this one, without their rewards. */
export function skipToStage(owner: Owner, stageId: number): void {
  for (const id of stageIds) if (id < stageId && !starsAt(owner, id)) noteStars(owner, id, STARS_A_STAGE);
}
