import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { column } from '../list';
import { type Child, type NodeOptions, node } from '../node';
import { slot, sprite } from '../sprite';
import { label, leftLabel, richText } from '../text';
import { starGroup } from './stars';

const JERSEY_CARD: [number, number] = [640, 350];

/** A jersey number with all that it does; `showJerseyCard` fills it. `rich_branch` is for its screen to show. */
export function jerseyCard(name: string, options: NodeOptions, ...children: Child[]): NodeData {
  const [width, height] = options.size ?? JERSEY_CARD;
  const [left, top] = [200 - width / 2, height / 2];
  const line = (part: string, color = '#5b3a21', hidden = false) =>
    richText(part, '', {
      anchor: [0, 0.5],
      size: [width - 224, 30],
      align: 'left',
      fontSize: 23,
      lineHeight: 30,
      color,
      hidden,
    });
  return sprite(
    name,
    'ui/panel/card',
    { size: JERSEY_CARD, ...options },
    node('light', { at: [left - 96, top - 130] }, sprite('glow', 'ui/glow', { size: [220, 220] })),
    slot('sprite_cloth', [160, 160], { at: [left - 96, top - 130] }),
    starGroup('starGroup', { at: [left - 96, top - 232], star: 34 }),
    leftLabel('label_name', '', { at: [left, top - 42], size: [width - 224, 44], style: 'strong', fontSize: 33 }),
    leftLabel('label_position', '', { at: [left, top - 82], size: [width - 224, 30], style: 'hint', fontSize: 23 }),
    column(
      'texts',
      { at: [left, top - 106], anchor: [0, 1], size: [width - 224, 200], gap: 6, align: 'start' },
      line('rich_effect'),
      line('rich_active'),
      line('rich_suit'),
      line('rich_suitIntro', '#9a7a55'),
      line('rich_branch', '#7540b8', true),
    ),
    ...children,
  );
}

/** A small word on a coloured plate, hidden at first. */
export const wordTag = (name: string, text: string, tone: string, at: [number, number]): NodeData =>
  sprite(
    name,
    `ui/tag/${tone}`,
    { at, size: [24 + 22 * text.length, 36], hidden: true },
    label('txt', text, { at: [0, 1], style: 'light', fontSize: 21 }),
  );
