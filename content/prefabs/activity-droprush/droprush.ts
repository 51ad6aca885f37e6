/*
 * Describes a recruiting event with two tabs, round tasks and gift packs, plus a dialog that lists
 * the rewards of the rounds. Both tab pages exist in one window and the gift page starts hidden,
 * so switching tabs means swapping their visibility.
 */
import {
  button,
  dialog,
  label,
  leftLabel,
  listRow,
  node,
  PACK_ROW,
  ROW_WIDTH,
  rewardRow,
  richText,
  sprite,
  TASK_ROW,
  tabRow,
} from '../../kit';
import { BELOW_BAR, EVENT_TOP, eventWindow, listBetween } from '../../kit/activities/event';

/**
 * Upper edge of the content under the tabs. The tabs are centred at EVENT_TOP - 36 and 66 high, so
 * they end at EVENT_TOP - 69, 9 above this line.
 */
const TOP = EVENT_TOP - 78;
/**
 * Shared by the round list, its row prefab and the dark cover, which has to hide the whole row.
 */
const ROUND_ROW: [number, number] = [ROW_WIDTH, 136];

/**
 * Both pages call their list tableview, so find it through task or gift. The task list fits
 * between its neighbours with 8 to spare: the round panel ends at TOP - 140, and the bottom strip
 * begins at -422, below the list's end at -414.
 */
export const prefabs = {
  prefab_activity_droprush: eventWindow(
    'prefab_activity_droprush',
    {
      view: 'Droprush',
      at: BELOW_BAR,
      title: '招募冲刺',
      tone: 'orange',
      header: ['scroll', 'rocket', 'glowing-star'],
      slogan: '一轮更比一轮强',
      note: '完成整轮任务，再得一份大奖',
    },
    tabRow(
      'tags',
      [
        ['tag1', '招募冲刺', 'rocket'],
        ['tag2', '冲刺礼包', 'wrapped-gift'],
      ],
      { at: [0, EVENT_TOP - 36], tab: [260, 66] },
    ),
    node(
      'task',
      {},
      listRow('bg', { at: [0, TOP - 70], size: [ROW_WIDTH, 140], tone: 'yellow' }),
      leftLabel('label_round', '', { at: [-300, TOP - 36], size: [180, 36], style: 'strong', fontSize: 27 }),
      richText('rich_num', '', { at: [-78, TOP - 36], color: '#ffffff', align: 'center' }),
      button('btn_round', '轮次奖励', { at: [-214, TOP - 96], size: [172, 58], tone: 'blue' }),
      rewardRow('rewards', 3, { at: [306, TOP - 70], anchor: [1, 0.5], side: 102 }),
      listBetween('tableview', [TOP - 148, -414], TASK_ROW),
      sprite(
        'dialog',
        'ui/panel/inset',
        { at: [0, -464], size: [ROW_WIDTH, 84] },
        richText('rich_dialog', '', { at: [-84, 0], size: [440, 40], fontSize: 24, align: 'left' }),
        button('btn_goto', '去招募', { at: [228, 0], size: [160, 66] }),
      ),
    ),
    node('gift', { hidden: true }, listBetween('tableview', [TOP], PACK_ROW)),
  ),
  prefab_activity_droprush_round: dialog(
    'prefab_activity_droprush_round',
    { view: 'DroprushRounds', title: '轮次奖励', tone: 'orange', size: [700, 880] },
    listBetween('tableview', [378, -350], ROUND_ROW),
    label('txt', '点击奖励查看详情', { at: [0, -386], style: 'hint' }),
  ),
  prefab_activity_droprush_round_node: listRow(
    'prefab_activity_droprush_round_node',
    { size: ROUND_ROW, tone: 'orange' },
    label('label_round', '', { at: [-220, 0], style: 'gold', fontSize: 40 }),
    rewardRow('rewards', 3, { at: [-100, 0], anchor: [0, 0.5], side: 106 }),
    sprite('sprite_mask', 'ui/panel/dark', { size: ROUND_ROW, opacity: 90, hidden: true }),
  ),
};
