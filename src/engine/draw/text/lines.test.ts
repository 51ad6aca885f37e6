import { expect, it } from 'vitest';
import { breakLines, charactersOf } from './lines';

it.each([
  ['words stay whole', 'two words here', 9, ['two words', 'here']],
  ['a word that is too long is cut', 'abcdefgh', 3, ['abc', 'def', 'gh']],
  ['Chinese breaks anywhere', '一二三四五', 2, ['一二', '三四', '五']],
  ['closing marks do not start a line', '一二，三四', 2, ['一', '二，', '三四']],
  ['opening marks do not end a line', '一（二）三', 3, ['一', '（二）', '三']],
  ['line ends count, also empty lines', 'a\n\nb', 9, ['a', '', 'b']],
  ['no width, no breaks', 'a long line of text', 0, ['a long line of text']],
])('%s', (_, text, width, lines) => {
  const chars = charactersOf(text);
  const found = breakLines(
    chars,
    chars.map(() => 1),
    width,
  );
  expect(found.map(line => chars.slice(line.from, line.to).join('').trimEnd())).toEqual(lines);
});

it('takes a combined character as one', () => {
  expect(charactersOf('a👨‍👩‍👧é')).toHaveLength(3);
});
