import { label, node, script, sprite, use } from '../../kit';
import joystick from '../main/city/prefab_city_joystick';

const hint = (i: number, text: string) =>
  sprite(
    `hint${i}`,
    'ui/panel/card',
    { at: [(i - 1) * 230, 330], size: [210, 76] },
    label('txt', text, { size: [180, 50], style: 'strong' }),
  );

/** The small widgets at work: numbers that roll, a bubble over what is touched, a stick that steers the ball. */
export default node(
  'widgets',
  { size: [750, 1334], components: [script('WidgetShow')] },
  node('flash', { at: [-220, 520] }),
  label('number', '0', { at: [80, 520], style: 'gold', fontSize: 72 }),
  hint(0, '体力'),
  hint(1, '进攻'),
  hint(2, '扑救'),
  label('byKey', '', {
    at: [0, 230],
    style: 'light',
    components: [use('LabelLanguageCompt', { languageKey: 'text01610' })],
  }),
  sprite('ball', 'ui/icon/soccer-ball', { at: [0, 60], size: [110, 110] }),
  joystick,
);
