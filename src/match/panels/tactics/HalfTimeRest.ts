import { openLineup } from '../../../common/goto/openLineup';
import { dressLineup } from '../../../common/tournament/live';
import { core } from '../../../core/core';
import { Logger } from '../../../core/log/Logger';
import { getText } from '../../../core/text/LanguageMgr';
import { DateUtil } from '../../../core/util/DateUtil';
import { platform } from '../../../engine/platform/current';
import { GameConst } from '../../../model/const/GameConst';
import { triggerGuide } from '../../../model/guideEvents';
import { branchGuide } from '../../../model/guides';
import type { FormationRecord } from '../../../model/records/squad/FormationRecord';
import { Events } from '../../../names/Events';
import { BattleType } from '../../../names/match/battle';
import { type Reply, ReplyState } from '../../../net/connection/Reply';
import { showFailure } from '../../../net/connection/ReplyDesk';
import { Actions, Network } from '../../../net/Network';
import type { BattleEngine } from '../../BattleEngine';
import type { PanelNodes } from '../PanelNodes';
import { countriesOf } from '../teams';
import { changesLeft, crossesHalfTime, hasRest } from './tacticsRules';

/** Seconds that the rest lasts where no server counts them. */
const REST_TIME = 10;
/** Seconds after the end of a live match's rest in which the record that ends it should have come. */
const GRACE = 10;
/** On low screens the spectators' bar lies over the countdown's usual place. */
const VIEWER_Y = -122;

/** Who hands out the line-up during a live match. */
function halfFormationAction(kind: BattleType) {
  if (kind === BattleType.kfMatch) return Actions.KFMatchBattleGetFormation;
  if (kind === BattleType.kfMatch2) return Actions.KKFMatchBattleGetFormation;
  if (kind === BattleType.pipei) return Actions.KFPvpGetHalfFormation;
  if (kind === BattleType.spcup_xiaozu || kind === BattleType.spcup_taotai) return Actions.SPCupGetFormation;
  if (kind === BattleType.spcup_xiaozu2 || kind === BattleType.spcup_taotai2) return Actions.SSPCupGetFormation;
  return Actions.WorldCupGetHalfFormation;
}

/** Half time on the tactics panel: a countdown and the way to the line-up. Only the server's record ends it. */
export class HalfTimeRest {
  private state: 'ahead' | 'due' | 'over' = 'ahead';
  /** Seconds that are left. */
  private midRestFinishTime = 0;
  /** When it ends, by the device's clock: the countdown stands still once the line-up has been opened. */
  private endsAt = 0;
  private midRestTaskId?: number;
  private readonly battle: BattleEngine;

  constructor(private readonly nodes: PanelNodes) {
    this.battle = nodes.battle;
    nodes.onClick('mid/middlerest/btn_xiabanchang', () => this.clickXiabanchang());
    nodes.onClick('mid/middlerest/btn_changerole', () => this.clickChangeRole());
  }

  /** It is due or running. */
  get midRest(): boolean {
    return this.state === 'due';
  }

  get midRestFinish(): boolean {
    return this.state === 'over';
  }

  /** Makes it due when half time lies before the coming round. */
  check(): void {
    const { blackBoard, turnManager } = this.battle;
    const { currTurnNum } = turnManager;
    const [played, coming] = [blackBoard.turns[currTurnNum - 2], blackBoard.turns[currTurnNum - 1]];
    if (this.state !== 'ahead' || blackBoard.end || !played || !coming || !hasRest(this.battle)) return;
    Logger.info('[Battle]本回合时间:{} 下回合时间：{} currTurnNum:{}', played.time, coming.time, currTurnNum);
    if (!crossesHalfTime(played.time, coming.time)) return;
    Logger.info('[Battle]触发中场换人');
    this.state = 'due';
    blackBoard.inMiddleRest = true;
  }

  /** The clock has reached half time. */
  showMidRest(): void {
    const { nodes, battle } = this;
    const { pushHandler, isVedio } = battle;
    const { realtime, qualifier, ranked } = battle.traits;
    nodes.setText('mid/info/label_time', getText('text00444'));
    nodes.setText('mid/middlerest/btn_changerole/label_time', changesLeft(battle));
    nodes.setShown('mid/middlerest', !isVedio);
    nodes.setShown('mid/middlerest/btn_changerole', !battle.blackBoard.isViewer);
    if (battle.blackBoard.isViewer) nodes.move('mid/middlerest', 0, VIEWER_Y);
    nodes.wait(2, () => {
      if (!battle.blackBoard.inMiddleRest) return;
      if (isVedio) pushHandler.pushMiddleRestData();
      else pushHandler.excuteMiddleRestData();
    });
    pushHandler.removeReportTask('中场开始');
    if (isVedio) return;
    if (!realtime && !qualifier && !ranked) triggerGuide(Events.Event_Guide_Trigger_BattleHalf);
    if (!branchGuide.isCurrGuideEqual(GameConst.guide_branch_battle_half)) this.startMidRestCountDown();
  }

