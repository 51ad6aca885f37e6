import { playersOf } from './players';
import {
  equipmentReward,
  greatPieceReward,
  itemReward,
  numberReward,
  playerReward,
  type Reward,
  skinReward,
} from './rewards';
import { equipment } from './squad/equipment';
import { greatMembers } from './squad/greatMembers';
import { jerseyNumbers } from './squad/numberSkills';
import { skins } from './squad/skins';

/** One of the things that chance may take out of a box. */
export interface Content {
  reward: Reward;
  weight: number;
}

const some = (weight: number, pic: string, num: number): Content => ({ reward: itemReward(pic, num), weight });
const materials = (weight: number, num: number) =>
  ['item_boots', 'item_board', 'item_bandage', 'item_glove'].map(pic => some(weight, pic, num));

/** What random boxes hold, by their picture keys. */
export const randomBoxes: Record<string, Content[]> = {
  box_wood: [
    some(30, 'icon_money', 20_000),
    some(30, 'icon_memberexp', 3000),
    ...materials(7, 1),
    some(12, 'piece_any2', 5),
  ],
  box_silver: [
    some(25, 'icon_money', 80_000),
    some(20, 'icon_diam', 20),
    ...materials(8, 3),
    some(15, 'piece_any3', 5),
    some(8, 'icon_draw', 1),
  ],
  box_gold: [
    some(35, 'icon_diam', 80),
    some(25, 'icon_draw', 2),
    some(20, 'piece_any4', 5),
    some(12.5, 'icon_greatdraw', 1),
    some(7.5, 'piece_any5', 3),
  ],
  item_drink: [some(80, 'icon_energy', 10), some(20, 'icon_energy', 20)],
};

/** What the player chooses from, and how many of the box one choice takes. */
export const chooseBoxes: Record<string, { choices: Reward[]; perUse: number }> = {
  box_choose: {
    perUse: 1,
    choices: [
      ...materials(0, 5).map(({ reward }) => reward),
      ...playersOf(4)
        .slice(0, 4)
        .map(({ memberId }) => playerReward(memberId, 5)),
    ],
  },
  box_mix: { perUse: 20, choices: [0, 1, 2, 3, 4].map(type => playerReward(playersOf(4, type)[0].memberId)) },
  box_number: { perUse: 1, choices: jerseyNumbers.map(({ skillId }) => numberReward(skillId, 5)) },
  box_skin: { perUse: 1, choices: skins.map(({ id }) => skinReward(id)) },
  item_medal: { perUse: 1, choices: greatMembers.map(({ id }) => greatPieceReward(id, 2)) },
  item_leather: {
    perUse: 30,
    choices: equipment.filter(({ quality }) => quality === 5).map(({ id }) => equipmentReward(id)),
  },
};

/** What express chests hold, by grade from the lowest. */
export const chestContents: readonly Content[][] = [
  [some(45, 'icon_money', 3000), some(40, 'icon_memberexp', 500), some(10, 'piece_any2', 1), some(5, 'food_salad', 1)],
  [
    some(35, 'icon_money', 10_000),
    some(30, 'icon_memberexp', 1800),
    ...materials(5, 1),
    some(10, 'piece_any3', 1),
    some(5, 'food_pizza', 1),
  ],
  [
    some(30, 'icon_money', 30_000),
    some(25, 'icon_memberexp', 6000),
    some(25, 'piece_any3', 4),
    some(12, 'piece_any4', 1),
    some(8, 'food_sushi', 1),
  ],
  [some(35, 'icon_draw', 1), some(30, 'piece_any3', 10), some(25, 'piece_any4', 4), some(10, 'food_steak', 3)],
  [some(50, 'piece_any4', 10), some(30, 'icon_greatdraw', 1), some(20, 'item_star', 2)],
];
