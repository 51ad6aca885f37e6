import { readVersionFile } from '../../core/config/versionFile';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { platform } from '../../engine/platform/current';
import { RequestBuilder } from '../../net/http/RequestBuilder';

export enum UpdateState {
  none = 0,
  resources = 1,
  /** A new app is offered. */
  offered = 2,
  /** This app is too old to be played. */
  required = 3,
}

/** Where a version of the resources lies. Addresses end with a slash. */
export interface DynamicInfo {
  version: string;
  cdnUrl: string;
  cdnList?: string[] | null;
}

export interface UpdateReply {
  state?: UpdateState;
  dynamicInfo?: DynamicInfo | null;
  forceInfo?: unknown;
}

/** A plain entry of the storage: the version of the last installed update. */
export const STORED_VERSION = 'gameVersion';
const MOST_REQUESTS = 4;

/**
 * Asks whether something newer is there, and tells how many requests it took. No reply comes when the service can't be
 * reached; one that can't be read is empty.
 */
export async function askUpdateService(
  tag: string,
  more: Record<string, string> = {},
): Promise<{ reply?: UpdateReply; requests: number }> {
  const { gameId, channelId, clientVersion, mlistUrl } = gcore.config;
  const { version, versionCode: buildNo } = readVersionFile();
  const gameVersion = platform().storage.get(STORED_VERSION) || version;
  const query = { gameId, channelId, yxSource: '', gameVersion, clientVersion, updateGroup: '', buildNo, ...more };
  for (let requests = 1; requests <= MOST_REQUESTS; requests++) {
    const request = RequestBuilder.newBuilder().setUrl(mlistUrl);
    for (const [name, value] of Object.entries(query)) request.addParam(name, encodeURIComponent(value));
    const { isSucc, text, err } = await request.sendAsync();
    core.log.tag(tag, isSucc ? 'mlistEcho#{}' : 'request mlist failed#{}', isSucc ? text : err);
    if (isSucc) return { reply: readReply(text), requests };
  }
  return { requests: MOST_REQUESTS };
}

function readReply(text: string): UpdateReply {
  try {
    return { ...JSON.parse(text) };
  } catch {
    return {};
  }
}
