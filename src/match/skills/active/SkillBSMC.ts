import { Effect } from '../../../names/match/Effect';
import { ThrowingSkill } from './ThrowingSkill';

const BOW = 650;

/** The passer sends his forward hit points, also beyond the maximum. */
export class SkillBSMC extends ThrowingSkill {
  protected readonly key = Effect.skill_bsmc;

  override passShoot(): void {
    const { actor } = this;
    const { currEvent, pass_to_actor: receiver } = this.battle.blackBoard;
    if (!receiver) return;
    const gain = this.entryIn(currEvent)?.recoverHp ?? 0;
    const arrive = () => {
      receiver.addExtraHp(gain);
      receiver.showRecover(gain);
      this.showOn(receiver, 'idle2', 0, () => this.clearAfter(1));
    };
    this.showOn(actor, 'idle1');
    this.wait(0.3, () =>
      this.throwTo(receiver, 'idle3', actor.node.position, () => receiver.node.y + BOW, 0.8, arrive),
    );
  }
}
