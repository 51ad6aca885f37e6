/*
 * Fills a table of 10,000 cells with mixed reward cards. Once the cell prefab is loaded, the table
 * calls back with a cell and its index, and `rewardAt` makes the record from that index alone, so
 * the same index gives an equal reward each time.
 */
import { coaches, equipment, items, players } from '../../content/catalogue';
import { coachReward, equipmentReward, itemReward, playerReward } from '../../content/catalogue/rewards';
import { Component } from '../../src/engine/scene/Component';
import { registerComponent } from '../../src/engine/scene/registry';
import type { ItemRecord } from '../../src/model/records/ItemRecord';
import { Factory } from '../../src/widgets/cards/Factory';
import { TableView3 } from '../../src/widgets/tables/TableView3';

const COUNT = 10_000;

/** Some of every kind, in an order that mixes them. */
function rewardAt(i: number): ItemRecord {
  const pick = <T>(list: readonly T[]): T => list[(i * 7) % list.length]!;
  // The second argument is above zero for multiples of eight only: 8 gives 9 and two stars, 4
  // gives 0 and four stars.
  if (i % 4 === 0) return { ...playerReward(pick(players).memberId, i % 8 ? 0 : i + 1), star: i % 6 };
  if (i % 4 === 1) return itemReward(pick(items).pic, (i * 37) % 100_000);
  if (i % 4 === 2) return { ...equipmentReward(pick(equipment).id), star: i % 5, lv: i % 60 };
  // Left are 3, 7, 11 and so on: multiples of three, such as 3 and 15, give a coach, the others an
  // item.
  return i % 3 ? itemReward(pick(items).pic, i) : coachReward(pick(coaches).coachId);
}

/** A table of thousands of mixed cards. */
export class RewardTable extends Component {
  override onLoad(): void {
    const { cardFactory } = Factory.Instance;
    const table = this.node.find('list')!.get(TableView3)!;
    cardFactory.loadPrefab('tables/reward_cell', 'gallery', cell => {
      table.init(COUNT, cell, (card, i) => {
        const reward = rewardAt(i);
        cardFactory.setCard(card, reward, null, true, true, !!reward.star);
      });
    });
  }
}

registerComponent('RewardTable', RewardTable);
