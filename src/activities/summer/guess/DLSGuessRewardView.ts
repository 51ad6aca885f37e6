import { fillSlots } from '../../../common/claim/fillSlots';
import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { GuessInfo } from '../records';

/** From the highest tier down; the first two have pictures. */
const NAMES = [undefined, undefined, 'text018481', 'text01849', 'text01850', 'text01851'];

function fillTier(row: Node, { reward }: GuessInfo['rewardList'][number], index: number): void {
  const name = NAMES[index];
  setShown(row.find('sprite_guanjun'), index === 0);
  setShown(row.find('sprite_siqiang'), index === 1);
  setLabel(row.find('label_rank'), name ? getText(name) : '');
  fillSlots(row.find('rewards'), reward);
}

/** What each stage brings that the player's team reaches. */
export class DLSGuessRewardView extends WindowDialog {
  declare args: [info: GuessInfo];

  protected onOpen(): void {
    new RecordList(this, 'window/tableview', 'jingcai/prefab_jingcai_rewardlinenode', fillTier).show(
      [...this.args[0].rewardList].reverse(),
    );
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'activity-dls:jingcai/prefab_jingcai_rewardView': DLSGuessRewardView['args'];
  }
}
registerComponent('DLSGuessRewardView', DLSGuessRewardView);
