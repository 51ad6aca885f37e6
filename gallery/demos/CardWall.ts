/*
 * Fills the children of a node with sample cards, each entry of `walls` being one way to do it. On
 * load, `CardWall` looks up the entry named by its field `wall` and calls it once per child with
 * the child's position `i`. The entry derives its data from `i`, mostly out of `records`,
 * `playerAt` or the catalogue, and hands it to a factory.
 */
import { clubs, coaches, countries, items, players } from '../../content/catalogue';
import { equipmentReward, itemReward, playerReward } from '../../content/catalogue/rewards';
import { Component } from '../../src/engine/scene/Component';
import type { Node } from '../../src/engine/scene/Node';
import { registerComponent } from '../../src/engine/scene/registry';
import { GameConst } from '../../src/model/const/GameConst';
import type { ItemRecord } from '../../src/model/records/ItemRecord';
import type { PlayerRecord } from '../../src/model/records/PlayerRecord';
import { Factory } from '../../src/widgets/cards/Factory';

/** One for each kind of mark that a card can carry, then records that no server should send. */
const records: ItemRecord[] = [
  playerReward(1001),
  { ...playerReward(1019), sp: 1, season: 4, star: 3 },
  { ...playerReward(1005), season: 99 },
  playerReward(1004, 25),
  playerReward(1030, 1234567),
  itemReward('icon_money', 1_000_000_000),
  itemReward('icon_diam', 680),
  itemReward('box_gold', 1),
  { ...itemReward('piece_any5', 12), type: 2 },
  { dropType: 53, pic: 'icon_equipdraw02', quality: 5, param: 3, prob: 12.5 },
  { ...equipmentReward(3001), lv: 5, numFlag: 7 },
  { ...equipmentReward(3051), lv: 60, breakLv: 3, numFlag: 10, numState: 1, star: 4 },
  { dropType: 54, pic: 'shoe_3', quality: 3, param2: 9, num: 4 },
  { dropType: 40, pic: 'c2003', quality: 5, sp: 1, num: 1 },
  { dropType: 22, pic: 'sprite_badge_3', quality: 4, star: 7 },
  { dropType: 36, type: 2, pic: 'hair_12', quality: 4, trial: 1, timeLimit: 4000 },
  { dropType: 36, type: 4, pic: 'clothes_red_s', quality: 3, trial: 1, timeLimit: 90 },
  { dropType: 36, type: 6, pic: 'ride_ufo', quality: 6 },
  { dropType: 36, type: 3, pic: 'face_7', quality: 2 },
  { dropType: 36, type: 5, pic: 'pants_blue_s', quality: 4 },
  { dropType: 36, type: 6, pic: 'ride_car2', quality: 3 },
  { dropType: 36, type: 7, pic: 'gou', quality: 3 },
  { dropType: 36, type: 8, pic: 'suit_3', quality: 5 },
  { dropType: 51, pic: 'huache', quality: 5, num: 1 },
  { dropType: 82, pic: 'gold', quality: 4, num: 3 },
  { dropType: 10, quality: 2, num: 0 },
  { dropType: 777, pic: 'nothing_known', quality: 99, num: -5 },
  { pic: 'm1' },
  {},
];

/**
 * Lays players out in rows of six: the column gives the quality, the row the type and the stars.
 * For 8, row 1 and column 2 give quality 3, type 1, one star and level 97.
 */
function playerAt(i: number): PlayerRecord {
  const [row, column] = [Math.floor(i / 6), i % 6];
  // If no player has both, the one at `i` stands in, and the fields set below still give it the
  // wanted quality and type.
  const player = players.find(({ quality, type }) => quality === column + 1 && type === row % 5) ?? players[i]!;
  return {
    ...player,
    quality: column + 1,
    type: row % 5,
    memberType: row % 5,
    star: row,
    sp: i % 4 ? 0 : 1,
    lv: 12 * i + 1,
  };
}

type Fill = (factory: Factory, node: Node, i: number) => void;

const walls: Record<string, Fill> = {
  items: ({ cardFactory }, node, i) => {
    // More children than records start over from the first one.
    const record = records[i % records.length]!;
    cardFactory.setCard(node, record, null, true, true, !!record.star);
  },
  players: ({ cardFactory }, node, i) => cardFactory.setCommonRoleCard(node, playerAt(i), i % 2 === 0, true, true),
  coaches: ({ cardFactory }, node, i) => cardFactory.setCommonRoleCard(node, coaches[i + 2]!, false, true, true),
  // Steps of seven go one row down and one column on: child 1 gets player 7, in row 1 and column
  // 1.
  wanted: ({ cardFactory }, node, i) => cardFactory.setNormalRoleCard(node, playerAt(i * 7), i % 2 === 0),
  roles: ({ cardFactory }, node, i) =>
    cardFactory.setRoleCard(
      node,
      { ...playerAt(i * 7 + 3), memberLv: 40, group: i % 2, appointType: i % 3, overlapNum: i + 1 },
      true,
      undefined,
      true,
    ),
  fame: ({ mingrentangFactory }, node, i) =>
    mingrentangFactory.setCard(node, { ...players[i * 9 + 4]!, star: 4 * i + 2 }),
  // Takes every fifth club, so child 5 needs a catalogue of at least 26; the stars repeat after
  // six children.
  badges: ({ badgeFactory }, node, i) =>
    badgeFactory.setBadge(node, { pic: clubs[i * 5]!.badge, star: [0, 3, 5, 7, 9, 11][i % 6]! }),
  flags: ({ badgeFactory }, node, i) =>
    badgeFactory.setBadge(node, { pic: countries[i * 7]!.code, star: 5 }, null, 1, true),
  // Five parts joined by commas, the fourth left empty: child 2 gets
  // `hair_10,face_6,clothes_8_s,,skin_fleshcolor`.
  heads: ({ cardFactory }, node, i) =>
    cardFactory.setAvatarHead(
      node,
      i ? `hair_${i * 5},face_${i * 3},clothes_${i * 4}_s,,skin_fleshcolor` : GameConst.default_avatar,
    ),
  // Has names for six children; a seventh would be given undefined.
  pets: ({ cardFactory }, node, i) => cardFactory.setPetSpine(node, ['tuolu', 'gou', 'mao', 'ji', 'qie', 'pet6'][i]!),
  goods: ({ cardFactory }, node, i) => {
    // Child 1 shows the item at index 13 with the number 20.
    const item = items[i * 11 + 2]!;
    cardFactory.setShopCardCommon(node, { ...item, num: 10 * (i + 1) }, i === 2 ? 0 : 3, 120, () => {}, 'icon_diam');
    cardFactory.setDiscount(node, { discount: [80, -1, 0][i % 3] });
  },
};

/** Fills its children with cards from the catalogue. */
export class CardWall extends Component {
  /**
   * Key into `walls`, read once in `onLoad`: a later change has no effect, and an unknown name
   * leaves the children as they are.
   */
  wall = 'items';

  override onLoad(): void {
    for (const [i, node] of this.node.children.entries()) walls[this.wall]?.(Factory.Instance, node, i);
  }
}

registerComponent('CardWall', CardWall);
