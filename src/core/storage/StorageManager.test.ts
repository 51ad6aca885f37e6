import { zlibSync } from 'fflate';
import { beforeEach, expect, it, vi } from 'vitest';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { EncryptUtil } from './EncryptUtil';
import { StorageManager } from './StorageManager';

for (const kind of ['warn', 'error'] as const) vi.spyOn(console, kind).mockImplementation(() => {});

let host: HeadlessPlatform;
let storage: StorageManager;

beforeEach(() => {
  host = new HeadlessPlatform({ flags: { appVersion: '1.2' } });
  setPlatform(host);
  storage = new StorageManager(true);
  storage.init('840917', '');
});

it('stores digest and envelope, and reads both writes of a value back', () => {
  storage.set('name', '小明');
  const [key] = host.storage.keys();
  const first = host.storage.get(key)!;
  storage.set('name', '小明');
  expect(key).toBe('b068931cc450442b63f5b3d276ea4297');
  expect(Object.keys(JSON.parse(first))).toEqual(['ct', 'iv', 's']);
  expect(host.storage.get(key)).not.toBe(first);
  expect(storage.get('name')).toBe('小明');
});

it('reads what other builds with the same pass phrase have written', () => {
  // Made with: openssl enc -aes-256-cbc -md md5 -S 0102030405060708 -pass pass:840917
  const envelope = { ct: 'Y3YyTLkRPMycBTC4jE2krw==', iv: '', s: '0102030405060708' };
  expect(EncryptUtil.aesDecrypt(JSON.stringify(envelope))).toBe('hello');
});

it('keeps numbers, flags and records', () => {
  for (const [key, value] of Object.entries({ n: 12, zero: 0, yes: true, no: false, list: [], none: '0' }))
    storage.set(key, value);
  expect([storage.getNumber('n'), storage.getNumber('zero', 5), storage.getNumber('absent', 5)]).toEqual([12, 0, 5]);
  expect([storage.getBoolean('yes'), storage.getBoolean('no'), storage.getBoolean('absent')]).toEqual([
    true,
    false,
    false,
  ]);
  expect([storage.getJson('list'), storage.getJson('none', 'd')]).toEqual([[], 'd']);
});

it('removes an entry that is set to nothing, and refuses what has no text', () => {
  const loop: Record<string, unknown> = {};
  loop.loop = loop;
  storage.set('a', 'old');
  storage.set('a', loop);
  storage.set('a', () => {});
  expect(storage.get('a')).toBe('old');
  storage.set('a', null);
  expect(host.storage.keys()).toEqual([]);
});

it('takes an entry that was tampered with for absent', () => {
  storage.set('a', { level: 3 });
  const [key] = host.storage.keys();
  for (const bad of ['text', '{}', '{"ct":"AAAA","iv":"","s":"00"}', '{"ct":"","iv":"","s":"zz"}']) {
    host.storage.set(key, bad);
    expect(storage.getJson('a', 'd')).toBe('d');
  }
});

it('leaves a preview build readable', () => {
  const preview = new StorageManager(false);
  preview.init('840917', '');
  preview.set('a', 5);
  expect(host.storage.get('a')).toBe('5');
});

it('names a version by its hash', () => {
  expect(EncryptUtil.getAppVersionHash()).toBe(EncryptUtil.md5('1.2').slice(0, 8));
  setPlatform(new HeadlessPlatform());
  expect(EncryptUtil.getAppVersionHash()).toBeNull();
});

it('inflates zlib streams and says what is wrong with others', () => {
  const stream = zlibSync(new Uint8Array(20000).fill(250));
  const damaged = stream.slice();
  damaged[damaged.length - 1] ^= 1;
  expect(EncryptUtil.InflateUnCompressWithCheck(stream)).toHaveLength(20000);
  expect(EncryptUtil.InflateUnCompress(damaged)).toHaveLength(20000);
  expect(() => EncryptUtil.InflateUnCompressWithCheck(damaged)).toThrow('invalid adler-32 checksum');
  expect(() => EncryptUtil.InflateUnCompress(new Uint8Array([0x79, 1]))).toThrow('unsupported compression method');
  expect(() => EncryptUtil.InflateUnCompress(new Uint8Array([0x78, 2]))).toThrow('invalid fcheck flag:1');
  expect(() => EncryptUtil.InflateUnCompress(new Uint8Array([0x78, 0x20]))).toThrow('fdict flag is not supported');
});
