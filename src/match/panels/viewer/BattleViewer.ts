import { askThen } from '../../../common/tips/askThen';
import { core } from '../../../core/core';
import { Logger } from '../../../core/log/Logger';
import { getText } from '../../../core/text/LanguageMgr';
import { WidgetUtil } from '../../../core/util/WidgetUtil';
import type { Prefab } from '../../../engine/prefab/Prefab';
import { screen } from '../../../engine/scene/Screen';
import { EditBox } from '../../../engine/widgets/EditBox';
import { PinnedEdges } from '../../../engine/widgets/PinnedEdges';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { BattleType } from '../../../names/match/battle';
import { ChatType } from '../../../names/society/chat';
import { sendable } from '../../../net/frame/argumentText';
import { Actions, Network } from '../../../net/Network';
import { ChoiceClock } from '../choice/ChoiceClock';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { FlyingChat } from './FlyingChat';

const CHANNELS: Partial<Record<BattleType, ChatType>> = {
  [BattleType.kfMatch]: ChatType.kfMatch,
  [BattleType.kfMatch2]: ChatType.kfMatch,
  [BattleType.spcup_xiaozu]: ChatType.spCup_danmu,
  [BattleType.spcup_taotai]: ChatType.spCup_danmu,
  [BattleType.worldcup_xiaozu]: ChatType.worldcup_danmu,
  [BattleType.worldcup_taotai]: ChatType.worldcup_danmu,
  [BattleType.spcup_xiaozu2]: ChatType.spCup_danmu2,
  [BattleType.spcup_taotai2]: ChatType.spCup_danmu2,
};

const CHAT_Y = { usual: -620, choosing: -500 };
const COUNTDOWN_Y = { usual: -503, aboveLink: -404 };
const FRONT = 10;

