import type { Node } from '../../engine/scene/Node';
import type { AttrKey, Attrs } from '../../names/squad/attrs';

/** The attributes of a result in the order of its lines, each with the key of its name. */
export type AttrLines = Readonly<Record<AttrKey, string>>;

export const PLAYER_LINES: AttrLines = {
  kick: 'text01319',
  resist: 'text01321',
  att: 'text01343',
  pass: 'text01344',
  intercept: 'text01342',
  def: 'text01341',
  keep: 'text01320',
  hp: 'text00346',
};

export const COACH_LINES: AttrLines = {
  hp: 'text01525',
  kick: 'text01526',
  pass: 'text01527',
  att: 'text01528',
  resist: 'text01529',
  intercept: 'text01530',
  def: 'text01531',
  keep: 'text01532',
};

/** Shows and fills the lines of the attributes that have risen, and answers them. */
export function fillRisenLines(
  nodes: readonly Node[],
  lines: AttrLines,
  before: Attrs,
  after: Attrs,
  fill: (line: Node, key: AttrKey, nameKey: string) => void,
): Node[] {
  for (const [index, key] of (Object.keys(lines) as AttrKey[]).entries()) {
    const line = nodes[index]!;
    line.active = after[key] > before[key];
    if (line.active) fill(line, key, lines[key]);
  }
  return nodes.filter(line => line.active);
}
