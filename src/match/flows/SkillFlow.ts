import type { Frame } from '../../model/records/match/Frame';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import type { Skill } from '../../names/match/skills';
import type { PlayerActor } from '../actors/PlayerActor';
import { BaseFlow } from './BaseFlow';

/** An active skill with a play of its own. Without its entry it finishes at once. */
export abstract class SkillFlow extends BaseFlow {
  protected abstract readonly code: Skill;
  protected skillData!: SkillEntry;
  /** Where the entry was found. */
  protected frame!: Frame;
  /** Whose skill it is, and who has the ball as it begins. They may be the same. */
  protected holder!: PlayerActor;
  protected carrier!: PlayerActor;

  protected abstract playSkill(): void;

  /** Where the entry may be, in the order of looking. */
  protected get frames(): (Frame | undefined)[] {
    const { passEvent, shootResult, startRoundEvent } = this.board;
    return [passEvent, shootResult, startRoundEvent];
  }

  protected onPlay(): void {
    const frame = this.frames.find(each => this.hasSkill(this.code, each?.skills));
    if (!frame) return this.finish();
    this.frame = frame;
    this.skillData = this.hasSkill(this.code, frame.skills)!;
    this.holder = this.actorOf(this.skillData);
    this.carrier = this.board.ballOwner!;
    this.playSkill();
  }
}
