import type { Frame } from '../../../model/records/match/Frame';
import { BattleLine, RoundType } from '../../../names/match/BattleConst';
import { CoachSkill, EquipSkill, LinkSkill, Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BaseFlow } from '../BaseFlow';
import { supportRuns } from '../shared/supportRuns';
import { MarkersPart } from './MarkersPart';
import { PassDuel } from './PassDuel';

/** The first duel of a round, with all that the frame puts before it or in its place. */
export class PassGuorenFlow extends BaseFlow {
  protected override readonly keepEndOnDestroy = true;
  private passer!: PlayerActor;
  private frame!: Frame;
  private markers!: MarkersPart;

  protected override onInit(): void {
    this.passer = this.board.passer!;
    this.frame = this.board.passEvent!;
    this.markers = new MarkersPart(this, this.passer);
  }

  protected onPlay(): void {
    const dances = this.hasSkill(Skill.htezw, this.board.startRoundEvent?.skills);
    if (dances) this.workflow.playSkillFlow(Skill.htezw, () => this.play2());
    else this.play2();
  }

  private fires(code: Skill) {
    return this.hasSkill(code, this.frame.skills);
  }

  private play2(): void {
    const { board, workflow, frame, battle } = this;
    this.playCoachSkill(CoachSkill.qgzh, board.currEvent?.coachSkills);
    this.playCoachSkill(CoachSkill.zcjs, frame.coachSkills);
    this.playCoachSkill(CoachSkill.cszj, frame.coachSkills);
    this.playEquipSkill(EquipSkill.blpq, frame.equipSkills);

    const { sweeper } = this.markers;
    if (sweeper) return this.markers.playQingdaofu2(sweeper, () => this.play2());
    if (this.fires(Skill.phsy)) {
      supportRuns(battle, 3.2, 0.5);
      return workflow.playSkillFlow(Skill.phsy, () => this.goOn());
    }
    if (this.fires(Skill.dgyr)) return workflow.playSkillFlow(Skill.dgyr, () => this.goOn());
    if (board.bwcs_round || board.round_type === RoundType.xjttfj) {
      supportRuns(battle);
      return (board.bwcs_round ? workflow.playBWCSCounter : workflow.playXJTTFJCounter)(this.endFunction);
    }
    if (board.round_type === RoundType.link_fjlx) return workflow.playLinkSkillFlow(LinkSkill.fjlx_counter);
    this.goOn();
  }

  private goOn(): void {
    if (this.checkIsHorizontalPass()) this.workflow.playLine3HorizontalPassFlow(this.endFunction);
    else if (!this.checkLine3BeginSkill()) this.playInternal();
  }

  private checkIsHorizontalPass(): boolean {
    const receiver = this.board.pass_to_actor;
    return receiver?.data.line === BattleLine.att_midfield && receiver !== this.passer;
  }

  /** Skills that act as the duel begins. Answers whether one of them starts it, or takes its place. */
  private checkLine3BeginSkill(): boolean {
    const double = this.fires(Skill.fsbq);
    if (double) this.playOpeningSkill(double, () => this.playInternal());
    if (this.fires(Skill.gqfs)) {
      // It is played beside the duel, whose ending ends the step.
      const start = () => this.workflow.playSkillFlow(Skill.gqfs, () => this.finish());
      if (this.markers.sweeper) this.markers.finishNumberSkillCallback = start;
      else start();
    }
    const takesOver = this.fires(Skill.kkkk);
    if (takesOver) this.workflow.playSkillFlow(Skill.kkkk);
    return !!(double ?? takesOver);
  }

  private playInternal(): void {
    const { passer, frame } = this;
    supportRuns(this.battle);
    if (this.fires(Skill.zqegy))
      return this.workflow.playSkillFlow(Skill.zqegy, () => {
        if (!this.isPlaySpecialSkill(passer, frame.skills)) this.finish();
      });
    if (this.isPlaySpecialSkill(passer, frame.skills)) this.breakFinish(passer, frame);
    else new PassDuel(this, frame, passer, this.markers).play();
  }
}
