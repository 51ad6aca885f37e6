import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';

const LOOK_EVERY = 0.1;
const MOST_LOOKS = 20;

/** The news of a rise may come a moment after what has caused it. `onEnd` gets nothing when none has come. */
export function lookForRise<T>(main: BaseView, find: () => T | undefined, onEnd: (rise?: T) => void): void {
  const look = (left: number) =>
    main.delayTask(() => {
      const rise = find();
      if (rise || left <= 1) onEnd(rise);
      else look(left - 1);
    }, LOOK_EVERY);
  look(MOST_LOOKS);
}

/** No rise up to now is shown any more. */
export function forgetRises(): void {
  Object.assign(User.Instance, {
    lvUpdateInfo: undefined,
    SinbattleUpdateInfo: undefined,
    battleUpdateInfo: undefined,
  });
}

/** Shows the latest rise of strength, of one player or of the team, if there is one. */
export function showPowerRise(main: BaseView, isSingle: boolean, onEnd: () => void): void {
  const find = () => {
    const rise = isSingle ? User.Instance.SinbattleUpdateInfo : User.Instance.battleUpdateInfo;
    return rise && rise.addBattle > 0 ? rise : undefined;
  };
  lookForRise(main, find, rise => {
    if (!rise) return onEnd();
    forgetRises();
    void gcore.uiMgr.openUI(
      'prefab_teamBattleUp_popWindow',
      GameModule.Common,
      null,
      rise.oldBattle,
      rise.addBattle,
      onEnd,
    );
  });
}
