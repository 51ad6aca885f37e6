import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';

/** How a wait is shown. All times are in seconds since its first entry came. */
export interface WaitingTraits<T> {
  /** Nothing can be seen until then. */
  silence: number;
  /** From then on the player may give up waiting. */
  patience: number;
  /** Keys of the texts that follow each other in "bg/lab_content". */
  texts: readonly string[];
  /** The nodes that let the player give up. */
  exits: readonly string[];
  onWaiting?(entries: readonly T[]): void;
  onPatienceEnd(entries: readonly T[]): void;
}

enum State {
  silent = 1,
  waiting,
  retry,
}

const TEXT_SECONDS = 0.5;

/**
 * Lets a view show, as long as anything is under way, first nothing, then a changing text and at last a way out. The time
 * counts from the first entry, whatever joins it; it ends when no entry is left.
 */
export class Waiting<T> {
  entries: T[] = [];
  /** Seconds of the game. */
  timeCost = 0;
  private state = State.silent;
  private taskId = 0;
  private animCount = 0;
  private animCd = 0;

  constructor(
    private readonly node: Node,
    private readonly traits: WaitingTraits<T>,
  ) {}

  add(entry: T): void {
    this.entries.push(entry);
    if (this.taskId) return;
    this.taskId = core.scheduler.frameTask(this.step, this);
    this.node.active = true;
  }

  /** The first that matches. */
  remove(matches: (entry: T) => boolean): void {
    const at = this.entries.findIndex(matches);
    if (at >= 0) this.entries.splice(at, 1);
  }

  /** Ends the wait and gives back what it was for. */
  reset(): T[] {
    const { entries } = this;
    this.stop();
    this.show(['bg', ...this.traits.exits], false);
    this.node.active = false;
    this.entries = [];
    this.state = State.silent;
    this.timeCost = 0;
    return entries;
  }

  stop(): void {
    core.scheduler.removeTask(this.taskId);
    this.taskId = 0;
  }

  private step(dt: number): void {
    const { silence, patience } = this.traits;
    this.timeCost += dt;
    // Before the texts: what is told here may end this wait and begin another.
    if (this.state === State.silent && this.timeCost > silence) this.beginWaiting();
    else if (this.state === State.waiting && this.timeCost > patience) this.endPatience();
    if (this.state !== State.silent) this.changeText(dt);
  }

  private beginWaiting(): void {
    this.state = State.waiting;
    this.animCount = 0;
    this.animCd = TEXT_SECONDS;
    this.show(['bg'], true);
    this.traits.onWaiting?.([...this.entries]);
  }

  private endPatience(): void {
    this.state = State.retry;
    this.show(this.traits.exits, true);
    this.traits.onPatienceEnd([...this.entries]);
  }

  private changeText(dt: number): void {
    this.animCd -= dt;
    if (this.animCd > 0) return;
    const { texts } = this.traits;
    setLabel(this.node.find('bg/lab_content'), getText(texts[this.animCount % texts.length]!));
    this.animCount++;
    this.animCd = TEXT_SECONDS;
  }

  private show(parts: readonly string[], isShown: boolean): void {
    for (const path of parts) {
      const part = this.node.find(path);
      if (part) part.active = isShown;
    }
  }
}
