import { getText } from '../../../core/text/LanguageMgr';
import { setLabel } from '../../../core/view/widgets';
import { registerComponent } from '../../../engine/scene/registry';
import type { BoxOdds } from '../../../model/records/bag';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { RecordList } from '../../screen/RecordList';
import { WindowDialog } from '../../screen/WindowDialog';

/** The odds of what chance may bring. */
export class PreviewPrp extends WindowDialog {
  declare args: [odds: BoxOdds[], title: string];

  protected onOpen(): void {
    const [odds, title] = this.args;
    this.setLabel('window/label_title', title);
    new RecordList<BoxOdds>(this, 'window/odds', 'prefab_card_nodePrp', (cell, { reward, prob }) => {
      CardFactory.Instance.setCard(cell.find('item')!, reward, null, false, true);
      setLabel(cell.find('label_prob'), getText('text00013', (prob * 100).toFixed(2)));
    }).show(odds);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:prefab_previewPrp': PreviewPrp['args'];
  }
}
registerComponent('PreviewPrp', PreviewPrp);
