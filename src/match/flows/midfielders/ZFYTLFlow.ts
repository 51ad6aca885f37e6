/*
 * Sends the ball carrier at the keeper and settles the attack by the skill result in the frame's
 * pass. playSkill starts the run and the keeper's step behind the banner, and meetKeeper then
 * deals the damage and picks the ending. A goal and a save both close through end, while a penalty
 * fills the board and hands over to the view. The later steps take the keeper from beats, so it is
 * built before the banner.
 */
import type { PointData } from '../../../engine/pixi';
import { Anim } from '../../../names/match/Anim';
import { DianQiuType } from '../../../names/match/BattleConst';
import { Skill } from '../../../names/match/skills';
import { keeperFacing } from '../../turns/sides';
import { SkillFlow } from '../SkillFlow';
import { hurt } from '../shared/blows';
import { mirrored } from '../shared/places';
import { ShotBeats } from '../shot/ShotBeats';

/** For the left team, in pixels. */
const RUN = { x: 700, y: -71 };
const KEEPER_STEP = { x: 720, y: -50 };
const FINISH = { x: 755, y: -27 };
const FOUL = { x: 720, y: -27 };
/** Every other result of the run is a penalty. */
const SOLO = { goal: 1, saved: 3 };

/** A midfielder whirls through to the keeper. It ends the attack, or wins a penalty. */
export class ZFYTLFlow extends SkillFlow {
  protected readonly code = Skill.zfytl;
  private beats!: ShotBeats;

  protected playSkill(): void {
    const { carrier: passer } = this;
    const keeper = keeperFacing(passer);
    this.beats = new ShotBeats(this, passer, keeper);
    this.board.shootter = passer;
    this.passingBanner(this.skillData, () => {
      this.ball.hide();
      // The keeper steps out from 0.6 to 1 second, while the run takes 0.8, so they meet when he
      // is halfway.
      this.wait(0.6, () =>
        keeper.moveDetailPos(mirrored(passer, KEEPER_STEP), {
          seconds: 0.4,
          anim: Anim.block_newdown,
          once: true,
          keepsFacing: true,
        }),
      );
      this.whirl(RUN, 0.8, () => this.meetKeeper());
    });
  }

  private whirl(to: PointData, seconds: number, onArrive: () => void): void {
    this.carrier.moveDetailPos(mirrored(this.carrier, to), { seconds, anim: Anim.skill_zfytl }, onArrive);
  }

  private meetKeeper(): void {
    const { keeper } = this.beats;
    // A pass without a skill result, or one whose result is undefined, counts as saved.
    const { result = SOLO.saved, dam } = this.frame.pass?.skillResult ?? {};
    this.keeperCatchBall(keeper, this.frame);
    hurt(keeper, dam);
    // Result 1 scores and 3 is saved; a 2, for instance, goes on to the penalty.
    if (result === SOLO.goal) this.score();
    else if (result === SOLO.saved) this.whirl(FINISH, 0.2, () => this.end(Anim.lose, Anim.catch_ball));
    else this.whirl(FOUL, 0.1, () => this.claimPenalty());
  }

  private score(): void {
    // The goal is counted before the last 0.2 seconds of the run, not when the ball goes in.
    this.board.addGoal(this.carrier.team);
    this.whirl(FINISH, 0.2, () => {
      this.beats.keeper.playFallDown();
      this.ballEnterDoor(this.frame);
      this.beats.showGoal(Anim.door_middle);
      this.end(Anim.win);
    });
  }

  private end(passerAnim: Anim, keeperAnim?: Anim): void {
    this.carrier.playWinOrLose(passerAnim);
    if (keeperAnim) this.beats.keeper.idle(keeperAnim);
    this.wait(0.5, () => this.endAttack('frame'));
  }

  /**
   * It doesn't end the attack. The board is filled before the wait, so the penalty's data is there
   * when the view opens it 0.6 seconds later.
   */
  private claimPenalty(): void {
    const { carrier: passer, board, frame } = this;
    const { view } = this.battle;
    passer.playFallDown(null, -1);
    this.beats.keeper.idle(Anim.catch_ball);
    board.dianqiu_type = DianQiuType.ZFYTL;
    board.doorKeeper = this.beats.keeper;
    board.shootResult = frame;
    this.wait(0.6, () => {
      view.qte.close();
      view.showDianqiu({ id: passer.data.id, ...frame.pass?.skillResult });
    });
  }
}
