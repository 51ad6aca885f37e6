import type { Frame } from '../../../model/records/match/Frame';
import { BattleLine, PlayerState, RoundType } from '../../../names/match/BattleConst';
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
    const opener = this.skillAt('opening', this.board.startRoundEvent?.skills);
    if (opener) this.workflow.playSkillFlow(opener, () => this.play2());
    else this.play2();
  }

  private play2(): void {
    const { board, workflow, frame, battle } = this;
    // The server has given him the ball, whatever has held him before.
    this.passer.setPlayerState(PlayerState.none);
    this.playCoachSkill(CoachSkill.qgzh, board.currEvent?.coachSkills);
    this.playCoachSkill(CoachSkill.zcjs, frame.coachSkills);
    this.playCoachSkill(CoachSkill.cszj, frame.coachSkills);
    this.playEquipSkill(EquipSkill.blpq, frame.equipSkills);

    const { sweeper } = this.markers;
    if (sweeper) return this.markers.playQingdaofu2(sweeper, () => this.play2());
    const prelude = this.skillAt('beforeDuel', frame.skills);
    if (prelude) return workflow.playSkillFlow(prelude, () => this.goOn());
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
    const { skills } = this.frame;
    const double = this.hasSkill(Skill.fsbq, skills);
    if (double) this.playOpeningSkill(double, () => this.playInternal());
    const lunge = this.skillAt('besideDuel', skills);
    if (lunge) {
      // The duel's ending ends the step.
      const start = () => this.workflow.playSkillFlow(lunge, () => this.finish());
      if (this.markers.sweeper) this.markers.finishNumberSkillCallback = start;
      else start();
    }
    const takeover = this.skillAt('insteadOfDuel', skills);
    if (takeover) this.workflow.playSkillFlow(takeover);
    return !!(double ?? takeover);
  }

  private playInternal(): void {
    const { passer, frame } = this;
    supportRuns(this.battle);
    const past = this.skillAt('pastMarkers', frame.skills);
    if (past)
      return this.workflow.playSkillFlow(past, () => {
        if (!this.isPlaySpecialSkill(passer, frame.skills)) this.finish();
      });
    if (this.isPlaySpecialSkill(passer, frame.skills)) this.breakFinish(passer, frame);
    else new PassDuel(this, frame, passer, this.markers).play();
  }
}
