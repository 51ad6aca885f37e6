import { Anim } from '../../../names/match/Anim';
import { BallEffectType } from '../../../names/match/BattleConst';
import { Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BaseFlow } from '../BaseFlow';
import { wingOf } from './wings';

const HAND_HEIGHT = 50;
const THROW = { seconds: 1, bend: 200 };

/** The keeper throws the ball that he has caught into the run of a full-back. A counter-attack follows. */
export class BWCSFlow extends BaseFlow {
  protected onPlay(): void {
    const { board, ball } = this;
    const { field } = this.battle;
    const entry = (this.hasActiveSkill(Skill.bwcs, board.passEvent?.skills) ??
      this.hasActiveSkill(Skill.bwcs, board.shootResult?.skills))!;
    const back = this.actorOf(entry);
    const keeper = field.keeperOf(back);
    const swing = () => {
      ball.endEffect(BallEffectType.front);
      ball.endEffect(BallEffectType.back);
      keeper.playAnim(Anim.throw_ball, false);
      this.wait(0.5, () => this.throwOut(keeper, back));
    };
    board.bwcs_playerId = back.data.id;
    this.wait(0.3, () => this.banner(entry, swing));
  }

  private throwOut({ node }: PlayerActor, back: PlayerActor): void {
    const { board, ball } = this;
    const { start } = wingOf(back);
    ball.resetHight();
    ball.setPosition({ x: node.x, y: node.y + HAND_HEIGHT });
    ball.show();
    ball.hideShadow();
    ball.curve({ from: node.position, to: start, seconds: THROW.seconds, above: THROW.bend }, () => ball.showShadow());
    back.lookAtForward();
    back.moveDetailPos(start, { seconds: THROW.seconds, anim: Anim.skill_bwcs });
    this.wait(0.7, () => {
      board.bwcs_round = true;
      board.ksfj_round = true;
      this.endAttack();
    });
  }
}
