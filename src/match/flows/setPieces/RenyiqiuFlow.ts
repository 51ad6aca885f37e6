import { Logger } from '../../../core/log/Logger';
import type { Frame } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { Directional, ShootResult } from '../../../names/match/BattleConst';
import { Choice } from '../../../names/match/battle';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import type { Vector } from '../../clock/BattleTween';
import { kickAfter } from '../../rules/SkillData';
import { isGoal } from '../../turns/shotResults';
import { keeperFacing } from '../../turns/sides';
import { BaseFlow } from '../BaseFlow';
import { type Cell, Kick } from '../shared/kicks';
import { IN_FRONT, ShotBeats } from '../shot/ShotBeats';
import { CURL_START, type Flight, flights } from './freeKickFlights';

const PAST_THE_WALL = 1;
const BLOCKED = 2;

/** Seconds from the start to the end of the attack, and from the kick to the keeper's dive. */
const DURATION = { plain: 3.5, trick: 5.5 };
const KEEPER_SEES_IT = 0.35;
const TRICK_KICK = kickAfter(2.56);

/** Where a blocked ball comes down, in pixels. */
const DROP = { x: 325, straightY: 0, curledY: 80 };

/** A direct free kick: curled, struck straight, or by the combination that has won it. It ends the attack. */
export class RenyiqiuFlow extends BaseFlow {
  private frame!: Frame;
  private beats!: ShotBeats;

  protected override onInit(): void {
    const shooter = this.board.ballOwner!;
    this.frame = this.board.shootResult!;
    this.beats = new ShotBeats(this, shooter, keeperFacing(shooter));
    this.beats.keeper.lookAt(shooter);
  }

  protected onPlay(): void {
    // A partner who follows the ball in takes this ending from it.
    this.endFunction = () => this.endAttack();
    const isTrick = this.hasHetiSkill(Skill.mfryq, this.frame.skills);
    if (isTrick) this.playMfryq();
    else this.beats.shooter.shoot(Anim.shoot, Kick.long, () => this.meetWall());
    this.wait(isTrick ? DURATION.trick : DURATION.plain, () => this.finish());
  }

  private playMfryq(): void {
    const { shooter } = this.beats;
    this.ball.hide();
    shooter.hidShadow();
    shooter.shoot(Anim.skill_mfryq, TRICK_KICK, () => {
      shooter.showShadow();
      this.ball.show();
      this.shootDoor();
    });
  }

  private meetWall(): void {
    const { freeKickResult } = this.frame;
    if (freeKickResult === PAST_THE_WALL) {
      Logger.info('[battle]任意球没被人墙阻挡');
      this.shootDoor();
    } else if (freeKickResult === BLOCKED) {
      Logger.info('[battle]任意球被人墙阻挡');
      this.renqiangDef();
    }
  }

  private renqiangAnim(): void {
    const wall = this.board.renyiqiu_update?.renqiangIds?.flatMap(id => this.battle.field.getActor(id) ?? []) ?? [];
    for (const player of wall) {
      player.idle(Anim.renqiangJump);
      this.wait(0.6, () => player.idle(Anim.idle));
    }
  }

  private renqiangDef(): void {
    const { beats, ball } = this;
    const drop = { x: DROP.x * beats.side, y: this.frame.attOpt === Choice.right ? DROP.straightY : DROP.curledY };
    const back = beats.bySide(Directional.left, Directional.right);
    this.renqiangAnim();
    this.strike(flights.wall, () => {
      this.wait(0.3, () => ball.showShadow());
      ball.ballMoveWorldPos({ to: drop, seconds: 0.5, dir: back, arc: [0, 0, 0.3, 0] });
    });
  }

  private shootDoor(): void {
    const result = this.board.shoot_result;
    this.renqiangAnim();
    if (isGoal(result)) this.win();
    else if (result === ShootResult.lose) this.lose();
    else if (result === ShootResult.fly) this.fly();
    else if (result === ShootResult.doorBorder) this.border();
  }

  private get keeperTarget(): Cell {
    return [this.beats.bySide(38, 2), 9.3];
  }

  private win(): void {
    const { beats } = this;
    Logger.info('[battle]任意球进球');
    this.strike(flights.goal, () => {
      beats.showGoal(Anim.door_middle);
      this.ball.hide();
    });
    this.reachBall(() => {
      beats.fall(this.keeperTarget);
      beats.shooter.playWinOrLose(Anim.win);
    });
  }

  private lose(): void {
    const { beats } = this;
    Logger.info('[battle]任意球被门将守住');
    this.strike(flights.save);
    this.reachBall(() => {
      beats.catchBall();
      beats.shooter.playWinOrLose(Anim.lose);
    });
  }

  private fly(): void {
    Logger.info('[battle]任意球射飞');
    this.strike(flights.over);
    this.wait(KEEPER_SEES_IT, () => this.beats.diveInVain(this.keeperTarget, 0.3, Anim.block_newup));
  }

  private border(): void {
    const { beats, ball } = this;
    Logger.info('[battle]任意球射门柱');
    this.wait(KEEPER_SEES_IT, () => {
      beats.diveInVain(this.keeperTarget, 0.4, Anim.block_newup);
      ball.setOffsetY(IN_FRONT);
    });
    this.strike(flights.post, () => {
      beats.flashPost();
      beats.leavePost(beats.followIn(), [beats.bySide(46, -7), 8.7]);
    });
  }

  /** The keeper gets a hand to it, and that costs him. */
  private reachBall(then: () => void): void {
    const { beats } = this;
    const damage = this.frame.shoot?.shootDam;
    const touch = () => {
      beats.keeper.dam(damage);
      beats.keeper.showDam(damage);
      then();
    };
    this.wait(KEEPER_SEES_IT, () => beats.dive(this.keeperTarget, 0.3, Anim.block_newup, touch));
  }

  private strike({ seconds, straight: [right, left, arc], end, bend, trick }: Flight, onArrive?: () => void): void {
    const { beats, ball } = this;
    const { attOpt } = this.frame;
    if (attOpt === Choice.right) {
      ball.shootted({ to: beats.bySide(right, left), seconds, dir: beats.dir, arc }, onArrive);
      return;
    }
    const above = attOpt === Choice.skill ? trick : bend;
    if (above === undefined) return;
    const mirrored = ({ x, y }: Vector) => ({ x: x * beats.side, y });
    // On a curve the ball has no height of its own, so its shadow would fly along.
    ball.hideShadow();
    if (attOpt === Choice.skill) ball.playEffect(Effect.ball_heidong);
    ball.curve({ from: mirrored(CURL_START), to: mirrored(end), seconds, above }, onArrive);
  }
}
