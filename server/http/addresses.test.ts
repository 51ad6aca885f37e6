import type { NetworkInterfaceInfo } from 'node:os';
import { expect, it } from 'vitest';
import { addressesOf } from './addresses';

const at = (address: string, family: string, internal = false) =>
  ({ address, family, internal }) as NetworkInterfaceInfo;
const interfaces = { lo: [at('127.0.0.1', 'IPv4', true)], wlan: [at('192.168.1.5', 'IPv4'), at('fe80::5', 'IPv6')] };

it.each([
  ['localhost', ['http://localhost:9000/']],
  ['::1', ['http://[::1]:9000/']],
  ['0.0.0.0', ['http://127.0.0.1:9000/', 'http://192.168.1.5:9000/']],
])('names addresses that a browser can open for a server on %s', (host, addresses) => {
  expect(addressesOf(host, 9000, () => interfaces)).toEqual(addresses);
});
