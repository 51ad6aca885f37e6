import { Logger } from '../../core/log/Logger';
import type { LineUp } from '../../model/records/match/MatchRecord';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import type { RefereeType } from '../../names/match/BattleConst';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import { BattleCamera } from '../field/BattleCamera';
import { BattleGridView } from '../field/BattleGridView';
import { BattleMap } from '../field/BattleMap';
import { BattleCoach } from '../panels/banners/BattleCoach';
import { BattleHetiSkill } from '../panels/banners/BattleHetiSkill';
import { BattleMRTSkill } from '../panels/banners/BattleMRTSkill';
import { BattleNumberSkill } from '../panels/banners/BattleNumberSkill';
import { BattleSkillView } from '../panels/banners/BattleSkillView';
import { BattleAuto } from '../panels/bars/BattleAuto';
import { BattleCheer } from '../panels/bars/BattleCheer';
import { BattleDianqiu } from '../panels/bars/BattleDianqiu';
import { BattleInfoView } from '../panels/bars/BattleInfoView';
import { BattleQTE2 } from '../panels/bars/BattleQTE2';
import { BattleTimeScale } from '../panels/bars/BattleTimeScale';
import { BatttleQTE } from '../panels/choice/BatttleQTE';
import { BattleInterlude } from '../panels/covers/BattleInterlude';
import { BattleInterludeRank } from '../panels/covers/BattleInterludeRank';
import { BattleTurnChange } from '../panels/covers/BattleTurnChange';
import { BattleReferee } from '../panels/referee/BattleReferee';
import { BattleResult } from '../panels/result/BattleResult';
import { BattleChangeRole } from '../panels/tactics/BattleChangeRole';
import { BattleZhanshu } from '../panels/tactics/BattleZhanshu';
import { BattleViewer } from '../panels/viewer/BattleViewer';
import { LazyPanel, type Panel } from './LazyPanel';

type Callback = () => void;

const nothing: Callback = () => {};

/** Holds all panels of a match: those that every match needs are there before it begins, the others when first asked for. */
export class BattleView {
  readonly qte = new BattleQTE2();
  readonly qteSkill = new BatttleQTE();
  readonly map = new BattleMap();
  readonly camera = new BattleCamera();
  readonly battleInfo = new BattleInfoView();
  readonly skillView = new BattleSkillView();
  readonly numberSkill = new BattleNumberSkill();
  readonly turnChange = new BattleTurnChange();

  /** All that have been made, or have begun to load. */
  private readonly made: { destroy(): void }[] = [];
  private readonly lazy = {
    scale: this.onDemand(BattleTimeScale),
    auto: this.onDemand(BattleAuto),
    cheer: this.onDemand(BattleCheer),
    viewer: this.onDemand(BattleViewer),
    zhanshu: this.onDemand(BattleZhanshu),
    battleReferee: this.onDemand(BattleReferee),
    battleInterlude: this.onDemand(BattleInterlude),
    battleInterludeRank: this.onDemand(BattleInterludeRank),
    changeRole: this.onDemand(BattleChangeRole),
    coach: this.onDemand(BattleCoach),
    heti: this.onDemand(BattleHetiSkill),
    mrt: this.onDemand(BattleMRTSkill),
    dianqiu: this.onDemand(BattleDianqiu),
    battleResult: this.onDemand(BattleResult),
  };

  constructor(private readonly battle: BattleEngine) {}

  get scale() {
    return this.lazy.scale.ready;
  }

  get auto() {
    return this.lazy.auto.ready;
  }

  get viewer() {
    return this.lazy.viewer.ready;
  }

  get zhanshu() {
    return this.lazy.zhanshu.ready;
  }

  get dianqiu() {
    return this.lazy.dianqiu.ready;
  }

  /** Adds the panels to the match's load queue. */
  init(onReady: Callback): void {
    const { battle, qte, qteSkill, map, camera, battleInfo, skillView, numberSkill, turnChange } = this;
    Logger.info('[battle][battleview]开始init各个界面');
    for (const panel of [turnChange, qte, qteSkill, map, camera, battleInfo, skillView, numberSkill])
      battle.loadResTask.add(next => {
        this.made.push(panel);
        panel.init(battle, () => next());
      });
    battle.loadResTask.add(next =>
      this.initOptional(() => {
        Logger.info('[battle][BattleView] view init finish');
        next();
        onReady();
      }),
    );
  }

