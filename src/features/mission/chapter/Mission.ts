import { MainTaskBar } from '../../../common/claim/MainTaskBar';
import { FullPanel } from '../../../common/screen/FullPanel';
import { onSwipe, type PageTurn } from '../../../common/screen/swipe';
import { toast } from '../../../common/tips/toast';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { popMgr } from '../../../core/view/popup/popMgr';
import { tween } from '../../../engine/motion/tween/Tween';
import { registerComponent } from '../../../engine/scene/registry';
import { GameConst } from '../../../model/const/GameConst';
import { GameManager } from '../../../model/GameManager';
import { finishGuideAction, triggerGuide, triggerStep } from '../../../model/guideEvents';
import { hasAlternativeGuide, mainGuide } from '../../../model/guides';
import type { ChapterRecord, StageEntry, StarCollection } from '../../../model/records/competitions/campaign';
import { User } from '../../../model/User';
import { CHAPTERS, TEAM_EXPERIENCE } from '../../../names/competitions/stages';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { TopUILayout } from '../../../names/screens/topBar';
import { Actions, Network } from '../../../net/Network';
import { openItemDetail } from '../../../widgets/cards/detailDialogs';
import { MissionRepairStar } from '../stars/MissionRepairStar';
import { StarCollector } from '../stars/StarCollector';
import { ChapterPages } from './ChapterPages';
import { showChapterDots } from './chapterDots';
import { LeagueEntry } from './LeagueEntry';
import { isPrologue, MissionModel } from './MissionModel';
import { hearScriptedMatches, layOutForAlternativeGuide } from './prologue';
import { placeOfTaskHand } from './taskHands';

const SWIPE = 30;
/** Seconds between two looks whether a window still lies over the map. */
const LOOK_AGAIN = 0.3;
/** A tutorial begins at each of these numbers of stars, for a player who has fewer than the next step. */
const STAR_GUIDES = { at: [5, 10, 15], step: 5 };

/** The campaign: one chapter's stages at a time. After a won match it is opened with what the match has brought. */
export class Mission extends FullPanel {
  declare args: [backNum?: number, newStarNum?: number, lastMissionIndex?: number, recordStarInfo?: StarCollection];
  protected readonly settings = {
    name: 'Mission',
    layout: TopUILayout.mission,
    keepsBar: true,
  };
  private readonly model = new MissionModel();
  private pages!: ChapterPages;
  private collector!: StarCollector;
  private league!: LeagueEntry;
  private missionTask?: MainTaskBar;

  protected onOpen(): void {
    const [backNum, newStarNum = 0, lastMissionIndex = 1, recordStarInfo] = this.args;
    const { isFuncOpen } = User.Instance;
    this.pages = new ChapterPages(this, (stage, place) => this.openStage(stage, place));
    this.collector = new StarCollector(this, this.model, {
      newStarNum,
      recordStarInfo,
      from: this.pages.stageAt(lastMissionIndex),
    });
    this.league = new LeagueEntry(this.getNode('btn_leagueopen')!);
    new MissionRepairStar(this, this.model, chapter => this.changeMission(chapter));
    this.showTaskBar();
    this.listen();
    this.model.getCurInfo(this.whileOpen(() => this.showFirstLoad()));
    if (!backNum) this.updateInfo();
    if (isFuncOpen(FuncId.Arena)) triggerStep(Events.Event_Guide_Trigger_FubenOpenFunc_Arena);
  }

  protected override onLeave(): void {
    mainGuide.removeGuideFunc(GameConst.Guide_Check_MissionState);
    for (const part of [this.missionTask, this.league, this.collector]) part?.destroy();
  }

  /** The stars of a match fly only once. */
  protected override argsOnReturn(): unknown[] {
    return this.args.slice(0, 1);
  }

  private showTaskBar(): void {
    const hasTask = User.Instance.getMainTaskId() !== GameConst.finish_all_task_id;
    this.setShown('task', hasTask);
    if (!hasTask) return;
    this.missionTask = new MainTaskBar(this.getNode('task')!, { text: 'btn_task/txt', handAt: { x: 90, y: 10 } });
    this.missionTask.showTask();
  }

  private listen(): void {
    mainGuide.addGuideFunc(GameConst.Guide_Check_MissionState, this.model.checkMissionState.bind(this.model));
    core.message.on(Events.Event_Update_Task, this.handleTaskHand, this);
    core.message.on(Events.Event_FingerAnim, this.fingerAnim, this);
    if (hasAlternativeGuide())
      hearScriptedMatches(
        this,
        this.whileOpen(() => this.updateInfo()),
      );
    onSwipe(this.getNode('swipe') ?? this.node, SWIPE, by => this.turn(by));
    this.onClickNode('btnNext', () => this.turn(1));
    this.onClickNode('btnLast', () => this.turn(-1));
  }

