import { fillSlots } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import type { DroprushInfo, RoundReward } from './records';

/** The rewards of all rounds, those that are done last. */
export class DroprushRounds extends WindowDialog {
  declare args: [info: DroprushInfo];

  protected onOpen(): void {
    const [info] = this.args;
    const isDone = ({ round }: RoundReward) => round < info.round || (round === info.round && info.rewardState !== 0);
    const rounds = new RecordList<RoundReward>(
      this,
      'window/tableview',
      'prefab_activity_droprush_round_node',
      (row, entry) => {
        setLabel(row.find('label_round'), getText('text00835', entry.round));
        setShown(row.find('sprite_mask'), isDone(entry));
        fillSlots(row.find('rewards'), entry.reward, isDone(entry));
      },
    );
    rounds.show([...info.roundReward].sort((a, b) => Number(isDone(a)) - Number(isDone(b))));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-droprush:prefab_activity_droprush_round': DroprushRounds['args'];
  }
}
registerComponent('DroprushRounds', DroprushRounds);
