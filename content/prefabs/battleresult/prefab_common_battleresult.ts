import { mask, node, overlay, richText, script, slot, sprite } from '../../kit';
import { tapToGoOn } from '../../kit/dialogs/celebration';
import { emblem, HALVES, line } from '../../kit/tournament';

export default overlay(
  'prefab_common_battleresult',
  { components: [script('BattleCommonResult')] },
  mask('sprite_mask', 228),
  slot('sprite_result', [600, 325], { at: [0, 330] }),
  sprite('plate', 'ui/panel/note', { at: [0, -20], size: [710, 360] }),
  node(
    'kfmatch',
    {},
    ['host', 'guest'].map((side, i) => {
      const x = i ? 236 : -236;
      return [
        emblem(`${side}_badge`, [x, 50], 140),
        line(`label_${side}_name`, '', [x, -58], 220, 28, { style: 'gold' }),
        line(`label_${side}_server`, '', [x, -98], 220, 22),
        line(`label_${side}_giveup`, '未能得分', [x, -146], 220, 24, { color: '#ffa58f', hidden: true }),
      ];
    }),
  ),
  HALVES.map(([half, sign]) =>
    richText(`rich_score_${half}`, '', {
      at: [sign * 70, 20],
      align: 'center',
      color: '#ffffff',
      fontSize: 90,
      lineHeight: 100,
    }),
  ),
  line('label_colon', ':', [0, 24], 40, 70),
  tapToGoOn(-300),
);
