import { getText } from '../../core/text/LanguageMgr';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { GotoUtil } from '../goto/GotoUtil';

interface AdvertAlert {
  content: string;
  okCallback?: (() => void) | null;
  cancelCallback?: (() => void) | null;
}

/** Asks whether to watch an advert, and shows the way to the card that spares them. */
export class AdvertAlertCompt extends BaseView {
  declare args: [alert: AdvertAlert];

  override onCreate(): void {
    const [{ content, okCallback, cancelCallback }] = this.args;
    this.showToLayer(LayerName.Notify);
    this.setRichText('window/label_intro', getText('text00014', content));
    this.answer('btn_close');
    this.answer('btn_cancel', cancelCallback);
    this.answer('btn_ok', okCallback);
    this.answer('btn_goMonthCard', () => GotoUtil.Instance.simGoTo({ gotoStr: 'MonthCard', gotoType: 2 }));
  }

  private answer(button: string, then?: (() => void) | null): void {
    this.onClickNode(`window/${button}`, () => {
      this.close();
      then?.();
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:prefab_tip_advert_window': AdvertAlertCompt['args'];
  }
}
registerComponent('AdvertAlertCompt', AdvertAlertCompt);
