/*
 * Builds the client into dist and holds its size against three limits: the first load compressed,
 * the first load as it is, and all files together. The first load is found by following imports
 * from the entry chunks. A row is printed for each limit, and exceeding any of them sets exit code
 * 1.
 */
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { installPackages, root } from './run.mjs';

await installPackages();
const { buildClient } = await import('./builds.mjs');

const MB = 1e6;
const { output } = await buildClient(join(root, 'dist'));

/**
 * Sizes are taken from buffers because a string's length counts UTF-16 units, not bytes: é is 1 in
 * a string and 2 in UTF-8.
 */
const bytes = file => Buffer.from(file.type === 'chunk' ? file.code : file.source);
const files = new Map(output.map(file => [file.fileName, bytes(file)]));

const chunks = new Map(output.filter(file => file.type === 'chunk').map(chunk => [chunk.fileName, chunk]));
/** The client's own chunks on demand are features; those of packages load as the first page starts. */
const isFeature = name => !chunks.get(name).facadeModuleId?.includes('/node_modules/');

/** Everything that the page needs before it can be played. */
function firstFiles() {
  const first = new Set(output.filter(file => /\.(html|css)$/.test(file.fileName)).map(file => file.fileName));
  const follow = name => {
    // Stops at a chunk already taken, so that imports in a circle come to an end, and at names
    // that are no chunk of this build.
    if (first.has(name) || !chunks.has(name)) return;
    first.add(name);
    const { imports, dynamicImports } = chunks.get(name);
    // Static imports are followed without exception, dynamic ones only when their chunk stands for
    // a module in node_modules.
    for (const next of [...imports, ...dynamicImports.filter(chunk => !isFeature(chunk))]) follow(next);
  };
  for (const chunk of chunks.values()) if (chunk.isEntry) follow(chunk.fileName);
  return [...first].map(name => files.get(name));
}

const total = (list, size) => list.reduce((sum, file) => sum + size(file), 0);
const first = firstFiles();
const rows = [
  { what: 'First page, compressed', size: total(first, file => gzipSync(file).length), limit: 1.5 * MB },
  { what: 'First package', size: total(first, file => file.length), limit: 4 * MB },
  { what: 'All packages', size: total([...files.values()], file => file.length), limit: 20 * MB },
];
for (const { what, size, limit } of rows) {
  const verdict = size > limit ? 'TOO LARGE' : 'ok';
  console.log(
    `${what.padEnd(24)} ${(size / MB).toFixed(2).padStart(6)} MB of ${(limit / MB).toFixed(1).padStart(4)} MB  ${verdict}`,
  );
}
if (rows.some(({ size, limit }) => size > limit)) {
  console.error('The build is larger than its hosts allow.');
  process.exitCode = 1;
}
