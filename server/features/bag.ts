/*
 * Answers the requests about a player's bag: what a tab holds, opening boxes that roll their
 * contents or offer a choice, and merging pieces into players or equipment. A box is asked for by
 * its id, which picOf turns into the pic that both box catalogues are keyed by. The requests that
 * spend something call take before give, so the price is asked for before anything comes out. Two
 * tips tell whether the bag holds something to merge or open.
 */
import { chooseBoxes, randomBoxes } from '../../content/catalogue/boxes';
import { itemById } from '../../content/catalogue/items';
import { playersOf } from '../../content/catalogue/players';
import { equipmentReward, itemReward, playerReward, type Reward } from '../../content/catalogue/rewards';
import { BagTypes, PIECE_KINDS, PIECES_A_MERGE } from '../../src/names/bag';
import { DropTypes } from '../../src/names/DropTypes';
import { BAD_ARGUMENT } from '../net/Arguments';
import { demand, refuse } from '../net/Refusal';
import { register } from '../net/registry';
import { pick, pickWeighted, totalWeight } from '../world/chance';
import type { Owner } from '../world/Owner';
import { give, heaped, showReward, take } from '../world/rewards';
import { piecesOf } from '../world/squad/outfit/equipment';
import { equipRecord } from '../world/squad/outfit/outfitRecords';
import { bagContent } from '../world/things/items';
import { defineTip } from '../world/tips';
import type { World } from '../world/World';

const MOST_AT_ONCE = 9999;

/**
 * Cloth pieces share the tab with the other pieces although they are not among PIECE_KINDS, so
 * nothing here merges them.
 */
const tabOf = ({ dropType }: Reward) =>
  PIECE_KINDS.includes(dropType) || dropType === DropTypes.ClothPiece ? BagTypes.piece : BagTypes.normal;

const isUsable = ({ pic, dropType }: Reward) =>
  pic in randomBoxes || pic in chooseBoxes || PIECE_KINDS.includes(dropType);

/** What can be opened or merged first, then the best. */
const byUse = (a: Reward, b: Reward) =>
  Number(isUsable(b)) - Number(isUsable(a)) || b.quality - a.quality || a.id - b.id;

/**
 * The equip tab is built from the owner's equipment, the other tabs from bagContent split by
 * tabOf, which puts a thing in exactly one of them.
 */
function tabContent(owner: Owner, tab: BagTypes) {
  if (tab === BagTypes.equip)
    return piecesOf(owner).map(piece => ({
      ...equipRecord(owner, piece),
      memberType: undefined,
      equipMember: piece.pmId,
    }));
  return bagContent(owner)
    .filter(thing => tabOf(thing) === tab)
    .sort(byUse)
    .map(thing => ({
      ...showReward(owner, thing),
      itemId: thing.id,
      param2: chooseBoxes[thing.pic]?.perUse.toString() ?? thing.param2,
    }));
}

register('bag@getInfo', ({ account, args }) => ({
  info: tabContent(account, args.int('tab', { min: BagTypes.piece, max: BagTypes.equip })),
}));

const picOf = (id: number) => itemById(id)?.pic ?? '';

/** Reads "31:201:5": the kind, the id and a count. */
function readProp(text: string) {
  // The kind must be there but is dropped: "31:201:5" yields the id "201" and the num "5". Four
  // digits cap the count at 9999, and so the rolls of one bag@useProp.
  const [, id, num] = /^\d+:(\d+):(\d{1,4})$/.exec(text) ?? refuse(BAD_ARGUMENT);
  const pic = picOf(Number(id));
  // The pattern lets a count of 0 through, which would open nothing.
  demand(Number(num) > 0, BAD_ARGUMENT);
  return { contents: randomBoxes[pic] ?? refuse('该物品不能使用'), boxes: itemReward(pic, Number(num)) };
}

register('bag@previewProp', ({ account, args }) => {
  const { contents } = readProp(args.text('prop'));
  // Each weight is divided by this sum, so a weight of 1 in a total of 4 is shown as 0.25.
  const total = totalWeight(contents);
  return {
    rewardList: contents.map(({ reward, weight }) => ({ reward: showReward(account, reward), prob: weight / total })),
  };
});

register('bag@useProp', ({ account, world, args }) => {
  const { contents, boxes } = readProp(args.text('prop'));
  take(account, [boxes]);
  // Each box gets a roll of its own from the full contents, so 5 boxes can bring the same reward
  // more than once.
  return {
    reward: give(account, heaped(Array.from({ length: boxes.num }, () => pickWeighted(world.random, contents).reward))),
  };
});

const chooseBox = (id: number) => chooseBoxes[picOf(id)] ?? refuse('该物品不能使用');

register('bag@getBoxItemInfo', ({ account, args }) => ({
  itemList: chooseBox(args.int('id')).choices.map((thing, index) => ({
    index,
    id: thing.id,
    item: showReward(account, thing),
  })),
}));

register('bag@receiveBoxItem', ({ account, args }) => {
  const [id, uses] = [args.int('id'), args.int('num', { min: 1, max: MOST_AT_ONCE })];
  const { choices, perUse } = chooseBox(id);
  // An index past the last choice is turned down here, before any box is taken.
  const chosen = choices[args.int('index', { max: choices.length - 1 })];
  // The asked num counts choices, not boxes: with a perUse of 10, 3 uses take 30 boxes and give
  // the chosen thing 3 times.
  take(account, [itemReward(picOf(id), uses * perUse)]);
  return { reward: give(account, heaped(Array.from({ length: uses }, () => chosen))) };
});

/** The pieces of a player or an equipment make just that, the others any player of their quality. */
function madeOf(world: World, { dropType, id, quality }: Reward): Reward {
  if (dropType === DropTypes.equipPiece) return equipmentReward(id);
  return playerReward(dropType === DropTypes.MemberPiece ? id : pick(world.random, playersOf(quality)).memberId);
}

register('bag@mergeMemberPiece', ({ account, world, args }) => {
  const [id, merges] = [args.int('id'), args.int('num', { min: 1, max: MOST_AT_ONCE })];
  // The piece is looked up in the player's own bag, so its kind and quality do not come from the
  // request. An id that is held but is no mergeable piece is refused like a missing one.
  const piece =
    bagContent(account).find(thing => thing.id === id && PIECE_KINDS.includes(thing.dropType)) ?? refuse('碎片不足');
  take(account, [{ ...piece, num: merges * PIECES_A_MERGE }]);
  // madeOf runs once for each merge, so several merges of a piece that fits any player of its
  // quality can bring different players.
  return {
    reward: give(
      account,
      Array.from({ length: merges }, () => madeOf(world, piece)),
    ),
  };
});

defineTip('mergePiece', account => ({
  hasTips: bagContent(account).some(({ dropType, num }) => PIECE_KINDS.includes(dropType) && num >= PIECES_A_MERGE),
}));

// The kind is tested before chooseBoxes is read, as other things need not have an entry there; a
// manualMixBox must have one.
defineTip('useProp', account => ({
  hasTips: bagContent(account).some(
    ({ dropType, pic, num }) =>
      pic in randomBoxes || (dropType === DropTypes.manualMixBox && num >= chooseBoxes[pic].perUse),
  ),
}));
