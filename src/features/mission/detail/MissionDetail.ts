import { afterLostAnswer } from '../../../common/screen/afterLostAnswer';
import { FullPanel } from '../../../common/screen/FullPanel';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { NumberUtil } from '../../../core/util/NumberUtil';
import type { ArgsOf } from '../../../core/view/Views';
import { registerComponent } from '../../../engine/scene/registry';
import { GameConst } from '../../../model/const/GameConst';
import { finishGuideAction, triggerGuide, triggerStep } from '../../../model/guideEvents';
import { branchGuide } from '../../../model/guides';
import type { StageRecord, StarCollection } from '../../../model/records/competitions/campaign';
import type { MatchEnd } from '../../../model/records/match/MatchResult';
import type { SquadPlace } from '../../../model/records/squad/SquadPlace';
import { User } from '../../../model/User';
import { STAGES_A_CHAPTER } from '../../../names/competitions/stages';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { popType } from '../../../names/screens/popups';
import { TopUILayout } from '../../../names/screens/topBar';
import { Actions, Network } from '../../../net/Network';
import { advertBelow } from '../../../platform/advert/AdvertCompt';
import { StageButtons } from './StageButtons';
import { showStage } from './showStage';

/** Seconds that the tutorials give the screen to stand. */
const GUIDE_DELAY = 0.5;
/** During these main tasks, the end of the first chapter begins the tour of the VIP screen. */
const VIP_TASKS = [4011, 4012];

function announceWin(chapter: number, index: number): void {
  const { message } = core;
  const isLast = index === STAGES_A_CHAPTER;
  message.dispatchEvent(Events.Event_ExitGetMissionDetailReward);
  // For the alternative tutorial, whose player may have come here before its mask did.
  finishGuideAction(GameConst.Guide_GetReward_Finish, null);
  message.dispatchEvent(Events.Event_Mission_starAnim);
  if (isLast) message.dispatchEvent(Events.Event_FingerAnim);
  if (isLast && chapter === 1 && VIP_TASKS.includes(User.Instance.getMainTaskId()))
    triggerStep(Events.Event_Guide_Trigger_Vip2);
  branchGuide.checkNeedBattleEndBackMain();
}

/** For screens that take this one's place: their way back must not lead here again. */
function leaveFor<Path extends string, Module extends string>(
  path: Path,
  module: Module,
  ...args: ArgsOf<Module, Path>
) {
  gcore.uiMgr.clearPanelStack();
  return gcore.uiMgr.openUI(path, module, null, ...args);
}

/** One stage of the campaign, with the ways to play it. */
export class MissionDetail extends FullPanel {
  declare args: [
    missionId: number,
    armyId: number,
    index: number,
    recordData?: SquadPlace | null,
    reocrdStarInfo?: StarCollection,
  ];
  protected readonly settings = {
    name: 'MissionDetail',
    layout: TopUILayout.missiondetail,
    keepsBar: true,
  };
  private buttons!: StageButtons;

  protected onOpen(): void {
    const [missionId, armyId, index] = this.args;
    this.buttons = new StageButtons(this, armyId, this.updateInfo);
    this.setLabel('top/title/label_txt', getText('text00865', NumberUtil.numToChar(missionId), index));
    core.message.on(Events.Event_Battle_End, this.backToGetReward, this);
    // Storms whose answer has got lost may have taken the last items. The next ones cost diamonds. To ask during a match would
    // end that, as one that the player has left.
    afterLostAnswer(this, () => User.Instance.inBattle || this.updateInfo());
    this.updateInfo();
  }

  override handleClose(): void {
    const [missionId, , , recordData] = this.args;
    if (recordData?.roleTag != null) void leaveFor('prefab_role', GameModule.Role, recordData);
    else if (gcore.uiMgr.getBeforePanel() === 'Mission') void leaveFor('prefab_mission', GameModule.Mission, missionId);
    else super.handleClose();
  }

  private readonly updateInfo = this.whileOpen((): void => {
    Network.Instance.send(
      Actions.getArmyInfo,
      this.whileOpen(({ data }) => this.setView(data)),
      this.args[1],
    );
  });

  private setView(armyInfo: StageRecord): void {
    const [, armyId] = this.args;
    this.buttons.show(armyInfo);
    showStage(this, armyInfo);
    advertBelow(this.node)?.checkAdShow(armyId, this.updateInfo);
    this.delayTask(() => {
      core.message.dispatchEvent(Events.Event_EenterMissionDetail);
      triggerGuide(Events.Event_Guide_Trigger_missionDetail_Enter, `Xunlian${armyId}`);
    }, GUIDE_DELAY);
  }

  private backToGetReward(_event: string, end: MatchEnd | 'quit'): void {
    const { win, leagueResult, closeMissionDetail }: MatchEnd = (end !== 'quit' && end) || {};
    const [missionId, , index, , starsBefore] = this.args;
    if (!win) return closeMissionDetail ? this.close() : this.updateInfo();
    this.close();
    const chapter = leaveFor(
      'prefab_mission',
      GameModule.Mission,
      missionId,
      leagueResult?.addStar,
      index,
      starsBefore,
    );
    let isThere = false;
    void chapter.then(() => {
      isThere = true;
    });
    const tell = () => announceWin(missionId, index);
    // The chapter screen has to be there to hear it. If it is, a guide starts in time for the news that the rewards have closed.
    const announce = () => (isThere ? tell() : void chapter.then(tell));
    gcore.uiMgr.showDropReward(leagueResult?.reward, announce, true, popType.missionReward);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'mission:prefab_missionDetail': MissionDetail['args'];
  }
}
registerComponent('MissionDetailView', MissionDetail);
