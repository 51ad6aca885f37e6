import { edge, label, node, panel, sprite, use } from '../../kit';
import joystick from '../main/city/prefab_city_joystick';

const hint = (i: number, text: string) =>
  sprite(
    `hint${i}`,
    'ui/panel/card',
    { at: [(i - 1) * 230, -100], size: [210, 76] },
    label('txt', text, { size: [180, 50], style: 'strong' }),
  );

/** The small widgets at work: numbers that roll, a bubble over what is touched, a stick that steers the ball. */
export default panel(
  'widgets',
  { title: '训练场', back: false, view: 'WidgetShow' },
  edge(
    'board',
    'top',
    { size: [750, 400], pin: { top: 110 } },
    sprite('paper', 'ui/panel/dark', { at: [0, 80], size: [700, 200] }),
    node('flash', { at: [-220, 88] }),
    label('number', '0', { at: [90, 80], style: 'gold', fontSize: 72 }),
    hint(0, '体力'),
    hint(1, '进攻'),
    hint(2, '扑救'),
    label('byKey', '', {
      at: [0, -172],
      style: 'light',
      components: [use('LabelLanguageCompt', { languageKey: 'text01610' })],
    }),
  ),
  sprite('ball', 'ui/icon/soccer-ball', { at: [0, -60], size: [110, 110] }),
  joystick,
);
