import { Effect } from '../../../names/match/Effect';
import { ThrowingSkill } from './ThrowingSkill';

/** Where it leaves his hand, in pixels, and how high it is thrown. */
const HAND = { x: 30, y: 50 };
const BOW = 300;

/** The passer throws his forward a treat, once in a match. */
export class SkillQjj extends ThrowingSkill {
  protected readonly key = Effect.skill_qjj;

  override passShoot(): void {
    const receiver = this.battle.blackBoard.pass_to_actor;
    if (this.isPlay || !receiver) return;
    const { node, forward } = this.actor;
    const hand = { x: node.x + HAND.x * forward, y: node.y + HAND.y };
    const burst = () => {
      this.showOn(receiver, 'idle1', HAND.y);
      this.showOn(receiver, 'idle2', 0, () => this.clearAfter(1));
    };
    this.isPlay = true;
    this.throwTo(receiver, 'idle', hand, () => hand.y + BOW, 0.5, burst);
  }
}
