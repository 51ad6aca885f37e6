import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import type { ArgsOf } from '../../core/view/Views';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';

type NewCoach = ArgsOf<'coachcommon', 'prefab_drop_coach'>[0];

/** The record of a coach who is a reward says all that presents him. */
export const isCoachReward = (reward: RewardRecord): reward is RewardRecord & NewCoach =>
  reward.dropType === DropTypes.coach;

/** Presents a coach who has just been won, as soon as it is his turn. */
export const queueCoachDrop = (coach: NewCoach): void =>
  void popMgr.Instance.addPopup(popType.dropCoach, popWeight.dropCoach, () =>
    gcore.uiMgr.openUI('prefab_drop_coach', GameModule.CoachCommon, null, coach),
  );
