import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import type { CityView } from '../../town/city/CityView';
import type { TownStep } from '../../town/townSlots';
import { Scene, type Script } from './Scene';

/** A script as the town runs it. With a number, its end is reported to the main guide. */
export const townStep = (script: Script, reportAs?: number): (new () => TownStep) =>
  class implements TownStep {
    private scene?: Scene;

    init(town: CityView): void {
      this.scene = new Scene(town);
      void this.scene.play(script, () => {
        if (town.stepGuide === this) town.stepGuide = undefined;
        if (reportAs) finishGuideAction(GameConst.Guide_Func_Execute_StepGuide_Finish, reportAs);
      });
    }

    handleTrigger(name: string): void {
      this.scene?.handleTrigger(name);
    }
  };
