import { players } from '../../../content/catalogue/players';
import { greatPieceReward, itemReward, type Reward, skinReward } from '../../../content/catalogue/rewards';
import { collectibleReward, TREASURES } from '../../../content/catalogue/squad/collectibles';
import { greatMembers } from '../../../content/catalogue/squad/greatMembers';
import { skins } from '../../../content/catalogue/squad/skins';

/** What a player adds to the collection score, by quality. */
export const scoreFor = ({ quality }: { quality: number }): number => [0, 5, 5, 10, 20, 40, 80][quality];

const treasure = (index: number) => collectibleReward(TREASURES.pieces[index]);
const skin = (index: number) => skinReward(skins[index % skins.length].id);
const pieces = (index: number) => greatPieceReward(greatMembers[index % greatMembers.length].id, 30);

const rewards: Reward[][] = [
  [itemReward('icon_diam', 50)],
  [itemReward('icon_draw', 3), itemReward('item_polish', 20)],
  [itemReward('icon_diam', 100), itemReward('item_video', 10)],
  [itemReward('icon_equipdraw02', 5), itemReward('item_thread', 20)],
  [pieces(0), itemReward('icon_greatrefine', 20)],
  [itemReward('icon_diam', 200), itemReward('item_video', 20)],
  [treasure(0)],
  [itemReward('item_thread', 40), itemReward('icon_refinelock', 10)],
  [skin(0)],
  [pieces(1), itemReward('icon_greatempower', 20)],
  [treasure(1)],
  [itemReward('icon_equipdraw03', 10), itemReward('item_video', 30)],
  [skin(1), itemReward('item_thread', 60)],
  [pieces(2), itemReward('icon_greatrefine', 50)],
  [treasure(2)],
  [itemReward('icon_greatempower', 40), itemReward('icon_refinelock', 30)],
  [skin(2), itemReward('item_video', 50)],
  [pieces(3), itemReward('icon_diam', 1000)],
  [treasure(3)],
  [skin(3), itemReward('icon_diam', 3000)],
];

/** The last level asks for this share of all that there is; the first ones lie close together. */
const TOP_SHARE = 0.8;
const STEEPNESS = 1.7;
const top = TOP_SHARE * players.reduce((sum, player) => sum + scoreFor(player), 0);

/** The levels of the collection score, the lowest first. */
export const scoreLevels = rewards.map((reward, index) => ({
  needScore: 10 * Math.ceil((top * ((index + 1) / rewards.length) ** STEEPNESS) / 10),
  reward,
}));
