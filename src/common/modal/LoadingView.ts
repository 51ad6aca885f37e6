import { core } from '../../core/core';
import { BaseLoading } from '../../core/view/waiting/BaseLoading';
import { registerComponent } from '../../engine/scene/registry';

/** A plain waiting screen. `closeLoading` of the view manager ends it. */
export class LoadingView extends BaseLoading {
  override onCreate(): void {
    core.uiMgr.showLoading(this);
  }
}

registerComponent('Loading', LoadingView);
