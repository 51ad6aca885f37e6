import {
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { parseSlices } from './Slices';

const CURRENT = '.json';
/** Written whole before it takes the current file's place. */
const NEXT = '.next';
const LAST = '.last';

/** Save files by name. A file is replaced, never written over, so that a crash leaves the old or the new one whole. */
export class SaveFolder {
  constructor(private readonly folder: string) {
    mkdirSync(folder, { recursive: true });
  }

  names(): string[] {
    const names = readdirSync(this.folder)
      .filter(file => [CURRENT, NEXT, LAST].some(ending => file.endsWith(ending)))
      .map(file => file.slice(0, file.lastIndexOf('.')));
    return [...new Set(names)];
  }

  /** Saves texts by name, all or none: what can fail for want of room is done before the first file is replaced. */
  write(texts: ReadonlyMap<string, string>): void {
    try {
      for (const [name, text] of texts) writeSafely(this.path(name, NEXT), text);
    } catch (error) {
      for (const name of texts.keys()) rmSync(this.path(name, NEXT), { recursive: true, force: true });
      throw error;
    }
    for (const name of texts.keys()) {
      if (existsSync(this.path(name, CURRENT))) renameSync(this.path(name, CURRENT), this.path(name, LAST));
      renameSync(this.path(name, NEXT), this.path(name, CURRENT));
    }
  }

  /** The newest copy that is whole. Damaged ones are kept aside under names of their own. */
  read(name: string): Map<string, string> | undefined {
    let damaged = false;
    for (const ending of [CURRENT, NEXT, LAST]) {
      const path = this.path(name, ending);
      if (!existsSync(path)) continue;
      try {
        const slices = parseSlices(readFileSync(path, 'utf8'));
        if (damaged) console.error(`The copy ${path} is used in its place.`);
        // The process ended between the two renames: the next save would write over the only new copy.
        if (ending === NEXT) renameSync(path, this.path(name, CURRENT));
        return slices;
      } catch (error) {
        damaged = true;
        const aside = `${path}.damaged-${Date.now()}`;
        renameSync(path, aside);
        console.error(`The save file ${path} is damaged (${(error as Error).message}). It is kept as ${aside}.`);
      }
    }
    if (damaged) console.error(`No whole copy of ${name} is left.`);
    return undefined;
  }

  private path(name: string, ending: string): string {
    return join(this.folder, name + ending);
  }
}

function writeSafely(path: string, text: string): void {
  const file = openSync(path, 'w');
  try {
    writeFileSync(file, text);
    fsyncSync(file);
  } finally {
    closeSync(file);
  }
}
