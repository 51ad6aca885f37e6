/** What is played at a stage of the campaign. */
export enum StageKind {
  attackDrill = 1,
  defenceDrill = 2,
  homeMatch = 3,
  awayMatch = 4,
}

/** What a stage that drops a material lets the player do. */
export enum LineState {
  unreached = 0,
  playable = 1,
  sweepable = 2,
}

export const CHAPTERS = 42;
export const STAGES_A_CHAPTER = 9;
export const STARS_A_STAGE = 3;

/** As attempts left: the stage may be played any number of times. */
export const UNLIMITED = -1;

/** The stars that the large call costs; by this price the screens know it. */
export const LARGE_CALL = 98;

/** The `dropType` of what stages drop for the growth of players. */
export const MATERIAL = 10;

/** The id under which the bag tells of team experience. */
export const TEAM_EXPERIENCE = 10001;

/** An id is the chapter times 100, and the stage's place in it from 1 to 9. */
export const chapterOf = (stageId: number): number => Math.floor(stageId / 100);
export const placeOf = (stageId: number): number => stageId % 100;

export const isMatch = (kind: StageKind): boolean => kind >= StageKind.homeMatch;

/** The word of the goto entry that leads to a stage. */
export const stageEntry = (stageId: number): string => `Army:${chapterOf(stageId)}:${placeOf(stageId)}:${stageId}`;
