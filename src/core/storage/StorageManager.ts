import { platform } from '../../engine/platform/current';
import { buildSettings } from '../config/buildSettings';
import { EncryptUtil } from './EncryptUtil';

const NO_KEY = '存储的key不能为空';

/**
 * Settings and flags that outlive the run. Shipped builds store each under the digest of its key and encrypt the
 * value. There is no key space of its own for a player: such keys carry the player's id.
 */
export class StorageManager {
  private _key: string | null = null;
  private _iv: string | null = null;

  constructor(readonly encrypted = !buildSettings.preview) {}

  init(passPhrase: string, iv: string): void {
    EncryptUtil.initCrypto(passPhrase, iv);
    this._key = EncryptUtil.md5(passPhrase);
    this._iv = EncryptUtil.md5(iv);
  }

  /** Nothing as value removes the entry. */
  set(key: string, value: unknown): void {
    if (!key) return console.error(NO_KEY);
    if (value === null || value === undefined) {
      console.warn('存储的值为空，则直接移除该存储');
      return this.remove(key);
    }
    if (typeof value === 'function') return console.error('储存的值不能为方法');
    const text = textOf(value);
    if (text === undefined) return console.error(`解析失败，str = ${value}`);
    const stored = this.isSealing ? EncryptUtil.aesEncrypt(text) : text;
    if (!platform().storage.set(this.storedKey(key), stored))
      console.error(`storage is full: "${key}" keeps its value`);
  }

  /** The stored text, or `fallback` when there is none, an empty one or one that can't be read. */
  get(key: string, fallback = ''): string | null {
    if (!key) {
      console.error(NO_KEY);
      return null;
    }
    const stored = platform().storage.get(this.storedKey(key));
    return (stored && this.open(key, stored)) || fallback;
  }

  getNumber(key: string, fallback = 0): number {
    const text = this.get(key);
    return text === '0' ? 0 : Number(text) || fallback;
  }

  getBoolean(key: string): boolean {
    const text = this.get(key);
    return !!text && text !== 'false';
  }

  getJson<T>(key: string, fallback?: T): T {
    const text = this.get(key);
    if (!text) return fallback as T;
    try {
      return JSON.parse(text) || fallback;
    } catch {
      console.warn(`stored value of "${key}" is no JSON`);
      return fallback as T;
    }
  }

  remove(key: string): void {
    if (!key) return console.error(NO_KEY);
    platform().storage.remove(this.storedKey(key));
  }

  private get isSealing(): boolean {
    return this.encrypted && this._key !== null && this._iv !== null;
  }

  private storedKey(key: string): string {
    return this.encrypted ? EncryptUtil.md5(key) : key;
  }

  /** An entry that was tampered with counts as absent. */
  private open(key: string, stored: string): string {
    if (!this.isSealing) return stored;
    try {
      return EncryptUtil.aesDecrypt(stored);
    } catch {
      console.warn(`stored value of "${key}" can't be decrypted`);
      return '';
    }
  }
}

/** The text under which a value is stored; undefined when it has none. */
function textOf(value: unknown): string | undefined {
  if (typeof value !== 'object') return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    return undefined;
  }
}
