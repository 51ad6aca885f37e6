import { core } from '../../../core/core';
import type { Frame } from '../../../model/records/match/Frame';
import { MusicRes } from '../../../names/MusicRes';
import { Anim } from '../../../names/match/Anim';
import { BattleLine, Directional, RefereeType } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { EquipSkill, LinkSkill, NumberSkill, Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { DoorTop } from '../../field/DoorTop';
import { keeperFacing } from '../../turns/sides';
import type { AnyFlow } from '../BaseFlow';
import { type Cell, cellOf, Spin } from '../shared/kicks';

/** The right goal's post, in pixels, and the angle of its flash. */
const POST = { x: 780, y: 57, angle: 30 };
/** Draws a ball in front of the goal's frame. */
export const IN_FRONT = -200;
const BEYOND_MEASURE = 99999999;

/** Rows. A ball from near the corner flag would draw a keeper further. */
const LONGEST_DIVE = 3;

/** The moments that all shots are made of. Each flow puts them together with its own places and times. */
export class ShotBeats {
  /** The way of the ball, and the goal that it goes to. */
  readonly dir: Directional;
  readonly door: DoorTop;
  /** Where the shot is taken. */
  readonly from: Cell;

  constructor(
    private readonly flow: AnyFlow,
    readonly shooter: PlayerActor,
    readonly keeper = flow.board.doorKeeper ?? keeperFacing(shooter),
    /** 1 for a shot at the right goal, -1 for one at the left. */
    readonly side = shooter.forward,
  ) {
    const { leftDoor, rightDoor } = flow.battle.field;
    this.dir = this.bySide(Directional.right, Directional.left);
    this.door = this.bySide(rightDoor, leftDoor);
    this.from = cellOf(shooter);
  }

  /** The first for a shot of the left team, the second for one of the right. */
  bySide<T>(left: T, right: T): T {
    return this.side > 0 ? left : right;
  }

  /** Seconds that a ball needs from the shooter to a cell, at so many columns a second. */
  getTouchTime([column, row]: Cell, speed: number): number {
    return Math.hypot(column - this.from[0], row - this.from[1]) / speed;
  }

  /** Where the way of the ball crosses the keeper's line. */
  getKeeperTargetPos([column, row]: Cell): Cell {
    const [x, y] = this.from;
    const share = Math.max(0, (this.keeper.getLogicX() - x) / (column - x) || 0);
    return [x + share * (column - x), y + share * (row - y)];
  }

  /** The keeper throws himself at a cell, his face to the shooter. */
  dive(to: Cell, seconds: number, anim: Anim, onArrive?: () => void): void {
    this.keeper.move(...to, { seconds, anim, once: true, keepsFacing: true }, onArrive);
  }

  /** A dive that finds nothing to hold, after which he stands again. */
  diveInVain(to: Cell, seconds: number, anim: Anim, then?: () => void): void {
    this.dive(to, seconds, anim, () => {
      this.keeper.playAnim(Anim.idle, true);
      then?.();
    });
  }

  /** The beaten keeper goes down beside the cell of his dive. */
  fall([column, row]: Cell, lying: Anim = Anim.fall_down2): void {
    const { keeper } = this;
    this.dive([column, row + 0.5], 0.8, Anim.fall_down1, () => {
      keeper.hidShadow();
      keeper.playAnim(lying, lying !== Anim.fall_down2);
    });
  }

  /** He has the ball in his hands. */
  catchBall(): void {
    this.flow.ball.hide();
    this.keeper.idle(Anim.catch_ball);
  }

  slowMotion(): void {
    this.flow.battle.doTimeScale(0.05, 0.15, 0.05, 0.01);
  }

  /** The net, the skills that hang on a goal, the score and the roar. */
  ballInNet(doorAnim?: Anim): void {
    this.flow.ballEnterDoor(this.flow.board.shootResult);
    this.showGoal(doorAnim);
  }

  /** The same without skills, as after a set piece. */
  showGoal(doorAnim?: Anim): void {
    const { flow } = this;
    if (doorAnim) this.door.play(doorAnim, false);
    flow.battle.view.battleInfo.updateView();
    flow.sound(MusicRes.MatchGoal);
  }

  celebrate(): void {
    for (const player of this.flow.battle.field.players())
      if (player.data.line !== BattleLine.goal_keeper)
        player.playWinOrLose(player.team === this.shooter.team ? Anim.win : Anim.lose);
  }

  /** What the shot has cost the keeper. */
  showDam(): void {
    this.keeper.showDam(this.flow.board.shoot_dam);
  }

  showFakeDam(): void {
    this.door.showFakeDam(BEYOND_MEASURE);
  }

  /** The cell in which a ball meets the post. */
  get postCell(): Cell {
    return this.bySide<Cell>([38.7, 8.7], [0.5, 8.7]);
  }

  /** Where the goal's post stands, in pixels. */
  get post(): { x: number; y: number } {
    return { x: POST.x * this.side, y: POST.y };
  }

  /**
   * The ball has struck the post. Answers whether a partner follows it in: his flow then has the flow's `endFunction`, and
   * no rebound is to be played.
   */
  hitPost(anim = 'idle1'): boolean {
    const { flow } = this;
    flow.sound(MusicRes.MatchHitGate);
    this.flashPost(anim);
    core.scheduler.delayTask(() => flow.battle.isValid && flow.tips.handleBorder(), 0.4);
    return this.followIn();
  }

  flashPost(anim = 'idle1'): void {
    const angle = POST.angle * this.side;
    this.flow.playEffect(Effect.ball_hit_doorframe, 1, { at: this.post, scale: 0.75, angle, anim });
  }

  /** Hands the play to a partner who goes for the rebound, if the frame has one. */
  followIn(): boolean {
    const { flow } = this;
    if (!flow.findLink(LinkSkill.xzq)) return false;
    const { endFunction } = flow;
    flow.removeEndFunction();
    flow.workflow.playLinkSkillFlow(LinkSkill.xzq, endFunction);
    return true;
  }

  /** The shooter sees his shot followed in, or watches it bounce away. */
  leavePost(isFollowed: boolean, to?: Cell): void {
    this.shooter.playWinOrLose(isFollowed ? Anim.win : Anim.lose);
    if (!isFollowed) this.rebound(500, to);
  }

  /** The keeper has stopped a long shot. It drops to a forward, starts a full-back's run, or is his. */
  holdLongShot(frame: Frame): void {
    const { flow, keeper } = this;
    const drops = flow.hasNumberSkill(NumberSkill.qdbs, frame.numSkills);
    const overlaps = flow.hasSkill(Skill.bwcs, frame.skills);
    flow.ball.hide();
    flow.ball.stopMove();
    keeper.idle(drops || overlaps ? Anim.idle : Anim.catch_ball);
    if (drops) flow.workflow.playQDBS();
    else if (overlaps) flow.workflow.playSkillFlow(Skill.bwcs);
    else this.shooter.playWinOrLose(Anim.lose);
    flow.keeperCatchBall(keeper, frame);
  }

  /** Defenders whose equipment lets them run back to cover a long shot. */
  coverGoal(frame: Frame | undefined): void {
    const { flow } = this;
    for (const entry of flow.withAction(EquipSkill.swmj, frame?.equipSkills))
      flow.wait(0.1, () => flow.actorOf(entry).playEqupSkill(entry));
  }

  /** The ball comes off the post or the keeper's hands, and leaves the pitch behind the goal. */
  rebound(height: number, to: Cell = this.bySide<Cell>([45.5, 8.7], [-6.5, 8.7]), onLand?: () => void): void {
    this.flow.ball.ballMove({ to, seconds: 0.6, dir: this.dir, spin: Spin.bounced, arc: [0.6, height] }, onLand);
  }

  /** The referee moves the round on, in the flow's stead. */
  callCorner(): void {
    this.flow.removeEndFunction();
    this.flow.callReferee(RefereeType.jiaoqiu);
  }

  /** The ball goes from marker to marker, and off the last one past the keeper. */
  ownGoal(aim: Cell, speed: number, onIn: () => void): void {
    const { flow, dir } = this;
    const { ball } = flow;
    const markers = this.shooter.resists;
    const [column, row] = this.getKeeperTargetPos(aim);
    const home = this.keeper.getLogicY();
    const wrongWay: Cell = [column, Math.max(home - LONGEST_DIVE, Math.min(row + 2, home + LONGEST_DIVE))];
    const seconds = this.getTouchTime(wrongWay, speed);
    const hop = 0.2;
    const goIn = () => ball.shootted({ to: [this.bySide(41.5, -1.2), 9], seconds, dir, arc: [seconds, 120] }, onIn);
    flow.wait(hop * markers.length, () => this.diveInVain(wrongWay, seconds, Anim.block_up));
    for (const [i, marker] of markers.entries()) {
      const onArrive = i === markers.length - 1 ? goIn : undefined;
      if (i === 0) ball.shootted({ to: cellOf(marker), seconds: hop, dir }, onArrive);
      else
        flow.wait(hop * i, () =>
          ball.ballMove({ to: cellOf(marker), seconds: hop, dir, spin: Spin.bounced }, onArrive),
        );
    }
    if (!markers.length) goIn();
  }
}
