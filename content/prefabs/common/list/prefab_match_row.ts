import { label, leftLabel, listRow, RANK_ROW, sprite, touchArea } from '../../../kit';
import { tag } from '../../../kit/competitions/competition';

export default listRow(
  'prefab_match_row',
  { size: RANK_ROW },
  sprite('sprite_arrow_up', 'ui/round/green/up', { at: [-288, 0], size: [30, 32] }),
  sprite('sprite_arrow_down', 'ui/round/red/down', { at: [-288, 0], size: [30, 32] }),
  label('label_sort', '', { at: [-248, 0], size: [54, 40], style: 'strong' }),
  touchArea('head', { at: [-172, 0], size: [86, 86] }),
  leftLabel('label_name', '', { at: [-116, 18], size: [230, 38], style: 'strong', fontSize: 27 }),
  leftLabel('label_detail', '', { at: [-116, -20], size: [270, 30], style: 'hint' }),
  sprite('score', 'ui/panel/inset', { at: [234, 0], size: [132, 60] }),
  label('label_point', '', { at: [234, 0], size: [116, 48], fontSize: 38 }),
  tag('defend', '防守', 'blue', { at: [-274, 42], size: [72, 30] }),
);
