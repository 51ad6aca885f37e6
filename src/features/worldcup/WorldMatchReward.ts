import { fillSlots } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { TOOK_PART } from '../../names/worldCup';
import { Actions, Network } from '../../net/Network';
import type { PlacingReward } from './records';

const MEDALS = 3;

/** What each placing of the world event brings. */
export class WorldMatchReward extends WindowDialog {
  protected onOpen(): void {
    const list = new RecordList<PlacingReward>(this, 'window/table', 'prefab_itemNode', (row, prize) =>
      this.updateTbNode(row, prize),
    );
    Network.Instance.send(
      Actions.WorldCupGetRewardInfo,
      this.whileOpen(({ data }) => list.show(data.rewardList)),
    );
  }

  private updateTbNode(row: Node, { rank, reward }: PlacingReward): void {
    const hasMedal = rank <= MEDALS;
    const words = rank === TOOK_PART ? getText('text01154') : getText('text01003', rank);
    setLabel(row.find('label_rank'), hasMedal ? '' : words);
    setShown(row.find('sprite_rank'), hasMedal);
    if (hasMedal) this.setSpriteNode(row.find('sprite_rank'), `sort_${rank}/spriteFrame`, this.module, false);
    fillSlots(row.find('rewards'), reward);
  }
}
registerComponent('WorldMatchReward', WorldMatchReward);
