import { LoaderUtil } from '../../core/assets/LoaderUtil';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { LayerName } from '../../core/view/Layer';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import type { BXDIALOGSDK } from '../bxdialogsdk/BXDIALOGSDK';
import { hostGroups } from './hostGroups';
import { hostSettings, loadHostSettings } from './hostSettings';
import { SdkManager } from './SdkManager';

/** Filled when the code of the publisher's dialogs has come. */
export const publisherKit: { entry?: typeof BXDIALOGSDK } = {};

/** The publisher's services take ids as numbers. Those of a local server may be words. */
const idOf = (text: string): number | string => Number(text) || text;

/** Fetches the publisher's dialogs and tells them who plays. Nothing comes when they can't be had. */
export async function loadPublisherKit(): Promise<typeof BXDIALOGSDK | undefined> {
  // No adapter has brought the settings here.
  if (Config.Instance.platform === Platform.Editor)
    await loadHostSettings(Platform.Editor).catch(error => core.log.warn('{}', error));
  await new Promise(done => LoaderUtil.loadScriptBundle(GameModule.PublisherKit, done));
  const { sdk, sdkToken } = SdkManager.Instance;
  publisherKit.entry?.init(idOf(sdk.pid), idOf(sdk.gid), hostSettings.normalKey);
  publisherKit.entry?.setToken(sdkToken);
  return publisherKit.entry;
}

/** One of the two lists on the player's data: a page of the publisher's in an app's own browser, elsewhere its dialog. */
export async function showDataList(list: 'collected' | 'shared'): Promise<void> {
  const manager = SdkManager.Instance;
  if (hostGroups.apps.includes(Config.Instance.platform))
    return list === 'collected' ? manager.openUserInfoList() : manager.open3rdInfoList();
  const kit = await loadPublisherKit();
  await (list === 'collected' ? kit?.showSelfInfoDialog : kit?.showAppThirdPartDialog)?.(placeKitDialog);
}

/** For the `onNode` of its dialogs. */
export const placeKitDialog = (node: Node): void => gcore.uiMgr.addNodeToLayer(node, LayerName.Dialog, true);
