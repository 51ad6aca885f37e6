import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, concatBytes, hexToBytes } from '@noble/hashes/utils.js';
import { platform } from '../../engine/platform/current';
import { Base64 } from '../util/texts/Base64';
import { TextUtil } from '../util/texts/TextUtil';
import { inflate, inflateChecked } from './zlib';

const KEY_BYTES = 32;
const IV_BYTES = 16;
const SALT_BYTES = 8;
const HASH_DIGITS = 8;

/** A stored value: ciphertext in Base64, initialisation vector and salt in hexadecimal. */
interface Envelope {
  ct: string;
  iv: string;
  s: string;
}

/** Digest and cipher of the local storage, the hash that names a version's files, and the inflating of replies. */
export class EncryptUtil {
  /** The pass phrase. */
  static key = '';
  static iv = new Uint8Array(0);

  static readonly JsonFormatter = {
    stringify: ({ ct, iv, s }: Envelope): string => JSON.stringify({ ct, iv, s }),
    parse: (text: string): Envelope => JSON.parse(text),
  };

  static md5(text: string): string {
    return bytesToHex(md5(TextUtil.encode(text)));
  }

  static initCrypto(passPhrase: string, iv: string): void {
    EncryptUtil.key = passPhrase;
    EncryptUtil.iv = hexToBytes(iv);
  }

  static aesEncrypt(text: string, _key?: unknown, _iv?: unknown): string {
    const salt = Uint8Array.from({ length: SALT_BYTES }, () => Math.floor(platform().random() * 256));
    const { key, iv } = derive(EncryptUtil.key, salt);
    const ct = Base64.arrayBufferToBase64(cbc(key, iv).encrypt(TextUtil.encode(text)));
    return EncryptUtil.JsonFormatter.stringify({ ct, iv: bytesToHex(iv), s: bytesToHex(salt) });
  }

  /** Throws when the text is no envelope or another pass phrase made it. */
  static aesDecrypt(envelope: string, _key?: unknown, _iv?: unknown): string {
    const { ct, s } = EncryptUtil.JsonFormatter.parse(envelope);
    const { key, iv } = derive(EncryptUtil.key, hexToBytes(s));
    return TextUtil.decode(cbc(key, iv).decrypt(Base64.toBytes(ct)));
  }

  /** The version that the host page states; most state none. */
  static getAppVersion(): string | undefined {
    return platform().system.flag('appVersion');
  }

  static getAppVersionHash(): string | null {
    const version = EncryptUtil.getAppVersion();
    return version ? EncryptUtil.md5(version).slice(0, HASH_DIGITS) : null;
  }

  static InflateUnCompress(bytes: Uint8Array): Uint8Array {
    return inflate(bytes);
  }

  static InflateUnCompressWithCheck(bytes: Uint8Array): Uint8Array {
    return inflateChecked(bytes);
  }
}

/** EVP_BytesToKey with MD5 and one iteration: what salted pass-phrase ciphers have in common. */
function derive(passPhrase: string, salt: Uint8Array): { key: Uint8Array; iv: Uint8Array } {
  const secret = TextUtil.encode(passPhrase);
  let block: Uint8Array = new Uint8Array(0);
  let material: Uint8Array = block;
  while (material.length < KEY_BYTES + IV_BYTES) {
    block = md5(concatBytes(block, secret, salt));
    material = concatBytes(material, block);
  }
  return { key: material.slice(0, KEY_BYTES), iv: material.slice(KEY_BYTES, KEY_BYTES + IV_BYTES) };
}
