import { core } from '../core/core';
import { EncryptUtil } from '../core/storage/EncryptUtil';
import { decodeText } from './frame/utf8';

/** Bodies of replies, as the servers of this run send them. */
export class NetworkUtil {
  /** The first body of the run has shown whether the servers compress. */
  static decompressCheck = false;
  static needDecompress = false;

  static getTextContent(bytes: Uint8Array | undefined): string {
    return bytes ? decodeText(bytes) : '';
  }

  /** The body to use. The first one decides for all: only a zlib stream with the right checksum means "compressed". */
  static decompressBuff(bytes: Uint8Array): Uint8Array {
    if (!NetworkUtil.decompressCheck) return NetworkUtil.judgeFirst(bytes);
    if (!NetworkUtil.needDecompress) return bytes;
    try {
      return EncryptUtil.InflateUnCompress(bytes);
    } catch (error) {
      core.log.warn('decompressBuff error: {}', error);
      return bytes;
    }
  }

  private static judgeFirst(bytes: Uint8Array): Uint8Array {
    NetworkUtil.decompressCheck = true;
    try {
      const body = EncryptUtil.InflateUnCompressWithCheck(bytes);
      NetworkUtil.needDecompress = true;
      return body;
    } catch {
      return bytes;
    }
  }
}
