import { Logger } from '../../core/log/Logger';
import type { Frame } from '../../model/records/match/Frame';
import { AttSide, BattleLine, BattleTeam } from '../../names/match/BattleConst';
import { NumberSkill } from '../../names/match/skills';
import type { PlayerActor } from '../actors/PlayerActor';
import { BattleUtils } from '../rules/BattleUtils';
import { BaseStep } from './BaseStep';

/** Seconds in which the pitch of a later round is seen before play begins. */
const SETTLE_TIME = 0.1;
/** What is left of a marker's distance from the row of his man. */
const MARKING_GAP = 0.3;
/** Where a throw-in is taken, and where a full-back starts his run; x is for the left team. */
const THROW_IN = { upperY: 357, lowerY: -421, x: { [BattleLine.att_midfield]: -62, [BattleLine.foward]: 311 } };
const OVERLAP = { leftX: -263.6, rightX: 262, lowerY: -300, upperY: 240, firstUpperRow: 7 };

/** Asks for a round and sets the pitch for it: who has the ball, and who marks whom. */
export class InitStep extends BaseStep {
  override destroy(): void {
    this.board.addFrameNum();
  }

  protected onExcute(): void {
    this.fetchOpening(frame => this.open(frame));
  }

  private open(frame: Frame): void {
    const { field, view } = this.battle;
    for (const { id, lineInfo } of [...(frame.attPlayers ?? []), ...(frame.defPlayers ?? [])])
      if (lineInfo) field.getActor(id)?.changeLine(lineInfo);

    const stopper = this.getNumberSkillActor(NumberSkill.wczs, frame.numSkills);
    if (stopper) return this.endMatchEarly(stopper);
    if (!frame.autoChangeInfo) return this.setPitch(frame);
    field.middleRest(frame.autoChangeInfo, () => {
      field.resetPosition();
      this.setPitch(frame);
    });
    view.zhanshu?.updateSandBox();
  }

  private endMatchEarly(actor: PlayerActor): void {
    this.battle.pushHandler.pushLog(`第${this.board.currRound}检测到握草战术`);
    this.battle.view.showEarlyEnd(actor, () => {
      this.board.wczs_end = true;
      this.battle.end();
    });
  }

  private setPitch(frame: Frame): void {
    const { battle, board } = this;
    const owner = battle.field.getActor(frame.ballOwner ?? -1);
    owner?.getBall(battle.field.ball);
    Logger.info('[battle] init step getball {}', owner?.data.name);
    BattleUtils.setRoundData(frame, battle);
    this.setResisterPos(frame);
    battle.view.closeZhanshu();
    this.handleJWQ();
    this.handleBWCS();
    battle.pushHandler.pushLog(`第${board.currRound}处理数据完毕`);

    battle.view.camera.resume();
    board.redCard = false;
    board.redCardRole = undefined;
    board.redCardEmbattle = false;
    const begin = () => {
      if (!this.isGuided()) this.next();
    };
    if (board.currRound === 1) begin();
    else battle.task.delayTask(begin, SETTLE_TIME);
  }

  /** Pulls each marker towards the row of his man. A sweeper stays where he is, to come running later. */
  private setResisterPos({ numSkills }: Frame): void {
    const { left_line, right_line } = this.battle.field;
    const lines = this.board.attSide === AttSide.left ? left_line : right_line;
    for (const attacker of [BattleLine.att_midfield, BattleLine.foward].flatMap(line => lines.get(line) ?? []))
      for (const marker of attacker.resists) {
        if (marker.checkPlayNumberSkill(NumberSkill.qdf, numSkills)) continue;
        const row = attacker.getLogicY() + MARKING_GAP * (marker.getLogicY() - attacker.getLogicY());
        marker.setPosition(BattleUtils.converLogicPos2WorldPos(row, marker.getLogicX()));
      }
  }

  private handleJWQ(): void {
    const { jwq_round, jwq_data } = this.board;
    if (!jwq_round || !jwq_data) return;
    Logger.info('[battle]处理界外球');
    const thrower = this.actorOf(jwq_data);
    const x = THROW_IN.x[jwq_data.line as keyof typeof THROW_IN.x] ?? 0;
    const y = jwq_data.isUpField ? THROW_IN.upperY : THROW_IN.lowerY;
    thrower.setPosition({ x: thrower.team === BattleTeam.left ? x : -x, y });
  }

  private handleBWCS(): void {
    const { bwcs_round, bwcs_playerId } = this.board;
    if (!bwcs_round || bwcs_playerId === undefined) return;
    Logger.info('[battle]处理边卫插上');
    const back = this.actorOf({ id: bwcs_playerId });
    back.setPosition({
      x: back.team === BattleTeam.left ? OVERLAP.leftX : OVERLAP.rightX,
      y: back.data.x < OVERLAP.firstUpperRow ? OVERLAP.lowerY : OVERLAP.upperY,
    });
  }
}
