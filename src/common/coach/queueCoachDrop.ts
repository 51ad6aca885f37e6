import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';

/** Presents a coach who has just been won, as soon as it is his turn. */
export const queueCoachDrop = (coach: { name: string; pic: string }): void =>
  void popMgr.Instance.addPopup(popType.dropCoach, popWeight.dropCoach, () =>
    gcore.uiMgr.openUI('prefab_drop_coach', GameModule.CoachCommon, null, coach),
  );
