import { fill, label, mask, node, richText, SCREEN, sprite } from '../../kit';

/** Presents a new player: `sprite_newrole` shows the frame of his quality and, above it, his portrait. */
export default node(
  'prefab_show_newrole',
  { size: SCREEN, pin: fill },
  mask('sprite_mask', 200),
  sprite('sprite_bg_light', 'ui/glow', { at: [0, 120], size: [900, 900] }),
  sprite(
    'sprite_newrole',
    'texture/newrole/sprite_newrole_quality4',
    { at: [0, 120], size: [420, 560] },
    sprite('sprite_role', null, { at: [0, 6], size: [340, 518] }),
  ),
  sprite('sprite_bg_intro', 'ui/ribbon/yellow', { at: [0, -220], size: [640, 110] }),
  richText('label_intro', '', { at: [0, -212], size: [430, 60], align: 'center', fontSize: 34, color: '#4a2c17' }),
  label('label_line', '', { at: [0, -310], size: [600, 80], style: 'light', fontSize: 28 }),
);
