import { core } from '../../../core/core';
import { EventMessage } from '../../../core/EventMessage';
import { gcore } from '../../../core/gcore';
import { MathUtil } from '../../../core/util/MathUtil';
import type { BaseView } from '../../../core/view/BaseView';
import { triggerGuide } from '../../../model/guideEvents';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { TopUILayout } from '../../../names/screens/topBar';
import { ChatType } from '../../../names/society/chat';
import { PresenceType } from '../../../names/society/plaza';
import { AUDIENCE, LaolunsiHandlerType, stageBuildings } from '../../../names/society/plazaScenes';
import { Actions, Network } from '../../../net/Network';
import type { WalkerState } from '../../../town/walk/states/WalkerState';
import type { BuildingRow } from '../field/Building';
import { rowsOf } from '../field/Building';
import { ReportingMoveState } from '../field/ReportingMoveState';
import type { VisitorRecord } from '../records';
import { type SceneConfig, SceneField } from '../scene/SceneField';
import type { ScenePlayer } from '../scene/ScenePlayer';
import { Loalunsi, STAGE_PREFABS } from './Loalunsi';
import type { StageEvent, StageLine } from './records';
import { SceneAbilityLaolunsiExit } from './SceneAbilityLaolunsiExit';

const CONFIG: SceneConfig = {
  module: GameModule.Scene_Laolunsi,
  layout: TopUILayout.scene_laolunsi,
  borders: { side: 360, top: 670, bottom: -670 },
  figure: { scale: 0.68, bubbleHeight: 175 },
  script: 'lls',
};

const START = { x: 0, y: -500 };
const WAY_OUT = { x: 0, y: -600 };
const CHAT_SECONDS = 3;

/** The hall of the stage show, with its audience. */
export class StageField extends SceneField {
  /** There once the stage has loaded. */
  lls?: Loalunsi;
  /** The tutorial has asked that the user be led out at the end. */
  private hasGuide = false;

  constructor(
    scene: BaseView,
    private readonly isGuideRun: boolean,
  ) {
    super(scene, CONFIG);
    this.inGuide = isGuideRun;
  }

  /** Where the user stands, as requests name it. */
  get userPlace(): [x: number, y: number] {
    return [Math.round(this.user.node.x), Math.round(this.user.node.y)];
  }

  init(): void {
    const { uiMgr } = gcore;
    if (this.isGuideRun) uiMgr.hideTopAround();
    else uiMgr.topAround?.showLLS();
    uiMgr.topAround?.hideBotBubbleNode();
    core.audioMgr.playMusicLoop(MusicRes.LLSBGM, GameModule.Music);
    this.buildScene(this.ownRecord(START), this.buildingRows());
    core.message.dispatchEvent(Events.Event_EnterLLS);
    triggerGuide(Events.Event_Guide_Trigger_EnterLLS);
  }

  /** Newcomers take any place in the audience. */
  override addOtherPlayer(record: VisitorRecord): void {
    const { left, right, bottom, top } = AUDIENCE;
    super.addOtherPlayer({ ...record, x: MathUtil.getRandomInt(left, right), y: MathUtil.getRandomInt(bottom, top) });
  }

  /** Also when the server knows nothing of him any more: there is no other way out. */
  leave(x: number, y: number): void {
    Network.Instance.ask(Actions.LaolunsiLeave, this.close, this.close, x, y);
  }

  /** At the end of the tutorial's show. */
  async walkOff(): Promise<void> {
    if (!this.hasGuide) return;
    this.joystick.stop();
    this.showFullScreenMask();
    await this.user.walkTo(WAY_OUT);
    gcore.uiMgr.closeAllDialog();
  }

  createMoveState(player: ScenePlayer): WalkerState {
    const sendPos = () =>
      this.inGuide || Network.Instance.sendWithoutModal(Actions.LaolunsiMove, () => {}, ...this.userPlace);
    return new ReportingMoveState(player, 1, sendPos);
  }

  override onDestroy(): void {
    const { uiMgr } = gcore;
    Network.Instance.removePushListener(Actions.LaolunsiPush);
    if (this.isGuideRun) uiMgr.showTopAround();
    else uiMgr.topAround?.closeLLS();
    uiMgr.topAround?.showBotBubbleNode();
    core.message.dispatchEvent(Events.Event_restore_joystick);
    super.onDestroy();
  }

  protected onReady(): void {
    const { message } = core;
    Network.Instance.addPushListener(Actions.LaolunsiPush, ({ data }) => {
      for (const event of data.event?.events ?? []) if (!this.isDestroyed) this.handle(event);
    });
    message.on(Events.Event_Chat, (_event, chat: StageLine) => this.showChat(chat), this);
    message.on(Events.Event_Reconnect, () => this.lls?.refresh(), this);
    message.on(EventMessage.GAME_SHOW, () => this.lls?.refresh(), this);
    this.scene.loadPrefabs(STAGE_PREFABS, CONFIG.module, (...prefabs) => {
      this.lls = new Loalunsi(this, prefabs);
      this.lls.enter();
    });
  }

  protected startGuide(): void {
    this.hasGuide = true;
  }

  private handle(event: StageEvent): void {
    switch (event.eventType) {
      case LaolunsiHandlerType.step:
        return this.lls?.changeStep(event.data);
      case LaolunsiHandlerType.flower:
        return this.lls?.addFlower(event.data.playerId, event.data.myFlowerNum);
      case LaolunsiHandlerType.box:
        return this.lls?.takeBox(event.data.reward);
      case LaolunsiHandlerType.destroy:
        return this.close();
      case LaolunsiHandlerType.chat:
        return this.showChat(event.data);
      default:
        if (event.eventType in PresenceType) this.takePresence(event);
    }
  }

  private showChat({ type, fromId, msg }: StageLine): void {
    // A share has no words.
    if (type === ChatType.local && msg) this.figureOf(fromId)?.bubble.say(msg, CHAT_SECONDS);
  }

  private buildingRows(): BuildingRow[] {
    return rowsOf('laolunsi', CONFIG.module, stageBuildings, name => ({
      ability: name === 'exit' ? building => new SceneAbilityLaolunsiExit(this, building) : undefined,
    }));
  }
}
