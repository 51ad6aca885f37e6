/*
 * Puts a short-lived copy of a player on the pitch near him, under a puff of effect, and sets it
 * to mark whoever has the ball. The copy arrives through a callback, possibly after its round has
 * ended, so the phase tells the arrival what is still to be done.
 */
import { getText } from '../../core/text/LanguageMgr';
import { RandomUtil } from '../../core/util/RandomUtil';
import type { MemberRecord } from '../../model/records/match/MemberRecord';
import { Effect } from '../../names/match/Effect';
import type { PlayerActor } from '../actors/PlayerActor';
import type { Vector } from '../clock/BattleTween';
import { takeEffect } from './takeEffect';

/** How far from his original he appears at most, in pixels, and how opaque he is. */
const SCATTER = 75;
const ALPHA = 185;
/** Seconds for which he outlasts his round. */
const LINGER = 2;

/** A defender's double, who marks the player on the ball for one round. */
export class Clone {
  private actor?: PlayerActor;
  /**
   * Moves only forward, from marking through leaving to gone.
   */
  private phase: 'marking' | 'leaving' | 'gone' = 'marking';

  constructor(
    private readonly original: PlayerActor,
    record: MemberRecord,
    onReady?: () => void,
  ) {
    const { battle, data, node, forward } = original;
    const { skin, pic, x, line, cloth } = data;
    // With draws of 0.5 he stands 37.5 pixels along `forward` and level with the original.
    const place = {
      x: node.x + SCATTER * RandomUtil.nextDouble() * forward,
      y: node.y + SCATTER * (2 * RandomUtil.nextDouble() - 1),
    };
    takeEffect(battle, Effect.skill_fsbq, 'idle', true, puff => {
      puff.position = place;
      battle.task.delayTask(() => battle.factory.returnEffect(Effect.skill_fsbq, puff), 0.3);
    });
    // The original's looks and line replace those of the record, but the id stays the record's,
    // and he is later looked up by it.
    const double = { ...record, skin, pic, x, line, cloth, name: data.name + getText('text18494') };
    const enter = (actor: PlayerActor) => {
      this.enter(actor, place);
      onReady?.();
    };
    battle.field.addActor(double, original.team, original.isGuest, enter, true);
  }

  changeRound(): void {
    // A second call must not schedule another departure.
    if (this.phase !== 'marking') return;
    this.phase = 'leaving';
    this.original.battle.task.delayTask(() => this.leave(), LINGER);
  }

  private enter(actor: PlayerActor, place: Vector): void {
    const { battle, body } = this.original;
    this.actor = actor;
    actor.setPosition(place);
    actor.anim.skeleton.alpha = ALPHA;
    actor.body.setScale(body.scaleX, body.scaleY);
    // Arriving while leaving, he marks nobody and waits for the departure already scheduled.
    if (this.phase === 'marking') battle.blackBoard.ballOwner?.addResists(actor);
    // That departure found no actor to remove, so it is repeated now.
    if (this.phase === 'gone') this.leave();
  }

  private leave(): void {
    const { actor } = this;
    const { field } = this.original.battle;
    this.phase = 'gone';
    // New line-ups may have taken him off already.
    if (actor && field.getActor(actor.data.id) === actor) field.removeActor(actor);
  }
}
