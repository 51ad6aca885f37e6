/*
 * Builds the prefabs of the friend, stranger and friend request screens, along with their table
 * rows and a window that confirms a deletion. Two builders hold the shared parts: people makes a
 * list page with a chat page hidden behind it, and personRow makes the row that the tables show.
 * Both measure from PERSON, so the cell size that a table reserves and the size of the row put
 * into it stay equal. Rows start with empty names and messages.
 */
import {
  backButton,
  button,
  type Child,
  caption,
  editBox,
  label,
  leftLabel,
  listRow,
  node,
  redDot,
  sprite,
  table,
  use,
} from '../../kit';
import { FOOT_Y, headFrame, inputArea, page, popup, sheet } from '../../kit/society/social';

/**
 * Both the size of a row and the cell size of the tables in this file. If only one of them
 * changed, rows would overlap or leave gaps.
 */
const PERSON: [number, number] = [592, 112];
/**
 * The x of a row's left edge, -296, since a row is measured from its centre. LEFT + 114 is
 * therefore -182, where the name and the last message begin.
 */
const LEFT = -PERSON[0] / 2;

/**
 * The children come after the background, head and name, so a caller's buttons lie on top of the
 * row and can be pressed there. A caller may pass a whole list as one child, as lastMessage does.
 * The background's Button has its press effect turned off.
 */
const personRow = (name: string, ...children: Child[]) =>
  node(
    name,
    { size: PERSON },
    listRow('sprite_bg', { size: PERSON, components: [use('Button', { press: 'none' })] }),
    headFrame({ at: [LEFT + 58, 1] }),
    leftLabel('label_name', '', { at: [LEFT + 114, 22], size: [210, 38], style: 'strong', fontSize: 27 }),
    ...children,
  );

/** The longest that can be typed stands there whole, in small letters on several lines. */
const lastMessage = (width: number) => [
  leftLabel('label_info', '', { at: [LEFT + 114, -25], size: [width, 56], style: 'hint' }),
  redDot([LEFT + 98, 40], 'sprite_tip'),
];
/**
 * Stands at y 22, level with the person's name. In the friend row it shares its place with
 * label_status, x 100 against 108, so only one of the two can be read at a time.
 */
const age = (name: string, x: number) => label(name, '', { at: [x, 22], size: [120, 30], style: 'hint' });

/**
 * The two values in empty are the text and the picture shown when the table has no rows. The
 * buttons belong to the list node and not to the page, so they vanish with the list when the chat
 * takes its place.
 */
function people(name: string, bottom: number, empty: [string, string], ...buttons: Child[]) {
  // The sheet gives two things that belong together: the ground to draw, and the place where a
  // table fits on it. Friends pass FOOT_Y + 50 because their 76 high buttons reach FOOT_Y + 38,
  // which leaves a gap of 12.
  const { place, ground } = sheet(500, bottom);
  // Only msg starts hidden, so the page opens on the list. The ground is listed before the table
  // in order to lie under the rows.
  return page(
    name,
    node(
      'list',
      {},
      ground,
      table('table_view', { ...place, cell: PERSON, gap: [0, 8], type: 'TableView2', empty }),
      buttons,
    ),
    node(
      'msg',
      { hidden: true },
      inputArea(420),
      backButton([-264, 466]),
      label('label_name', '', { at: [0, 466], size: [400, 46], style: 'strong' }),
    ),
  );
}

/**
 * Each key repeats the name given to its root node, so the two must be changed together. The
 * widths of the messages follow from what stands to their right: 340 from x -182 ends at 158,
 * short of the delete button's left edge at 168, while a stranger's row has no button and can use
 * 460. That delete button starts hidden. In a request row, refuse ends at 158 and accept begins at
 * 166.
 */
export const prefabs = {
  prefab_socialize_friend: people(
    'prefab_socialize_friend',
    FOOT_Y + 50,
    ['还没有好友，去添加一位吧', 'handshake'],
    button('btn_del', '删除好友', { at: [-150, FOOT_Y], size: [230, 76], tone: 'red', textName: 'label_send' }),
    button('btn_add', '添加好友', { at: [150, FOOT_Y], size: [230, 76] }, redDot([104, 30], 'sprite_tip')),
  ),
  prefab_socialize_friend_node: personRow(
    'prefab_socialize_friend_node',
    lastMessage(340),
    sprite('sprite_status', 'ui/round/green', { at: [66, 22], size: [22, 23] }),
    label('label_status', '在线', { at: [108, 22], style: 'good', fontSize: 22 }),
    age('label_logintime', 100),
    button('btn_del', '删除', { at: [226, 0], size: [116, 64], tone: 'red', hidden: true }),
  ),
  prefab_socialize_unfriend: people('prefab_socialize_unfriend', -494, ['还没有陌生人来找你', 'speech-balloon']),
  prefab_socialize_unfriend_node: personRow('prefab_socialize_unfriend_node', lastMessage(460), age('label_time', 220)),
  prefab_socialize_friend_add: popup(
    'prefab_socialize_friend_add',
    { size: [680, 920], title: '添加好友' },
    editBox('edit_box', { at: [-84, 356], size: [440, 72], placeholder: '输入玩家名称' }),
    button('btn_search', '搜索', { at: [228, 356], size: [156, 76], tone: 'blue' }),
    caption('caption', '好友申请', { at: [0, 282] }),
    sprite('sprite_sheet', 'ui/panel/inset', { at: [0, -36], size: [620, 580] }),
    table('table_view', {
      at: [0, -36],
      size: [612, 560],
      cell: PERSON,
      gap: [0, 8],
      type: 'TableView2',
      empty: ['暂时没有申请', 'handshake'],
    }),
    button('btn_refuse', '全部拒绝', { at: [0, -384], size: [240, 76], tone: 'red' }),
  ),
  prefab_socialize_friend_add_node: personRow(
    'prefab_socialize_friend_add_node',
    sprite('icon', 'ui/icon/fire', { at: [LEFT + 128, -20], size: [30, 30] }),
    leftLabel('label_power', '', { at: [LEFT + 150, -20], size: [170, 30], fontSize: 23 }),
    button('btn_refuse', '拒绝', { at: [100, 0], size: [116, 64], tone: 'red' }),
    button('btn_accept', '同意', { at: [224, 0], size: [116, 64] }),
  ),
  prefab_socialize_confirm_window: popup(
    'prefab_socialize_confirm_window',
    { size: [560, 460], title: '删除好友', tone: 'red' },
    headFrame({ at: [0, 96], scale: 1.3 }),
    label('label_name', '', { at: [0, 10], size: [420, 42], style: 'strong' }),
    label('label_tip', '确定要删除这位好友吗？', { at: [0, -50] }),
    button('btn_confirm', '确定', { at: [0, -146] }),
  ),
};
