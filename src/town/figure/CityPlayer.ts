import { core } from '../../core/core';
import type { PointData } from '../../engine/pixi';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import type { BoxInfo } from '../boxes/records';
import { CityFSMState, CityLayer, CityPlayerAnim } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import { CityPlayerContactHandler } from '../street/CityPlayerContactHandler';
import type { BubbleSettings } from '../walk/figure/SpeechBubble';
import { Walker } from '../walk/figure/Walker';
import type { WalkerState } from '../walk/states/WalkerState';
import { CityPlayerBlackBoard, type PartyOrder } from './CityPlayerBlackBoard';
import { CityPlayerRes } from './CityPlayerRes';
import { cityStates } from './states/cityStates';

const BUBBLE: BubbleSettings = {
  prefab: 'city/prefab_city_dialog',
  module: GameModule.Main,
  label: 'label_content',
  height: 225,
};
const START = { x: 0, y: 100 };
/** Out of sight, while it is dressed. */
const PARKED = { x: 0, y: -3000 };
/** How far a figure reaches to either side, with room for a quick camera. */
const REACH = 200;
/** Whoever stands higher has been pushed out of the street by a building. */
const HIGHEST_Y = 600;

/** What a tutorial has a figure play. `time` puts off the answer; after `endTime` it stands again. */
export interface AnimCommand {
  func: 'setIdle' | 'playAnim';
  idleAnim?: string;
  anim?: string;
  loop?: boolean;
  time?: number;
  endTime?: number;
}

/** One who walks the town: the user, or one of the cast. */
export class CityPlayer extends Walker {
  override readonly blackBoard = new CityPlayerBlackBoard();
  /** Runs fast. */
  Move2 = User.Instance.isFuncOpen(FuncId.RunFast);
  /** Only the user has these two. */
  contactHandler?: CityPlayerContactHandler;
  cityPlayerRes?: CityPlayerRes;
  private avatarStr?: string;
  /** The user wears the tutorial's look in place of his avatar. */
  private showDefault = false;

  constructor(
    readonly rootView: CityView,
    readonly id: number,
    readonly data: { skin: string },
  ) {
    super(rootView);
  }

  /** Nothing but `destroy` may be called before `onReady`. Only the user has an avatar. */
  init(onReady: () => void, avatarStr?: string, showDefault = false): void {
    this.avatarStr = avatarStr;
    this.showDefault = showDefault;
    this.rootView.spawn('city/prefab_city_player', CityLayer.mid_mid, PARKED, node => {
      node.name = `player_${this.data.skin}`;
      this.build(node, BUBBLE);
      this.loadSkin(() => {
        this.changeState(CityFSMState.idle);
        this.setPos(START);
        if (this.isUser()) this.becomeUser();
        onReady();
      });
    });
  }

  isUser(): boolean {
    return this.data.skin === 'user' || this.data.skin === 'bsuser';
  }

  /** Most of the cast is off the screen at any time, and need not be posed. */
  override lateUpdate(dt: number): void {
    super.lateUpdate(dt);
    const { ui, cityCamera } = this.rootView;
    // A passenger's own place is that on his vehicle.
    this.body.active = this.isUser() || cityCamera.sees(ui.toLocal(this.node.worldPosition).x, REACH);
  }

  /** From now on the town's places react to the figure. */
  setCollider(): void {
    this.contactHandler = new CityPlayerContactHandler(this, this.rootView);
    this.listenToContacts(this.contactHandler);
  }

  /** Gives it the stack of bricks on its back. */
  addResModule(): void {
    this.cityPlayerRes = new CityPlayerRes(this);
  }

  /** Without a value, it runs fast once the player has that function. */
  setMove2(_event?: string | null, isFast?: unknown): void {
    this.Move2 = typeof isFast === 'boolean' ? isFast : this.Move2 || User.Instance.isFuncOpen(FuncId.RunFast);
  }

  /** Takes the place of a move that is under way. The figure stays in this state until `onEnd` chooses another. */
  autoMove(pos: PointData, seconds: number, anim: string = CityPlayerAnim.move1, onEnd?: (() => void) | null): void {
    this.blackBoard.autoMove = { pos, seconds, anim, onEnd };
    this.restartState(CityFSMState.auto_move);
  }

  startParty(party: PartyOrder): void {
    this.blackBoard.party = party;
    this.changeState(CityFSMState.party);
  }

  startFollow(anim: string, dropBox: boolean, boxInfo: BoxInfo, holdY: number, moveSpeed: number): void {
    this.blackBoard.follow = { anim, dropBox, boxInfo, holdY, moveSpeed };
    this.changeState(CityFSMState.follow);
  }

  guideFollow(): void {
    this.changeState(CityFSMState.guideFollow);
  }

  /** A scripted move is walked to its end: somebody waits for it. */
  override handleMove(distance: number, direction: PointData | null): void {
    if (this.fsm.getCurrStateName() !== CityFSMState.auto_move || !this.blackBoard.autoMove.onEnd)
      super.handleMove(distance, direction);
  }

  handleAnim({ func, idleAnim, anim, loop, time, endTime }: AnimCommand): void {
    const stand = () => {
      this.changeState(CityFSMState.idle);
      this.playAnim(CityPlayerAnim.idle, true);
    };
    const answer = () => {
      finishGuideAction(GameConst.MainView_NpcAnim_Finish, null);
      finishGuideAction(GameConst.MainView_UserAnim_Finish, null);
    };
    if (func === 'setIdle') {
      this.setIdleAnim(idleAnim ?? CityPlayerAnim.idle);
      this.changeState(CityFSMState.idle);
    } else {
      this.idle();
      this.playAnim(anim ?? CityPlayerAnim.idle, loop);
      if (endTime) this.rootView.delay(stand, endTime);
    }
    if (time) this.rootView.delay(answer, time);
    else answer();
  }

  /** Changes the tutorial's look for the avatar, once. */
  reLoadAvatarSkin(): void {
    if (!this.showDefault) return;
    this.showDefault = false;
    this.loadSkin(() => this.idle());
  }

  protected createState(id: CityFSMState): WalkerState {
    return new cityStates[id](this);
  }

  private loadSkin(done: () => void): void {
    if (this.avatarStr && !this.showDefault) this.look.wearAvatar(this.avatarStr, done);
    else this.look.wearCloth(this.data.skin, done);
  }

  private becomeUser(): void {
    this.cheerTeam.init(this.node, this.avatarStr);
    core.message.on(Events.Event_Avatar_User_Update, this.updateUserAvatar, this);
    core.message.on(Events.Event_CheckStreetUserPos, this.checkUserPos, this);
    core.message.on(Events.Event_PlayerLvUpdate, this.setMove2, this);
  }

  private updateUserAvatar(): void {
    this.avatarStr = User.Instance.avatar;
    this.cheerTeam.updateAvatar(this.avatarStr);
    if (this.showDefault) return;
    this.loadSkin(() => {
      // The new body has to be told what the figure is doing.
      const state = this.fsm.getCurrStateName();
      if (state === CityFSMState.idle || state === CityFSMState.move) this.restartState(state);
    });
  }

  private checkUserPos(): void {
    if (this.node.y > HIGHEST_Y) this.node.y = START.y;
  }
}
