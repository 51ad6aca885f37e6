import { fill, leftLabel, node, SCREEN, script, sprite, touchArea } from '../../../kit';

const line = (name: string, y: number) =>
  node(
    name,
    { at: [-173.3, y], hidden: true },
    sprite('icon', 'ui/star/light', { at: [-96, 4], size: [26, 26] }),
    leftLabel('label_tip', '', { at: [-78, 4], size: [370, 34], style: 'light', fontSize: 22 }),
  );

/** A bubble below the currencies, which stays at the top of every screen. A tap anywhere closes it. */
export default node(
  'prefab_res_tip',
  { size: SCREEN, pin: { top: 0 }, components: [script('TopResTip')] },
  sprite('sprite_bg', 'ui/panel/note', { at: [113.9, 498.3], size: [439.5, 122.2], hidden: true }),
  node('content', { at: [191.3, 474.4] }, line('tip1', 39.7), line('tip2', 0.8)),
  touchArea('sprite_btn', { size: SCREEN, pin: { ...fill, bottom: -SCREEN[1] } }),
);
