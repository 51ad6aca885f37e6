/** The tutorial that begins in the town, and the shorter one that begins with matches. */
export enum GuideType {
  town = 0,
  matches = 1,
}

/** The big step from which on the match that was lost on purpose is played to be won. */
export const REMATCH_STEP: Record<GuideType, number> = { [GuideType.town]: 13, [GuideType.matches]: 7 };

/** The stage id of a scripted match is this plus its number. */
export const SCRIPTED_STAGE_BASE = 100_000;

/** What a club is called until its manager has named it. */
export const DEFAULT_NAME = '街头足球队';

/** What "guide@drop" is asked for the two cooks who join the team. */
export const COOK_DROPS = ['member:3:1:1:1007', 'member:3:1:1:1006'];

/** The check of the main guide whether the level button of the card that is open would raise a level. */
export const CAN_LEVEL_UP = 'canLevelUp';
/** The check of the branch guides whether nobody is on sale yet, in the dialog of sales, which is open. */
export const CAN_LIST_PLAYER = 'canListPlayer';
/** The check of the branch guides whether nobody has the post yet whose players are listed. */
export const CAN_APPOINT = 'canAppoint';
/** The check of the branch guides whether a newcomer would strengthen the line-up in the editor, which is open. */
export const CAN_STRENGTHEN = 'canStrengthen';

/** The last main task of the tutorial. */
export const LAST_GUIDE_TASK = 4002;
