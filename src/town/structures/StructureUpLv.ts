import { WindowDialog } from '../../common/screen/WindowDialog';
import { popMgr } from '../../core/view/popup/popMgr';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import type { StructureEffect } from '../../model/records/StructureRecord';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';

/** Tells what a finished construction has brought. */
export class StructureUpLv extends WindowDialog {
  declare args: [effect: StructureEffect];

  protected override readonly settings = { grows: true };

  override onClose(): void {
    super.onClose();
    popMgr.Instance.closePopup();
  }

  override handleClose(): void {
    triggerGuide(Events.Event_Guide_Trigger_MainviewBuildFinish);
    super.handleClose();
  }

  protected onOpen(): void {
    const { pic, name, effectIntro } = this.args[0];
    this.setSpriteNode(
      'window/icon',
      `textures/city/mid/structure/icon/sprite_${pic}_icon/spriteFrame`,
      GameModule.Main,
    );
    this.setLabel('window/txt_name', name);
    this.setLabel('window/txt_intro', effectIntro);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'main:city/mid/structure/dialog/prefab_structureUpLv': StructureUpLv['args'];
  }
}
registerComponent('StructureUpLv', StructureUpLv);
