import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import type { HalfTimeRecord } from '../../model/records/match/MatchRecord';
import { Events } from '../../names/Events';
import type { BattleEngine } from '../BattleEngine';

/** Brings on the substitutes of half time or of a sending-off, shows who has come for whom, and lets the match go on. */
export function changeLineUps(battle: BattleEngine, record: HalfTimeRecord): void {
  const { data, blackBoard, field, view, turnManager } = battle;
  blackBoard.turns = record.turns;
  data.attTeam.controlRate = record.attTeam.controlRate;
  data.defTeam.controlRate = record.defTeam.controlRate;
  data.attTurn = record.attTurn;
  data.defTurn = record.defTurn;

  const before = structuredClone({ left: data.attTeam, right: data.defTeam });
  const showChanges = (onEnd: () => void) =>
    view.showChangeRole(before.left, record.attTeam, before.right, record.defTeam, onEnd);

  blackBoard.inMiddleRest = false;
  core.message.dispatchEvent(Events.Event_EmbattleView_Func, 'midrestend');

  if (blackBoard.redCard) {
    field.middleRest(record, () => {
      turnManager.currTurn?.nextStep();
      showChanges(() => {});
    });
  } else {
    turnManager.middleRest();
    field.middleRest(record, () => {
      Logger.info('[battle] 中场球员替换完毕');
      showChanges(() => {
        view.zhanshu?.middleRestEnd();
        field.resetPosition();
      });
    });
  }
  view.zhanshu?.updateSandBox();
}
