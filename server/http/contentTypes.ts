import type { AssetKind } from '../../src/engine/prefab/PrefabData';

const BY_ENDING: Record<string, string> = {
  html: 'text/html; charset=utf-8',
  js: 'text/javascript; charset=utf-8',
  css: 'text/css; charset=utf-8',
  json: 'application/json',
  svg: 'image/svg+xml',
  png: 'image/png',
  jpg: 'image/jpeg',
  woff2: 'font/woff2',
  wasm: 'application/wasm',
  map: 'application/json',
};

const BY_FIRST_BYTES: [string, string][] = [
  ['\x89PNG', 'image/png'],
  ['\xff\xd8', 'image/jpeg'],
  ['GIF8', 'image/gif'],
  ['RIFF', 'audio/wav'],
  ['OggS', 'audio/ogg'],
  ['ID3', 'audio/mpeg'],
  ['<', 'image/svg+xml'],
];

export const typeOfFile = (path: string): string =>
  BY_ENDING[path.slice(path.lastIndexOf('.') + 1)] ?? 'application/octet-stream';

/** Assets carry no ending: pictures and sounds are told by how they begin. */
export function typeOfAsset(kind: AssetKind, bytes: Uint8Array): string {
  if (kind === 'text') return 'text/plain; charset=utf-8';
  if (kind !== 'picture' && kind !== 'sound') return 'application/json';
  const start = String.fromCharCode(...bytes.subarray(0, 4));
  return BY_FIRST_BYTES.find(([first]) => start.startsWith(first))?.[1] ?? 'application/octet-stream';
}
