import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { EquipOdds } from '../../../model/records/squad/equipReplies';
import { EquipPool } from '../../../names/squad/equip';

const TITLES = { [EquipPool.purple]: 'text01398', [EquipPool.yellow]: 'text01399', [EquipPool.red]: 'text01400' };

/** The odds of a pool. A tap anywhere hides them. */
export class EquipDropPrp {
  constructor(
    screen: BaseView,
    private readonly node: Node,
  ) {
    for (const path of ['mask', 'window']) screen.onClickNode(node.find(path), () => setShown(node, false));
  }

  show(type: EquipPool, { equipProbInfo }: EquipOdds): void {
    const rows = this.node.find('window/rows')!;
    this.node.active = true;
    setLabel(this.node.find('window/label_title'), getText(TITLES[type]));
    for (const row of rows.children) {
      const odds = equipProbInfo.collections.find(({ collection }) => row.name === `prp${collection}`);
      row.active = !!odds;
      if (odds) setLabel(row.find('txtPrp'), getText('text00013', odds.prob));
    }
  }
}
