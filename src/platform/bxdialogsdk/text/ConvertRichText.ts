import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { decodeEntities } from './plainPages';

type Attributes = Record<string, string | undefined>;

/** A value can neither end its tag nor begin another. */
const safe = (value: string): string => value.replace(/["'<>]/g, '');
const word = (value: string): string => value.replace(/[^\w#]/g, '');

/** The tags of ours that an element opens. */
const ELEMENTS: Record<string, (attributes: Attributes) => string[]> = {
  b: () => ['b'],
  i: () => ['i'],
  u: () => ['u'],
  p: () => [],
  font: ({ color }) => (color ? [`color=${word(color)}`] : []),
  outline: ({ color = '#000000', width = '2' }) => [`outline color=${word(color)} width=${word(width)}`],
  a: ({ href }) => (href ? [`on click="onPrivacyClicked" param="${safe(href)}"`] : []),
  span: ({ style = '' }) => [...colorIn(style.toLowerCase()), ...(/underline/i.test(style) ? ['u'] : [])],
};

function colorIn(style: string): string[] {
  const [, hex, rgb] = /(?<![\w-])color\s*:\s*(?:(#[\da-f]+)|rgb\(([^)]*)\))/.exec(style) ?? [];
  const digits = rgb?.split(',').map(part => Number(part).toString(16).padStart(2, '0').toUpperCase());
  return hex || digits ? [`color=${hex ?? `#${digits?.join('')}`}`] : [];
}

function image({ src, height, width }: Attributes): string {
  const size = height ?? width;
  return src ? `<img src="${safe(src)}"${size ? ` height=${word(size)}` : ''} />` : '';
}

const attributesOf = (tag: string): Attributes =>
  Object.fromEntries(
    [...tag.matchAll(/([\w-]+)\s*=\s*(["'])(.*?)\2/gs)].map(([, name, , value]) => [name!.toLowerCase(), value]),
  );

const closing = (tags: readonly string[]): string =>
  tags.reduceRight((text, tag) => `${text}</${/^\w+/.exec(tag)![0]}>`, '');

/** Turns a web editor's HTML into our markup. What it does not know, it drops; every element ends with its own closing tag. */
export function convertRichTextToEngine(html: string): string {
  const open: { name: string; tags: string[] }[] = [];
  const closeFrom = (at: number) => closing(open.splice(at).flatMap(({ tags }) => tags));
  const convert = (token: string): string => {
    if (!/^<[^>]+>$/.test(token)) return escapeText(decodeEntities(token));
    const [, slash, written = ''] = /^<(\/?)(\w*)/.exec(token)!;
    const name = written.toLowerCase();
    if (name === 'br') return '<br/>';
    if (name === 'img') return slash ? '' : image(attributesOf(token));
    if (!Object.hasOwn(ELEMENTS, name) || token.endsWith('/>')) return '';
    if (slash) {
      const at = open.map(element => element.name).lastIndexOf(name);
      return (name === 'p' ? '<br/>' : '') + (at < 0 ? '' : closeFrom(at));
    }
    const tags = ELEMENTS[name]!(attributesOf(token));
    open.push({ name, tags });
    return tags.map(tag => `<${tag}>`).join('');
  };
  return (
    html
      .split(/(<[^>]+>)/)
      .map(convert)
      .join('') + closeFrom(0)
  );
}

const LINES_A_PAGE = 22;

/** Cuts markup into pages. A style that is open at a page's end is closed there. */
export function splitMarkupIntoPages(markup: string): string[] {
  const lines = markup.split(/<br\s*\/?>|\n/i);
  if (lines.length <= LINES_A_PAGE) return [markup];
  const pages: string[] = [];
  for (let at = 0; at < lines.length; at += LINES_A_PAGE) {
    const text = lines.slice(at, at + LINES_A_PAGE).join('\n');
    const open: string[] = [];
    for (const [, slash, tag] of text.matchAll(/<(\/?)((?:color|b|i|u|size|outline|on)\b[^>]*)>/g))
      if (slash) open.pop();
      else open.push(tag!);
    if (text.trim()) pages.push(text + closing(open));
  }
  return pages;
}
