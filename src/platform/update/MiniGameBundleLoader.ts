import { pageFlag } from '../../core/config/runtime';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { EncryptUtil } from '../../core/storage/EncryptUtil';
import { platform } from '../../engine/platform/current';

const TRIES = 3;
/** Milliseconds. The start waits for the check, so it has to be quick. */
const TIME_LIMIT = { check: 500, versions: 10_000 };

/** For a WeChat package whose bundles are published apart from it: learns which version of each is to be fetched. */
export class MiniGameBundleLoader {
  private static versions = new Map<string, string>();

  /** Never fails: without an answer, bundles are fetched without a version. */
  static async init(checkUrl: string, basePath: string): Promise<void> {
    const { gameId, channelId } = gcore.config;
    const query = new URLSearchParams({ gameId, channelId, updateGroup: 'wechat', buildNo: pageFlag('buildNo') });
    try {
      const version = /^0,[^=,]*=([\w.-]+)/.exec(await fetchText(`${checkUrl}?${query}`, TIME_LIMIT.check))?.[1];
      if (!version) return;
      const hash = EncryptUtil.getAppVersionHash();
      const text = await fetchText(
        `${basePath}/remote-bundle-config${hash ? `_${hash}_${version}` : ''}`,
        TIME_LIMIT.versions,
      );
      MiniGameBundleLoader.versions = new Map(Object.entries(JSON.parse(text)));
      core.loader.setBundleVersionHandler(MiniGameBundleLoader.getBundleVersion);
    } catch (error) {
      core.log.warn('[minigame]mlist error: {}', error);
    }
  }

  static getBundleVersion(bundle: string): string | undefined {
    return MiniGameBundleLoader.versions.get(bundle);
  }
}

/** Asks again only where no answer came at all. */
async function fetchText(url: string, timeout: number, tries = TRIES): Promise<string> {
  const { status, text, error } = await platform().http.send({ method: 'GET', url, timeout });
  if (status === 200) return text;
  if (!status && tries > 1) return fetchText(url, timeout, tries - 1);
  throw new Error(String(status || error));
}
