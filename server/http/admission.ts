import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';
import { hostname } from 'node:os';

const HOST = /^(?:\[([\da-f:.]+)\]|([\w.-]+))(?::\d{1,5})?$/i;
/** What `Sec-Fetch-Site` says of a request from one of our pages, and of an address that was typed. */
const OWN_SITE = ['same-origin', 'none'];

/**
 * Whether a request is meant for this server and comes from one of its own pages, or from no page at all. Other sites may
 * only link to its pages. `names` are those that the server is reached by, beyond the machine's own.
 */
export function isAdmitted(request: IncomingMessage, names: readonly string[]): boolean {
  return isOwnHost(request.headers.host ?? '', names) && (isFromOwnPage(request) || opensPage(request));
}

/** Whoever owns a name can point it at this machine, and his page would then be one of ours. */
function isOwnHost(host: string, names: readonly string[]): boolean {
  const [, address, word] = HOST.exec(host) ?? [];
  const name = (address ?? word ?? '').toLowerCase();
  const known = ['localhost', hostname(), `${hostname()}.local`, ...names].map(each => each.toLowerCase());
  return URL.canParse(`http://${host}`) && (isIP(name) !== 0 || known.includes(name));
}

function isFromOwnPage({ headers }: IncomingMessage): boolean {
  const site = headers['sec-fetch-site'];
  if (site) return OWN_SITE.includes(site);
  const page = headers.origin ?? headers.referer;
  if (page) return URL.canParse(page) && new URL(page).host === new URL(`http://${headers.host}`).host;
  // Over plain HTTP a browser names no site, and a page that hides its address is none of ours.
  return !headers['user-agent']?.startsWith('Mozilla/');
}

function opensPage({ url = '', headers }: IncomingMessage): boolean {
  const isWholeWindow = !headers.upgrade && (headers['sec-fetch-dest'] ?? 'document') === 'document';
  return isWholeWindow && /^[\w/-]*\/(index\.html)?(\?|$)/.test(url);
}
