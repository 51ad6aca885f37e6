import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Keeps two processes from playing the same world: each would hold a state of its own. Throws when another one that still runs has the folder. */
export function lockFolder(folder: string): void {
  const file = join(folder, 'in-use');
  const holder = existsSync(file) ? Number(readFileSync(file, 'utf8')) : 0;
  if (holder && holder !== process.pid && isRunning(holder))
    throw new Error(
      `The accounts in ${folder} are in use by another server (process ${holder}). If it is none, remove the file ${file}.`,
    );
  writeFileSync(file, String(process.pid));
  process.once('exit', () => rmSync(file, { force: true }));
}

function isRunning(pid: number): boolean {
  try {
    process.kill(pid, 0);
    return true;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM';
  }
}
