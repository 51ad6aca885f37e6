import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The keys that stand in two files of texts. With one of them, the game has no text table at all. */
export function doubledTextKeys(root) {
  const folder = join(root, 'content/texts');
  const homes = new Map();
  const faults = [];
  for (const file of readdirSync(folder, { recursive: true }).filter(name => name.endsWith('.json'))) {
    for (const key of Object.keys(JSON.parse(readFileSync(join(folder, file), 'utf8')))) {
      if (homes.has(key)) faults.push(`content/texts: ${key} stands in ${homes.get(key)} and in ${file}`);
      homes.set(key, file);
    }
  }
  return faults;
}
