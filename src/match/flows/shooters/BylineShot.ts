import { Anim } from '../../../names/Anim';
import { BallEffectType, ShootResult } from '../../../names/BattleConst';
import { Skill } from '../../../names/skills';
import { BattleUtils } from '../../rules/BattleUtils';
import { healAll } from '../../skills/healing';
import type { AnyFlow } from '../BaseFlow';
import { byRow, type Cell, Spin } from '../shared/kicks';
import { mirrored } from '../shared/places';
import { IN_FRONT, type ShotBeats } from '../shot/ShotBeats';

/** In pixels, for the left team: where he and his markers run to, and where the way of a goal is bent to. */
const WINGS = [
  { upTo: 9.5, run: { x: 734, y: -278 }, chase: { x: 734, y: -208 }, bend: { x: 633, y: 78 } },
  { upTo: 17, run: { x: 669, y: 250 }, chase: { x: 669, y: 180 }, bend: { x: 633, y: -45 } },
];
const NET = { x: 830, y: 41 };

const [up, down] = [Anim.block_newup, Anim.block_newdown];
/** By the row that he has set out from: the keeper's dive, the net, and the row and the two bends of a shot that is saved. */
const BANDS = [
  { upTo: 3, diveRow: 9.5, dive: up, net: Anim.door_middle, save: [11, 360, 360] },
  { upTo: 6, diveRow: 9.5, dive: up, net: Anim.door_middle, save: [11, 250, 250] },
  { upTo: 9, diveRow: 7, dive: down, net: Anim.door_up2, save: [9.5, -120, -60] },
  { upTo: 13, diveRow: 8, dive: down, net: Anim.door_up2, save: [10, -200, -200] },
  { upTo: 17, diveRow: 9.1, dive: up, net: Anim.door_middle, save: [10.3, -180, -180] },
];
const MISSES = [
  { upTo: 3, row: 13, bend: 550 },
  { upTo: 6, row: 13, bend: 420 },
  { upTo: 9.5, row: 8.5, bend: -120 },
  { upTo: 13, row: 8, bend: -400 },
  { upTo: 17, row: 8, bend: -500 },
];

/** The side of the goal to which a run from this row leads. */
export const wingOf = (row: number) => byRow(WINGS, row);

/** What comes of a shot from the goal line, from the moment that the ball leaves. */
export class BylineShot {
  private readonly band: (typeof BANDS)[number];
  private readonly divePoint: Cell;

  constructor(
    private readonly flow: AnyFlow,
    private readonly beats: ShotBeats,
  ) {
    this.band = byRow(BANDS, beats.from[1]);
    this.divePoint = [beats.bySide(38, 2), this.band.diveRow];
  }

  play(): void {
    const outcomes: Partial<Record<ShootResult, () => void>> = {
      [ShootResult.win]: () => this.win(),
      [ShootResult.win2]: () => this.win2(),
      [ShootResult.lose]: () => this.lose(),
      [ShootResult.fly]: () => this.fly(),
      [ShootResult.jiaoqiu]: () => this.fly(() => this.beats.callCorner()),
      [ShootResult.doorBorder]: () => this.border(),
      [ShootResult.tuoshou]: () => this.tuoshou(),
    };
    outcomes[this.flow.board.shoot_result!]?.();
  }

  private dive(seconds: number, onArrive: () => void): void {
    this.beats.keeper.playKeeperEmoji();
    this.beats.dive(this.divePoint, seconds, this.band.dive, onArrive);
  }

  private diveInVain(seconds: number, then?: () => void): void {
    this.beats.keeper.playKeeperEmoji();
    this.beats.diveInVain(this.divePoint, seconds, this.band.dive, then);
  }

