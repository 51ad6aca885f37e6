/** Seconds that a WAV file lasts; 0 for any other file. */
export function waveLength(file: Uint8Array): number {
  const view = new DataView(file.buffer, file.byteOffset, file.byteLength);
  const tagAt = (at: number) => (at + 4 <= file.length ? String.fromCharCode(...file.subarray(at, at + 4)) : '');
  if (tagAt(0) !== 'RIFF' || tagAt(8) !== 'WAVE') return 0;
  let bytesPerSecond = 0;
  for (let at = 12; at + 8 <= file.length; at += 8 + view.getUint32(at + 4, true)) {
    if (tagAt(at) === 'fmt ' && at + 20 <= file.length) bytesPerSecond = view.getUint32(at + 16, true);
    if (tagAt(at) === 'data') return bytesPerSecond ? view.getUint32(at + 4, true) / bytesPerSecond : 0;
  }
  return 0;
}
