import { gcore } from '../../core/gcore';
import type { NativeFiles } from '../../core/services/NativeFiles';
import { slots } from '../../core/slots';
import { getText } from '../../core/text/LanguageMgr';
import { platform } from '../../engine/platform/current';
import { askUpdateService, type DynamicInfo, type UpdateReply, UpdateState } from '../update/UpdateService';
import { AssetsManager } from './AssetsManager';
import { InstalledUpdates } from './InstalledUpdates';
import { MANIFEST_FILE, type Manifest, readManifest } from './Manifest';

/** How an attempt has ended. Players read the number of a failure. */
export enum HotUpdateResult {
  Success,
  NoUpdate,
  NoManifest,
  LoadLocalManifestFailed,
  LoadRemoteManifestFailed,
  ParseManifestError,
  UpdateFailed,
  Unknown,
}

/** Shows how an update goes. */
export interface ProgressView {
  reset(): void;
  setTips(tips: string): void;
  startHotUpdate(totalFiles: number, totalBytes: number): void;
  updateProgress(files: number, bytes: number): void;
  handleUpdateFinish(result: HotUpdateResult): void;
  handleForceUpdate(forceInfo: unknown): void;
}

const MANIFEST_REQUESTS = 4;
const TIME_LIMIT = 10_000;
/** A manifest vouches for its files, and only its address for the manifest: nobody on the way may change it. */
const SAFE_ADDRESS = /^(https:\/\/|\/(?![/\\])|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/)/;

const monitor = (value: string): void => gcore.statMgr?.reportImportantNode('monitor', value);

/** Brings the resources of an installed app up to date. An attempt that has failed may be made again. */
export class HotUpdate {
  private readonly installed: InstalledUpdates;
  private _updating = false;
  /** What the attempt before has asked of the update service. */
  private requests = 0;
  /** Raised by each address that had no manifest. */
  private cdnIndex = 0;

  constructor(
    private readonly view: ProgressView,
    private readonly files: NativeFiles,
  ) {
    this.installed = new InstalledUpdates(files);
    view.reset();
  }

  async checkUpdate(): Promise<void> {
    if (this._updating) return;
    this._updating = true;
    gcore.statMgr?.report('checkUpdate');
    this.installed.forgetIfGone();
    this.tell('text01754');
    const text = slots.readNativeFile?.(MANIFEST_FILE);
    if (text == null) return this.fail(HotUpdateResult.NoManifest, 'text01748');
    this.tell('text01757');
    const local = readManifest(text);
    if (!local) {
      // Half written when the battery died: the next attempt goes on from the version that the app came as.
      this.installed.forget();
      return this.fail(HotUpdateResult.LoadLocalManifestFailed, 'text01755', 'loadLocalManifestFailed');
    }
    monitor(`checkUpdateFromMlist#${this.requests}`);
    this.tell('text01756');
    const { reply, requests } = await askUpdateService('hotupdate', { switchOn: '1' });
    this.requests = requests;
    if (reply) await this.handleCheckUpdateFromMlist(reply, local);
    else this.fail(HotUpdateResult.UpdateFailed, 'text01758', 'checkUpdateFromMlistFailed');
  }

  private async handleCheckUpdateFromMlist(
    { state, dynamicInfo, forceInfo }: UpdateReply,
    local: Manifest,
  ): Promise<void> {
    if (state === UpdateState.none) return this.finish(HotUpdateResult.NoUpdate);
    if (state === UpdateState.resources && dynamicInfo) return this.doResUpdate(dynamicInfo, local);
    if (state !== UpdateState.offered && state !== UpdateState.required) return this.fail(HotUpdateResult.Unknown);
    this.view.handleForceUpdate(forceInfo);
    gcore.statMgr?.report('forceUpdate', String(state === UpdateState.required));
  }

  private async doResUpdate(info: DynamicInfo, local: Manifest): Promise<void> {
    const packageUrl = `${this.handleSwitchCdnUrl(info)}${encodeURIComponent(info.version)}/`;
    monitor('downRemoteManifest');
    this.tell('text01759');
    const text = await downloadManifest(packageUrl + MANIFEST_FILE);
    if (text === undefined) {
      this.cdnIndex++;
      return this.fail(
        HotUpdateResult.LoadRemoteManifestFailed,
        'text01760',
        `downRemoteManifestFaield#${packageUrl}${MANIFEST_FILE}`,
      );
    }
    monitor('startHotUpdate');
    this.tell('text01797');
    const remote = readManifest(text);
    if (!remote) return this.fail(HotUpdateResult.ParseManifestError, 'text01749');
    if (remote.version === local.version) return this.fail(HotUpdateResult.NoUpdate, 'text01750');
    const folder = await this.assetsManager().update(local, remote, packageUrl);
    if (!folder || !this.installed.install(folder, info.version)) return this.fail(HotUpdateResult.UpdateFailed);
    this.tell('text01751');
    this.finish(HotUpdateResult.Success);
  }

  private handleSwitchCdnUrl({ cdnUrl, cdnList }: DynamicInfo): string {
    return cdnList && cdnList.length > 1 && this.cdnIndex > 0 ? cdnList[this.cdnIndex % cdnList.length]! : cdnUrl;
  }

  private assetsManager(): AssetsManager {
    return new AssetsManager(this.files, this.installed.storagePath, {
      started: (files, bytes) => bytes > 0 && this.view.startHotUpdate(files, bytes),
      progressed: (files, bytes) => this.view.updateProgress(files, bytes),
      failed: (path, message) => {
        this.tell('text01752', path, message);
        monitor(`hotUpdateFailed#${message}`);
      },
    });
  }

  private tell(key: string, ...values: string[]): void {
    this.view.setTips(getText(key, ...values));
  }

  private finish(result: HotUpdateResult): void {
    gcore.statMgr?.report('updateOver');
    this.view.handleUpdateFinish(result);
  }

  private fail(result: HotUpdateResult, tip?: string, value = `hotUpdateFailed#${HotUpdateResult[result]}`): void {
    if (tip) this.tell(tip);
    monitor(value);
    this._updating = false;
    this.view.handleUpdateFinish(result);
  }
}

async function downloadManifest(url: string): Promise<string | undefined> {
  for (let count = 0; count < MANIFEST_REQUESTS && SAFE_ADDRESS.test(url); count++) {
    const { status, text } = await platform().http.send({ method: 'GET', url, timeout: TIME_LIMIT });
    if (status === 200) return text;
  }
  return undefined;
}
