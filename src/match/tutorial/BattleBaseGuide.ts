import { guideWidgets } from '../../common/guide/guideWidgets';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { MaybeNode } from '../../core/view/widgets';
import type { PointData } from '../../engine/pixi';
import { User } from '../../model/User';
import type { BattleStep } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';
import type { GuideScript } from '../BattleGuide';

/** Runs once, when the match asks at this step of this round. At the end of an attack the round is already the next one. */
interface BattleGuideHook {
  step: BattleStep;
  round: number;
  guideFunc: () => unknown;
}

export const COACH = 'brolund';
/** Where dialogs stand: below the pitch's middle, or above the choice panel. */
export const LOW = { x: 0, y: -262 };
export const MIDDLE = { x: 0, y: 0 };
export const OPTION_FRAME = { x: 270, y: 140, z: 0 };
const INFO_FRAME = { size: { x: 735, y: 120, z: 0 }, offset: { x: 220, y: 0, z: 0 } };
const LOOK_EVERY = 0.05;

/** The script of a tutorial match. Whatever it waits for, it goes on only while the match is there. */
export abstract class BattleBaseGuide implements GuideScript {
  private guideMap: BattleGuideHook[] = [];

  constructor(protected readonly battle: BattleEngine) {
    this.onInit();
  }

  /** A hook that is armed meanwhile waits for the next time. */
  handleStep(step: BattleStep): boolean {
    const { blackBoard } = this.battle;
    const due = this.guideMap.filter(hook => hook.step === step && hook.round === blackBoard.currRound);
    this.guideMap = this.guideMap.filter(hook => !due.includes(hook));
    for (const { round, guideFunc } of due) {
      blackBoard.inGuide = true;
      guideFunc();
      gcore.statMgr?.report('MainGuide', `battle_${User.Instance.armyId}_step${step}_round${round}`);
    }
    return due.length > 0;
  }

  /** Arms the hooks. */
  protected abstract onInit(): void;

  protected setGuide(step: BattleStep, round: number, guideFunc: () => unknown): void {
    this.guideMap.push({ step, round, guideFunc });
  }

  /** Gives the step back to the match, and moves on to the next one unless a choice does that. */
  protected finishCurrStep(advance: boolean): void {
    const { blackBoard, pushHandler, turnManager } = this.battle;
    blackBoard.inGuide = false;
    pushHandler.removeReportTask('战斗引导完成当前步骤');
    if (advance) turnManager.currTurn?.nextStep();
  }

  /** Until `start` has called back. */
  protected wait(start: (done: () => void) => unknown): Promise<void> {
    return new Promise(resolve => void start(() => this.battle.isValid && resolve()));
  }

  /** In real time: it runs on in a pause. */
  protected delay(seconds: number): Promise<void> {
    return this.wait(done => core.scheduler.delayTask(done, seconds));
  }

  protected say(textKey: string, head = COACH, dimming = 0): Promise<void> {
    return this.wait(done => guideWidgets.dialog.show(getText(textKey), head, LOW, done, dimming));
  }

  /** A line at which the match stands still. */
  protected async interject(textKey: string, head?: string): Promise<void> {
    await this.say(textKey, head);
    this.finishCurrStep(true);
  }

  /** Nothing can be chosen until the panel stands in its place. */
  protected async panelOpens(): Promise<void> {
    guideWidgets.mask.show();
    do await this.delay(LOOK_EVERY);
    while (!this.battle.blackBoard.qteOpenFinish);
  }

  protected part(name: 'left' | 'mid' | 'right' | 'attackInfo' | 'keepInfo'): MaybeNode {
    return this.battle.view.qteSkill.ui?.find(name);
  }

  /** Points at an option, with a word about it or without, until it is chosen. */
  protected async recommend(option: 'left' | 'mid' | 'right', textKey?: string, at: PointData = LOW, head = COACH) {
    const { light, mask } = guideWidgets;
    const target = this.part(option);
    if (option !== 'mid') light.showLight(target, OPTION_FRAME);
    const chosen = this.wait(done =>
      textKey ? light.show4(target, getText(textKey), head, at, done) : light.show(target, done),
    );
    await this.delay(LOOK_EVERY);
    mask.close();
    if (target) await chosen;
    this.finishCurrStep(false);
  }

  /** Points at the figures of shooter and keeper, until a tap. */
  protected compare(textKey: string, at: PointData = LOW): Promise<void> {
    const { light } = guideWidgets;
    const [shooter, keeper] = [this.part('attackInfo'), this.part('keepInfo')];
    light.showLight(shooter, INFO_FRAME.size, INFO_FRAME.offset);
    return this.wait(done => light.show5(shooter, keeper, getText(textKey), COACH, at, done));
  }
}
