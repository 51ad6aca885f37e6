import { getText } from '../../../core/text/LanguageMgr';
import type { PointData } from '../../../engine/pixi';
import type { UnionField } from '../street/UnionField';
import type { UnionPlayer } from '../street/UnionPlayer';

/** Somebody who shows the player around. */
export interface Mentor {
  id: string;
  skin: string;
  /** Key of his name. */
  name: string;
}

/** A scripted tutorial in the plaza. Its steps are awaited; when the plaza closes, the one under way never ends. */
export abstract class UnionGuide {
  /** There from `bringIn` on. */
  protected mentor!: UnionPlayer;

  constructor(protected readonly field: UnionField) {}

  protected abstract onStart(): Promise<void>;

  start(): void {
    void this.onStart();
  }

  /** The player is back from the scene that the guide has led him into. */
  excute(): void {}

  protected get user(): UnionPlayer {
    return this.field.user;
  }

  protected async bringIn({ id, skin, name }: Mentor, at: PointData): Promise<void> {
    const record = { playerId: id, playerName: getText(name), avatar: '', ...at };
    this.mentor = await new Promise(ready => this.field.addGuideNpc(record, skin, ready));
    this.mentor.lookAt(this.user);
  }

  /** The mentor goes, and the player has the street again. */
  protected finish(): void {
    this.field.removeExtra(this.mentor.data.playerId);
    this.field.hideMask();
    if (this.field.guide === this) this.field.guide = undefined;
  }

  /** One line after another, each until the player taps. */
  protected async say(figure: UnionPlayer, ...lines: string[]): Promise<void> {
    for (const line of lines) {
      figure.talk(getText(line));
      await this.field.nextTap();
      figure.endTalk();
    }
  }

  protected focus(x: number, seconds: number): Promise<void> {
    return new Promise(arrived => this.field.camera.focus({ x, y: 0 }, false, arrived, seconds));
  }

  protected backUser(seconds: number): Promise<void> {
    return new Promise(arrived => this.field.camera.backUser(arrived, seconds));
  }
}
