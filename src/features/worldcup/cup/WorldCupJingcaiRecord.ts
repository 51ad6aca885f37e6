import { BetRecordDialog } from '../../../common/tournament/betting/BetRecordDialog';
import type { BetRecordSettings } from '../../../common/tournament/settings';
import { registerComponent } from '../../../engine/scene/registry';
import { Actions } from '../../../net/Network';

/** The user's bets in this edition of the world event. */
export class WorldCupJingcaiRecord extends BetRecordDialog {
  declare args: [{ matchId: number }];

  protected describe(): BetRecordSettings {
    return { fetch: Actions.WorldMatchGetGuessRecord, values: [this.args[0].matchId] };
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'worldcup-cup:prefab_worldcup_jingcai_record': WorldCupJingcaiRecord['args'];
  }
}
registerComponent('WorldCupJingcaiRecord', WorldCupJingcaiRecord);