  /** For developers: draws the grid over the pitch. */
  initGridView(): void {
    new BattleGridView().init(this.battle);
  }

  /** The first round begins. */
  start(): void {
    if (this.battle.traits.cheering) this.lazy.cheer.use(cheer => cheer.show());
    this.viewer?.show();
  }

  lateUpdate(dt: number): void {
    this.camera.update(dt);
  }

  /** The frame that opens a round has come. */
  changeRound(): void {
    this.battleInfo.updateBuff();
  }

  showZhanshu(onEnd: Callback): void {
    this.lazy.zhanshu.use(panel => panel.show(onEnd));
  }

  /** A player's number skill ends the match at once. */
  showEarlyEnd(actor: PlayerActor, onEnd: Callback): void {
    this.lazy.zhanshu.use(panel => panel.show_wczs(onEnd, actor));
  }

  closeZhanshu(): void {
    this.zhanshu?.close();
  }

  showReferee(onEnd: Callback, type?: RefereeType, entry?: SkillEntry): void {
    this.lazy.battleReferee.use(referee => referee.show(onEnd, type, entry));
  }

  showRefereeCard(entry: SkillEntry): void {
    this.lazy.battleReferee.use(referee => referee.showCard(entry));
  }

  showDianqiu(entry: SkillEntry): void {
    this.lazy.battleReferee.use(referee => referee.showDianqiu(entry));
  }

  showInterlude(onCovered: Callback, onEnd = nothing, leaveByItself = true): void {
    this.lazy.battleInterlude.use(cover => cover.show(onCovered, onEnd, leaveByItself));
  }

  hideInterlude(onEnd: Callback, duration: number): void {
    this.lazy.battleInterlude.use(cover => cover.end(onEnd, duration));
  }

  showInterludeRank(onCovered: Callback): void {
    this.lazy.battleInterludeRank.use(cover => cover.show(onCovered));
  }

  hideInterludeRank(onEnd: Callback): void {
    this.lazy.battleInterludeRank.use(cover => cover.end(onEnd));
  }

  showChangeRole(
    leftBefore: LineUp,
    leftAfter: LineUp,
    rightBefore: LineUp,
    rightAfter: LineUp,
    onEnd: Callback,
  ): void {
    this.lazy.changeRole.use(panel => panel.show(leftBefore, leftAfter, rightBefore, rightAfter, onEnd));
  }

  showCoach(entry: SkillEntry): void {
    this.lazy.coach.use(banner => banner.show(entry));
  }

  showNumberSkill(actor: PlayerActor, onEnd: Callback): void {
    Logger.info('[battle]showNumberSkill actor:{}', actor.data.name);
    this.numberSkill.show(actor, onEnd);
  }

  /** The cut-in with the shirt. */
  showCQNumberSkill(actor: PlayerActor, onEnd: Callback): void {
    Logger.info('[battle]showCQNumberSkill actor:{}', actor.data.name);
    this.numberSkill.show(actor, onEnd, true);
  }

  showHeti(...shown: Parameters<BattleHetiSkill['show']>): void {
    this.lazy.heti.use(cutIn => cutIn.show(...shown));
  }

  showMRT(...shown: Parameters<BattleMRTSkill['show']>): void {
    this.lazy.mrt.use(cutIn => cutIn.show(...shown));
  }

  showDianqiuDazhan(): void {
    this.lazy.dianqiu.use(board => board.show());
  }

  /** It shows itself once it has loaded. A match has one. */
  showResult(): void {
    this.lazy.battleResult.use();
  }

  destroy(): void {
    for (const panel of this.made.splice(0)) panel.destroy();
  }

  private onDemand<T extends Panel>(type: new () => T): LazyPanel<T> {
    const panel = new LazyPanel(() => this.battle, type);
    this.made.push(panel);
    return panel;
  }

  /** Of these only the spectator bar is waited for: the first choice counts down on it. */
  private initOptional(onReady: Callback): void {
    const { traits } = this.battle;
    const { isFuncOpen } = User.Instance;
    if (isFuncOpen(FuncId.BattleTimeScale)) this.lazy.scale.use();
    if (isFuncOpen(FuncId.BattleAuto) && traits.autoPlay) this.lazy.auto.use();
    if (traits.cheering) this.lazy.cheer.use();
    if (traits.live) this.lazy.viewer.use(onReady);
    else onReady();
  }
}
