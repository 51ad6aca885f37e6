/*
 * Describes a season pass window and its level row, both from the shared pass builders; the window
 * adds a strip for the top-level prize that carries an input blocker and one item cell.
 */
import { itemCell, label, listRow, use } from '../../kit';
import { passRow, passWindow } from '../../kit/activities/activity';

export const prefabs = {
  prefab_empressOrder: passWindow(
    'prefab_empressOrder',
    {
      view: 'Empress',
      title: '女王战令',
      tone: 'purple',
      header: ['crown', 'scroll', 'rose'],
      slogan: '盛装登场',
      note: '比赛和任务都能提升等级',
      hasMid: true,
    },
    listRow(
      'sprite_blame',
      { at: [0, -384], size: [650, 108], tone: 'yellow', components: [use('InputBlocker')] },
      label('txt', '满级大奖', { at: [-160, 0], style: 'gold', fontSize: 40 }),
      itemCell('midCard', { at: [44, 0], scale: 0.78 }),
    ),
  ),
  prefab_lineNode: passRow('purple', true),
};
