/*
 * Builds the parts of the town, waits for the slow ones, and then sets the street going. `init`
 * subscribes to events, loads the canvas and launches the starters; each reports to
 * `initModuleFinish`, which counts and, at the last report, starts the camera, the interface, the
 * people and the scripts. Panels and matches cover the town through `setCovered`, possibly before
 * the user or the camera exists, so that state is remembered and applied in `createUser`. Commands
 * of the tutorial come in as events and go on to `runCommand`.
 */
import { AvatarFactory } from '../../common/avatar/AvatarFactory';
import { GotoUtil } from '../../common/goto/GotoUtil';
import type { MainViewFuncRecord } from '../../common/guide/records';
import { core } from '../../core/core';
import { EventMessage } from '../../core/EventMessage';
import type { PointData } from '../../engine/pixi';
import { director } from '../../engine/scene/Director';
import { GameManager } from '../../model/GameManager';
import { mainGuide } from '../../model/guides';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { CityDelivery } from '../boxes/CityDelivery';
import { CityDrop } from '../boxes/CityDrop';
import { CityFlyReward } from '../boxes/CityFlyReward';
import { runCommand } from '../commands/runCommand';
import type { CityPlayer } from '../figure/CityPlayer';
import type { MainView } from '../main/MainView';
import { CityNpc } from '../people/CityNpc';
import { FigureRegistry } from '../people/FigureRegistry';
import { BrazilBuilding } from '../street/BrazilBuilding';
import { CityBuilding } from '../street/CityBuilding';
import { CityInteractive } from '../street/CityInteractive';
import { CityMods } from '../street/CityMods';
import { CityOthers } from '../street/CityOthers';
import { CityBuildingStructure } from '../structures/CityBuildingStructure';
import { type TownSpecial, type TownStep, townSlots } from '../townSlots';
import { ScreenMasks } from '../walk/ScreenMasks';
import { WalkCamera } from '../walk/WalkCamera';
import { type Actor, WalkField } from '../walk/WalkField';
import { WalkJoystick } from '../walk/WalkJoystick';
import { CityLayer, isBrazil, isGuideType1 } from './CityConst';
import { CityUI } from './CityUI';
import { addScenery, streetOfPlayer } from './streets';
import { checkFuncOpen, checkGuide } from './townNews';

/** After this main task the user is seen in his own clothes. */
const LAST_PLAIN_TASK = 4004;
const START = { guideType1: { x: 0, y: 100 }, afterTutorial: { x: -2320, y: 75 } };

/** Calls back when a part of the town is ready. */
type Starter = (report: () => void) => void;

/** The town: a street that the user's figure walks. It is a table of contents; the work is in its parts. */
export class CityView extends WalkField {
  /** These two are there once the figure has been dressed. */
  user!: CityPlayer;
  /**
   * Undefined until `createUser` gets its figure, whatever the type says. Code that can run
   * earlier, such as `setCovered`, needs `?.` here and for `user`.
   */
  cityCamera!: WalkCamera;
  /** The script that plays now. */
  stepGuide?: TownStep;
  citySpecial?: TownSpecial;
  /** All parts have reported, and the street lives. */
  isRunning = false;

  readonly street = streetOfPlayer();
  /**
   * The arrow looks up `user` at each move, because there is no figure yet when the fields are
   * set.
   */
  readonly joystick = new WalkJoystick(this, (distance, direction) => this.user.handleMove(distance, direction));
  readonly cityBuilding = isBrazil() ? new BrazilBuilding(this) : new CityBuilding(this);
  readonly cityBuildingStructure = new CityBuildingStructure(this);
  readonly cityDelivery = new CityDelivery(this);
  readonly cityInterActive = new CityInteractive(this);
  readonly cityDrop = new CityDrop(this);
  readonly flyReward = new CityFlyReward(this);
  readonly cityUI = new CityUI(this);
  readonly cityNpc = new CityNpc(this);
  readonly cityOther = new CityOthers(this);
  readonly mod = new CityMods(this);
  private cityBranchSpecial?: { destroy?(): void };

  /**
   * Must stay above the three fields below, which read from it while the view is being
   * constructed. The functions are then called on the town, so they can't count on `this` being
   * the registry.
   */
  private readonly figures = new FigureRegistry(this);
  readonly addNpc = this.figures.addNpc;
  readonly getNpc = this.figures.getNpc;
  readonly removeNpc = this.figures.removeNpc;

  private readonly masks = new ScreenMasks(this);
  readonly showFullScreenMask = this.masks.showFullScreenMask;
  readonly showFullScreenMask2 = this.masks.showFullScreenMask2;
  readonly showFullScreenMaskWithTime = this.masks.showFullScreenMaskWithTime;
  readonly closeFullScreenMask = this.masks.closeFullScreenMask;

  /** What the street waits for before it lives. */
  private readonly starters: Starter[] = [
    report => addScenery(this, CityLayer.back, report),
    report => addScenery(this, CityLayer.front, report),
    report => this.createUser(report),
    report => this.cityBuilding.init(report),
    report => this.cityBuildingStructure.init(report),
    report => GotoUtil.Instance.init(this, report),
    report => this.cityDelivery.init(report),
  ];
  /**
   * Taken from the list, so a starter added there is waited for automatically. Each must report
   * exactly once: reports are counted, not told apart, and a silent starter would keep the street
   * from ever living.
   */
  readonly initMoudleNum = this.starters.length;
  private finishInitModuleNum = 0;
  /** A panel or a match lies over the town, maybe since before it had a camera. */
  private isCovered = false;

  constructor(readonly main: MainView) {
    super('CityView');
  }

