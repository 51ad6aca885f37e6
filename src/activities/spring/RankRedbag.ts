import { RankList } from '../../common/rank/RankList';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import type { GreetingsInfo } from './records';
import { lineOf } from './redBags';

/** The whole ranking of the red bags. */
export class RankRedbag extends ActivityWindow<GreetingsInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.CNYbaiNian };
  private ranks!: RankList;

  protected onOpen(): void {
    this.ranks = new RankList(this, {
      table: 'window/tableview',
      own: 'window/node_myRank',
      cell: 'bainian/prefab_lineNode',
    });
  }

  protected draw({ rankInfo, myRank }: GreetingsInfo): void {
    this.ranks.show(rankInfo.map(lineOf), lineOf(myRank));
  }
}

registerComponent('RankRedbag', RankRedbag);
