import { MatchRoom, type RoomSettings } from '../../../common/tournament/room/MatchRoom';
import { registerComponent } from '../../../engine/scene/registry';
import { roundLine } from '../generations';
import type { LeagueMatch } from '../records';
import type { KFMatchData } from './KFMatchData';

/** The room of a match of the club league. It is opened with the page's `KFMatchData`. */
export abstract class LeagueRoom extends MatchRoom<LeagueMatch> {
  declare args: [data: KFMatchData];

  protected abstract readonly lastHidden: string[];

  protected get data(): KFMatchData {
    return this.args[0];
  }

  protected describe(): RoomSettings<LeagueMatch> {
    const { league, data: match, coachPlayerId } = this.data;
    return {
      live: league.live,
      match,
      coachPlayerId,
      resultKind: league.live.matchType,
      server: 'serverId',
      kickoffDelay: 0,
      lastHidden: this.lastHidden,
    };
  }

  protected updateView(): void {
    const { generation, enterData } = this.data;
    this.setLabel('top/label_round', roundLine(generation, this.room.match, enterData.season));
  }

  protected clickMatchInfo(): void {
    this.data.openSchedule();
  }
}

export class KFMatchPrepare2 extends LeagueRoom {
  protected readonly lastHidden = ['mid/btn_format', 'mid/label_countdown'];
}

declare module '../../../core/view/Views' {
  interface Views {
    'kfmach-dialog-prepare:prefab_kfmatch_prepare2': KFMatchPrepare2['args'];
  }
}
registerComponent('KFMatchPrepare2', KFMatchPrepare2);
