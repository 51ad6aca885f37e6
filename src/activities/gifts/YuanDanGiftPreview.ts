import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';

/** Shows the three gifts; all of it stands in its prefab. */
export class YuanDanGiftPreview extends WindowDialog {
  protected override readonly settings = { grows: true };

  protected onOpen(): void {}
}

registerComponent('YuanDanGiftPreview', YuanDanGiftPreview);
