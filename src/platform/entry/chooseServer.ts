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
 * The server that a player most likely wants. `last` is the tag of the one played on before; a server that was chosen
 * earlier stays, but for a newer record of the last one.
 */
export function chooseServer(
  { mine, recommended, newestZone }: ServerChoice,
  last: string,
  chosen?: ServerRecord,
): ServerRecord | undefined {
  const isLast = (server: ServerRecord) => serverTag(server) === last;
  const known = newestZone.find(isLast) ?? mine.find(isLast) ?? chosen ?? mine[0];
  if (known) return known;
  if (recommended.length) return recommended[RandomUtil.nextInt(recommended.length - 1)];
  return newestZone.sort(byOpening)[0];
}
