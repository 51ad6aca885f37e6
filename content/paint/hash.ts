/** A number from a word, the same on every run: for colours and shapes that only have to differ. */
export function hash(word: string): number {
  let value = 2166136261;
  for (const char of word) value = Math.imul(value ^ char.codePointAt(0)!, 16777619);
  return (value ^ (value >>> 13)) >>> 0;
}
