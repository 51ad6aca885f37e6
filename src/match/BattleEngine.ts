import { core } from '../core/core';
import { Logger } from '../core/log/Logger';
import type { Layer } from '../core/view/Layer';
import { TweenContainer } from '../core/view/TweenContainer';
import { director } from '../engine/scene/Director';
import { Node } from '../engine/scene/Node';
import { InputBlocker } from '../engine/widgets/InputBlocker';
import { mainGuide } from '../model/guides';
import type { HalfTimeRecord, MatchRecord, Replay } from '../model/records/match/MatchRecord';
import { User } from '../model/User';
import { Events } from '../names/Events';
import { GameModule } from '../names/GameModule';
import { MusicRes } from '../names/MusicRes';
import { AttSide } from '../names/match/BattleConst';
import { type BattleType, type MatchTraits, traitsOf } from '../names/match/battle';
import { BattleBlackBoard } from './BattleBlackBoard';
import { BattleGuide } from './BattleGuide';
import { BattleHandle } from './BattleHandle';
import { BattlePreload } from './BattlePreload';
import { BattleResLoader } from './BattleResLoader';
import { attempt } from './clock/attempt';
import { BattleSchedule } from './clock/BattleSchedule';
import { BattleTask } from './clock/BattleTask';
import { BattleTween } from './clock/BattleTween';
import { MatchSpeed } from './clock/MatchSpeed';
import { MatchEnding } from './ending/MatchEnding';
import { Factory } from './factory/Factory';
import { BattlePushHandler } from './feed/BattlePushHandler';
import { readMatch } from './feed/readRecords';
import { BattleActorPool } from './field/BattleActorPool';
import { BattleField } from './field/BattleField';
import { WorkFlow } from './flows/WorkFlow';
import { BattleDam } from './rules/BattleDam';
import { BattleFormula } from './rules/BattleFormula';
import { BattleCoach } from './skills/BattleCoach';
import { BattleTurnManager } from './turns/BattleTurnManager';
import { changeLineUps } from './turns/changeLineUps';
import { checkGuest } from './turns/checkGuest';
import { LastGuard } from './turns/LastGuard';
import { BattleView } from './views/BattleView';

/** The view and the field report when they are ready. */
const needInitModuleNum = 2;
/** Seconds in which the cover slides away. */
const UNCOVER_TIME = 0.3;

/** One match. Every part of it is handed this as `battle`, and finds the others here. */
export class BattleEngine {
  readonly data: MatchRecord;
  readonly battleType: BattleType;
  readonly traits: Readonly<MatchTraits>;
  readonly isVedio: boolean;
  /** Whose side the screen takes; with `isGuest` it is the right one. */
  readonly userPlayerId: string;
  readonly isGuest: boolean;

  // Time
  readonly tweenContainer = new TweenContainer('BattleEngine');
  private readonly taskNode = new Node('battleTask');
  readonly task = this.taskNode.add(BattleTask);
  readonly tween = new BattleTween();
  readonly schedule = new BattleSchedule();
  private readonly speed = new MatchSpeed(this);
  readonly pause = this.speed.pause;
  readonly resume = this.speed.resume;
  readonly jump = this.speed.jump;
  readonly setTimesScale = this.speed.setTimesScale;
  readonly changeTimeScale = this.speed.changeTimeScale;
  readonly changeBaseTimeScale = this.speed.changeBaseTimeScale;
  readonly doTimeScale = this.speed.doTimeScale;
  readonly backTimeScale = this.speed.backTimeScale;
  readonly addTween = this.speed.addTween;

  // What is seen
  readonly resLoader = new BattleResLoader(path => this.ending.giveUp(path));
  /** Loads that run one after another. */
  loadResTask = core.task.createSync();
  /** The pitch: a world of its own. */
  root!: Node;
  /** Bars and panels; banners and overlays; the result. */
  layer1!: Layer;
  layer2!: Layer;
  layer3!: Layer;
  readonly view = new BattleView(this);
  readonly field = new BattleField();
  readonly rolePool = new BattleActorPool();
  readonly factory = new Factory();
  private readonly preload = new BattlePreload(this);

