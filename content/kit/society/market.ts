import { sprite } from '../sprite';
import { tabRow } from '../tabs';
import { richText } from '../text';

/** By how much a price differs from a player's value, with an arrow before it. */
export const rate = (at: [number, number]) => ({
  ...richText('richText_num', '', { at, anchor: [0, 0.5], align: 'left', fontSize: 26 }),
  children: ['up', 'down'].map(way =>
    sprite(`sprite_${way}`, `ui/icon/chart-${way === 'up' ? 'increasing' : 'decreasing'}`, {
      at: [-22, 0],
      size: [32, 32],
    }),
  ),
});

const POSITIONS = ['全部', '前锋', '前腰', '后腰', '后卫', '门将'];

/** Six tabs that filter players: all, then from forwards to keepers. */
export const positionTabs = (name: string, tabNames: string[], y: number) =>
  tabRow(
    name,
    tabNames.map((tab, i) => [tab, POSITIONS[i]!]),
    { at: [0, y], tab: [102, 58], gap: 6 },
  );
