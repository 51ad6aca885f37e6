const PAGE = 3000;
/** A piece shorter than this is no page of its own, as long as the one before it does not grow beyond `LONGEST_JOINED`. */
const SHORT = 800;
const LONGEST_JOINED = 3600;
const ADDRESS = /https?:\/\/\S+/g;

const ENTITIES: Record<string, string> = {
  ...{ nbsp: ' ', lt: '<', gt: '>', amp: '&', quot: '"', apos: "'" },
  ...{ cent: '¢', pound: '£', yen: '¥', euro: '€', copy: '©', reg: '®', trade: '™' },
};

/** Once: what comes out is not read again. */
export const decodeEntities = (text: string): string =>
  text.replace(/&(?:([a-z]+)|#(\d{1,5}));/g, (all, name?: string, code?: string) => {
    if (code) return String.fromCodePoint(Number(code));
    return Object.hasOwn(ENTITIES, name!) ? ENTITIES[name!]! : all;
  });

/** What a reader sees of an HTML text. The result is plain text, and may hold what looks like tags. */
export function simpleHtmlCleanup(html: string): string {
  const bare = html
    .replace(/<(style|script)[\s\S]*?<\/\1>/gi, '')
    .replace(/<(?:p|div)[^>]*>|<\/(?:p|div)>|<br\s*\/?>/gi, '\n')
    .replace(/<[^>]*>/g, '');
  return decodeEntities(bare)
    .replace(/\n\s*\n/g, '\n\n')
    .trim();
}

/** Ways to end a page, the best first: how far before the window's end, at what, and how much text has to follow. */
const BREAKS: [reach: number, at: RegExp, following: number][] = [
  [200, /^\n\n/, 50],
  [100, /^[。.！!]/, 30],
  [50, /^[，、;；]/, 30],
  [50, /^[ \n]/, 20],
];

const hasAddress = (text: string): boolean => text.search(ADDRESS) >= 0;

const isUrlOnlyContent = (text: string): boolean => text.replace(ADDRESS, '').trim().length < 50;

function isInAddress(text: string, at: number): boolean {
  const from = Math.max(0, at - 50);
  return [...text.slice(from, at + 50).matchAll(ADDRESS)].some(
    ({ index, 0: address }) => from + index <= at && at <= from + index + address.length,
  );
}

function findPageBreakPoint(text: string, start: number, window: number): number {
  const end = start + window;
  if (end >= text.length) return text.length;
  const isClear = (at: number) =>
    !isInAddress(text, at) &&
    !hasAddress(text.slice(Math.max(0, at - 100), at)) &&
    !hasAddress(text.slice(at, at + 100));
  for (const [reach, mark, following] of BREAKS)
    for (let at = end - reach; at < end; at++) {
      const after = at + (mark.exec(text.slice(at, at + 2))?.[0].length ?? 0);
      if (after > at && isClear(at) && text.slice(after, after + 100).trim().length > following) return after;
    }
  for (let at = end - 10; at < Math.min(end + 500, text.length); at++)
    if (text[at] === '\n' && !isInAddress(text, at)) return at + 1;
  return end;
}

/** Where the page that begins at `start` ends. One of nothing but addresses reaches further. */
function pageEnd(text: string, start: number): number {
  const end = findPageBreakPoint(text, start, PAGE);
  if (!isUrlOnlyContent(text.slice(start, end))) return end;
  const further = findPageBreakPoint(text, start, PAGE + 1000);
  return isUrlOnlyContent(text.slice(start, further)) ? end : further;
}

/** Pages of about 3000 characters, cut between sentences and away from web addresses. Nothing but blanks is lost. */
export function splitContentIntoPages(text: string): string[] {
  const pages: string[] = [];
  for (let start = 0; start < text.length; ) {
    const end = pageEnd(text, start);
    const piece = text.slice(start, end).trim();
    const before = pages.at(-1);
    const joins =
      before && end === text.length && piece.length < SHORT && before.length + piece.length <= LONGEST_JOINED;
    if (piece) pages.push(joins ? `${pages.pop()}\n\n${piece}` : piece);
    start = end;
  }
  return pages;
}
