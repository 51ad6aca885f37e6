import { core } from '../../core/core';
import { BaseView } from '../../core/view/BaseView';
import { ClipPlayer } from '../../engine/motion/clip/ClipPlayer';
import { registerComponent } from '../../engine/scene/registry';

/** A short text that goes away by itself when its clip has ended. */
export class ToastView extends BaseView {
  declare args: [text: string];

  override onCreate(): void {
    this.setLabel('lab_content', String(this.args[0] ?? ''));
    core.uiMgr.showToast(this);
    const player = this.node.get(ClipPlayer)!;
    player.events.once('finished', () => core.uiMgr.closeToast(this));
    player.play();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:Toast': ToastView['args'];
  }
}
registerComponent('Toast', ToastView);
