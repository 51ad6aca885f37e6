import type { Answer } from '../http/Answer';
import publisher from './publisher.js?raw';

const SCRIPT = '/host/publisher.js';

/** Files that the pages of hosts bring along. */
export const hostFiles: Record<string, () => Promise<string>> = { [SCRIPT]: async () => publisher };

/** Dresses the game's page as that of an H5 host when its address asks for one: such pages carry the publisher's object. */
export function asHostPage(page: Answer, query: URLSearchParams): Answer {
  if (!query.has('isH5Platform') || !page.type.startsWith('text/html')) return page;
  const html = typeof page.body === 'string' ? page.body : new TextDecoder().decode(page.body);
  return { ...page, body: html.replace('</title>', `</title><script src="${SCRIPT}"></script>`) };
}
