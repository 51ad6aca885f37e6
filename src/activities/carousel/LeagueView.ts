import { commonCells, RecordList } from '../../common/screen/RecordList';
import { registerComponent } from '../../engine/scene/registry';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { LeaguePage } from './LeaguePage';
import type { LeagueRushInfo } from './records';

/** The third goal: the lower tiers of the league, and the players whom they attract. */
export class LeagueView extends LeaguePage {
  protected readonly activityId = ActivityId.LeagueRush;
  protected readonly listPrefab = 'prefab_leaguerush';
  private members?: RecordList<PlayerRecord>;

  protected override draw(info: LeagueRushInfo): void {
    super.draw(info);
    this.members ??= new RecordList(this, 'window/tableview', commonCells.player, (card, player) =>
      CardFactory.Instance.setCommonRoleCard(card, player, false, true, true),
    );
    this.members.show(info.memberList ?? []);
    this.setShown('window/hasNone', !info.memberList?.length);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-leaguerush:prefab_leagueView': LeagueView['args'];
  }
}
registerComponent('LeagueView', LeagueView);
