import { getText } from '../../../core/text/LanguageMgr';
import { RandomUtil } from '../../../core/util/RandomUtil';
import type { ScenePlayer } from '../scene/ScenePlayer';
import type { Loalunsi } from './Loalunsi';
import type { Performer } from './records';
import type { StageField } from './StageField';

/** Beside the stage, out of sight. */
export const WINGS = { x: 600, y: -250 };

/** One step of the show while it lasts. What it has started ends with it. */
export class StepRun {
  private readonly endings: (() => void)[] = [];
  private isOver = false;

  constructor(readonly show: Loalunsi) {}

  get field(): StageField {
    return this.show.field;
  }

  after(seconds: number, act: () => void): void {
    if (this.isOver) return;
    const task = this.field.delay(act, seconds);
    this.onEnd(() => this.field.cancel(task));
  }

  onEnd(act: () => void): void {
    this.endings.push(act);
  }

  /** The host says one of the lines; with `every`, again and again. */
  talk(lines: readonly string[], seconds: number, every?: number): void {
    this.show.host.talk(getText(RandomUtil.pick(lines)), seconds);
    if (every) this.after(every, () => this.talk(lines, seconds, every));
  }

  /** A performer's figure, which is made in the wings when there is none. */
  async figureOf({ playerId, playerName, avatar }: Performer): Promise<ScenePlayer> {
    const id = String(playerId);
    return this.field.extras.get(id) ?? this.field.addExtra({ playerId: id, playerName, avatar, ...WINGS });
  }

  destroy(): void {
    this.isOver = true;
    for (const act of this.endings.splice(0)) act();
  }
}
