import { below, node, sprite, use } from '../../../kit';

/** The touch area covers the lower part of the screen; the stick appears under the finger. */
export default node(
  'prefab_city_joystick',
  { at: [0, -267], size: [750, 800], components: [use('Joystick', { bg: below('bg'), touch: below('bg/touch') })] },
  sprite(
    'bg',
    'ui/stick/base',
    { size: [200, 200], hidden: true },
    sprite('touch', 'ui/stick/knob', { size: [96, 96] }),
  ),
);
