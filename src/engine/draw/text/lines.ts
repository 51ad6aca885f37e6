/** A line of text as a stretch of its characters. Blanks at its end do not count into the width. */
export interface Line {
  from: number;
  to: number;
  width: number;
}

const NOT_FIRST = new Set('，。、；：！？）》】”’…%,.;:!?)]}');
const NOT_LAST = new Set('（《【“‘([{');
/** Widths are sums of fractions: a text must fit into the width that was measured for it. */
const TOLERANCE = 0.01;

const segmenter = typeof Intl === 'object' && 'Segmenter' in Intl ? new Intl.Segmenter() : null;

/** The characters as a reader sees them: a combined emoji is one. */
export function charactersOf(text: string): string[] {
  if (!/\p{M}|\p{Cs}|\p{Cf}|[^\0-\uffff]/u.test(text)) return text.split('');
  return segmenter ? Array.from(segmenter.segment(text), part => part.segment) : Array.from(text);
}

/** Breaks at line ends and, with a `maxWidth` above 0, where a line would become wider: between words, or between Chinese characters. */
export function breakLines(chars: readonly string[], widths: readonly number[], maxWidth: number): Line[] {
  const limit = maxWidth > 0 ? maxWidth + TOLERANCE : Number.POSITIVE_INFINITY;
  const lines: Line[] = [];
  let from = 0;
  let width = 0;
  let lastBreak = 0;
  for (let i = 0; i < chars.length; i++) {
    if (chars[i] === '\n') {
      lines.push(lineOf(chars, widths, from, i));
      from = i + 1;
      width = 0;
      continue;
    }
    if (i > from && mayBreakBefore(chars, i)) lastBreak = i;
    if (width + widths[i]! > limit && chars[i] !== ' ' && i > from) {
      const at = lastBreak > from ? lastBreak : i;
      lines.push(lineOf(chars, widths, from, at));
      from = at;
      width = 0;
      for (let j = at; j < i; j++) width += widths[j]!;
    }
    width += widths[i]!;
  }
  lines.push(lineOf(chars, widths, from, chars.length));
  return lines;
}

function lineOf(chars: readonly string[], widths: readonly number[], from: number, to: number): Line {
  let last = to;
  while (last > from && chars[last - 1] === ' ') last--;
  let width = 0;
  for (let i = from; i < last; i++) width += widths[i]!;
  return { from, to, width };
}

function mayBreakBefore(chars: readonly string[], at: number): boolean {
  const before = chars[at - 1]!;
  const char = chars[at]!;
  if (char === ' ' || NOT_FIRST.has(char) || NOT_LAST.has(before)) return false;
  return before === ' ' || before === '-' || isWide(before) || isWide(char);
}

/** Chinese characters, and everything else that is not written in words. */
function isWide(char: string): boolean {
  return char >= '\u2e80' || char === '…' || char === '“' || char === '”';
}
