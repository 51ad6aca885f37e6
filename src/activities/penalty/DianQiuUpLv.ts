import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { KickReply } from './records';

/** Of the area that shows what a level brings. */
const LINE_HEIGHT = 57;
const FRAME_HEIGHT = 114;

function fillPlayer(cell: Node, player: PlayerRecord): void {
  CardFactory.Instance.setCommonRoleCard(cell.find('card')!, player, false, true);
  for (const part of ['choosed', 'neednum']) setShown(cell.find(part), false);
}

/** Tells what a new penalty level brings, and whose progress it has completed. */
export class DianQiuUpLv extends WindowDialog {
  declare args: [kick: KickReply];

  protected onOpen(): void {
    const [{ lv, newLvInfo }] = this.args;
    const texts = newLvInfo?.intro.split(';') ?? [];
    const fillText = (cell: Node, text: string) => setLabel(cell.find('txt'), text);
    this.getNode('window/mid/txt')!.height = LINE_HEIGHT * texts.length + FRAME_HEIGHT;
    this.setLabel('window/top/label_lv', lv);
    new RecordList(this, 'window/mid/txt/tableview', 'dianqiuuplv/prefab_upLv_txt', fillText).show(texts);
    new RecordList(this, 'window/mid/role/tableview', 'prefab_dianqiu_choose_node', fillPlayer).show(
      newLvInfo?.processReward ?? [],
    );
    this.setShown('window/mid/role', !!newLvInfo?.processReward?.length);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-dianqiu:dianqiuuplv/prefab_dianqiu_uplv': DianQiuUpLv['args'];
  }
}
registerComponent('DianQiuUpLv', DianQiuUpLv);
