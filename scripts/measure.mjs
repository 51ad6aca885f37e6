import { pathToFileURL } from 'node:url';

// The process of one bench: see bench.mjs.
// Packages load before the bench's own files, and the drawing library reads this.
globalThis.navigator ??= { userAgent: 'headless' };
const { run } = await import(pathToFileURL(process.argv[2]).href);
const rows = await run();
process.send(rows, () => process.exit());
