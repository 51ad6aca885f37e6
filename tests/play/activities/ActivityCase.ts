import type { Account } from '../../../server/world/Account';
import type { ActivityId } from '../../../src/names/activities/ActivityId';
import type { ActionRecord } from '../../../src/net/actions/ActionRecord';
import type { Move } from '../harness/moves';
import { closeAllRewards } from '../harness/windows';

/** How one activity is played from its start to its end. The veteran plays it, and no other activity runs. */
export interface ActivityCase {
  id: ActivityId;
  /** Others that its button needs. */
  with?: ActivityId[];
  /** From the town to its window. What is tapped last must be gone when the activity has ended. */
  way: Move[];
  /** The name of its window's root. */
  window: string;
  /** What the player has done meanwhile, as a rule `count(account, …)`. */
  progress?(account: Account): void;
  /** Whether it has a red dot before the claim, and none after it. */
  hasDot: boolean;
  /**
   * Claims or buys; nothing where the window does it by itself. Pay points are not offered. Whoever plays it waits for
   * the last rewards, and closes them.
   */
  take: Move[];
  /** It only tells of something. */
  givesNothing?: boolean;
  /** Its moves leave no window of rewards open. */
  showsRewardsItself?: boolean;
  /** A path below the window, and what stands there afterwards. */
  afterwards: [path: string, text: string | RegExp] | 'closes';
  /** Its window is that of something else, whose button stays when it ends. */
  outlasts?: boolean;
  /** The same once more, which must be refused: a claim's param, or an action with its values. */
  again: string | number | [ActionRecord, ...(string | number)[]];
}

/** The path of a button of the town's HUD. */
export const hud = (path: string): string => `prefab_toparound/${path}`;

/** Through the list of activities. It has its button only `with` one of the everyday activities. */
export const byList = (id: ActivityId): Move[] => [
  hud('left_top/btn_list/btn_activitylist'),
  `prefab_activity_list/window/tableview/view/content/banner${id}`,
];

/** The banner of a festival's list, once its button has been tapped. */
export const festivalBanner = (id: ActivityId): string =>
  `prefab_activity_common_list/window/tableview/view/content/banner${id}`;

/** For a window that no button leads to. */
export const opening =
  (path: string, module: string, ...args: unknown[]): Move =>
  game =>
    game.open(path, module, ...args);

/** The first of the HUD's places that activities share. */
export const FIRST_SLOT = hud('left_top/btn_list_horizontal/btn_activity1');

/** Waits for the rewards of the move before, and closes them. */
export const rewards: Move = async game => {
  await game.waitFor('DropReward');
  await closeAllRewards(game);
};
