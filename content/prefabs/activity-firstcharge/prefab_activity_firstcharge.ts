/*
 * Describes the first purchase dialog: artwork at the top, three days of rewards, a price button
 * and four tabs for successive purchases.
 */
import { dialog, label, moneyButton, node, slot, sprite, tabRow } from '../../kit';
import { closingUp, dayCell } from '../../kit/activities/activity';

/**
 * Builds the path of a picture in this activity's own bundle; art('role') gives
 * activity-firstcharge:sprite_firstcharge_role.
 */
const art = (name: string) => `activity-firstcharge:sprite_firstcharge_${name}`;

/**
 * The day cells stand at x -208, 0 and 208, 12 apart. Their name is set after the spread so that
 * they are called 1, 2 and 3 whatever the builder chose. The first day alone gets a role slot; the
 * others pass false there.
 */
export default dialog(
  'prefab_activity_firstcharge',
  { view: 'FirstCharge', size: [700, 920], tone: 'red' },
  sprite('sprite_bg1', art('bg1'), { at: [0, 216], size: [652, 440] }),
  sprite('sprite_role', art('role'), { at: [170, 222], size: [270, 412] }),
  sprite('sprite_title1', art('title'), { at: [-134, 320], size: [378, 90] }),
  sprite('sprite_title2', art('title2'), { at: [-134, 236], size: [336, 80] }),
  label('label_hint', '购买后连续三天领取奖励', { at: [-134, 166], style: 'light' }),
  sprite('sprite_name', art('bg_name'), { at: [170, 44], size: [290, 76] }),
  label('label_name', '', { at: [170, 50], size: [170, 40], style: 'button', fontSize: 29 }),
  sprite('sprite_bg2', art('bg2'), { at: [0, -150], size: [652, 264] }),
  node(
    'rewards',
    { at: [0, -150] },
    [1, 2, 3].map(day => ({
      ...dayCell(
        day,
        { at: [(day - 2) * 208, 0], size: [196, 224], tone: 'red' },
        day === 1 && slot('role', [96, 96], { at: [0, -28] }),
      ),
      name: `${day}`,
    })),
  ),
  moneyButton('btn_buy', { at: [0, -356], size: [320, 100] }),
  tabRow(
    'tags',
    ['首充', '二充', '三充', '四充'].map((text, i) => [`btn_${i + 1}`, text]),
    { at: [0, -502], tab: [160, 72], components: [closingUp] },
  ),
);
