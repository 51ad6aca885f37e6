import { button, label, leftLabel, mask, node, overlay, script, slot, sprite } from '../../kit';
import { banner, confetti, moving, sparkles, tapToGoOn, turningGlow } from '../../kit/dialogs/celebration';
import { attrIcon, COACH_ATTRS } from '../../kit/squad/coach';

const fact = (name: string, x: number, tone: string) =>
  sprite(
    name,
    `ui/tag/${tone}`,
    { at: [x, -190], size: [170, 48] },
    label('label_country', '', { size: [150, 38], style: 'light' }),
  );

export default overlay(
  'prefab_drop_coach',
  { components: [script('DropCoach')] },
  mask('sprite_mask', 228),
  turningGlow([0, 190], 700),
  sparkles([0, 200], 280),
  slot('sprite_coach', [360, 540], { at: [0, 180], components: moving('pop') }),
  banner('新教练加盟', 520),
  slot('sprite_tag', [106, 64], { at: [-200, -120] }),
  label('label_name', '', { at: [0, -120], size: [280, 64], style: 'title', fontSize: 48 }),
  fact('country', -94, 'blue'),
  fact('style', 94, 'orange'),
  sprite(
    'attrGroup',
    'ui/panel/night',
    { at: [0, -364], size: [620, 250] },
    COACH_ATTRS.map(([key, name], i) =>
      node(
        key,
        { at: [i % 2 ? 160 : -130, 82 - Math.floor(i / 2) * 54] },
        attrIcon(key, [-116, 0]),
        leftLabel('txt', `全队${name}`, { at: [-88, 0], style: 'light' }),
        leftLabel('num', '', { at: [36, 0], size: [90, 36], style: 'gold' }),
      ),
    ),
  ),
  confetti([0, 320]),
  tapToGoOn(-560),
  button('btn_skip', '跳过', { at: [286, 614], size: [130, 60], tone: 'gray', pin: { top: 24 } }),
);
