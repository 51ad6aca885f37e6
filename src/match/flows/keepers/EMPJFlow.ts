import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import { strikeDown } from '../shared/blows';
import { beside } from '../shared/places';
import { KeeperFlow } from './KeeperFlow';

const THROW = 0.3;
const FLIGHT = 0.5;
/** Shots that take the shooter's strength: he winds up for them before he is hit. */
const ALL_OUT = [Skill.rxcs, Skill.ldjds];

/** The keeper hurls something dark at the shooter. The shot follows, if the shooter still stands. */
export class EMPJFlow extends KeeperFlow {
  protected onPlay(): void {
    const { keeper, shooter } = this;
    const skills = this.board.shootResult?.skills;
    const entry = this.getSkill(keeper.data.id, skills)!;
    const target = beside(shooter, 0, 20);
    if (ALL_OUT.some(code => this.hasSkill(code, skills))) {
      shooter.excuteActiveSkill();
      shooter.playAnim(Anim.line4_skill_shoot, false);
    }
    keeper.playAnim(Anim.skill_empj, false);
    this.wait(THROW, () =>
      this.atKeeper(Effect.skill_empj, 'idle1', effect =>
        effect.flyTo(target, FLIGHT, () => {
          keeper.playAnim(Anim.idle, true);
          effect.release();
        }),
      ),
    );
    this.wait(THROW + FLIGHT, () => {
      this.playEffect(Effect.skill_empj, 0.5, { at: target, anim: 'idle2' });
      if (strikeDown(shooter, entry.skillDam, entry)) shooter.playFallDown(() => this.endAttack('frame'));
      else this.finish();
    });
  }
}
