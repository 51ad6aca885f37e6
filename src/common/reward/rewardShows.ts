import type { BaseView } from '../../core/view/BaseView';

/** The views that show what the player has just got. No guide leads him away from them. */
export const rewardShows = new Set<BaseView>();
