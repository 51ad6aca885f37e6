import type { PlayerFigure } from '../PlayerFigure';
import { BaseState } from './BaseState';

interface Step {
  name: string;
  /** Its length in seconds. */
  cd: number;
}

function parse(script: string): Step[] {
  return script.split('|').map(step => {
    const [name = '', seconds] = step.split('=');
    const cd = Number(seconds);
    if (Number.isNaN(cd)) throw new Error(`The step "${step}" of "${script}" has no length.`);
    return { name, cd };
  });
}

/** Runs a script such as "sleep=0.35|shoot=0|sleep=0.5". What a step has left over is not carried into the next. */
export abstract class ScriptState extends BaseState<PlayerFigure> {
  private stepList: Step[] = [];
  private currStep?: Step;
  private currTime = 0;

  /** May give the player another order, which ends the script. */
  protected abstract onStep(name: string): void;
  protected abstract onEnd(): void;

  protected run(script: string): void {
    this.isDone = false;
    this.stepList = parse(script);
    this.nextStep();
  }

  override update(dt: number): void {
    if (!this.currStep) return;
    this.currTime += dt;
    if (this.currTime >= this.currStep.cd) this.nextStep();
  }

  private nextStep(): void {
    this.currStep = this.stepList.shift();
    this.currTime = 0;
    if (this.currStep) this.onStep(this.currStep.name);
    else this.onEnd();
  }
}