/** What lies over a live match: the countdown of each choice, and for spectators the chat and the way out. */
export class BattleViewer extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_viewer', layer: 'layer2', edge: 'bottom' };
  private chat?: FlyingChat;
  private readonly clock = new ChoiceClock();
  /** The choice that is counted down. Its `timeOutFunction` goes when the user has chosen. */
  private choice?: { timeOutFunction?: () => void };
  /** The user has not let the last choice run out. */
  private roundClick = false;

  show(): void {
    this.roundClick = false;
    this.ui.active = true;
    this.ui.siblingIndex = 0;
    this.nodes.move('dialogs', 0, CHAT_Y.usual);
    this.nodes.setShown('dialogs', this.isViewer);
  }

  close(): void {
    super.hide();
  }

  showQte(timeOutFunction: () => void): void {
    Logger.info('[BattleViewer]ShowQTe');
    const choice: BattleViewer['choice'] = { timeOutFunction };
    this.choice = choice;
    this.roundClick = false;
    this.clock.stop();
    this.showCountdown();
    const count = ({ data }: { data: { cd: number } }) => this.choice === choice && this.count(data.cd);
    Network.Instance.safeSend(Actions.KFMatchBattleGetCD, count, this.battle.blackBoard.frameNum);
  }

  userClickSkill(): void {
    this.roundClick = true;
  }

  /** The user has chosen; the countdown runs on for the opponent. */
  editorFiinsh(): void {
    Logger.info('[BattleViewer] editorFiinsh');
    if (this.battle.view.qteSkill.getQteActive()) this.awaitOpponent();
  }

  /** The choice or the rest is over. Who has let a choice of the matchmaking ladder run out is played for from now on. */
  override hide(): void {
    Logger.info('[BattleViewer] hide');
    const { battleType, view } = this.battle;
    const hasRunOut = !!this.choice && !this.roundClick;
    this.choice = undefined;
    this.clock.stop();
    this.nodes.move('dialogs', 0, CHAT_Y.usual);
    this.nodes.move('countdown', 0, COUNTDOWN_Y.usual);
    this.nodes.hide('countdown', 'operate');
    if (battleType === BattleType.pipei && hasRunOut && view.auto?.auto === false) view.auto.clickAuto();
  }

  /** Keeps the countdown clear of a partner's button. */
  updateMRT(): void {
    this.nodes.move('countdown', 0, COUNTDOWN_Y.aboveLink);
  }

  showMidRest(): void {
    this.roundClick = true;
    if (this.isViewer) this.tell('text00437');
  }

  editorMidRestFinish(): void {
    this.awaitOpponent();
  }

  showZhanshu(): void {
    this.ui.siblingIndex = FRONT;
    this.nodes.hide('dialogs');
    this.nodes.setShown('btn_quit_top', this.isViewer);
  }

  hideZhanshu(): void {
    this.nodes.setShown('dialogs', this.isViewer);
    this.nodes.hide('btn_quit_top');
  }

  override destroy(): void {
    this.choice = undefined;
    this.clock.stop();
    this.chat?.destroy();
    super.destroy();
  }

  protected override build(done: () => void): void {
    const { nodes } = this;
    const chat = new FlyingChat(nodes.get('msgs'));
    const editBox = nodes.get('dialogs/input_dialog/editbox').get(EditBox)!;
    this.chat = chat;
    const takeLine = (prefab: Prefab) => {
      chat.msgPrefab = prefab;
    };
    this.battle.resLoader.loadPrefab('prefab_battle_msg', GameModule.Battle, takeLine, () => {});
    const quitPins = nodes.get('btn_quit_top').get(PinnedEdges)!;
    // The bar stands on the lower edge, and does not reach the top of a high screen.
    quitPins.top! -= screen.height - this.ui.height;
    WidgetUtil.padTop(quitPins);
    nodes.onClick('dialogs/btn_forbid', () => this.clickForbid(chat));
    for (const path of ['dialogs/btn_quit', 'btn_quit_top']) nodes.onClick(path, () => this.clickQuit());
    editBox.events.on('ended', () => this.say(editBox));
    core.message.on(Events.Event_Social_KFMatchMsg, (_event, { msg }) => this.isViewer && chat.add(msg), this);
    done();
  }

  private get isViewer(): boolean {
    return this.battle.blackBoard.isViewer;
  }

  private showCountdown(): void {
    const { nodes } = this;
    this.ui.siblingIndex = FRONT;
    nodes.show('countdown');
    nodes.setText('countdown/label_time', '');
    if (!this.isViewer) return nodes.hide('operate');
    this.tell('text00437');
    nodes.move('dialogs', 0, CHAT_Y.choosing);
  }

  private count(cd: number): void {
    Logger.info('[BattleViewer] GetCD cd:{}', cd);
    const timeOutFunction = this.choice?.timeOutFunction;
    this.clock.display(cd, seconds => this.nodes.setText('countdown/label_time', seconds || getText('text00439')));
    if (timeOutFunction) this.clock.arm(cd, timeOutFunction);
  }

  private awaitOpponent(): void {
    if (this.isViewer) return;
    this.tell('text00438');
    if (this.choice) this.choice.timeOutFunction = undefined;
    this.clock.disarm();
  }

  private tell(text: string): void {
    this.ui.siblingIndex = FRONT;
    this.nodes.show('operate');
    this.nodes.setText('operate/label_tip', getText(text));
  }

  private say(editBox: EditBox): void {
    const { text } = editBox;
    const channel = CHANNELS[this.battle.battleType];
    if (!text || !channel) return;
    editBox.text = '';
    Network.Instance.send(Actions.KFMatchBattleChat, () => {}, channel, sendable(text));
  }

  private clickForbid(chat: FlyingChat): void {
    chat.forbidMsg = !chat.forbidMsg;
    this.nodes.get('dialogs/btn_forbid').opacity = chat.forbidMsg ? 140 : 255;
  }

  private clickQuit(): void {
    const leave = this.nodes.whileThere(() => this.battle.forceQuit());
    askThen(getText('text01234'), leave);
  }
}