  /** `onCanvas` runs once the canvas is in the scene. */
  init(onCanvas?: () => void): void {
    const { message } = core;
    // Registered before the canvas loads, so a new role or position can arrive while there is no
    // user; those handlers then do nothing.
    message.on(Events.Event_ShowOpenFunc, checkFuncOpen, this);
    message.on(Events.Event_MainView_Func, this.onMessage, this);
    message.on(Events.Event_PlayerRoleUpdate, this.updateUserRole, this);
    message.on(EventMessage.GAME_POPPANEL, this.needCheckTask, this);
    message.on(Events.Event_SetUserPos, this.event_setUserPos, this);
    message.on(Events.Event_Show_Manual_City2, this.show2, this);
    this.loadPrefab(this.street.canvas, GameModule.Main, prefab => {
      this.ui = director.scene.addChild(prefab.instantiate());
      // The starters run after `ui` is set, as they put things into the canvas. One that reports
      // at once does no harm, since the total can't be reached before the last has been started.
      for (const start of this.starters) start(() => this.initModuleFinish());
      this.spawn('city/mid/prefab_city_mid_blockWall', CityLayer.mid_mid, { x: this.street.wallX, y: 0 });
      core.audioMgr.playMusicLoop(MusicRes.MainBgm, GameModule.Music);
      CardFactory.Instance.init();
      onCanvas?.();
    });
  }

  /** For a match: the navigation bar goes, too. */
  hide(): void {
    this.setCovered(true);
    this.cityUI.hide();
  }

  /** For a full-screen panel. */
  hide2(): void {
    this.setCovered(true);
    this.cityUI.hide2();
  }

  show(): void {
    this.setCovered(false);
    this.cityUI.show();
  }

  show2(): void {
    this.setCovered(false);
    this.cityUI.show2();
  }

  override onDestroy(): void {
    const { joystick, masks, cityUI, cityDelivery, cityInterActive, figures, citySpecial, cityBranchSpecial } = this;
    // Some entries are still undefined if the town goes before it has started, and a special may
    // have no `destroy`; hence both `?.`. The parts go first, while the canvas is still there.
    for (const part of [
      joystick,
      masks,
      cityUI,
      this.cityBuildingStructure,
      cityDelivery,
      cityInterActive,
      figures,
      citySpecial,
      cityBranchSpecial,
    ])
      part?.destroy?.();
    this.ui?.destroy();
  }

  protected actors(): Iterable<Actor> {
    return this.figures.all();
  }

  private createUser(report: () => void): void {
    const showDefault = !GameManager.Instance.hasFinishGuide();
    this.figures.addUser(User.Instance.avatar, showDefault, user => {
      this.user = user;
      // Made here because it takes the figure's node, which doesn't exist any earlier.
      this.cityCamera = new WalkCamera(this, user.node, this.street.limit);
      user.addResModule();
      this.updateUserRole();
      // A figure that meets neither condition, being still in the longer tutorial, is given no
      // position here.
      if (isGuideType1()) user.setPos(START.guideType1);
      else if (mainGuide.finish()) user.setPos(START.afterTutorial);
      // Makes up for a `setCovered` that came before there was a camera to hide.
      if (this.isCovered) this.cityCamera.hide();
      // The report is handed on to the joystick, so the street can't start before the user, the
      // camera and the joystick have been set up.
      this.joystick.init(report);
    });
  }

  private initModuleFinish(): void {
    this.main.showProgress(++this.finishInitModuleNum);
    // Lets only the last report pass. `createUser` is among the starters, so the code below can
    // use `user` and `cityCamera` without checks.
    if (this.finishInitModuleNum !== this.initMoudleNum) return;
    const { avatar, getMainTaskId } = User.Instance;
    // From now on `setCovered(false)` sets up the mods as well; until then that is left to the
    // `initMods` below.
    this.isRunning = true;
    this.run(this.cityCamera);
    this.cityInterActive.init();
    this.cityUI.init();
    this.cityDelivery.createCasualBoxs();
    this.cityNpc.init(() => checkGuide());
    // Stays undefined when no scripts have been put into the slot.
    this.citySpecial = townSlots.scripts?.createSpecial(this);
    this.cityBranchSpecial = townSlots.scripts?.createBranchSpecial(this);
    this.mod.initMods();
    this.user.setCollider();
    this.masks.init(() => this.main.preload());
    // Strictly after: at 4004 the figure keeps its looks, from 4005 on it is dressed in the
    // avatar.
    if (getMainTaskId() > LAST_PLAIN_TASK) AvatarFactory.Instance.setAvatar(this.user.spine, avatar);
  }

  private setCovered(isCovered: boolean): void {
    // Stored first and whatever exists so far, for `createUser` to read later.
    this.isCovered = isCovered;
    this.masks.setSuspended(isCovered);
    if (isCovered) {
      this.cityCamera?.hide();
      this.joystick.stop();
      // Its states rest from now on, and would leave it walking.
      this.user?.halt();
    } else {
      this.cityCamera?.show();
      // Skipped while parts are still loading, because the mods get their first setup in
      // `initModuleFinish`.
      if (this.isRunning) this.mod.initMods();
      this.joystick.resume();
    }
  }

  private onMessage(_event: string, command: MainViewFuncRecord): void {
    runCommand(this, command);
  }

  private updateUserRole(): void {
    this.user?.showTitle(User.Instance.playerRole);
  }

  private needCheckTask(): void {
    User.Instance.checkTask();
  }

  private event_setUserPos(_event: string, position: PointData): void {
    this.user?.setPos(position);
  }
}
