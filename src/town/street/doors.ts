import { gcore } from '../../core/gcore';
import type { Box } from '../../engine/physics/Box';
import { GameManager } from '../../model/GameManager';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import type { CityView } from '../city/CityView';
import type { IncomeBar } from '../structures/income/IncomeBar';

/** What happens when the user walks into a place. */
export type Door = (town: CityView, place: Box) => void;

const SHOP_FIRST_TAB = 0;

const when =
  (isOpen: (user: User) => boolean, enter: () => unknown): Door =>
  ({ joystick }) => {
    if (!isOpen(User.Instance)) return;
    joystick.letGo();
    enter();
  };

/** Its first child is named by the structure's type. */
const structureOf = (town: CityView, { node }: Box) =>
  town.cityBuildingStructure.getBuilding(Number(node.children[0]?.name));

const income =
  (barOf: (ui: CityView['cityUI']) => IncomeBar | undefined): Door =>
  (town, { node }) => {
    if (node.parent?.find('sprite_building')?.active) barOf(town.cityUI)?.getExp();
  };

/** By a word in the name of the place's node. All that fit are entered, in this order. */
export const doors: readonly [word: string, door: Door][] = [
  [
    'drop',
    when(
      user => user.isFuncOpen(FuncId.Drop),
      () => gcore.uiMgr.openPanel('prefab_drop', GameModule.Drop),
    ),
  ],
  [
    'dailyShop',
    when(
      () => GameManager.Instance.hasFinishGuide(),
      () => gcore.uiMgr.openPanel('Shop', GameModule.Shop, SHOP_FIRST_TAB),
    ),
  ],
  [
    'fuben',
    when(
      user => user.isOutOfGuide() && user.isFuncOpen(FuncId.Fuben),
      () => gcore.uiMgr.openUI('prefab_mission', GameModule.Mission),
    ),
  ],
  ['structure', (town, place) => structureOf(town, place)?.upGradeStructure()],
  ['ticketReward', (town, place) => structureOf(town, place)?.getTicketReward(place.node)],
  ['fanShopReward', (town, place) => structureOf(town, place)?.fanShopView?.getFanShopReward()],
  ['videoReward', income(ui => ui.cityVideoProgress)],
  ['barbecueReward', income(ui => ui.cityBarbecueProgress)],
  ['collider_qiuyiReward', income(ui => ui.cityqiuyiProgress)],
];
