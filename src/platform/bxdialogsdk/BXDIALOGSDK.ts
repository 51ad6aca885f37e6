import { core } from '../../core/core';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import type { SafeArea } from './BXSafeAreaUtils';
import type { CpParams } from './dialogs/BXAbnormalReportDialog';
import type { KitOptions, OnFail } from './dialogs/KitDialog';
import { Requester } from './http/BXRequester';
import { identity, readJson } from './identity';
import type { DialogEntry, ServiceReply } from './records';

type OnNode = (node: Node) => void;
type Callbacks = [onNode: OnNode, onFail?: OnFail, onClose?: () => void];
type PageCallbacks = [...Callbacks, bxSafeAreaInfo?: SafeArea];

const ALL_TYPES = 0;

async function show(
  prefab: string,
  more: Partial<KitOptions>,
  ...[onNode, failCallback, closeCallback, bxSafeAreaInfo]: PageCallbacks
) {
  const options: KitOptions = { failCallback, closeCallback, bxSafeAreaInfo, ...more };
  const node = await core.uiMgr.openUI(`prefab/${prefab}`, GameModule.PublisherKit, null, options);
  if (!node) return failCallback?.(`${prefab} 加载失败`);
  node.active = true;
  onNode(node);
}

function showConfigured(prefab: string, btnId: number | string, ...callbacks: Callbacks): void {
  if (BXDIALOGSDK.checkConfig(btnId)) void show(prefab, { btnId }, ...callbacks);
  else callbacks[1]?.('没有该id内容');
}

/** The way to the publisher's dialogs. Each is handed to `onNode`, who puts it into the scene; it ends by itself. */
export const BXDIALOGSDK = {
  init(pid: number | string, gid: number | string, appKey = ''): void {
    Object.assign(identity, { pid, gid, appKey });
    core.log.info('[publisher] init pid:{} gid:{}', pid, gid);
  },

  setToken(token: string): void {
    identity.token = token;
  },

  /** All dialogs but the form and the three pages show what this brings. */
  async getConfig(onSuccess?: (entries: DialogEntry[]) => void, onFail?: OnFail): Promise<void> {
    let text: string;
    try {
      text = await Requester.getPopData(ALL_TYPES, identity.gid, String(identity.pid));
    } catch (error) {
      return onFail?.(`请求弹窗配置失败:${(error as Error).message}`);
    }
    const entries = readJson<ServiceReply<DialogEntry[]>>(text)?.data;
    if (!Array.isArray(entries)) return onFail?.('请求弹窗配置失败，结果为null');
    identity.dialogConfigData = entries;
    onSuccess?.(entries);
  },

  checkConfig: (id: number | string): boolean => identity.dialogConfigData?.some(entry => entry.id === id) ?? false,

  showNoticeDialog: (poptime: number | string, ...callbacks: Callbacks) =>
    show('NoticeDialog', { poptime }, ...callbacks),
  showAgeAppropriateDialog: (...callbacks: Callbacks) => show('AgeAppropriateDialog', {}, ...callbacks),
  showGsDialog: (btnId: number | string, ...callbacks: Callbacks) => showConfigured('GSDialog', btnId, ...callbacks),
  showEventDialog: (btnId: number | string, ...callbacks: Callbacks) =>
    showConfigured('EventDialog', btnId, ...callbacks),
  showPrivacyAgreementDialog: (...callbacks: Callbacks) =>
    show('PrivacyDialog', { type: 'privacyAgreement' }, ...callbacks),
  showUserAgreementDialog: (...callbacks: Callbacks) => show('PrivacyDialog', { type: 'userAgreement' }, ...callbacks),
  showSelfInfoDialog: (...callbacks: PageCallbacks) => show('SelfInfoDialog', {}, ...callbacks),
  showAppThirdPartDialog: (...callbacks: PageCallbacks) => show('ThirdPartDialog', {}, ...callbacks),
  showImageListDialog: (...callbacks: Callbacks) => show('ImageListDialog', {}, ...callbacks),
  showAbnormalReportDialog: (
    cpParams: CpParams,
    onNode: OnNode,
    onReported?: () => void,
    onFail?: OnFail,
    onClose?: () => void,
  ) => show('AbnormalReportDialog', { cpParams, onReported }, onNode, onFail, onClose),
};
