import type { LabelSettings, RichTextSettings } from '../../src/engine/prefab/ComponentSettings';
import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { color, tones } from '../paint/palette';
import { type Child, type NodeOptions, node, use } from './node';

/** The few kinds of lettering that all screens share. */
const styles = {
  /** Reading text on light panels. */
  body: { fontSize: 26, color: '#5b3a21' },
  hint: { fontSize: 22, color: '#9a7a55' },
  strong: { fontSize: 31, color: '#4a2c17' },
  /** Text on pictures and coloured surfaces. */
  light: { fontSize: 26, color: color.white, outlineWidth: 3, outlineColor: color.ink },
  button: { fontSize: 32, color: color.white, outlineWidth: 4, outlineColor: color.ink },
  title: { fontSize: 42, color: color.white, outlineWidth: 5, outlineColor: color.ink },
  gold: { fontSize: 30, color: '#ffe26b', outlineWidth: 4, outlineColor: color.ink },
  good: { fontSize: 26, color: tones.green.dark },
  bad: { fontSize: 26, color: tones.red.dark },
} satisfies Record<string, LabelSettings>;

export type TextStyle = keyof typeof styles;
export type LabelOptions = NodeOptions & Omit<LabelSettings, 'text'> & { style?: TextStyle };

/** Takes the node's own options out of a mixed record; the rest belongs to the component. */
export function split<T extends NodeOptions>(options: T): [NodeOptions, Omit<T, keyof NodeOptions>] {
  const { at, size, anchor, scale, angle, opacity, layer, hidden, pin, components, ...settings } = options;
  return [{ at, size, anchor, scale, angle, opacity, layer, hidden, pin, components }, settings];
}

/** A text. With a size it is made smaller until it fits; without, the node is as large as the text. */
export function label(name: string, text = '', options: LabelOptions = {}, ...children: Child[]): NodeData {
  const { style = 'body', ...rest } = options;
  const [place, settings] = split(rest);
  const fits: LabelSettings = place.size ? { overflow: 'shrink' } : {};
  const component = use('Label', { text, ...styles[style], ...fits, ...settings });
  const outline = style === 'title' ? [use('LabelOutlinePlatformCompt')] : [];
  return node(name, { ...place, components: [component, ...outline, ...(place.components ?? [])] }, ...children);
}

/** A text that begins at `at`. */
export const leftLabel = (name: string, text = '', options: LabelOptions = {}): NodeData =>
  label(name, text, { anchor: [0, 0.5], align: 'left', ...options });

export type RichTextOptions = NodeOptions & Omit<RichTextSettings, 'text'>;

/** A text with tags for colours and pictures; it breaks at the node's width. */
export function richText(name: string, text = '', options: RichTextOptions = {}): NodeData {
  const [place, settings] = split(options);
  const wrap: RichTextSettings = place.size ? { maxWidth: place.size[0] } : {};
  const component = use('RichText', { text, ...styles.body, ...wrap, ...settings });
  return node(name, { ...place, components: [component, ...(place.components ?? [])] });
}
