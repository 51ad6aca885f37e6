import { CHAPTERS, chapterOf, placeOf, STAGES_A_CHAPTER, StageKind } from '../../src/names/competitions/stages';

/** The campaign in its order. */
export const stageIds: readonly number[] = Array.from(
  { length: CHAPTERS * STAGES_A_CHAPTER },
  (_, i) => (Math.floor(i / STAGES_A_CHAPTER) + 1) * 100 + (i % STAGES_A_CHAPTER) + 1,
);

export const stagesOf = (chapter: number): number[] => stageIds.filter(id => chapterOf(id) === chapter);

const { attackDrill, defenceDrill, homeMatch, awayMatch } = StageKind;
const KINDS = [
  attackDrill,
  defenceDrill,
  homeMatch,
  attackDrill,
  defenceDrill,
  homeMatch,
  attackDrill,
  defenceDrill,
  awayMatch,
];

/** The same in every chapter: two drills, then a match. */
export const stageKind = (stageId: number): StageKind => KINDS[placeOf(stageId) - 1];

/** "3-5" for 305. */
export const stageLabel = (stageId: number): string => `${chapterOf(stageId)}-${placeOf(stageId)}`;

/** How many stages come before this one. */
export const stagesBefore = (stageId: number): number =>
  Math.max(0, (chapterOf(stageId) - 1) * STAGES_A_CHAPTER + placeOf(stageId) - 1);

/** Nothing after the last one. */
export const nextStage = (stageId: number): number | undefined => stageIds.find(id => id > stageId);

/** From this chapter on, the last stage is so much stronger than those around it. */
const WALL = { from: 3, factor: 1.1 };

/** Battle points of a stage's team. A new club has about 5,000, one that has everything about 450,000. */
export function stageStrength(stageId: number): number {
  const isWall = stageKind(stageId) === awayMatch && chapterOf(stageId) >= WALL.from;
  return Math.round((3200 + 286 * stagesBefore(stageId) ** 1.24) * (isWall ? WALL.factor : 1));
}

/** The team level that players usually have when they get there. */
export const stageLevel = (stageId: number): number => Math.round(1 + 0.72 * stagesBefore(stageId) ** 0.9);

/** What the breaks of players take. Matches drop these in turn, drills may drop the others. */
const BREAK_MATERIALS = ['item_boots', 'item_board', 'item_bandage', 'item_glove'];
const DRILL_MATERIALS = ['item_playbook', 'item_polish', 'item_thread', 'item_video', 'item_license'];
/** The later breaks take these. From these chapters on the last stages drop them: the rarest in every other one. */
const BADGE = 'item_star';
export const RAREST_MATERIAL = 'item_cup';
const LATER_FROM = { badge: 5, rarest: 14 };

/** The picture key of the material that a stage drops. */
export function stageMaterial(stageId: number): string {
  const matches = Math.floor(stagesBefore(stageId) / 3);
  const chapter = chapterOf(stageId);
  if (stageKind(stageId) === awayMatch && chapter >= LATER_FROM.badge)
    return chapter >= LATER_FROM.rarest && chapter % 2 === 0 ? RAREST_MATERIAL : BADGE;
  if (stageKind(stageId) >= homeMatch) return BREAK_MATERIALS[matches % BREAK_MATERIALS.length];
  return DRILL_MATERIALS[(stagesBefore(stageId) - matches) % DRILL_MATERIALS.length];
}

const byMaterial = new Map(
  [...new Set(stageIds.map(stageMaterial))].map(pic => [pic, stageIds.filter(id => stageMaterial(id) === pic)]),
);

/** In the campaign's order. */
export const stagesDropping = (pic: string): readonly number[] => byMaterial.get(pic) ?? [];
