import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { ModalRequest } from '../../core/services/ModalRequest';
import { LayerName } from '../../core/view/Layer';
import { BaseModal } from '../../core/view/waiting/BaseModal';
import { registerComponent } from '../../engine/scene/registry';
import { ServerType } from '../../names/ServerType';
import type { ModalEntry } from '../../net/connection/RequestInfo';
import { Network } from '../../net/Network';
import { Waiting } from './Waiting';

const TAG = 'modal';
const MOST_ENTRIES = 15;

type Report = 'networkLoading' | 'networkTimeout';

/**
 * Covers the screen while a request of the game servers is under way: from the first moment for the finger, and after a
 * while for the eye. It tells the connection when a wait has become too long, and gives back what the player gave up on.
 */
export class ModalView extends BaseModal {
  declare args: [entry?: ModalRequest];

  private waiting!: Waiting<ModalEntry>;

  override onCreate(): void {
    this.waiting = new Waiting<ModalEntry>(this.node, {
      silence: 2.5,
      patience: 5,
      texts: ['text00518', 'text00519', 'text00520', 'text00521'],
      exits: ['mask', 'btn_retry'],
      onWaiting: entries => report('networkLoading', entries),
      onPatienceEnd: entries => {
        // 重试 must lie above the unseen covers under which a tutorial plays its scenes.
        gcore.uiMgr.addNodeToLayer(this.node, LayerName.Guide);
        report('networkTimeout', entries);
        Network.Instance.connMgr.recordNetworkTimeout();
      },
    });
    this.onClickNode('btn_retry', this.retry);
    gcore.uiMgr.setModal(this);
    gcore.uiMgr.addNodeToLayer(this.node, LayerName.Modal);
    const [entry] = this.args;
    if (entry) this.onEnter(entry);
  }

  override onEnter(entry: ModalRequest): void {
    if (this.markClose) return;
    this.waiting.add(entry as ModalEntry);
    core.log.tag(TAG, '添加请求信息#{}#{}', entry.requestId, this.waiting.entries.length);
  }

  override onExit(requestId: number): void {
    this.waiting.remove(entry => entry.requestId === requestId);
    const { length } = this.waiting.entries;
    core.log.tag(TAG, '移除请求信息#{}#{}', requestId, length);
    if (!length) this.reset();
  }

  override reset(): void {
    core.log.tag(TAG, '模态重置');
    gcore.uiMgr.addNodeToLayer(this.node, LayerName.Modal);
    Network.Instance.connMgr.setRequestTimeout(this.waiting.reset());
  }

  override canEnter(): boolean {
    return this.waiting.entries.length <= MOST_ENTRIES;
  }

  override onClose(): void {
    this.waiting.stop();
  }

  private retry(): void {
    core.log.tag(TAG, '模态超时重置#{}', this.waiting.timeCost);
    this.reset();
  }
}

function report(event: Report, entries: readonly ModalEntry[]): void {
  const serverId = Network.Instance.connMgr.getServerInfo(ServerType.Gateway)?.serverId ?? 0;
  for (const { requestId, command } of entries) {
    core.log.tag('cmgr', '{}#{}#{}', event, requestId, command);
    if (event === 'networkLoading') gcore.statMgr?.reportNetworkLoading(command, requestId, serverId);
    else gcore.statMgr?.reportNetworkTimeout(command, requestId, serverId);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:Modal': ModalView['args'];
  }
}
registerComponent('Modal', ModalView);
