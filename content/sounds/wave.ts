const HEADER = 44;

/** The 8-bit code of a 16-bit sample: sign, three bits for the size, four for the step, all turned over. */
function curve(sample: number): number {
  const sign = sample < 0 ? 0x80 : 0;
  const size = Math.min(Math.abs(sample), 32635) + 132;
  const exponent = 24 - Math.clz32(size);
  return ~(sign | (exponent << 4) | ((size >> (exponent + 3)) & 15)) & 0xff;
}

/** Eight bits a sample on a curve that follows the ear: half the size of plain samples, and nearly as good. */
const CURVED = 7;

/** A WAV file with one channel. */
export function wave(samples: Float32Array, rate: number): Uint8Array {
  const file = new Uint8Array(HEADER + samples.length);
  const view = new DataView(file.buffer);
  const write = (at: number, text: string) => file.set(new TextEncoder().encode(text), at);
  write(0, 'RIFF');
  view.setUint32(4, file.length - 8, true);
  write(8, 'WAVEfmt ');
  view.setUint32(16, 16, true);
  view.setUint16(20, CURVED, true);
  view.setUint16(22, 1, true);
  view.setUint32(24, rate, true);
  view.setUint32(28, rate, true);
  view.setUint16(32, 1, true);
  view.setUint16(34, 8, true);
  write(36, 'data');
  view.setUint32(40, samples.length, true);
  // Loud places are rounded off and never cut.
  samples.forEach((sample, i) => {
    file[HEADER + i] = curve(Math.round(Math.tanh(sample) * 32000));
  });
  return file;
}
