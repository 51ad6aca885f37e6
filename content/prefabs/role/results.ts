import { upTo } from '../../../src/names/upTo';
import { button, caption, dialog, ITEM_CARD, label, leftLabel, node, slot, sprite, table } from '../../kit';
import { growthStep, resultScreen, resultTitle, starStep, videoCard } from '../../kit/squad/growth';

const coachMark = sprite('coach', 'ui/icon/clipboard', { at: [-170, 10], size: [60, 60], hidden: true });

const line = (n: number) =>
  sprite(
    `line${n}`,
    'ui/panel/night',
    { size: [560, 48] },
    slot('icon', [44, 44], { at: [-238, 0] }),
    leftLabel('txtName', '', { at: [-204, 0], size: [150, 36], style: 'light' }),
    label('txtOldNum', '', { at: [10, 0], size: [120, 36], style: 'light' }),
    sprite('arrow', 'ui/round/green/right', { at: [100, 0], size: [32, 33] }),
    label('txtNewNum', '', { at: [190, 0], size: [130, 40], style: 'gold' }),
  );

export const prefabs = {
  prefab_roleUpStarResult: resultScreen(
    'prefab_roleUpStarResult',
    {
      view: 'RoleUpStarResult',
      titles: [
        resultTitle('star', '升星成功', 'yellow', coachMark),
        resultTitle('break', '进阶成功', 'purple', coachMark),
      ],
      hero: slot('role', [260, 390]),
    },
    node(
      'typeNode',
      { at: [0, 46] },
      starStep('starNode', 'oldStar', 'newStar', { hidden: true }),
      growthStep(
        'breakNode',
        { hidden: true },
        slot('tag_before', [128, 80], { at: [-170, 0] }),
        slot('tag_after', [128, 80], { at: [170, 0] }),
      ),
    ),
    node(
      'mid',
      { at: [0, -30] },
      node(
        'content',
        {},
        upTo(8).map(n => ({ ...line(n), y: 38 - 52 * n })),
      ),
    ),
  ),
  'rebuild/prefab_rebuildWindow': dialog(
    'prefab_rebuildWindow',
    { size: [660, 900], title: '重置', tone: 'purple', view: 'Rebuild' },
    sprite('glow', 'ui/glow', { at: [0, 250], size: [340, 340] }),
    node('grid', { at: [0, 250], scale: 0.9 }),
    videoCard({ at: [0, 250], scale: 1.2, hidden: true }),
    label('txt_tip', '', { at: [0, 92], size: [580, 44], style: 'strong' }),
    label('txt_intro', '恢复为培养前的状态，并返还消耗的材料', {
      at: [0, 48],
      size: [580, 36],
      style: 'hint',
      fontSize: 25,
    }),
    caption('caption', '返还材料', { at: [0, -4] }),
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, -170], size: [590, 280] }),
    table('ItemList', {
      at: [0, -170],
      size: [570, 268],
      cell: [ITEM_CARD, ITEM_CARD],
      perLine: 4,
      gap: [16, 12],
      margin: { top: 8 },
      empty: ['没有可返还的材料', 'package'],
    }),
    button('btn', '确认重置', { at: [0, -372], tone: 'red' }),
  ),
};