  private score(): void {
    const { flow, beats } = this;
    const { ball } = flow;
    const goIn = () => {
      beats.ballInNet(this.band.net);
      ball.endEffect(BallEffectType.front);
    };
    ball.resetParent2();
    const bend = mirrored(beats.shooter, wingOf(beats.from[1]).bend);
    ball.curve(ball.node.position, mirrored(beats.shooter, NET), 0.8, 0, goIn, bend);
    flow.wait(0.75, () => {
      healAll(flow.battle, flow.board.shootResult?.shoot?.recoverInfo);
      beats.keeper.activeSkillLose();
      beats.showDam();
    });
  }

  private win(): void {
    this.score();
    this.dive(0.6, () => {
      this.beats.fall(this.divePoint);
      this.beats.shooter.playWinOrLose(Anim.win);
    });
  }

  private win2(): void {
    this.score();
    this.flow.wait(0.8, () => this.beats.shooter.playWinOrLose(Anim.win));
  }

  private lose(): void {
    const { flow, beats } = this;
    const [row, first, second] = this.band.save;
    flow.ball.bezierMove(0, 0, first, second, beats.bySide(41, 2), row, beats.dir, 0.5);
    flow.wait(0.1, () => this.dive(0.2, () => this.hold()));
    flow.wait(0.25, () => {
      beats.keeper.activeSkillWin();
      beats.showDam();
    });
  }

  /** The keeper has it, unless a skill makes something of the save. Such a flow ends the attack. */
  private hold(): void {
    const { flow } = this;
    const { keeper, shooter } = this.beats;
    const frame = flow.board.shootResult;
    const isTransformed = !!flow.hasSkill(Skill.xjfj, frame?.skills);
    const takeOver = (code: Skill) => {
      flow.removeEndFunction();
      flow.workflow.playSkillFlow(code);
    };
    // A transformed keeper may have played it on already.
    if (!isTransformed) flow.ball.hide();
    keeper.idle(isTransformed ? Anim.idle : Anim.catch_ball);
    if (!isTransformed && flow.hasHetiSkill(Skill.sjk, frame?.skills)) return takeOver(Skill.sjk);
    if (!isTransformed && flow.hasSkill(Skill.bwcs, frame?.skills)) takeOver(Skill.bwcs);
    flow.keeperCatchBall(keeper, frame);
    shooter.playWinOrLose(Anim.lose);
    flow.ball.endEffect(BallEffectType.front);
  }

  private fly(onLand?: () => void): void {
    const { flow, beats } = this;
    const { row, bend } = byRow(MISSES, beats.from[1]);
    flow.shootFly(beats.shooter, flow.board.shootResult);
    flow.ball.bezierMove(0, 0, bend, bend, beats.bySide(46, -2), row, beats.dir, 1, onLand);
    this.diveInVain(0.3, () => beats.shooter.playWinOrLose(Anim.lose));
    beats.keeper.activeSkillFly();
  }

  private border(): void {
    const { beats } = this;
    const { ball } = this.flow;
    const hit = () => {
      const goesIn = beats.hitPost();
      beats.shooter.playWinOrLose(goesIn ? Anim.win : Anim.lose);
      if (!goesIn) beats.rebound(500);
    };
    this.diveInVain(0.4);
    beats.keeper.activeSkillBorder();
    ball.setOffsetY(IN_FRONT);
    ball.shootted(Spin.kicked, 0.3, beats.dir, ...beats.postCell, hit, 0.5, 120);
  }

  private tuoshou(): void {
    const { flow, beats } = this;
    const { ball } = flow;
    const { x, y } = BattleUtils.converLogicPos2WorldPos(this.divePoint[1], this.divePoint[0]);
    const leave = () => {
      beats.shooter.playWinOrLose(Anim.lose);
      beats.showDam();
      beats.callCorner();
    };
    flow.removeEndFunction();
    this.diveInVain(0.4);
    beats.keeper.activeSkillBorder();
    ball.setOffsetY(IN_FRONT);
    ball.resetParent2();
    ball.curve(ball.node.position, { x, y: y + 100 }, 0.4, 150, () => beats.rebound(500, undefined, leave));
  }
}
