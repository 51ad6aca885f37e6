import { toast } from '../../../common/tips/toast';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import type { BaseView } from '../../../core/view/BaseView';
import { triggerGuide } from '../../../model/guideEvents';
import { isUser } from '../../../model/isUser';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { TopRes, TopUILayout } from '../../../names/screens/topBar';
import { CoffeePart, CoffeeRole, coffeeBuildings } from '../../../names/society/plazaScenes';
import { Actions, Network } from '../../../net/Network';
import { MoveState } from '../../../town/walk/states/MoveState';
import type { WalkerState } from '../../../town/walk/states/WalkerState';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import type { Ability } from '../field/Ability';
import type { Building, BuildingRow } from '../field/Building';
import { rowsOf } from '../field/Building';
import type { VisitorRecord } from '../records';
import { type SceneConfig, SceneField } from '../scene/SceneField';
import type { ScenePlayer } from '../scene/ScenePlayer';
import { CoffeeEvents } from './CoffeeEvents';
import { SceneCoffeeBtns } from './panels/SceneCoffeeBtns';
import type { CoffeePlayer, CoffeeRoom } from './records';
import { SceneCoffeeHistory } from './SceneCoffeeHistory';
import { SceneGuideCoffee } from './SceneGuideCoffee';
import { SceneAbilityCoffeeExit, SceneAbilityCoffeeOrder } from './stations/guestPoints';
import { SceneAbilityCoffeeTable } from './stations/SceneAbilityCoffeeTable';
import { SceneAbilityCoffeeTrash } from './stations/SceneAbilityCoffeeTrash';
import { Station } from './stations/Station';

const CONFIG: SceneConfig = {
  module: GameModule.Scene_Coffee,
  layout: TopUILayout.scene_coffee,
  borders: { side: 350, top: 128, bottom: -580 },
  figure: { scale: 1.1, bubbleHeight: 250 },
  script: 'coffee',
};

const SPAWNS = { [CoffeeRole.orderer]: { x: 5, y: -445 }, [CoffeeRole.maker]: { x: 250, y: 0 } };

/** What is no station, with its ability. The first three stand among the figures. */
const FURNITURE: Partial<Record<string, new (field: CoffeeField, building: Building) => Ability>> = {
  table: SceneAbilityCoffeeTable,
  order: SceneAbilityCoffeeOrder,
  trash: SceneAbilityCoffeeTrash,
  exit: SceneAbilityCoffeeExit,
};
const AMONG_FIGURES = ['table', 'order', 'trash'];

const roleIn = ({ players }: CoffeeRoom) =>
  players.find(({ playerId }) => isUser(playerId))?.coffeeRole ?? CoffeeRole.orderer;

/** The coffee house: one orders, the other makes the drink. */
export class CoffeeField extends SceneField {
  /** The other one in the room. */
  partner?: CoffeePlayer;
  guide?: SceneGuideCoffee;
  readonly btns = new SceneCoffeeBtns(this);
  readonly role: CoffeeRole;
  /** The door lets the user out. */
  canQuit: boolean;

  constructor(
    scene: BaseView,
    readonly room: CoffeeRoom,
  ) {
    super(scene, CONFIG);
    this.role = roleIn(room);
    this.canQuit = room.coffeeType === 0;
    this.partner = room.players.find(({ playerId }) => !isUser(playerId));
  }

  get isOrderer(): boolean {
    return this.role === CoffeeRole.orderer;
  }

  get table(): SceneAbilityCoffeeTable | undefined {
    const ability = this.buildings.getBuilding('table')?.ability;
    return ability instanceof SceneAbilityCoffeeTable ? ability : undefined;
  }

  /** The tutorial's visit, also before its script begins. */
  get isGuided(): boolean {
    return this.inGuide || !!this.room.isGuide;
  }

  stationNamed(name: string): Station | undefined {
    const ability = this.buildings.getBuilding(name)?.ability;
    return ability instanceof Station ? ability : undefined;
  }

  init(): void {
    gcore.uiMgr.hideTopAround();
    this.buildScene(this.ownRecord(SPAWNS[this.role]), this.buildingRows());
    gcore.uiMgr.topUI?.res.hideBtn(TopRes.diam);
    // The lesson is about an order of one's own.
    if (this.isOrderer) triggerGuide(Events.Event_Guide_Trigger_EnterCoffee);
  }

