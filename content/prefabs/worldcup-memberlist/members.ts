/*
 * Builds the red list of those who qualified, with round tabs and a round label above a table, and
 * the row that shows country, head, name and server. Table cell and row both take their size from
 * RANK_ROW, which keeps them fitting each other.
 */
import { dialog, label, leftLabel, listRow, RANK_ROW, slot, table, use } from '../../kit';
import { framedHead, roundTabs } from '../../kit/tournament';

/**
 * Each key repeats the name given to its builder, so a rename has to change both.
 */
export const prefabs = {
  prefab_worldcup_memberlist: dialog(
    'prefab_worldcup_memberlist',
    { view: 'WorldCupMemberList', size: [700, 1060], title: '入围名单', tone: 'red' },
    roundTabs('tabs', { at: [0, 436] }),
    label('label_round', '', { at: [0, 368], style: 'strong', fontSize: 28 }),
    table('table', {
      at: [0, -82],
      size: [650, 836],
      cell: RANK_ROW,
      gap: [0, 8],
      empty: ['本轮选拔还没有结束', 'globe-with-meridians'],
    }),
  ),
  prefab_worldcup_memberlist_role: listRow(
    'prefab_worldcup_memberlist_role',
    { size: RANK_ROW },
    slot('sprite_country', [76, 76], { at: [-262, 0] }),
    leftLabel('label_country', '', { at: [-210, 0], size: [170, 40], style: 'strong', fontSize: 29 }),
    framedHead('head', 86, { at: [20, 0], components: [use('Button', { press: 'none' })] }),
    leftLabel('label_name', '', { at: [78, 18], size: [224, 38], style: 'strong', fontSize: 27 }),
    leftLabel('label_server', '', { at: [78, -20], size: [224, 30], style: 'hint' }),
  ),
};