  // What is played
  readonly blackBoard: BattleBlackBoard;
  readonly pushHandler: BattlePushHandler;
  readonly turnManager: BattleTurnManager;
  readonly workflow = new WorkFlow(this);
  readonly coach = new BattleCoach(this);
  readonly damHandler = new BattleDam();
  readonly fomula = new BattleFormula();
  readonly handle = new BattleHandle(this);
  readonly guide = new BattleGuide();
  private readonly guard = new LastGuard(this);
  private readonly ending = new MatchEnding(this);
  readonly end = this.ending.end;
  readonly quit = this.ending.quit;
  readonly forceQuit = this.ending.forceQuit;

  private changeRoundCallbackList: (() => void)[] = [];
  private initModuleNum = 0;
  /** When the last tip came. */
  private stoodStill = false;
  private frameTaskId?: number;
  private lateUpdateTaskId?: number;

  constructor(record: MatchRecord | Replay) {
    const replay = 'initData' in record ? record : undefined;
    this.data = readMatch('initData' in record ? record.initData : record);
    this.isVedio = !!replay;
    this.battleType = this.data.matchType;
    this.traits = traitsOf(this.battleType);
    const side = checkGuest(this.data, replay ? this.data.attTeam.id : User.Instance.playerId);
    this.userPlayerId = side.userPlayerId;
    this.isGuest = side.isGuest;
    this.blackBoard = new BattleBlackBoard(this.data);
    this.blackBoard.isViewer = side.isViewer;
    this.pushHandler = new BattlePushHandler(this, replay);
    this.turnManager = new BattleTurnManager(this);
  }

  /** False once the screen has closed: what arrives now comes too late. */
  get isValid(): boolean {
    return this.resLoader.isValid;
  }

  /** A tip is being read, for as long as the user likes. */
  get isHeld(): boolean {
    return this.guard.isHeld;
  }

  /** The chosen speed: 1 or 1.5. */
  get timeScale(): number {
    return this.speed.timeScale;
  }

  /** How fast the match runs now; 0 in a pause. */
  get currTimeScale(): number {
    return this.speed.currTimeScale;
  }

  /** Covers the screen, loads the match behind the cover, and calls back when the cover has gone. */
  init(onReady: () => void): void {
    for (const part of [this.damHandler, this.task, this.rolePool, this.guide, this.fomula]) part.init(this);
    [this.layer1, this.layer2, this.layer3] = [1, 2, 3].map(i => core.uiMgr.addLayer(`battleLayer${i}`, 4 + i));
    // A second press on the start must not lead away from the screen that the match comes back to.
    this.layer1.add(InputBlocker);
    if (this.data.reenter) this.blackBoard.handleReenter();
    this.turnManager.init();
    director.scene.addChild(this.taskNode);
    this.initRoot(() => this.moudleInitFinish(onReady));
    if (User.Instance.guideType === 1) mainGuide.stopCheckInBug();
  }

  start(): void {
    core.message.on(Events.Event_Battle_Pause, this.hold, this);
    core.message.on(Events.Event_Battle_Resume, this.release, this);
    this.setTimesScale();
    this.turnManager.startNewTurn(() => this.view.start());
    this.loadResTask = core.task.createSync();
    this.preload.startPreload();
    this.loadResTask.start();
  }

  isUserAttSide(): boolean {
    return (this.blackBoard.attSide === AttSide.left) !== this.isGuest;
  }

  addChild(node: Node): void {
    node.parent = this.root;
  }

  /** The pitch has "bg", "grid", "actors" and "hud", from below to above. */
  addChildByPath(node: Node, path: string): void {
    node.parent = this.root.find(path) ?? this.root;
  }