  /** Somebody of the coffee house, at the place where his role begins. */
  recordOf({ playerId, playerName, avatar, coffeeRole }: CoffeePlayer): VisitorRecord {
    return { playerId, playerName, avatar, ...SPAWNS[coffeeRole] };
  }

  addPartner(partner: CoffeePlayer): void {
    this.partner = partner;
    this.canQuit = false;
    this.addOtherPlayer(this.recordOf(partner));
    this.equip(this.getNpc(partner.playerId), partner.coffeeRole);
  }

  removePartner(): void {
    if (this.partner) this.removeNpc(this.partner.playerId);
    this.partner = undefined;
    this.canQuit = true;
    this.btns.hideKick();
    for (const name of Object.keys(CoffeePart)) this.stationNamed(name)?.setWorking(false);
  }

  /** The user's order stands, or is gone. */
  setOrder(type: number): void {
    this.room.coffeeType = type;
    if (type === 0) this.user.setOrderActive(false);
    else this.user.order(type);
  }

  /** Asks for the room anew, and redraws the head of the top bar. */
  refresh(): void {
    Network.Instance.send(Actions.CoffeeEnterRoom, () => gcore.uiMgr.topUI?.info.update(), this.guideFlag);
  }

  createMoveState(player: ScenePlayer): WalkerState {
    return new MoveState(player);
  }

  override onDestroy(): void {
    User.Instance.hasCoffeeRoom = false;
    Network.Instance.removePushListener(Actions.CoffeePush);
    gcore.uiMgr.topUI?.res.showBtn(TopRes.diam);
    super.onDestroy();
    gcore.uiMgr.showTopAround();
  }

  protected onReady(): void {
    const events = new CoffeeEvents(this);
    this.equip(this.user, this.role);
    if (this.partner) this.addPartner(this.partner);
    Network.Instance.addPushListener(
      Actions.CoffeePush,
      ({ data }) => data.event?.event && events.handle(data.event.event),
    );
    core.message.on(Events.Event_Reconnect, () => events.isServed || this.checkRoom(), this);
    this.checkRoom();
    this.btns.init();
    void new SceneCoffeeHistory(this).run();
  }

  protected startGuide(): void {
    this.inGuide = true;
    this.guide = new SceneGuideCoffee(this);
    void this.guide.start();
  }

  private equip(figure: ScenePlayer | undefined, role: CoffeeRole): void {
    if (role === CoffeeRole.maker) figure?.makeCoffee();
    else if (this.room.coffeeType !== 0) figure?.order(this.room.coffeeType);
  }

  /** The partner may have gone, or the room ended, while no push could come: as the scene loaded, or without a connection. */
  private checkRoom(): void {
    const { coffeeType } = this.room;
    const compare = this.whileThere(({ data }: { data: CoffeeRoom }) => {
      // The user's order has changed since.
      if (this.room.coffeeType !== coffeeType) return;
      // Whoever comes back after his order has ended gets a new room, in which he is the one who orders.
      if (roleIn(data) === this.role) return this.catchUp(data);
      toast('plaza.roomClosed');
      Network.Instance.send(Actions.CoffeeQuit, gcore.uiMgr.closeAllDialog);
    });
    // Nobody waits for it: the player has just waited to be let in.
    Network.Instance.sendWithoutModal(Actions.CoffeeEnterRoom, compare, this.guideFlag);
  }

  private get guideFlag(): 1 | '' {
    return this.room.isGuide ? 1 : '';
  }

  private catchUp({ players, coffeeType }: CoffeeRoom): void {
    if (this.partner && players.length === 1) this.removePartner();
    if (coffeeType === this.room.coffeeType) return;
    this.setOrder(coffeeType);
    if (coffeeType !== 0) return;
    toast('plaza.roomClosed');
    this.canQuit = true;
    this.btns.hideKick();
  }

  private buildingRows(): BuildingRow[] {
    return rowsOf('coffee', CONFIG.module, coffeeBuildings, name => ({
      layer: AMONG_FIGURES.includes(name) ? WalkLayer.mid_mid : WalkLayer.mid_back,
      ability: building => new (FURNITURE[name] ?? Station)(this, building),
    }));
  }
}
