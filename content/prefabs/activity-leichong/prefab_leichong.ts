/*
 * Describes a top-up event in rounds: four shirt numbers on show, the rewards for reaching the
 * round's target, the progress text, a claim button and two shortcuts to other offers.
 */
import { button, caption, dialog, label, listRow, node, rewardRow, richText, slot, sprite } from '../../kit';

/**
 * The four items are spaced evenly about the centre by (n - 2.5) × 158, at -237, -79, 79 and 237,
 * with 10 between them. Their new mark starts hidden.
 */
export default dialog(
  'prefab_leichong',
  {
    view: 'LeiChong',
    size: [700, 980],
    title: '传奇号码',
    tone: 'night',
    header: ['t-shirt', 'crown', 'glowing-star'],
    slogan: '披上传奇号码',
    note: '每轮充值达标，得一件号码球衣',
  },
  caption('heading', '本轮号码', { at: [0, 240] }),
  node(
    'showNode',
    { at: [0, 138] },
    [1, 2, 3, 4].map(n =>
      listRow(
        `item${n}`,
        { at: [(n - 2.5) * 158, 0], size: [148, 152], tone: 'night' },
        slot('icon', [124, 124]),
        sprite('new', 'ui/mark/new', { at: [44, 62], hidden: true }),
      ),
    ),
  ),
  caption('heading2', '达标奖励', { at: [0, 26] }),
  rewardRow('content', 3, { at: [0, -62] }),
  sprite('sprite_plate', 'ui/panel/deep', { at: [0, -168], size: [460, 56] }),
  richText('txtPay', '', { at: [0, -168], size: [430, 36], align: 'center', color: '#ffffff' }),
  button('btnGet', '领取', { at: [0, -256], size: [260, 84], tone: 'yellow' }),
  label('label_hint', '这些地方的充值都算数，用点券付款不算', { at: [0, -334], style: 'hint' }),
  button('btnRcd1', '每日礼包', { at: [-130, -398], size: [220, 70], tone: 'pink' }),
  button('btnRcd2', '点球大战', { at: [130, -398], size: [220, 70], tone: 'blue' }),
);
