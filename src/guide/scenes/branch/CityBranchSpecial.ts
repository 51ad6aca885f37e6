import { core } from '../../../core/core';
import { triggerGuide } from '../../../model/guideEvents';
import { Events } from '../../../names/Events';
import type { CityView } from '../../../town/city/CityView';
import { COACH } from '../../engine/stepParts';
import { Scene } from '../Scene';
import type { BranchScript } from './BranchScript';
import { CityChinatownGuide, CityGotoBrazilGuide, CityGotoBrazilShipGuide } from './brazil';
import { CityFHLXGuide, CityXianshiGuide, coachBranch } from './news';

/** By the name under which a guide asks for it: the script, and the event that tells of its end. */
const scenes = new Map<string, [script: BranchScript, endEvent: string]>([
  ['coach', [coachBranch, Events.Event_Guide_Trigger_Coach_1]],
  ['chinatown', [CityChinatownGuide, Events.Event_Guide_Trigger_Chinatown_finish]],
  ['fhlx', [CityFHLXGuide, Events.Event_Guide_Trigger_FHLX_finish]],
  ['gotoBrazil', [CityGotoBrazilGuide, Events.Event_Guide_Trigger_GotoBrazil_finish]],
  ['gotoBrazilShip', [CityGotoBrazilShipGuide, Events.Event_Guide_Trigger_GotoBrazilShip_finish]],
  ['xianshi', [CityXianshiGuide, Events.Event_Guide_Trigger_OutCoffee]],
]);

/** Plays the scenes that branch guides ask for. */
export class CityBranchSpecial {
  constructor(private readonly town: CityView) {
    core.message.on(Events.Event_Guide_City_Script, this.handleGuide, this);
  }

  destroy(): void {
    core.message.offOwner(this);
  }

  /** The coach has a part in all of them: he is brought in if he is not there. */
  private handleGuide(_event: string, name: string): void {
    const [script, endEvent] = scenes.get(name) ?? [];
    if (!script || !endEvent) return;
    const play = async (scene: Scene) => {
      scene.hold();
      await script(scene, this.town.getNpc(COACH) ?? (await scene.cast(COACH)));
    };
    void new Scene(this.town).play(play, () => triggerGuide(endEvent));
  }
}
