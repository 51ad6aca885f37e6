import { core } from '../../core/core';
import { EventMessage } from '../../core/EventMessage';
import type { ArgumentOf, EventName } from '../../core/events/EventArguments';
import { gcore } from '../../core/gcore';
import { BaseView } from '../../core/view/BaseView';
import { popMgr } from '../../core/view/popup/popMgr';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerGuide } from '../../model/guideEvents';
import { LAST_SCRIPTED_STAGE } from '../../model/PlayerState';
import type { MatchRecord, Replay } from '../../model/records/match/MatchRecord';
import type { MatchEnd, MatchResult } from '../../model/records/match/MatchResult';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { BattleType } from '../../names/match/battle';
import { UI } from '../../names/UI';
import { FullPanel } from '../screen/FullPanel';

const MUSIC: Partial<Record<BattleType, string>> = {
  [BattleType.Fuben]: MusicRes.BattleBgm,
  [BattleType.Match]: MusicRes.BattleLeagueBgm,
};
/** After the stages up to here the tutorial takes over, and lets nothing be touched for so many seconds. */
const LAST_GUIDED_STAGE = 109;
const GUIDE_MASK_TIME = 1.5;
/** In the alternative tutorial this stage counts as won, whatever the score. */
const GIVEN_STAGE = 4;

/** Opens the screen of a match, and closes it with the event that the feature behind it waits for. */
export class MatchScreen {
  /** Set once the screen has loaded. */
  battle?: BaseView;
  /** The record whose screen is on its way. */
  private opening?: object;
  /** Of the match that is open, or about to be. */
  protected record?: object;
  /** The screen below had the navigation bar. */
  private hidesBar = false;

  readonly endAreanBattle = this.endingWith(Events.Event_AreanBattle_End);
  readonly endTeamBattle = this.endingWith(Events.Event_TeamBattle_End);
  readonly endTanheBattle = this.endingWith(Events.Event_TanheBattle_End);
  readonly endHotBattle = this.endingWith(Events.Event_HotBattle_End);
  readonly endKFMatchBattle = this.endingWith(Events.Event_KFMatchBattle_End);
  readonly endPipeiBattle = this.endingWith(Events.Event_PipeiBattle_End);
  readonly endSPCupXiaozuBattle = this.endingWith(Events.Event_SPCupXiaozuBattle_End);
  readonly endSPCupTaotaiBattle = this.endingWith(Events.Event_SPCupTaotaiBattle_End);
  readonly endWorldCupXiaozuBattle = this.endingWith(Events.Event_WorldCupXiaozuBattle_End);
  readonly endWorldCupTaotaiBattle = this.endingWith(Events.Event_WorldCupTaotaiBattle_End);
  readonly endVedio: (end: { data: MatchResult }) => void = this.endingWith(Events.Event_VedioBattle_End);
  /** Nobody waits for the replay of a qualifier. */
  readonly endSPCupRuweiBattle = (): void => this.leave();
  readonly endWorldCupRuweiBattle = (): void => this.leave();

  constructor() {
    core.message.keepOn(Events.Event_ChangeScene, this.forceEndBattle, this);
  }

  /** A match is open, or about to be. */
  get isBusy(): boolean {
    return !!(this.battle ?? this.opening);
  }

  /** All roads into a match end here. One that is open gives way. */
  initBattle(record: MatchRecord | Replay): void {
    if (!this.isBusy) this.hidesBar = !!gcore.uiMgr.topNav?.node.active;
    this.closeScreen();
    this.playBattleBgm(record);
    User.Instance.inBattle = true;
    this.opening = record;
    this.record = record;
    void this.open(record);
  }

  playVedio(replay: Replay): void {
    this.initBattle({ ...replay, isVedio: true });
  }

  /** A replay has its own music, whichever match it shows. */
  playBattleBgm(record: MatchRecord | Replay): void {
    const music = 'matchType' in record ? MUSIC[record.matchType] : undefined;
    core.audioMgr.playMusicLoop(music ?? MusicRes.BattleArenaBgm, GameModule.Music);
  }

  /** Ends a stage or a weekly challenge; with "quit", any match of the game server that was left without its result. */
  endBattle(result: MatchEnd | 'quit', gotoStr?: string): void {
    this.leave(() => {
      const { topNav } = gcore.uiMgr;
      topNav?.show();
      if (result !== 'quit') this.noteStage(result, gotoStr);
      if (User.Instance.guideType === 1) triggerGuide(Events.Event_Guide_Trigger_Battle_Finish);
      core.message.dispatchEvent(Events.Event_Battle_End, result);
      finishGuideAction(GameConst.Guide_Battle_Finish, null);
      if (gotoStr?.includes('army'))
        topNav?.clickQiuyuan({ line: Number.parseInt(gotoStr.split('_')[1], 10), changeShowType: true });
    });
  }

  endLeagueBattle(result: MatchEnd, gotoStr?: string): void {
    this.leave(() => core.message.dispatchEvent(Events.Event_LeagueBattle_End, { ...result, gotoStr }));
  }

  /** The scene changes: the match closes, and nobody is told. */
  forceEndBattle(): void {
    this.closeScreen();
  }

  /** Forgets a match that has gone with its scene. */
  clear(): void {
    this.battle = undefined;
    this.opening = undefined;
    this.record = undefined;
  }

  private async open(record: MatchRecord | Replay): Promise<void> {
    const opened = (node: Node) => {
      const screen = node.get(BaseView);
      if (this.opening !== record) return screen?.close();
      this.opening = undefined;
      this.battle = screen;
    };
    await gcore.uiMgr.openUI(UI.battle, GameModule.Battle, opened, record);
    if (this.opening !== record) return;
    this.closeScreen();
    core.audioMgr.playMusicLoop(MusicRes.MainBgm, GameModule.Music);
  }

  private closeScreen(): void {
    if (!this.isBusy) return;
    const screen = this.battle;
    this.clear();
    screen?.close();
    User.Instance.inBattle = false;
    popMgr.Instance.checkNextPopupWithtime();
  }

  private endingWith<E extends EventName>(event: E) {
    return (result: ArgumentOf<E>): void => this.leave(() => core.message.dispatchEvent(event, result));
  }

  /** Whoever hears of the end may lead on to a screen. Only then is it clear where the player is. */
  private leave(tell = () => {}): void {
    this.closeScreen();
    if (this.hidesBar) gcore.uiMgr.showTopNav();
    tell();
    const { currPanel } = gcore.uiMgr;
    if (currPanel instanceof FullPanel) currPanel.setBars();
    core.message.dispatchEvent(EventMessage.GAME_CHANGEPLACE);
  }

  private noteStage(result: MatchEnd, gotoStr?: string): void {
    if (gotoStr) result.closeMissionDetail = true;
    if (result.armyId && result.armyId <= LAST_GUIDED_STAGE)
      core.message.dispatchEvent(Events.Event_Guide_ShowCustomMask, GUIDE_MASK_TIME);
    // The alternative tutorial counts its stages by itself.
    const user = User.Instance;
    if (user.guideType !== 1 || user.armyId > LAST_SCRIPTED_STAGE) return;
    if (user.armyId === GIVEN_STAGE) result.win = true;
    if (result.win) user.armyId++;
  }
}
