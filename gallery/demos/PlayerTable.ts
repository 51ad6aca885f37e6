/*
 * Fills a table with 180 player cards, one for each mix of six qualities, five positions and six
 * star counts. The card prefab is loaded first; then the table is filled by index, and `playerAt`
 * works the player out from that number alone.
 */
import { players } from '../../content/catalogue';
import { Component } from '../../src/engine/scene/Component';
import { registerComponent } from '../../src/engine/scene/registry';
import type { PlayerRecord } from '../../src/model/records/PlayerRecord';
import { Factory } from '../../src/widgets/cards/Factory';
import { TableView3 } from '../../src/widgets/tables/TableView3';

const QUALITIES = 6;
const POSITIONS = 5;
const STARS = 6;

/** Each quality with each position and each number of stars. */
function playerAt(i: number): PlayerRecord {
  // 37 gives quality 5, type 1 and four stars: quality changes with each card, stars after every
  // 30.
  const quality = QUALITIES - (i % QUALITIES);
  const type = Math.floor(i / QUALITIES) % POSITIONS;
  const star = STARS - 1 - Math.floor(i / (QUALITIES * POSITIONS));
  const alike = players.filter(player => player.quality === quality && player.type === type);
  // The stars also choose among similar players. Without a match the index is NaN, and just the
  // four fields set here remain.
  return { ...alike[star % alike.length], quality, type, star, lv: i + 1 };
}

/** A grid of all kinds of players. */
export class PlayerTable extends Component {
  override onLoad(): void {
    const { cardFactory } = Factory.Instance;
    const table = this.node.find('list')!.get(TableView3)!;
    cardFactory.loadPrefab('role/prefab_commonRoleCard', 'common', card => {
      table.init(QUALITIES * POSITIONS * STARS, card, (node, i) =>
        cardFactory.setCommonRoleCard(node, playerAt(i), true, true, true),
      );
    });
  }
}

registerComponent('PlayerTable', PlayerTable);
