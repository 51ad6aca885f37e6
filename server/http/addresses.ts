import { isIPv6 } from 'node:net';
import { networkInterfaces } from 'node:os';

/** Listening on one of these is listening on all of the machine's addresses. A browser can't be sent to them. */
const EVERYWHERE = ['0.0.0.0', '::'];

/** What to type into a browser for a server that listens on this host: first on its own machine, then on others. */
export function addressesOf(host: string, port: number, interfaces = networkInterfaces): string[] {
  // Some machines can't list them. A server for this one alone doesn't ask.
  const outward = () =>
    Object.values(interfaces())
      .flatMap(each => each ?? [])
      .filter(({ family, internal }) => family === 'IPv4' && !internal);
  const hosts = EVERYWHERE.includes(host) ? ['127.0.0.1', ...outward().map(({ address }) => address)] : [host];
  return hosts.map(each => `http://${isIPv6(each) ? `[${each}]` : each}:${port}/`);
}
