import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { DrawHistory } from '../../../model/records/DrawRecord';
import { ActivityId } from '../../../names/activities/ActivityId';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { TAG_NORMAL } from '../DropModel';
import { getActivityHistory } from '../eventRequests';

type Row = DrawHistory['exploreType'][number];

const FULL_BAR = 100;

/** How many draws each red card has taken, and how many the next one has so far. */
export class DropRecord extends WindowDialog {
  declare args: [tag: number, activityId?: ActivityId];

  protected onOpen(): void {
    const [tag, activityId] = this.args;
    const list = new RecordList<Row>(this, 'window/list', 'record/prefab_lineNode', (cell, row) =>
      this.fill(cell, row),
    );
    const show = this.whileOpen(({ nextRedTimes, exploreType }: DrawHistory) =>
      list.show([{ reward: [], times: nextRedTimes }, ...(exploreType ?? [])]),
    );
    if (tag !== TAG_NORMAL && activityId) getActivityHistory(activityId, show);
    else Network.Instance.send(Actions.DropRecordInfo, ({ data }) => show(data), TAG_NORMAL);
  }

  private fill(cell: Node, { reward: [player], times }: Row): void {
    const [waiting, found] =
      this.args[1] === ActivityId.BazhuDrop ? ['text02117', 'text02118'] : ['text00630', 'text00631'];
    setShown(cell.find('progress'), !player);
    setShown(cell.find('card'), !!player);
    if (player) CardFactory.Instance.setCommonRoleCard(cell.find('card')!, player);
    setLabel(cell.find('label_times'), getText(player ? found : waiting, times));
    cell.find('slider/sprite_progress')!.get(Sprite)!.fillRange = Math.min(1, times / FULL_BAR);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'drop:record/prefab_record': DropRecord['args'];
  }
}
registerComponent('DropRecord', DropRecord);
