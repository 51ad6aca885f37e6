import { ActivityManager } from '../common/activity/ActivityManager';
import { openTopNav, openTopUI } from '../common/bars/openBars';
import { BaseView } from '../core/view/BaseView';
import { LayerName } from '../core/view/Layer';
import { registerComponent } from '../engine/scene/registry';
import { User } from '../model/User';
import { FuncId } from '../names/FuncId';
import { Pay } from '../platform/pay/Pay';

/** The main scene, with its two bars. */
export class MainView extends BaseView {
  override onCreate(): void {
    this.showToLayer(LayerName.UI);
    void openTopUI();
    void openTopNav();
    Pay.Instance.queryPayInit();
    Pay.Instance.requestProductIdList();
    ActivityManager.Instance.clear();
    if (User.Instance.isFuncOpen(FuncId.Activity)) ActivityManager.Instance.getInfo();
  }
}

registerComponent('Main', MainView);
