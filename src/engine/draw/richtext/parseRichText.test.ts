/*
 * Feeds markup to the parser and compares the pieces, with each style reduced to what differs from
 * plain text so that the tables stay short.
 */
import { expect, it } from 'vitest';
import { escapeText } from './escapeText';
import { parseRichText, type RichStyle } from './parseRichText';

const SIZE = 20;
/**
 * The reference for `read`. Its size is `SIZE` too, so a size shows up only where a tag sets it.
 */
const plain = parseRichText('a', SIZE)[0]!.style;

/** Each piece as its text and what its style changes. */
function read(source: string): [string, Partial<RichStyle>][] {
  return parseRichText(source, SIZE).map(({ text, style }) => [
    text,
    Object.fromEntries(Object.entries(style).filter(([key, value]) => value !== plain[key as keyof RichStyle])),
  ]);
}

// Tags cut the text even when they change nothing: a closer without a partner leaves two pieces of
// equal style, and a break tag is a piece of its own. An unknown tag does not cut, and
// `constructor` is unknown because only the table's own keys count.
it.each<[string, string, [string, Partial<RichStyle>][]]>([
  [
    'nested tags',
    '<b>a<color=#ff0000>b</color></b>c',
    [
      ['a', { bold: true }],
      ['b', { bold: true, color: 0xff0000 }],
      ['c', {}],
    ],
  ],
  [
    'the universal closer',
    '<b><u>a</>b</>c',
    [
      ['a', { bold: true, underline: true }],
      ['b', { bold: true }],
      ['c', {}],
    ],
  ],
  ['tags left open', '<size=30>a', [['a', { size: 30 }]]],
  [
    'closers without a partner',
    'a</b></span>b',
    [
      ['a', {}],
      ['b', {}],
    ],
  ],
  ['blanks around =', '<outline color =black width=3><color= "0f0">a', [['a', { outlineWidth: 3, color: 0x00ff00 }]]],
  [
    'line breaks',
    'a\\nb<br/>c',
    [
      ['a\nb', {}],
      ['\n', {}],
      ['c', {}],
    ],
  ],
  ['what is no tag', '1 <3 <constructor> a > b', [['1 <3 <constructor> a > b', {}]]],
  ['clicks', '<on click="open" param="3">a</on>', [['a', { click: { name: 'open', param: '3' } }]]],
])('reads %s', (_, source, pieces) => {
  expect(read(source)).toEqual(pieces);
});

it('reads pictures with their sizes', () => {
  const [piece] = parseRichText('<img src ="sprite_a/b" width=26 height= 30 />', SIZE);
  expect(piece!.image).toEqual({ src: 'sprite_a/b', width: 26, height: 30 });
});

it('shows escaped texts as they were written', () => {
  // The text holds what could go wrong on the way: a tag, a backslash before an n that must not
  // break the line, and a finished entity that must not turn into its character.
  const written = '<b>Tom & "Jerry"\\n</b> &lt;';
  expect(read(`<i>${escapeText(written)}</i>`)).toEqual([[written, { italic: true }]]);
});
