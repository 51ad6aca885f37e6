import { saveProgress } from '../../common/guide/saveProgress';
import { core } from '../../core/core';
import { LAST_SCRIPTED_STAGE } from '../../model/PlayerState';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GuideTrigger } from './GuideTrigger';
import { type Tip, TriggerGuides } from './TriggerGuides';

/** Holds a match to explain a moment of it, until the player has had enough of that tip. */
export class TriggerGuideManager {
  private static instance?: TriggerGuideManager;

  static get Instance(): TriggerGuideManager {
    TriggerGuideManager.instance ??= new TriggerGuideManager();
    return TriggerGuideManager.instance;
  }

  /** The tips that may still come, by id. */
  private guideMap = new Map<string, Tip>();
  private trigger?: GuideTrigger;

  init(finished: readonly string[]): void {
    this.clear();
    this.guideMap = new Map(TriggerGuides.map.filter(({ id }) => !finished.includes(id)).map(tip => [tip.id, tip]));
    core.message.on(Events.Event_TriggerGuide, (_event, id: string) => this.handle(id), this);
  }

  clear(): void {
    core.message.offOwner(this);
    this.trigger?.destroy();
    this.trigger = undefined;
  }

  private handle(id: string): void {
    const { message } = core;
    const tip = this.guideMap.get(id);
    if (!tip || User.Instance.armyId <= LAST_SCRIPTED_STAGE) return;
    message.dispatchEvent(Events.Event_TriggerGuide_Excute);
    this.trigger ??= new GuideTrigger();
    this.trigger.show(tip.title, tip.content, isNeverAgain => {
      if (isNeverAgain || tip.okFinish) this.finishTriggerGuide(id);
      message.dispatchEvent(Events.Event_Battle_Resume);
    });
    message.dispatchEvent(Events.Event_Battle_Pause);
  }

  private finishTriggerGuide(id: string): void {
    this.guideMap.delete(id);
    User.Instance.saveTriggerGuide(id);
    saveProgress();
  }
}
