import { pathToFileURL } from 'node:url';

// The process of one bench: see bench.mjs.
const { run } = await import(pathToFileURL(process.argv[2]).href);
const rows = await run();
process.send(rows, () => process.exit());
