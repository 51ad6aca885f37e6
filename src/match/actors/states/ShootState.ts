/*
 * Plays a kick animation beside a timed script. The script's `shoot` step sounds the kick and runs
 * the callback; other steps only pass time, and the player stands idle when they are over.
 */
import { core } from '../../../core/core';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { Anim } from '../../../names/match/Anim';
import type { Action } from '../orders';
import type { PlayerFigure } from '../PlayerFigure';
import { ScriptState } from './ScriptState';

/** A player kicks. */
export class ShootState extends ScriptState {
  constructor(
    player: PlayerFigure,
    private readonly anim: string,
    private readonly isLooped: boolean,
    private readonly script: string,
    private readonly onKick: Action,
  ) {
    super(player);
  }

  override enter(): void {
    this.actor.playAnim(this.anim, this.isLooped);
    this.run(this.script);
  }

  protected onStep(name: string): void {
    if (name !== 'shoot') return;
    // From the kick on, the order counts as fulfilled. This is set before `onKick`, which may give
    // a new order, so that leaving the state does not report it as called off.
    this.isDone = true;
    core.audioMgr.playEffect(MusicRes.MatchVolley, GameModule.Music);
    this.onKick?.();
  }

  protected onEnd(): void {
    this.actor.idle(Anim.idle);
  }
}
