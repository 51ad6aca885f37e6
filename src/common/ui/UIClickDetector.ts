import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { InputBlocker } from '../../engine/widgets/InputBlocker';
import { GameScene } from '../../names/GameScene';

/** For finding out what swallows a tap. */
export class UIClickDetector extends Component {
  /** Logs the scene's layers, whether they block, and what lies on them. */
  onUITouchEnd(): void {
    const { rootNode } = gcore.uiMgr;
    const scene = rootNode.find(GameScene.Main) ?? rootNode.find(GameScene.Login);
    for (const layer of scene?.children ?? []) {
      const blocker = layer.get(InputBlocker);
      Logger.info('layer:{}{}', layer.name, blocker ? ` block:${blocker.enabled}` : '');
      for (const child of layer.children) Logger.info('  {} active:{}', child.name, child.active);
    }
  }
}

registerComponent('UIClickDetector', UIClickDetector);
