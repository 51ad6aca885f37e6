import type { Asset } from '../../engine/assets/Asset';
import { core } from '../core';
import { Logger } from '../log/Logger';

const CHECK_INTERVAL = 1;
const MOST_REPORTS = 10;

interface Watch {
  /** Checks to pass over before the next report. */
  countdown: number;
  reports: number;
}

/** Logs who takes and drops references, and watches assets that outlive their owner. Off unless it is switched on. */
export class AssetTrace {
  static traceSwitch = false;

  private static isStarted = false;
  private static readonly watched = new Map<Asset, Watch>();

  /** Starts the watch once tracing is on. Calling it again is harmless. */
  static init(): void {
    if (!AssetTrace.traceSwitch || AssetTrace.isStarted) return;
    AssetTrace.isStarted = true;
    core.scheduler.intervalTask(AssetTrace.checkAsset, CHECK_INTERVAL);
  }

  static enableTrace(on: boolean): void {
    AssetTrace.traceSwitch = on;
    AssetTrace.init();
  }

  static logAddAssetRef(asset: Asset, owner: string): void {
    log('addRef', asset, owner);
  }

  static logDecAssetRef(asset: Asset, owner: string): void {
    log('decRef', asset, owner);
  }

  /** Someone else still holds the asset: reports it, ever more seldom, until it is free. */
  static addMonitorAsset(asset: Asset): void {
    if (AssetTrace.traceSwitch && !AssetTrace.watched.has(asset))
      AssetTrace.watched.set(asset, { countdown: 0, reports: 0 });
  }

  private static checkAsset(): void {
    if (!AssetTrace.traceSwitch) return;
    for (const [asset, watch] of AssetTrace.watched) {
      if (watch.countdown-- > 0) continue;
      log('monitor', asset, 'system');
      if (asset.refCount <= 0 || watch.reports >= MOST_REPORTS) AssetTrace.watched.delete(asset);
      watch.countdown = 2 * ++watch.reports;
    }
  }
}

function log(event: string, asset: Asset, owner: string): void {
  if (!AssetTrace.traceSwitch) return;
  Logger.info('asset#{}#{}#{}#{}#{}', event, owner, `${asset.bundle}:${asset.path}`, asset.name, asset.refCount);
}
