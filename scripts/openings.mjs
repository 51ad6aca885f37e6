import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** A prefab and its module, side by side, as all openers take them. */
const OPENING = /'(?:\w+\/)*(prefab_\w+)',\s*GameModule\./g;

const sources = folder =>
  readdirSync(folder, { recursive: true })
    .filter(name => name.endsWith('.ts') && !name.endsWith('.test.ts'))
    .map(name => [name, readFileSync(join(folder, name), 'utf8')]);

/** What is opened by a name that no prefab has. */
export function lostOpenings(root) {
  const known = new Set(
    sources(join(root, 'content')).flatMap(([file, text]) => `${file} ${text}`.match(/prefab_\w+/g) ?? []),
  );
  return sources(join(root, 'src')).flatMap(([file, text]) =>
    Array.from(text.matchAll(OPENING), ([, name]) => name)
      .filter(name => !known.has(name))
      .map(name => `src/${file} opens ${name}, which does not exist`),
  );
}
