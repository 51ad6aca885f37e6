import { BattleManager } from '../../common/battle/BattleManager';
import { TipManager } from '../../common/tips/TipManager';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { getText } from '../../core/text/LanguageMgr';
import { tweens } from '../../engine/motion/tween/tweens';
import { GameConst } from '../../model/const/GameConst';
import type { MatchEnd } from '../../model/records/match/MatchResult';
import { BattleType, Outcome } from '../../names/match/battle';
import { Actions, Network } from '../../net/Network';
import type { BattleEngine } from '../BattleEngine';
import { exitOf } from './exits';

/** Seconds that a match which was given up stays on the screen. */
const LINGER = 1;

/** From the last round to the screen that the user came from. A match is left once. */
export class MatchEnding {
  /** What the server has answered to the end. */
  private endData?: MatchEnd;
  private hasLeft = false;
  private lingerTaskId?: number;

  constructor(private readonly battle: BattleEngine) {}

  /** The last round is over. */
  readonly end = (): void => {
    const { battle } = this;
    const { traits, pushHandler } = battle;
    battle.offListener();
    pushHandler.offListener();
    battle.blackBoard.end = true;
    if (battle.isVedio || traits.qualifier || battle.battleType === BattleType.team) this.showKnownEnd();
    else if (traits.live) this.fetchResult();
    else this.reportEnd();
  };

  /** The result has been read. `gotoStr` is where its button leads. */
  readonly quit = (gotoStr?: string): void => {
    const { blackBoard, data, isVedio, battleType } = this.battle;
    const { result } = blackBoard;
    const { quit } = exitOf(battleType);
    if (!result || !(isVedio || quit)) return this.forceQuit();
    if (!this.leave()) return;
    if (isVedio) return BattleManager.Instance.endVedio({ data: result });
    const reply = blackBoard.jump ? undefined : this.endData;
    const end: MatchEnd = { ...reply, win: result.result === Outcome.won, leagueResult: result };
    if (battleType === BattleType.instance) end.armyId = data.armyId;
    quit?.(BattleManager.Instance, { end, result, gotoStr });
  };

  /** Leaves without a result. */
  readonly forceQuit = (): void => {
    if (!this.leave()) return;
    Logger.info('force quit');
    tweens.stopByTag(GameConst.tween_tag_battle);
    const { abandon, leave } = exitOf(this.battle.battleType);
    if (leave) Network.Instance.send(leave);
    if (abandon) abandon(BattleManager.Instance);
    else this.lingerTaskId = core.scheduler.delayTask(() => BattleManager.Instance.endBattle('quit'), LINGER);
  };

  /** The match can't be shown without this prefab. */
  giveUp(path: string): void {
    Logger.error('[battle] {} could not be loaded', path);
    if (!this.hasLeft) toast('match_cannot_load');
    this.forceQuit();
  }

  destroy(): void {
    this.hasLeft = true;
    core.scheduler.removeTask(this.lingerTaskId);
  }

  /** False when it has been left before. */
  private leave(): boolean {
    if (this.hasLeft) return false;
    this.hasLeft = true;
    this.battle.stopDriving();
    this.battle.task.clear();
    return true;
  }

  private showKnownEnd(): void {
    const { battle } = this;
    const { pushHandler, traits } = battle;
    // A team match may be over before its result is there: the push then shows it.
    if (!pushHandler.record.result && !traits.qualifier) return;
    // Where the tactics panel follows, the match clock has to run on for it.
    const isLastPicture = !traits.live && !traits.qualifier && battle.battleType !== BattleType.rank;
    pushHandler.removeReportTask('战斗结束1');
    if (isLastPicture) battle.pause();
    pushHandler.pushEndData();
  }

  private fetchResult(): void {
    const { pushHandler, view, data } = this.battle;
    const show = () => {
      pushHandler.removeReportTask('战斗结束2');
      pushHandler.pushEndData();
    };
    view.viewer?.close();
    if (pushHandler.record.result) return show();
    Network.Instance.safeSend(
      Actions.KFMatchBattleGetResult,
      ({ data: reply }) => {
        if (this.hasLeft) return;
        if (reply.succ === 0)
          return TipManager.Instance.showWindow(getText('text18495'), getText('text01790'), null, this.forceQuit);
        pushHandler.record.setResult(reply);
        show();
      },
      data.matchId,
    );
  }

  /** The result is pushed after the reply. */
  private reportEnd(): void {
    Network.Instance.safeSend(Actions.MatchEnd2, ({ data }) => {
      Logger.info('[battle] end {}', data);
      this.endData = data;
      this.battle.pushHandler.report('战斗结束2');
    });
  }
}
