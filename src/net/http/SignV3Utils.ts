import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

type Params = Record<string, unknown>;

/** Signs requests to the publisher's services. Values count as texts, so that a query and a JSON body sign alike. */
export const SignV3Utils = {
  signOf(appKey: string, params: Params): string {
    const names = Object.keys(params).filter(name => name !== 'sign' && params[name] !== undefined);
    const pairs = names.sort().map(name => [name, String(params[name])]);
    return bytesToHex(hmac(sha256, utf8ToBytes(appKey), utf8ToBytes(JSON.stringify(pairs))));
  },

  addSign: (appKey: string, params: Params): Params => ({ ...params, sign: SignV3Utils.signOf(appKey, params) }),
};
