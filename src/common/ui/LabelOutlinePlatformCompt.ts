import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { Label } from '../../engine/draw/text/Label';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

const KUAISHOU_SHARE = 0.6;

/** Kuaishou draws outlines too thick: there, that of this node's label is made thinner. */
export class LabelOutlinePlatformCompt extends Component {
  override start(): void {
    const label = this.node.get(Label);
    if (!label || Config.Instance.platform !== Platform.Kuaishou) return;
    label.outlineWidth = Math.round(label.outlineWidth * KUAISHOU_SHARE);
  }
}

registerComponent('LabelOutlinePlatformCompt', LabelOutlinePlatformCompt);
