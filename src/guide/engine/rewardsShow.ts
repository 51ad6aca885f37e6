import { gcore } from '../../core/gcore';

/** The window of rewards is on the screen. It tells the guides of nothing itself. */
export const rewardsShow = (): boolean => !!gcore.uiMgr.currScene.dialogLayer?.find('DropReward')?.active;
