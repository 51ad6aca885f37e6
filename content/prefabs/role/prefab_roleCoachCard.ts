import { label, masked, node, ROLE_CARD, redDot, slot, sprite, starGroup, use } from '../../kit';

const post = (name: string, picture: string) => sprite(name, `ui/word/${picture}`, { size: [104, 40], hidden: true });

export default node(
  'prefab_roleCoachCard',
  { size: ROLE_CARD, components: [use('Button')] },
  sprite('sprite_quality', 'role/bg/sprite_quality_3', { size: ROLE_CARD }),
  masked('roleMask', { at: [0, 18], size: [212, 270] }, slot('sprite_role', [230, 345], { at: [0, -46] })),
  sprite('sprite_nameBg', 'ui/panel/dark', { at: [0, -136], size: [212, 48] }),
  node('tagGroup', { at: [-56, 142] }, post('main', 'orange/主教练'), post('vice', 'blue/副教练')),
  slot('superStar', [64, 40], { at: [56, 140], hidden: true }),
  starGroup('starGroup', { at: [0, -94], star: 38 }),
  label('txt_num', '', { at: [102, -60], anchor: [1, 0.5], style: 'gold', fontSize: 26, align: 'right' }),
  label('txt_lv', '', { at: [66, 104], size: [78, 32], style: 'light', fontSize: 24 }),
  label('txt_name', '', { at: [0, -136], size: [200, 40], style: 'light', fontSize: 27 }),
  redDot([102, 158]),
);
