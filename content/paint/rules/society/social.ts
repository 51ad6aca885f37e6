/*
 * Paints chat channel tabs and speech bubbles, and leaves numbered line labels to positionTag. A
 * rule pairs a pattern for a picture's name with a painter, and what the pattern captures becomes
 * the painter's arguments.
 */
import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, type Tone, tones } from '../../palette';
import type { RuleSet } from '../../rules';
import { rect, svg } from '../../svg';
import { positionTag } from '../cards';

const TABS: Record<string, [name: string, icon: string]> = {
  world: ['世界', 'globe-showing-asia-australia'],
  friend: ['好友', 'handshake'],
  unfriend: ['陌生人', 'speech-balloon'],
  mail: ['邮件', 'love-letter'],
  system: ['系统', 'loudspeaker'],
  team: ['组队', 'soccer-ball'],
  unionteam: ['俱乐部', 'shield'],
};

async function tab(word: string, { main, dark }: Tone): Promise<string> {
  // An unknown word gets the world tab instead of failing.
  const [name, picture] = TABS[word] ?? TABS.world!;
  return svg(
    96,
    120,
    rect(2, 2, 92, 116, 18, { fill: dark, line: color.ink, width: 3.5 }) +
      rect(5, 5, 86, 104, 15, { fill: main }) +
      (await icon(picture, 48, 42, 54, 2)) +
      (await letters(name, 48, 90, 25, { lineWidth: 3, maxWidth: 80 })),
  );
}

/**
 * The corners of radius 14, set in by 1.5, end 15.5 from the edge, within the 18 passed for each
 * side.
 */
const bubble = (fill: string) =>
  svg(48, 44, rect(1.5, 1.5, 45, 41, 14, { fill, line: color.inkSoft, width: 2.5 }), [18, 18, 18, 18]);

export const rules: RuleSet = {
  socialize: [
    [
      /^textures\/sprite_tag_(\w+)_(light|dark)$/,
      (word, look) => tab(word, look === 'light' ? tones.yellow : tones.cream),
    ],
    [/^textures\/bubble_(own|other)$/, side => bubble(side === 'own' ? '#d9f7c4' : color.white)],
  ],
  sharedrop: [[/^sprite_label_line(\d)$/, positionTag]],
};
