import { label, node, sprite } from '../../../kit';

/** A bubble that says what an attribute means. Its lower edge stands at the place that it explains. */
export default node(
  'prefab_introDetail',
  {},
  sprite('bg', 'ui/panel/dark', { size: [220, 60], anchor: [0.5, 0] }),
  label('txt', '', { anchor: [0.5, 0], style: 'light', fontSize: 22, lineHeight: 32, outlineWidth: 0 }),
);