  /** Runs once, when the pitch has been cleared for the next round. */
  addChangeRoundCallback(callback: () => void): void {
    this.changeRoundCallbackList.push(callback);
  }

  changeRound(): void {
    this.blackBoard.reset();
    this.field.changeRound();
    this.view.battleInfo.changeRound();
    for (const callback of this.changeRoundCallbackList) attempt('changeRound', callback);
    this.changeRoundCallbackList = [];
  }

  /** Takes in both sides as they are after half time, or after a sending-off. */
  middleRest(record: HalfTimeRecord): void {
    changeLineUps(this, record);
  }

  /** From now on nobody outside can pause the match. */
  offListener(): void {
    core.message.offOwner(this);
  }

  /** Nothing on the pitch moves any more. */
  stopDriving(): void {
    core.scheduler.removeTask(this.frameTaskId);
    core.scheduler.removeTask(this.lateUpdateTaskId);
  }

  /** Also while the match is still being built. */
  destroy(): void {
    if (!this.isValid) return;
    Logger.info('[battle] destroy');
    core.audioMgr.playMusicLoop(MusicRes.MainBgm, GameModule.Music);
    this.stopDriving();
    this.offListener();
    this.resLoader.destroy();
    this.schedule.clear();
    this.tween.clear();
    for (const part of [this.ending, this.tweenContainer, this.pushHandler, this.view, this.field, this.guide])
      attempt('destroy', () => part.destroy());
    attempt('destroy', () => this.factory.destory());
    for (const node of [this.taskNode, this.root, this.layer1, this.layer2, this.layer3]) node?.destroy();
  }

  private initRoot(onModuleReady: () => void): void {
    const load = () =>
      this.resLoader.loadPrefab('prefab_battle_canvas', GameModule.Battle, prefab => {
        this.root = director.scene.addChild(prefab.instantiate());
        this.initRootFinish(onModuleReady);
      });
    if (this.traits.ranked) this.view.showInterludeRank(load);
    else this.view.showInterlude(load, undefined, false);
  }

  private initRootFinish(onModuleReady: () => void): void {
    Logger.info('[battle][BattleEngine] root init finish');
    this.factory.init(this, () => {
      this.view.init(onModuleReady);
      this.field.init(this, onModuleReady);
      this.loadResTask.start();
    });
  }

  private moudleInitFinish(onReady: () => void): void {
    if (++this.initModuleNum !== needInitModuleNum) return;
    Logger.info('[battle][BattleEngine] engine init finish');
    core.uiMgr.hideLayer();
    this.layer1.get(InputBlocker)!.enabled = false;
    const uncovered = () => this.initFinish(onReady);
    if (this.traits.ranked) this.view.hideInterludeRank(uncovered);
    else this.view.hideInterlude(uncovered, UNCOVER_TIME);
  }

  private initFinish(onReady: () => void): void {
    if (!this.isValid) return;
    this.frameTaskId = core.scheduler.frameTask(dt => this.update(dt));
    this.lateUpdateTaskId = core.scheduler.renderUpdateTask(dt => this.lateUpdate(dt));
    onReady();
  }

  private update(dt: number): void {
    const scaled = dt * this.currTimeScale;
    attempt('field', () => this.field.update(scaled, dt * this.timeScale));
    this.tween.update(scaled);
    attempt('guard', () => this.guard.update(dt));
  }

  private lateUpdate(dt: number): void {
    const scaled = dt * this.currTimeScale;
    attempt('field', () => this.field.lateUpdate(scaled, dt * this.timeScale));
    attempt('view', () => this.view.lateUpdate(scaled));
  }

  private hold(): void {
    this.stoodStill = this.currTimeScale === 0;
    this.guard.isHeld = true;
    this.pause();
  }

  /** A match that the choice panel had stopped before goes on waiting for the choice. */
  private release(): void {
    this.guard.isHeld = false;
    if (!this.stoodStill || !this.blackBoard.qteOpenFinish) this.resume();
  }
}
