import { edge, label, panel, progressBar, sprite } from '../../kit';
import { avatarHead } from '../../kit/card';

const purse = (currency: string, x: number) =>
  sprite(
    `res_${currency}`,
    'ui/panel/dark',
    { at: [x, -74], size: [222, 50] },
    sprite('sprite_res', `texture/res/sprite_${currency}`, { at: [-92, 1], size: [56, 56] }),
    label('label_num', '', { at: [22, 1], size: [150, 40], style: 'light', fontSize: 27 }),
  );

/** The main scene: the town's street, and over it who plays. */
export default panel(
  'main',
  { view: 'Main', background: 'street' },
  edge(
    'top',
    'top',
    { size: [750, 210] },
    sprite('bg_player', 'ui/panel/dark', { at: [-142, 34], size: [420, 104] }),
    sprite('frame', 'ui/panel/row', { at: [-310, 34], size: [122, 122] }),
    avatarHead('head', 102, { at: [-310, 37] }),
    label('label_name', '', {
      at: [-236, 56],
      anchor: [0, 0.5],
      size: [286, 42],
      align: 'left',
      style: 'gold',
      fontSize: 31,
    }),
    label('label_lv', '', {
      at: [-236, 13],
      anchor: [0, 0.5],
      size: [80, 34],
      align: 'left',
      style: 'light',
      fontSize: 25,
    }),
    progressBar('exp', { at: [-54, 12], size: [206, 28], textName: false }),
    purse('gold', -252),
    purse('diam', -4),
    purse('energy', 244),
  ),
);
