import { core } from '../../core/core';
import { LayerName } from '../../core/view/Layer';
import { BaseLoadModal } from '../../core/view/waiting/BaseLoadModal';
import { registerComponent } from '../../engine/scene/registry';
import { Waiting } from './Waiting';

const TAG = 'loadmodal';

/** Covers the screen while a view is being loaded. When that takes too long, a tap lets the player go on without it. */
export class LoadModalView extends BaseLoadModal {
  /** Prefab paths; one may be there several times. */
  private waiting!: Waiting<string>;

  override onCreate(): void {
    this.waiting = new Waiting<string>(this.node, {
      silence: 5,
      patience: 8,
      texts: ['text00514', 'text00515', 'text00516', 'text00517'],
      exits: ['mask'],
      onPatienceEnd: keys => {
        for (const key of keys) core.log.tag(TAG, '加载超时#{}', key);
      },
    });
    this.onClickNode('mask', this.giveUp);
    core.uiMgr.setLoadModal(this);
    core.uiMgr.addNodeToLayer(this.node, LayerName.Modal);
  }

  override onEnter(key: string): void {
    if (this.markClose) return;
    core.log.tag(TAG, '开启加载模态#{}', key);
    this.waiting.add(key);
  }

  override onExit(key: string): void {
    this.waiting.remove(other => other === key);
    const { length } = this.waiting.entries;
    core.log.tag(TAG, '移除加载信息#{}#{}', key, length);
    if (!length) this.reset();
  }

  override reset(): void {
    core.log.tag(TAG, '加载模态重置');
    this.waiting.reset();
  }

  override onClose(): void {
    this.waiting.stop();
  }

  private giveUp(): void {
    core.log.tag(TAG, '加载模态超时重置#{}', this.waiting.timeCost);
    this.reset();
  }
}

registerComponent('LoadModal', LoadModalView);
