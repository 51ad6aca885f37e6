import { itemById, items } from '../../../content/catalogue/items';
import { playersOf } from '../../../content/catalogue/players';
import {
  equipmentPieceReward,
  itemReward,
  numberReward,
  playerReward,
  type Reward,
} from '../../../content/catalogue/rewards';
import { equipment } from '../../../content/catalogue/squad/equipment';
import { jerseyNumbers } from '../../../content/catalogue/squad/numberSkills';
import { DropTypes } from '../../../src/names/DropTypes';
import { defineSlice, type Owner } from '../Owner';
import { currencyOf } from '../player';

/** What the bag holds, by kind and id. A count of 0 is not kept. */
const bag = defineSlice<{ counts: Record<string, number> }>('items', ({ start }) => ({
  counts: start === 'veteran' ? Object.fromEntries(veteranBag().map(thing => [keyOf(thing), thing.num])) : {},
}));

function veteranBag(): Reward[] {
  return [
    ...items.filter(isKept).map(({ pic }) => itemReward(pic, 50)),
    ...playersOf(4)
      .slice(0, 4)
      .map(({ memberId }, index) => playerReward(memberId, 46 - 12 * index)),
    ...equipment
      .filter(({ quality }) => quality === 4)
      .slice(0, 3)
      .map(({ id }, index) => equipmentPieceReward(id, 45 - 13 * index)),
    ...jerseyNumbers.slice(0, 10).map(({ skillId }, index) => numberReward(skillId, 45 - 4 * index)),
  ];
}

type Thing = Pick<Reward, 'dropType' | 'id'>;

function keyOf({ dropType, id }: Thing): string {
  return `${dropType}:${id}`;
}

/** Currencies and experience are fields of the player. */
function isKept({ pic }: { pic: string }): boolean {
  return !currencyOf(pic) && pic !== 'icon_exp';
}

/** Kinds of things that are nothing but a number of them. */
const kinds = new Set([
  ...items.filter(isKept).map(({ dropType }) => dropType),
  DropTypes.MemberPiece,
  DropTypes.ClothPiece,
  DropTypes.equipPiece,
]);

export const isBagKind = (dropType: number): boolean => kinds.has(dropType);

export const countInBag = (owner: Owner, thing: Thing): number => bag(owner).counts[keyOf(thing)] ?? 0;

export function changeBag(owner: Owner, thing: Thing, by: number): void {
  const { counts } = bag(owner);
  const key = keyOf(thing);
  const left = (counts[key] ?? 0) + by;
  if (left > 0) counts[key] = left;
  else delete counts[key];
}

function thingOf(key: string): Reward | undefined {
  const [dropType, id] = key.split(':').map(Number) as [number, number];
  if (dropType === DropTypes.MemberPiece) return playerReward(id, 1);
  if (dropType === DropTypes.ClothPiece) return numberReward(id, 1);
  if (dropType === DropTypes.equipPiece) return equipmentPieceReward(id, 1);
  // A catalogue may lose an item that somebody still holds.
  const item = itemById(id);
  return item && itemReward(item.pic, 1);
}

/** Red dots look into the bag after every request. */
const knownThings = new Map<string, Reward | undefined>();

/** Everything that the bag holds, as reward records with their amounts. */
export function bagContent(owner: Owner): Reward[] {
  const content: Reward[] = [];
  for (const [key, num] of Object.entries(bag(owner).counts)) {
    if (!knownThings.has(key)) knownThings.set(key, thingOf(key));
    const thing = knownThings.get(key);
    if (thing) content.push({ ...thing, num });
  }
  return content;
}