  private showFirstLoad(): void {
    const [backNum] = this.args;
    const { missionId, starInfo } = this.model;
    if (backNum)
      this.model.loadChapter(
        backNum,
        this.whileOpen(chapter => this.showChapter(chapter)),
      );
    else this.setTag();
    if (hasAlternativeGuide()) {
      layOutForAlternativeGuide(this, isPrologue(missionId));
      this.league.showForTeamBuilding();
    }
    this.collector.refreshStar();
    const stars = Math.floor((starInfo?.allStarNum ?? 0) / STAR_GUIDES.step) * STAR_GUIDES.step;
    if (STAR_GUIDES.at.includes(stars)) triggerGuide(Events.Event_Guide_Trigger_FubenStar, stars);
    this.addOnceTask(() => triggerStep(Events.Event_Guide_Trigger_EnterMission));
  }

  /** Loads and shows a chapter, and tells the tutorials. */
  private updateInfo(id = this.model.missionId, by?: PageTurn): void {
    const show = (chapter: ChapterRecord) => {
      this.showChapter(chapter, by);
      finishGuideAction(GameConst.GuideFunc_CitySpecial_openMission_Finish, null);
      core.message.dispatchEvent(Events.Event_EenterMission);
      triggerGuide(Events.Event_Guide_Trigger_Fuben_Enter);
    };
    this.model.loadChapter(id, this.whileOpen(show));
  }

  private showChapter(chapter: ChapterRecord, by?: PageTurn): void {
    if (by) this.pages.turnTo(chapter, this.model.teamLv, by);
    else this.pages.setInfo(chapter, this.model.teamLv);
    this.setTag();
    // The stages of all chapters share their nodes: the hand would stay where the last one had it.
    if (by) core.message.dispatchEvent(Events.Event_CityTask_closePointHand);
    this.handleTaskHand();
  }

  private setTag(): void {
    showChapterDots(this.getNode('spot'), this.model.newMissionId, this.model.shownChapter);
  }

  private turn(by: PageTurn, target = this.model.missionId + by): void {
    const { missionId, newMissionId } = this.model;
    if (this.pages.isInAnim) return;
    if (by > 0 && (missionId === CHAPTERS || missionId === newMissionId)) toast('text00860');
    else if (by < 0 && missionId <= 1) toast('text00861');
    else this.updateInfo(target, by);
  }

  private changeMission(chapter: number): void {
    const { missionId } = this.model;
    if (chapter === missionId) toast('text00859');
    else this.turn(chapter > missionId ? 1 : -1, chapter);
  }

  private openStage({ id, minLv }: StageEntry, place: number): void {
    const { teamLv, shownChapter, starInfo } = this.model;
    if (teamLv < minLv)
      Network.Instance.send(
        Actions.getItemInfo,
        this.whileOpen(({ data }) => openItemDetail(data)),
        TEAM_EXPERIENCE,
      );
    else
      void gcore.uiMgr.openUI(
        'prefab_missionDetail',
        GameModule.Mission,
        null,
        shownChapter,
        id,
        place,
        undefined,
        starInfo,
      );
  }

  private handleTaskHand(): void {
    const { missionInfo } = this.model;
    if (!missionInfo || !GameManager.Instance.hasFinishGuide()) return;
    const place = placeOfTaskHand(User.Instance.getMainTaskId(), missionInfo);
    if (!place) return;
    const target = { parent: this.pages.stageAt(place), pos: { x: 0, y: 0, z: 0 } };
    core.message.dispatchEvent(Events.Event_CityTask_showTargetPointHand, target);
  }

  /** Shows how to get to the next chapter, once no window lies over it: a new level often comes with the last stage. */
  private fingerAnim(): void {
    if (popMgr.Instance.isBusy) return void this.delayTask(() => this.fingerAnim(), LOOK_AGAIN);
    const hand = this.getNode('hand')!;
    const show = (isShown: boolean) => {
      hand.active = isShown;
      this.setShown('tip', isShown);
    };
    const stroke = tween(hand).to(1, { x: 230, y: -460 }).to(1, { x: 170, y: -460 }).repeat(2);
    show(true);
    this.addTween(
      tween(hand)
        .sequence(stroke)
        .call(() => show(false))
        .start(),
    );
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'mission:prefab_mission': Mission['args'];
  }
}
registerComponent('MissionView', Mission);