  end(): void {
    this.state = 'over';
    this.stopMidRestCountDown();
    this.battle.view.viewer?.hide();
    this.nodes.hide('mid/middlerest');
  }

  startMidRestCountDown(): void {
    this.battle.view.viewer?.showMidRest();
    if (!this.isLive) return this.countFrom(REST_TIME);
    const count = ({ data }: { data: { cd: number } }) => this.countFrom(data.cd / DateUtil.SEC_MS);
    // Nothing else would end the rest for a player who doesn't tap.
    Network.Instance.safeSend(Actions.KFMatchBattleGetHalfCD, this.whileResting(count));
  }

  stopMidRestCountDown(): void {
    if (this.midRestTaskId !== undefined) core.scheduler.removeTask(this.midRestTaskId);
    this.midRestTaskId = undefined;
    core.message.offOwner(this);
    this.battle.pushHandler.removeReportTask('中场继续');
  }

  private get isLive(): boolean {
    return this.battle.traits.live;
  }

  private countFrom(seconds: number): void {
    this.stopMidRestCountDown();
    this.endsAt = platform().clock.now() + seconds * DateUtil.SEC_MS;
    this.midRestTaskId = core.scheduler.intervalTask(() => this.updateMidRestCountDown(this.midRestFinishTime - 1), 1);
    this.updateMidRestCountDown(seconds);
  }

  private updateMidRestCountDown(seconds: number): void {
    this.midRestFinishTime = seconds;
    this.nodes.setText('mid/middlerest/btn_xiabanchang/label_time', Math.max(0, Math.ceil(seconds)));
    if (seconds <= 0) this.clickXiabanchang();
  }

  private clickXiabanchang(): void {
    this.stopMidRestCountDown();
    this.halfReady();
  }

  private clickChangeRole(): void {
    this.stopMidRestCountDown();
    this.fetchFormation(formation => this.openEmbattle(formation));
  }

  private fetchFormation(use: (formation: FormationRecord) => void): void {
    const { battleType, data, isGuest } = this.battle;
    const { left, right } = countriesOf(this.battle);
    const fetched = this.whileResting(({ data }: { data: FormationRecord }) => {
      // Servers name the user's side first, or the host's.
      const isLeft = !!data.attTeam.isSelf !== isGuest;
      use(dressLineup(data, { battleType, flags: isLeft ? [left, right] : [right, left] }));
    });
    if (this.isLive) Network.Instance.send(halfFormationAction(battleType), fetched, data.matchId);
    else Network.Instance.send(Actions.MatchGetCacheFormation, fetched);
  }

  private openEmbattle(formation: FormationRecord): void {
    const { layer2, data } = this.battle;
    const { endsAt } = this;
    const rest = {
      /** What is left once the editor is there: on a slow line it takes seconds to load. */
      get cd() {
        return Math.max(0, endsAt - platform().clock.now());
      },
      matchId: data.matchId,
    };
    openLineup({
      formation,
      refetch: use => this.fetchFormation(use),
      parent: layer2,
      mode: 'middlerest',
      onEnd: () => this.closeEmbattle(),
      extra: this.isLive ? rest : undefined,
    });
  }

  private closeEmbattle(): void {
    Logger.info('[battle][战术面板] 中场布阵结束 发送ready接口');
    this.halfReady();
  }

  private halfReady(): void {
    const action = this.isLive ? Actions.KFMatchBattleHalfReady : Actions.MatchHalfReady;
    const answered = this.whileResting((reply: Reply) => {
      Logger.info('[battle][战术面板] 中场换人倒计时结束');
      // The record that ends the rest gets lost with the connection.
      core.message.on(Events.Event_Reconnect, this.halfReady, this);
      const left = this.endsAt - platform().clock.now();
      if (reply.state === ReplyState.Success) return this.askAgainAfter(left);
      showFailure(reply);
      // Until its time is up, the rest of a running match ends all the same.
      if (left > 0) return this.countFrom(left / DateUtil.SEC_MS);
      // Nothing else leads on from a match that the server has forgotten.
      this.battle.pushHandler.report('中场无法结束');
    });
    this.battle.view.viewer?.editorMidRestFinish();
    Network.Instance.safeSendWithDirectCallback(action, answered);
  }

  /** While a player only waits, nothing else would notice that his line has died. */
  private askAgainAfter(left: number): void {
    if (!this.isLive) return;
    if (this.midRestTaskId !== undefined) core.scheduler.removeTask(this.midRestTaskId);
    const seconds = Math.max(0, left) / DateUtil.SEC_MS + GRACE;
    this.midRestTaskId = core.scheduler.delayTask(() => this.halfReady(), seconds);
  }

  /** For replies, which may come after the server has begun the second half. */
  private whileResting<T>(action: (reply: T) => void): (reply: T) => void {
    return this.nodes.whileThere(reply => this.battle.blackBoard.inMiddleRest && action(reply));
  }
}
