import { cpSync } from 'node:fs';

/** With a filter, since Node.js 22 on Windows otherwise ends without a word where a folder has a Chinese name. */
export const copyFolder = (from, to) => cpSync(from, to, { recursive: true, filter: () => true });
