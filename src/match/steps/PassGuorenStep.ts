import type { Frame } from '../../model/records/match/Frame';
import { BattleFlow } from '../../names/match/BattleConst';
import { CoachSkill } from '../../names/match/skills';
import type { PlayerActor } from '../actors/PlayerActor';
import { damageTaken, notePass } from '../turns/duels';
import { BaseStep } from './BaseStep';

/** Fetches the pass, settles the passer's duel with his marker, and has it played. */
export class PassGuorenStep extends BaseStep {
  protected onExcute(): void {
    this.fetch(frame => this.play(frame));
  }

  private play(frame: Frame): void {
    const { board } = this;
    const { workflow } = this.battle;
    board.passer = board.ballOwner;
    board.passEvent = frame;
    board.flow = BattleFlow.pass;
    board.reviseTurns(frame);
    notePass(this.battle, frame.pass);
    this.playCoachSkill(CoachSkill.wqdz, frame.coachSkills);

    board.pass_result = true;
    if (board.passer?.resists.length) this.settleDuel(board.passer, frame);
    if (this.isGuided()) return;

    const onEnd = this.whileCurrent(() => (board.pass_result ? this.next() : this.turn.endAttack('round')));
    if (board.jwq_round) workflow.playJWQ(() => workflow.playPassGuoren(onEnd));
    else workflow.playPassGuoren(onEnd);
  }

  private settleDuel(passer: PlayerActor, frame: Frame): void {
    const { board } = this;
    const { view, guide } = this.battle;
    board.passer_att_dam = frame.attDam ?? 0;
    board.passer_def_dam = damageTaken(frame);
    view.qte.show();
    guide.trigger.handlePassDam(passer, board.passer_def_dam);
    passer.dam(board.passer_def_dam);
    passer.resists[0].dam(board.passer_att_dam);
    board.pass_result = !frame.attDead;
    // Whom the server lets go on is never shown without hit points.
    if (passer.data.hp > 0 || frame.attDead) return;
    guide.trigger.handleBreakDie();
    passer.data.hp = 1;
  }
}
