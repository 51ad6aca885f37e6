/*
 * Ties the penalty ground to its painter and gives `named` the words, tones and icons for two
 * privilege cards.
 */
import { penaltyGround } from '../penaltyGround';
import type { RuleSet } from '../rules';
import { named } from './activityBanners';

export const rules: RuleSet = {
  'activity-battle': [[/^dianqiu\/ground$/, penaltyGround]],
  'activity-dianqiu': named(
    'sprite_',
    {
      exptequan_card: ['经验特权卡', '升级快人一步', 'blue', 'rocket', 'glowing-star'],
      tequan_card: ['射手特权卡', '脚下更有准头', 'orange', 'crown', 'soccer-ball'],
    },
    [520, 220],
  ),
};
