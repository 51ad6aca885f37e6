import { core } from '../../../core/core';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { Anim } from '../../../names/match/Anim';
import { ScriptState } from './ScriptState';

/** A player kicks. */
export class ShootState extends ScriptState {
  override enter(): void {
    const { shootAnim, shootLoop, shootSequence } = this.actor.blackBoard;
    this.actor.playAnim(shootAnim, shootLoop);
    this.run(shootSequence);
  }

  protected onStep(name: string): void {
    if (name !== 'shoot') return;
    this.isDone = true;
    core.audioMgr.playEffect(MusicRes.MatchVolley, GameModule.Music);
    this.actor.blackBoard.shootAction?.();
  }

  protected onEnd(): void {
    this.actor.idle(Anim.idle);
  }
}
