import { button, dialog, itemCard, label, moneyButton, node, slot, sprite, table, tabRow, use } from '../../kit';
import { closingUp, dayCell, STEP_ROW, stepRow } from '../../kit/activities/activity';
import { turningGlow } from '../../kit/dialogs/celebration';

/** One thing in a light, with its amount. */
const showcase = (y: number) => [
  turningGlow([0, y], 480),
  itemCard('item', { at: [0, y], scale: 1.7 }),
  label('lb_num', '', { at: [0, y - 156], style: 'gold', fontSize: 56 }),
];

const BUTTON = { at: [0, -410], size: [320, 92] } satisfies { at: [number, number]; size: [number, number] };

export const prefabs = {
  prefab_channelserver: dialog(
    'prefab_channelserver',
    { view: 'ChannelServer', size: [700, 1040], title: '', tone: 'orange' },
    slot('sprite_txt', [652, 186], { at: [0, 378] }),
    slot('sprite_name', [315, 75], { at: [0, 524] }),
    tabRow(
      'btnGroup',
      [
        ['btnDaily', '每日'],
        ['btnFrist', '首充'],
        ['btnLimit', '限时'],
        ['btnBigGift', '连购'],
      ],
      { at: [0, 240], tab: [154, 66], components: [closingUp] },
    ),
    node('node_daily', {}, showcase(-20), button('btn_get', '领取', { ...BUTTON, tone: 'yellow' })),
    node(
      'node_first',
      { hidden: true },
      node(
        'node_days',
        {},
        [1, 2, 3].map(day => dayCell(day, { at: [0, 286 - day * 180], size: [640, 172], cards: 2 })),
      ),
      moneyButton('btn_buy', BUTTON),
    ),
    node(
      'node_limit',
      { hidden: true },
      showcase(0),
      sprite('clock', 'ui/icon/alarm-clock', { at: [-140, -280], size: [64, 64] }),
      label('lb_time', '', { at: [20, -280], size: [240, 50], style: 'bad', fontSize: 42 }),
      moneyButton('btn_buy', BUTTON),
    ),
    node(
      'node_bigGift',
      { hidden: true },
      table('tbview', { at: [0, -146], size: [650, 684], cell: STEP_ROW, gap: [0, 8] }),
    ),
  ),
  prefab_lineNode: stepRow(
    'prefab_lineNode',
    'purple',
    sprite('waiting', 'ui/panel/dark', { size: STEP_ROW, hidden: true, components: [use('InputBlocker')] }),
  ),
};
