import { RandomUtil } from '../../../core/util/RandomUtil';
import { Anim } from '../../../names/match/Anim';
import { RoundType, ShootResult } from '../../../names/match/BattleConst';
import { Effect, EffectAnim } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import { kickAfter } from '../../rules/SkillData';
import { healAll } from '../../skills/healing';
import { hurt } from '../shared/blows';
import { HeldEffect } from '../shared/HeldEffect';
import { mirrored } from '../shared/places';
import { ShotBeats } from '../shot/ShotBeats';
import { BylineShot, wingOf } from './BylineShot';
import { ShooterFlow } from './ShooterFlow';

/** Pixels by which the markers who chase him miss their place. */
const SCATTER = { x: 75, y: 50 };

/** The shooter burns down to the goal line, and spends all but his last strength on a shot from there. */
export class LDJDSFlow extends ShooterFlow {
  protected readonly code = Skill.ldjds;
  protected override readonly keepEndOnDestroy = true;
  private beats!: ShotBeats;
  private endTaskId?: number;

  protected playSkill(): void {
    const { holder: shooter } = this;
    this.beats = new ShotBeats(this, shooter);
    this.board.shootter = shooter;
    const { run, chase } = wingOf(this.beats.from[1]);
    HeldEffect.take(this, Effect.skill_ldjds, EffectAnim.ldjds_run, true, flames => {
      flames.node.parent = shooter.node;
      shooter.moveDetailPos(mirrored(shooter, run), { seconds: 0.7, anim: Anim.skill_ldjds_run }, () =>
        this.strike(flames),
      );
    });
    for (const marker of shooter.resists) {
      const x = chase.x + RandomUtil.nextInt(-SCATTER.x, SCATTER.x);
      const y = chase.y + RandomUtil.nextInt(-SCATTER.y, SCATTER.y);
      marker.moveDetailPos(mirrored(shooter, { x, y }), { seconds: 1.5, anim: Anim.break_through }, () =>
        marker.idle(Anim.idle),
      );
    }
  }

  protected override onDestroy(): void {
    this.battle.task.cancelTask(this.endTaskId);
  }

  private strike(flames: HeldEffect): void {
    const { holder: shooter, board } = this;
    hurt(shooter, Math.max(0, shooter.data.hp - 1));
    flames.play(EffectAnim.ldjds_strike);
    flames.releaseAfter(2.5);
    shooter.shoot(Anim.skill_ldjds_strike, kickAfter(0.2), () => this.kick());
    this.endTaskId = this.wait(2.5, () => {
      // A save that has started a counter-attack is ended by that one's flow.
      if (board.round_type === RoundType.none) this.finish();
    });
  }

  private kick(): void {
    const { board, ball } = this;
    if (board.shoot_result === ShootResult.wulong) return this.wulong();
    new BylineShot(this, this.beats).play();
    ball.hide();
    ball.playEffect(Effect.ball_ldjds);
  }

  private wulong(): void {
    this.workflow.playWulong(() => {
      this.board.lzqs_shoot = false;
      healAll(this.battle, this.frame.shoot?.recoverInfo);
      this.wait(1, () => this.finish());
    });
  }
}
