import { BetRecordDialog } from '../../../common/tournament/betting/BetRecordDialog';
import type { BetRecordSettings } from '../../../common/tournament/settings';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { generations } from '../generations';

/** The user's bets in one of the two cups. */
export class SPCupJingcaiRecord extends BetRecordDialog {
  declare args: [{ matchId: number; matchType: number }];

  protected readonly generation: Generation = 1;

  protected describe(): BetRecordSettings {
    const [{ matchId, matchType }] = this.args;
    return { fetch: generations[this.generation].betRecords, values: [matchId, matchType] };
  }
}

export class SPCupJingcaiRecord2 extends SPCupJingcaiRecord {
  protected override readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'spcup-cup:prefab_jingcai_record': SPCupJingcaiRecord['args'];
    'spcup-cup:prefab_jingcai_record2': SPCupJingcaiRecord2['args'];
  }
}
registerComponent('SPCupJingcaiRecord', SPCupJingcaiRecord);
registerComponent('SPCupJingcaiRecord2', SPCupJingcaiRecord2);
