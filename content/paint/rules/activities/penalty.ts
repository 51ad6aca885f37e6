import { color } from '../../palette';
import { penaltyGround } from '../../penaltyGround';
import type { RuleSet } from '../../rules';
import { path, svg } from '../../svg';
import { named } from './activityBanners';

const aim = () => svg(52, 52, path('M4 18H24V6L48 26L24 46V34H4Z', { fill: color.white, line: color.ink }));

export const rules: RuleSet = {
  'activity-battle': [
    [/^dianqiu\/ground$/, penaltyGround],
    [/^dianqiu\/aim$/, aim],
  ],
  'activity-dianqiu': named(
    'sprite_',
    {
      exptequan_card: ['经验特权卡', '升级快人一步', 'blue', 'rocket', 'glowing-star'],
      tequan_card: ['射手特权卡', '脚下更有准头', 'orange', 'crown', 'soccer-ball'],
    },
    [520, 220],
  ),
};
