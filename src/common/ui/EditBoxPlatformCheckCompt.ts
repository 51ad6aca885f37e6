import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { EditBox } from '../../engine/widgets/EditBox';
import { SdkManager } from '../../platform/sdk/SdkManager';

/** On Douyin the host's keyboard completes what is typed: it is told the field, and the game takes no touches meanwhile. */
export class EditBoxPlatformCheckCompt extends Component {
  private isEditing = false;

  override start(): void {
    const box = this.node.get(EditBox);
    if (!box || Config.Instance.platform !== Platform.Douyin) return;
    box.events.on('began', () => this.begin(box), this);
    box.events.on('ended', this.end, this);
  }

  override onDestroy(): void {
    if (this.isEditing) this.end();
    else SdkManager.Instance.removeEditBoxCheck();
  }

  private begin(box: EditBox): void {
    Logger.info('[EditBox]调起键盘输入');
    this.isEditing = true;
    SdkManager.Instance.addEditBoxCheck(box);
    gcore.uiMgr.openModalScreen();
  }

  private end(): void {
    Logger.info('[EditBox]关闭键盘输入');
    this.isEditing = false;
    gcore.uiMgr.closeModalScreen();
    SdkManager.Instance.removeEditBoxCheck();
  }
}

registerComponent('EditBoxPlatformCheckCompt', EditBoxPlatformCheckCompt);
