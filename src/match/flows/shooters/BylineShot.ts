import { Anim } from '../../../names/match/Anim';
import { BallEffectType } from '../../../names/match/BattleConst';
import { Skill } from '../../../names/match/skills';
import { healAll } from '../../skills/healing';
import { byRow } from '../shared/kicks';
import { mirrored } from '../shared/places';
import { CurledShot } from '../shot/CurledShot';

/** In pixels, for the left team: where he and his markers run to, and where the way of a goal is bent to. */
const WINGS = [
  { upTo: 9.5, run: { x: 734, y: -278 }, chase: { x: 734, y: -208 }, bend: { x: 633, y: 78 } },
  { upTo: 17, run: { x: 669, y: 250 }, chase: { x: 669, y: 180 }, bend: { x: 633, y: -45 } },
];
const NET = { x: 830, y: 41 };

/** The side of the goal to which a run from this row leads. */
export const wingOf = (row: number) => byRow(WINGS, row);

/** What comes of a shot from the goal line, from the moment that the ball leaves. */
export class BylineShot extends CurledShot {
  protected readonly wideColumn = this.beats.bySide(46, -2);

  protected win(keeperDives: boolean): void {
    const { flow, beats } = this;
    const { ball } = flow;
    const bend = mirrored(beats.shooter, wingOf(beats.from[1]).bend);
    ball.resetParent2();
    ball.curve({ from: ball.node.position, to: mirrored(beats.shooter, NET), seconds: 0.8, past: bend }, () =>
      this.goIn(),
    );
    flow.wait(0.75, () => {
      healAll(flow.battle, flow.board.shootResult?.shoot?.recoverInfo);
      beats.keeper.activeSkillLose();
      beats.showDam();
    });
    if (keeperDives) this.beatKeeper(0.6);
    else flow.wait(0.8, () => beats.shooter.playWinOrLose(Anim.win));
  }

  /** The keeper has it, unless a skill makes something of the save. Such a flow ends the attack. */
  protected hold(): void {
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
}
