import { RandomUtil } from '../../core/util/RandomUtil';
import { type ServerRecord, serverTag } from './ServerRecord';

/** The lists that a server is chosen from. */
export interface ServerChoice {
  /** Where the account has a club, the highest level first. */
  mine: ServerRecord[];
  recommended: ServerRecord[];
  newestZone: ServerRecord[];
}

const byOpening = (a: ServerRecord, b: ServerRecord): number => a.onlineDate - b.onlineDate;

/**
 * The server that a player most likely wants. `last` is the tag of the one played on before. Else a server that was chosen
 * earlier stays, with what the lists say of it now: it may have opened.
 */
export function chooseServer(
  { mine, recommended, newestZone }: ServerChoice,
  last: string,
  chosen?: ServerRecord,
): ServerRecord | undefined {
  const listed = (tag: string) => [...newestZone, ...mine].find(server => serverTag(server) === tag);
  const known = listed(last) ?? (chosen && listed(serverTag(chosen))) ?? chosen ?? mine[0];
  if (known) return known;
  if (recommended.length) return RandomUtil.pick(recommended);
  return newestZone.sort(byOpening)[0];
}
