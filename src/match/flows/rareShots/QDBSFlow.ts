/*
 * Gives the attack a second chance after a save: the ball drops from the keeper to a forward, and
 * the choice opens again. onInit marks the round on the board and finds the frame and the forward
 * that the skill belongs to. After the cut-in the markers, the forward and the ball move side by
 * side for the same half second, and the ball's landing calls end, which prepares the panel and
 * the pass type before toChoice.
 */
import type { Frame } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { PanelType, PassType } from '../../../names/match/BattleConst';
import { NumberSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { towards } from '../../rules/towards';
import { notePanel } from '../../turns/duels';
import { directionOf } from '../../turns/sides';
import { BaseFlow } from '../BaseFlow';

/** Pixels from the forward towards the keeper: where the ball drops, and how far he goes to meet it. */
const DROP = 60;
const STEP = 20;
const SECONDS = 0.5;

/** A saved long shot drops to a forward, and both sides choose again. */
export class QDBSFlow extends BaseFlow {
  private frame!: Frame;
  private shooter!: PlayerActor;

  protected override onInit(): void {
    const { currEvent, shootResult } = this.board;
    this.board.qdbs_round = true;
    // The current event is tested for the skill, the shot's result is then taken untested. One of
    // them must carry it, as the forward is looked up in the chosen frame.
    this.frame = (this.hasNumberSkill(NumberSkill.qdbs, currEvent?.numSkills) ? currEvent : shootResult)!;
    this.shooter = this.getNumberSkillActor(NumberSkill.qdbs, this.frame.numSkills)!;
  }

  protected onPlay(): void {
    const keeper = this.board.doorKeeper!;
    this.ball.idle();
    // The ball is put at the keeper before the cut-in; drop later shows it and sends it off from
    // there.
    this.ball.setPosition(keeper.node.position);
    this.cutIn(this.shooter, () => {
      this.playResist();
      this.drop(keeper);
    });
  }

  private playResist(): void {
    const { shooter } = this;
    for (const [slot, marker] of shooter.resists.entries())
      marker.moveTargetDefPos(shooter, slot, 2, { seconds: SECONDS, anim: Anim.break_through }, () => {
        marker.lookAt(shooter);
        marker.idle(Anim.defend3);
      });
  }

  private drop(keeper: PlayerActor): void {
    const { ball, shooter } = this;
    // Both targets are measured from where the forward stands now. With the keeper farther off
    // than that, the ball comes down 60 pixels towards him and the forward steps 20, so 40 lie
    // between them until getBall.
    const landing = towards(shooter.node, keeper.node, DROP);
    ball.show();
    this.board.pass_to_actor = shooter;
    shooter.moveDetailPos(towards(shooter.node, keeper.node, STEP), { seconds: SECONDS, anim: Anim.break_through });
    ball.ballMoveWorldPos({ to: landing, seconds: SECONDS, dir: directionOf(keeper), arc: [0, 0, 0.3, 0] }, () =>
      this.end(),
    );
  }

  private end(): void {
    const panelInfo = this.frame.shoot?.panelInfo;
    this.shooter.getBall(this.ball);
    // The shot's panel info is lifted to the top of a copy, so the frame itself stays as it was.
    // Without a shot it is undefined, and the pass type below then becomes overHead, as for every
    // panel but DM.
    notePanel(this.battle, { ...this.frame, panelInfo });
    this.board.passType = panelInfo?.panelType === PanelType.DM ? PassType.floor : PassType.overHead;
    this.toChoice();
  }
}
