import type { PointData } from '../../../engine/pixi';
import type { Frame } from '../../../model/records/match/Frame';
import type { Rebound } from '../../../model/records/match/SkillEntry';
import { MusicRes } from '../../../names/MusicRes';
import { Anim } from '../../../names/match/Anim';
import { BallEffectType, SkillType } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import { healAll } from '../../skills/healing';
import { BaseFlow } from '../BaseFlow';
import { hurt } from '../shared/blows';
import { mirrored } from '../shared/places';
import { ShotBeats } from '../shot/ShotBeats';

/** For the left team, in pixels: where each rebound is taken, and how the keeper meets it. */
const PLACES: { spot: PointData; save: PointData; dive: Anim }[] = [
  { spot: { x: 517, y: 146 }, save: { x: 685, y: 40 }, dive: Anim.block_newup },
  { spot: { x: 565, y: -167 }, save: { x: 680, y: -40 }, dive: Anim.block_newdown },
];
const NET = { x: 843, y: -10 };
const ENDS_IN_GOAL = 1;

/** The keeper spills the ball, and one or two forwards hammer it back at him. It ends the attack. */
export class SJKFlow extends BaseFlow {
  private frame!: Frame;
  private rebounds: Rebound[] = [];
  private endsInGoal = false;
  /** How many the keeper has stopped. */
  private busheTimes = 0;

  protected onPlay(): void {
    this.frame = this.board.currEvent!;
    const entry = this.getHetiSkill(Skill.sjk, this.frame.skills);
    if (!entry?.busheInfo) return this.end();
    const { result, bushe1, bushe2 } = entry.busheInfo;
    this.rebounds = bushe2 ? [bushe1, bushe2] : [bushe1];
    this.endsInGoal = result === ENDS_IN_GOAL;
    this.battle.view.showHeti(this.actorOf(entry).skillMap.get(SkillType.heti)!, () => this.handle());
  }

  private handle(): void {
    const rebound = this.rebounds.at(this.busheTimes);
    if (!rebound) return this.end();
    const { ball } = this;
    const beats = new ShotBeats(this, this.actorOf({ id: rebound.shootId }));
    const { shooter, keeper } = beats;
    const spot = mirrored(shooter, PLACES[this.busheTimes].spot);
    const arrive = () => {
      shooter.getBall(ball);
      shooter.stopMove();
      shooter.lookAtForward();
      shooter.playAnim(Anim.shoot, false);
      this.wait(0.2, () => this.strike(beats, rebound));
    };
    keeper.idle(Anim.idle);
    ball.backField();
    ball.setPosition(keeper.node.position);
    ball.show();
    shooter.show();
    shooter.moveDetailPos(spot, { seconds: 0.5, anim: Anim.break_through });
    ball.ballMoveWorldPos({ to: spot, seconds: 0.5, dir: beats.dir, arc: [null, null, 0.3, 0] }, arrive);
  }

  private strike(beats: ShotBeats, rebound: Rebound): void {
    const { ball } = this;
    const { shooter, keeper } = beats;
    const { save, dive } = PLACES[this.busheTimes];
    const scores = this.endsInGoal && rebound === this.rebounds.at(-1);
    const goIn = () => {
      beats.door.play(Anim.door_up2, false);
      this.sound(MusicRes.MatchGoal);
      ball.endEffect(BallEffectType.front);
    };
    const meet = () => {
      hurt(keeper, rebound.dam);
      if (scores) this.win(beats);
      else this.hold(beats);
    };
    shooter.idle(Anim.idle);
    ball.hide();
    ball.playEffect(Effect.ball_ldjds);
    ball.resetParent2();
    ball.ballMoveWorldPos(
      { to: mirrored(shooter, NET), seconds: 0.6, dir: beats.dir, arc: [0.6, 100] },
      scores ? goIn : null,
    );
    keeper.moveDetailPos(mirrored(shooter, save), { seconds: 0.2, anim: dive, once: true, keepsFacing: true }, meet);
  }

  private win({ shooter, keeper }: ShotBeats): void {
    const { board, frame } = this;
    const count = () => {
      board.addGoal(shooter.team);
      this.battle.view.battleInfo.updateView();
      this.end();
    };
    board.shootter = shooter;
    healAll(this.battle, frame.shoot?.recoverInfo);
    this.ballEnterDoor(frame);
    keeper.playFallDown(count, -0.5, 1);
  }

  private hold({ keeper }: ShotBeats): void {
    this.keeperCatchBall(keeper, this.frame);
    this.ball.hide();
    keeper.playAnim(Anim.catch_ball, false);
    this.busheTimes++;
    this.handle();
  }

  private end(): void {
    this.wait(0.5, () => {
      this.board.shootResult = undefined;
      this.endAttack('frame');
    });
  }
}
