import type { NetworkInterfaceInfo } from 'node:os';
import { expect, it } from 'vitest';
import { addressesOf } from './addresses';

const interfaces = {
  lo: [{ address: '127.0.0.1', family: 'IPv4', internal: true }],
  wlan: [
    { address: '192.168.1.5', family: 'IPv4', internal: false },
    { address: 'fe80::5', family: 'IPv6', internal: false },
  ],
} as Record<string, NetworkInterfaceInfo[]>;

it.each([
  ['localhost', ['http://localhost:9000/']],
  ['::1', ['http://[::1]:9000/']],
  ['0.0.0.0', ['http://127.0.0.1:9000/', 'http://192.168.1.5:9000/']],
])('names addresses that a browser can open for a server on %s', (host, addresses) => {
  expect(addressesOf(host, 9000, interfaces)).toEqual(addresses);
});
