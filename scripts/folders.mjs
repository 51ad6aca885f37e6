import { cpSync, rmSync } from 'node:fs';

/** With a filter, since Node.js 22 on Windows otherwise ends without a word where a folder has a Chinese name. */
export const copyFolder = (from, to) => cpSync(from, to, { recursive: true, filter: () => true });

/** Tries for some seconds: on Windows, a file stays as long as a virus scanner or a program that is ending has it open. */
export const removeFolder = folder => rmSync(folder, { recursive: true, force: true, maxRetries: 10 });
