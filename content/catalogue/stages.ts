export const CHAPTERS = 42;
export const STAGES_A_CHAPTER = 9;

/** The campaign in its order. An id is the chapter times 100, and 1 to 9. */
export const stageIds: readonly number[] = Array.from(
  { length: CHAPTERS * STAGES_A_CHAPTER },
  (_, i) => (Math.floor(i / STAGES_A_CHAPTER) + 1) * 100 + (i % STAGES_A_CHAPTER) + 1,
);

export const chapterOf = (stageId: number): number => Math.floor(stageId / 100);

/** "3-5" for 305. */
export const stageLabel = (stageId: number): string => `${chapterOf(stageId)}-${stageId % 100}`;

/** How many stages come before this one. */
export const stagesBefore = (stageId: number): number =>
  Math.max(0, (chapterOf(stageId) - 1) * STAGES_A_CHAPTER + (stageId % 100) - 1);

/** Nothing after the last one. */
export const nextStage = (stageId: number): number | undefined => stageIds.find(id => id > stageId);

/** Battle points of a stage's team. A new club has about 5,000, one that has everything about 450,000. */
export const stageStrength = (stageId: number): number => Math.round(3200 + 286 * stagesBefore(stageId) ** 1.24);
