/*
 * Paints club badges, association emblems and country flags from the key in a picture's name.
 * Badges and emblems share clubFor, so one key gives both the same symbol and the same two tones,
 * swapped. Flags are read from a package and set in a white disc.
 */
import { clubByBadge, clubs } from '../../catalogue/clubs';
import { hash } from '../hash';
import { icon } from '../icon';
import { readPackageFile } from '../packages';
import { color, tones } from '../palette';
import type { RuleSet } from '../rules';
import { shield } from '../shields';
import { circle, group, path, svg } from '../svg';

/**
 * Unknown keys get a club by hash, so a key keeps its club until the length or order of the list
 * changes.
 */
const clubFor = (key: string) => clubByBadge(key) ?? clubs[hash(key) % clubs.length]!;

async function clubBadge(key: string): Promise<string> {
  const { id, main, second, symbol } = clubFor(key);
  return svg(
    200,
    200,
    shield(id, tones[main], tones[second]) +
      circle(100, 98, 56, { fill: color.cream, line: color.ink }) +
      (await icon(symbol, 100, 98, 84, 2)),
  );
}

/** Emblems of associations: a ribbon below tells them from clubs. */
async function unionEmblem(key: string): Promise<string> {
  const { id, main, second, symbol } = clubFor(key);
  return svg(
    200,
    200,
    group('translate(14 0) scale(.86)', shield(id + 2, tones[second], tones[main])) +
      (await icon(symbol, 100, 80, 88, 3)) +
      path('M22 136H178L164 160 178 184H22L36 160Z', { fill: tones[main].main, line: color.ink, width: 6 }) +
      (await icon('star', 100, 160, 34, 2)),
  );
}

/** A round flag. The key is a country code, alone or as the last word. */
async function flag(key: string): Promise<string> {
  // Both cn and sprite_cn give cn, while england has no separate two-letter ending and gives un.
  const code = /(?:^|_)([a-z]{2})$/.exec(key)?.[1] ?? 'un';
  // A country without a file gets the un flag; if that cannot be read either, the error reaches
  // the caller.
  const file = await readPackageFile(`circle-flags/flags/${code}.svg`).catch(() =>
    readPackageFile('circle-flags/flags/un.svg'),
  );
  // Only the contents are kept, because they are placed inside another svg.
  const body = file
    .toString()
    .replace(/^<svg[^>]*>/, '')
    .replace(/<\/svg>\s*$/, '');
  // The scale shrinks 512 units to 84, so the flag spans 6 to 90 and leaves a white rim.
  return svg(
    96,
    96,
    circle(48, 48, 45, { fill: color.white, line: color.ink }) + group('translate(6 6) scale(.1640625)', body),
  );
}

export const rules: RuleSet = {
  common: [
    [/^texture\/team\/(.+)$/, clubBadge],
    [/^texture\/unionHead\/sprite_(.+)$/, unionEmblem],
    [/^texture\/country\/(.+)$/, flag],
  ],
};
