import { openLineup } from '../../common/goto/openLineup';
import { Logger } from '../../core/log/Logger';
import type { FormationRecord } from '../../model/records/squad/FormationRecord';
import { RefereeType } from '../../names/match/BattleConst';
import { BattleType } from '../../names/match/battle';
import { CoachSkill } from '../../names/match/skills';
import { Actions, Network } from '../../net/Network';
import { BaseStep } from './BaseStep';

/** What may follow an attack: a coach's appeal against its goal, and a new line-up after a sending-off. */
export class TurnEndStep extends BaseStep {
  protected onExcute(): void {
    const appeal = this.playCoachSkill(CoachSkill.jlsu, this.board.currEvent?.coachSkills);
    if (appeal) this.battle.view.showReferee(() => this.close(), RefereeType.jinqiuShensu, appeal);
    else this.close();
  }

  private close(): void {
    const { view, battleType } = this.battle;
    const { redCard, redCardRole } = this.board;
    view.qte.close();
    view.qteSkill.close();
    if (redCard && battleType === BattleType.league && redCardRole?.isUserTeam()) return this.openEmbattle();
    if (this.isGuided()) return Logger.info('[battle] TurnEndStep  有引导');
    Logger.info('[battle] TurnEndStep  无引导');
    this.next();
  }

  /** The round goes on when the new line-ups have come, as they do at half time. */
  private openEmbattle(): void {
    const { battle } = this;
    battle.pushHandler.removeReportTask('进入红牌罚下布阵');
    this.board.redCardEmbattle = true;
    if (battle.isVedio) return battle.pushHandler.pushMiddleRestData();
    const refetch = (done: (formation: FormationRecord) => void, refused = () => {}) =>
      Network.Instance.safeAsk(Actions.MatchGetCacheFormation, ({ data }) => battle.isValid && done(data), refused);
    const onEnd = () => this.embattleEnd();
    const open = (formation: FormationRecord) =>
      openLineup({ formation, refetch, parent: battle.layer2, mode: 'redcard', onEnd });
    refetch(open, () => battle.pushHandler.report('红牌罚下无法布阵'));
  }

  /** Refused or answered, only the server's push leads on. */
  private embattleEnd(): void {
    const wait = () => this.battle.pushHandler.report('红牌罚下等待推送');
    const answered = () => {
      Logger.info('[battle][战术面板] 红牌罚下布阵完成');
      wait();
    };
    Network.Instance.safeAsk(Actions.MatchHalfReady, answered, wait);
  }
}
