import { fill, label, mask, node, SCREEN, sprite, windowFrame } from '../../kit';

/** Says when a server opens. */
export default node(
  'prefab_remind',
  { size: SCREEN, pin: fill },
  mask('sprite_mask'),
  windowFrame(
    'window',
    { size: [600, 440], title: '敬请期待' },
    sprite('sprite_icon', 'ui/icon/alarm-clock', { at: [0, 62], size: [150, 150] }),
    label('label_intro', '这个服务器还没有开放', { at: [0, -60], style: 'strong' }),
    label('label_time', '', { at: [0, -120], size: [520, 44], fontSize: 28 }),
  ),
);
