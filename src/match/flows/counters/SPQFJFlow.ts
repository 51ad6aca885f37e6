import { Anim } from '../../../names/match/Anim';
import { AttSide, BallEffectType, RoundType } from '../../../names/match/BattleConst';
import { LinkSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { directionOf } from '../../turns/sides';
import { BaseFlow } from '../BaseFlow';
import type { Cell } from '../shared/kicks';

/** From the keeper's feet, in pixels. */
const DROP = { x: 20, y: -3 };
const CENTRE: Cell = [20, 9];

/** The keeper punts the ball that he has caught, or leaves it to a partner. A counter-attack follows. */
export class SPQFJFlow extends BaseFlow {
  protected onPlay(): void {
    const { battle, board } = this;
    const keeper = board.attSide === AttSide.left ? battle.field.rightGoalKeeper : battle.field.leftGoalKeeper;
    board.round_type = RoundType.vedio_djfj;
    board.ksfj_round = true;
    this.ball.idle();
    if (this.findLink(LinkSkill.fjlx)) this.leaveToPartner(keeper);
    else this.punt(keeper);
  }

  private leaveToPartner(keeper: PlayerActor): void {
    this.board.fjlx_passer = keeper;
    this.ball.hide();
    keeper.playAnim(Anim.catch_ball, true);
    this.wait(0.2, () => this.workflow.playLinkSkillFlow(LinkSkill.fjlx));
  }

  private punt(keeper: PlayerActor): void {
    const { ball } = this;
    const land = () => {
      this.board.round_type = RoundType.none;
      this.endAttack();
    };
    keeper.playAnim(Anim.short_pass1, false);
    ball.resetHight();
    ball.setPosition({ x: keeper.node.x + DROP.x * keeper.forward, y: keeper.node.y + DROP.y });
    ball.show();
    ball.endEffect(BallEffectType.front);
    this.wait(0.2, () => {
      this.battle.view.camera.pause();
      ball.shootted({ to: CENTRE, seconds: 1, dir: directionOf(keeper), arc: [1, 180], fromHere: true }, land);
    });
  }
}
