import { parseColor } from '../color';
import { unescapeText } from './escapeText';

export interface RichStyle {
  size: number;
  /** Null is the text's own. */
  color: number | null;
  bold: boolean;
  italic: boolean;
  underline: boolean;
  outlineWidth: number;
  outlineColor: number;
  click: { name: string; param: string } | null;
}

/** A picture in the text, by name. A size of 0 is left to the picture. */
export interface RichImage {
  src: string;
  width: number;
  height: number;
}

/** A stretch of text in one style, or one picture. */
export interface RichPiece {
  style: RichStyle;
  text: string;
  image?: RichImage;
}

type Attributes = Record<string, string>;

const PLAIN: Omit<RichStyle, 'size'> = {
  color: null,
  bold: false,
  italic: false,
  underline: false,
  outlineWidth: 0,
  outlineColor: 0,
  click: null,
};

/** What an opening tag changes. The tag's own value, as in <size=40>, stands under the tag's name. */
const STYLE_TAGS: Record<string, (attributes: Attributes) => Partial<RichStyle>> = {
  b: () => ({ bold: true }),
  i: () => ({ italic: true }),
  u: () => ({ underline: true }),
  size: ({ size }) => (Number(size) > 0 ? { size: Number(size) } : {}),
  color: ({ color }) => (color ? { color: parseColor(color) } : {}),
  outline: ({ color = 'black', width = '1' }) => ({
    outlineColor: parseColor(color),
    outlineWidth: Math.max(0, Number(width) || 0),
  }),
  on: ({ click = '', param = '' }) => ({ click: { name: click, param } }),
};

const TAG = /<(\/?)\s*([a-z]*)(?=[\s=/>])([^<>]*)>/gi;
const ATTRIBUTE = /([a-z]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/gi;

/**
 * Reads the markup. Tags may stay open, and closing ones without a partner are passed over; </> closes the newest open
 * tag. What is no tag of ours is text. A backslash followed by n breaks the line.
 */
export function parseRichText(source: string, size: number): RichPiece[] {
  const base: RichStyle = { ...PLAIN, size };
  const pieces: RichPiece[] = [];
  const open: { name: string; change: Partial<RichStyle> }[] = [];
  let style = base;
  let from = 0;
  const addText = (text: string): void => {
    if (text) pieces.push({ style, text: unescapeText(text.replace(/\\n|\r\n?/g, '\n')) });
  };

  for (const match of source.matchAll(TAG)) {
    const [tag, slash, written, rest] = match as unknown as [string, string, string, string];
    const name = written.toLowerCase();
    const isKnown = slash ? true : Object.hasOwn(STYLE_TAGS, name) || name === 'br' || name === 'img';
    if (!isKnown) continue;
    addText(source.slice(from, match.index));
    from = match.index + tag.length;
    if (name === 'br') addText('\n');
    else if (slash) close(open, name);
    else if (name === 'img') pieces.push({ style, text: '', image: imageOf(readAttributes(rest)) });
    else open.push({ name, change: STYLE_TAGS[name]!(readAttributes(name + rest)) });
    style = Object.assign({}, base, ...open.map(each => each.change));
  }
  addText(source.slice(from));
  return pieces;
}

function close(open: { name: string }[], name: string): void {
  const at = name ? open.map(each => each.name).lastIndexOf(name) : open.length - 1;
  if (at >= 0) open.splice(at, 1);
}

function readAttributes(text: string): Attributes {
  const attributes: Attributes = {};
  for (const [, name, double, single, plain] of text.replace(/\/\s*$/, '').matchAll(ATTRIBUTE)) {
    attributes[name!.toLowerCase()] = double ?? single ?? plain!;
  }
  return attributes;
}

function imageOf({ src = '', width, height }: Attributes): RichImage {
  return { src, width: Math.max(0, Number(width) || 0), height: Math.max(0, Number(height) || 0) };
}
