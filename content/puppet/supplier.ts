import { encodeJson } from '../source/bundles';
import type { Supplier } from '../source/Supplier';
import type { BodyName } from './bodies';
import { puppetSkeleton } from './puppetSkeleton';

/** The puppet's bodies by the names under which figures ask for them. */
const names: [pattern: RegExp, body: BodyName][] = [
  [/^spine\/user_body_avatar\/player$/, 'avatar'],
  [/^spine\/city_body_changxiu\/player$/, 'longSleeves'],
  [/^spine\/city_body_\w+\/player$/, 'shortSleeves'],
  [/^spine\/(keeper_body|country_keeper_body)\w*\/player$/, 'keeper'],
  [/^spine\/(football_body|country_player_body)\w*\/player$/, 'player'],
];

export default {
  kind: 'skeleton',
  list: () => [],
  read(_module, path) {
    const found = names.find(([pattern]) => pattern.test(path));
    return found && encodeJson(puppetSkeleton(found[1]));
  },
} satisfies Supplier;
