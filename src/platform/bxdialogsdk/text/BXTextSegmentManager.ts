/** A piece of a text, with the place that it will about take. */
export interface Segment {
  text: string;
  top: number;
  height: number;
}

const MAX_SEGMENT_LENGTH = 800;
const MIN_SEGMENT_LENGTH = 400;
/** Each reaches to the last place of its kind. The best comes first. */
const BREAKS = [/^.*\n\n/s, /^.*[。！？.!?]/s, /^.*[，,、 ；;]/s];
const LINE = { height: 30, characters: 25 };
const PADDING = 20;
/** So far beyond the view, segments count as seen. */
const MARGIN = 200;

function firstSegment(text: string): string {
  if (text.length <= MAX_SEGMENT_LENGTH) return text;
  const longest = text.slice(0, MAX_SEGMENT_LENGTH);
  const pieces = BREAKS.map(mark => mark.exec(longest)?.[0] ?? '');
  return pieces.find(piece => piece.length > MIN_SEGMENT_LENGTH) ?? longest;
}

/** Cuts a text that is too long to be drawn at once, and tells which pieces a scrolled view shows. */
export class BXTextSegmentManager {
  private readonly segments: Segment[] = [];

  constructor(whole: string) {
    for (let rest = whole; rest; ) {
      const text = firstSegment(rest);
      const lines = Math.max(text.split('\n').length, Math.ceil(text.length / LINE.characters));
      this.segments.push({ text, top: this.getTotalHeight(), height: lines * LINE.height + PADDING });
      rest = rest.slice(text.length);
    }
  }

  getVisibleSegments(scrolled: number, viewHeight: number): Segment[] {
    return this.segments.filter(
      ({ top, height }) => top + height > scrolled - MARGIN && top < scrolled + viewHeight + MARGIN,
    );
  }

  getTotalHeight(): number {
    const last = this.segments.at(-1);
    return last ? last.top + last.height : 0;
  }
}
