import { BattleManager } from '../../common/battle/BattleManager';
import { core } from '../../core/core';
import type { Box } from '../../engine/physics/Box';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { BrazilStructure, StructureType } from '../../names/town';
import { CityFSMState, CityPhyGroup, isBrazil } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import type { ContactHandler, Walker } from '../walk/figure/Walker';
import { BrazilBuilding } from './BrazilBuilding';
import { doors } from './doors';

const TUFT = /interactive_grass_(\d+)/;
/** The main tasks that are done at a prop. */
const TASK = { leftGoal: 1002, rightGoal: 1003, fanShop: 1005 };
const MATCH_TASKS = [1007, 2002, 2004, 3001, 3007];

/** By a word in the name of what the place belongs to. */
type Row = [word: string, enter: (place: Box) => void];

const isAt = (task: number) => User.Instance.getMainTaskId() === task;
const tellGuide = (event: string, arg: unknown) => core.message.dispatchEvent(Events.Event_Guide, { event, arg });

/** Turns what the user walks into into what happens there. Places are known by the names of their nodes. */
export class CityPlayerContactHandler implements ContactHandler {
  /** The tufts that he stands in, by their index. */
  readonly grass_nodes = new Map<number, Node>();
  /** The wall that he stands at. */
  wall?: Node;
  private isBuilding = false;

  /** Of these two lists together, the first row that fits counts. */
  private readonly storyProps: Row[] = [
    ['guide', place => tellGuide(Events.Event_Guide_User_Contact, place.ownerName)],
    ['door_left', () => isAt(TASK.leftGoal) && tellGuide(Events.Event_Guide_execute_FixDoor, { name: 'left' })],
    ['door_right', () => isAt(TASK.rightGoal) && tellGuide(Events.Event_Guide_execute_FixDoor, { name: 'right' })],
    ['house1', () => this.enterFanShopSite()],
  ];
  private readonly interactiveProps: Row[] = [
    ['wall', place => this.enterWall(place)],
    ['house', place => this.hook(place.ownerName)],
    ['station', place => this.hook(place.ownerName)],
    ['enterbattle', () => this.enterMatchSign()],
    ['streetBox', place => this.enterBox(place)],
  ];

  constructor(
    private readonly player: Walker,
    private readonly town: CityView,
  ) {}

  handleIn(place: Box): void {
    const { town } = this;
    const { ownerName, node } = place;
    const isInteractive = place.group === CityPhyGroup.interactive;
    const tuft = TUFT.exec(ownerName);
    if (tuft) return this.enterGrass(Number(tuft[1]), node);
    if (isInteractive) {
      for (const [word, door] of doors) if (node.name.includes(word)) door(town, place);
      if (node.name.includes('get_cook')) return town.cityUI.chaocaiProgress?.getCook();
      if (node.name.includes('get_exp')) return this.enterCounter(node);
      if (ownerName.includes('chinatown') && town.cityBuilding instanceof BrazilBuilding)
        town.cityBuilding.buildChinatown(() => this.openChinatown());
    }
    const rows = [...this.storyProps, ...(isInteractive ? this.interactiveProps : [])];
    rows.find(([word]) => ownerName.includes(word))?.[1](place);
  }

  handleOut({ ownerName, group }: Box): void {
    const tuft = TUFT.exec(ownerName);
    if (tuft) this.grass_nodes.delete(Number(tuft[1]));
    if (group === CityPhyGroup.interactive && ownerName.includes('wall')) this.wall = undefined;
  }

  private hook(name: string): void {
    this.town.stepGuide?.handleTrigger?.(name);
  }

  private enterGrass(index: number, node: Node): void {
    if (this.grass_nodes.has(index)) return;
    this.grass_nodes.set(index, node);
    this.player.changeState(CityFSMState.gecao);
  }

  /** The restaurant's counter. In the second town the cooking pot has no place of its own, and is emptied here, too. */
  private enterCounter(node: Node): void {
    if (!isBrazil() && !node.parent?.find('sprite_building')?.active) return;
    this.hook(node.name);
    const { chaocaiProgress } = this.town.cityUI;
    chaocaiProgress?.getExp();
    if (isBrazil()) chaocaiProgress?.getCook();
  }

  /** It houses the fan shop and the restaurant, and the barbecue stand comes next. */
  private openChinatown(): void {
    const { cityBuildingStructure: structures, cityUI } = this.town;
    structures.getBuilding(StructureType.fanShop)?.fanShopView?.setReward();
    cityUI.showChaocaiProgress();
    structures.getBuilding(BrazilStructure.barbecue)?.setLvUp();
  }

  private enterFanShopSite(): void {
    if (this.isBuilding || !isAt(TASK.fanShop)) return;
    this.isBuilding = true;
    tellGuide(Events.Event_Guide_execute_FixFanShop, { name: null });
  }

  private enterWall({ ownerName, node }: Box): void {
    this.hook(ownerName);
    this.wall = node.parent ?? undefined;
    this.player.changeState(CityFSMState.zaqiang);
  }

  private enterMatchSign(): void {
    if (User.Instance.inBattle) return;
    if (MATCH_TASKS.some(isAt)) BattleManager.Instance.createBattle();
    this.town.cityInterActive.enterbattle?.hideFont();
  }

  private enterBox({ ownerName, node }: Box): void {
    this.town.cityInterActive.boxView.getBox(ownerName, node);
    this.hook(ownerName);
  }
}
