/*
 * Turns what lies in the bag into things of use: chests and boxes are opened, pieces merged, and
 * food put on the shelves. Each exported function stands alone, reading a list from the server and
 * then sending requests sized by the counts in it. Choice boxes are steered by manager.lacks and
 * manager.collects, which other habits help to fill, as the hall of fame does with its legend.
 */
import { BagTypes, PIECE_KINDS, PIECES_A_MERGE } from '../../../src/names/bag';
import { DropTypes } from '../../../src/names/DropTypes';
import { FuncId } from '../../../src/names/FuncId';
import { AdType } from '../../../src/names/hosts/AdType';
import type { Manager } from '../Manager';

const MOST_CHESTS_AT_ONCE = 100;
const FRIDGE_SLOTS = 18;

export function openChests(manager: Manager): void {
  manager.watch(AdType.Chest_num);
  // This comes before the chest counts are read, so that they include whatever it brings. The loop
  // ends only when the dot goes out.
  while (manager.seesDot('chest', 'hasProgressTips')) manager.ask('structure@receiveChestExpress');
  // A chest's type is its place in the list, counted from 1. Of 250 chests of one type 100 are
  // opened now, and 150 stay for later calls.
  for (const [index, { num }] of manager.ask('structure@getChestInfo').chestInfo.entries())
    if (num > 0)
      manager.ask('structure@openChestExpress', { type: index + 1, num: Math.min(num, MOST_CHESTS_AT_ONCE) });
}

/** What he lacks or collects; else what he has least of. */
function choose(manager: Manager, id: number, num: number): void {
  const { itemList } = manager.ask('bag@getBoxItemInfo', { id });
  // Lacked and collected ids count alike: the first match in the order of the box wins, not the
  // most urgent one. The fallback needs a list that isn't empty.
  const wanted = [...manager.lacks, ...Object.values(manager.collects)];
  const { index } =
    itemList.find(choice => wanted.includes(choice.id)) ?? itemList.sort((a, b) => a.item.currNum - b.item.currNum)[0];
  manager.ask('bag@receiveBoxItem', { id, num, index });
}

export function openBoxes(manager: Manager): void {
  for (const { itemId: id = 0, dropType, num = 0, param2 } of manager.ask('bag@getInfo', { tab: BagTypes.normal })
    .info) {
    // param2 is how many boxes one choice uses up: 7 boxes at 3 each give 2 choices. Casual boxes
    // ignore this and go whole, and other boxes without a param2 are left alone.
    const uses = Math.floor(num / Number(param2 ?? 1));
    if (dropType === DropTypes.casualBox) manager.ask('bag@useProp', { prop: `${dropType}:${id}:${num}` });
    else if (param2 && uses > 0) choose(manager, id, uses);
  }
  if (!manager.seesDot('mergePiece')) return;
  for (const { itemId: id, dropType = 0, num = 0 } of manager.ask('bag@getInfo', { tab: BagTypes.piece }).info)
    if (PIECE_KINDS.includes(dropType) && num >= PIECES_A_MERGE)
      manager.ask('bag@mergeMemberPiece', { id, num: Math.floor(num / PIECES_A_MERGE) });
}

export function fillFridge(manager: Manager): void {
  if (!manager.isOpen(FuncId.Cook)) return;
  const { bagFoodList, foodList, maxFoodNum } = manager.ask('player@getShelvesFoodInfo');
  // Numbering goes on after the highest slot in use, or from 0 if the shelves are empty. Were 50
  // the most a slot holds, 120 of a food would go out as 50, 50 and 20; starting from index 16,
  // slots 17 and 18 would be filled and the last 20 kept.
  let index = Math.max(0, ...foodList.map(slot => slot.index));
  for (const { itemId, num } of bagFoodList)
    for (let left = num; left > 0 && index < FRIDGE_SLOTS; left -= maxFoodNum)
      manager.ask('player@shelvesFood', { itemId, itemNum: Math.min(left, maxFoodNum), index: ++index });
}
