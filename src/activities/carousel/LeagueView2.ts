import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { LeaguePage } from './LeaguePage';
import { readGoal } from './LeagueRush';
import type { LeagueGoal } from './records';

const TOP_TIER = 15;

/** The last goal: the upper tiers, up to the championship of the highest. */
export class LeagueView2 extends LeaguePage {
  protected readonly activityId = ActivityId.LeagueRush2;
  protected readonly listPrefab = 'prefab_leaguerush2';

  protected override showBadge(goal: LeagueGoal): void {
    if (goal.request.leagueLv !== TOP_TIER || !readGoal(goal).isSpecial) return super.showBadge(goal);
    this.setSpriteNode('window/intro/match', 'texture/match/league_champion_15/spriteFrame', GameModule.Common);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-leaguerush2:prefab_leagueView2': LeagueView2['args'];
  }
}
registerComponent('LeagueView2', LeagueView2);
