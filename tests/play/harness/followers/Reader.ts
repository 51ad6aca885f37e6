import { shownNodes } from '../../../../src/engine/testing/findShown';
import { textOf } from '../../../../src/engine/testing/textOf';
import { GuideManager } from '../../../../src/guide/main/GuideManager';
import type { Place } from '../town';
import { Newcomer } from './Newcomer';

const CHARACTERS_A_SECOND = 5;
/** Seconds for a tap, or for getting hold of the stick. */
const REACH = 1;
const SPEECH = /(rich_dialog|dialog\w*\/label_content)$/;
const TASK = /label_task_content$/;

/** A newcomer who takes a human's time. He stops for every task and every line, but for what is called to him on his way. */
export class Reader extends Newcomer {
  private readonly known = new Set<string>();
  /** The step in which he has the stick in hand. */
  private walksFor?: unknown;

  protected override async act(): Promise<void> {
    await this.read(TASK);
    if (!this.canWalk() && (await this.read(SPEECH))) await this.game.advance(REACH);
    await super.act();
  }

  protected override async walkTo(place: Place): Promise<void> {
    const step = GuideManager.Instance.smallStepData;
    if (step !== this.walksFor) await this.game.advance(REACH);
    this.walksFor = step;
    await super.walkTo(place);
  }

  /** Answers whether there was something new at such paths. */
  private async read(where: RegExp): Promise<boolean> {
    const lines = shownNodes()
      .filter(({ path }) => where.test(path))
      .map(textOf)
      .filter(line => !this.known.has(line));
    for (const line of lines) this.known.add(line);
    await this.game.advance(lines.join('').replace(/\s/g, '').length / CHARACTERS_A_SECOND);
    return lines.length > 0;
  }
}
