/*
 * Builds the mail page, the row for one letter and the window that shows a letter opened. The page
 * lists rows of MAIL size above two buttons that act on the whole box. Row and window both hold
 * parts that share one place, such as a reward list and a plain text, and the view has to choose
 * between them for each letter.
 */
import {
  button,
  caption,
  ITEM_CARD,
  itemCard,
  label,
  leftLabel,
  listRow,
  node,
  richText,
  row,
  scrollArea,
  sprite,
  table,
  use,
} from '../../kit';
import { FOOT_Y, page, popup, sheet } from '../../kit/society/social';

/**
 * Row size and table cell size at once, and also the size of the dark mask that covers a row.
 */
const MAIL: [number, number] = [592, 146];
/**
 * The x where a row's text begins: 116 - 296 = -180. The icon is centred 56 to the left of it, at
 * -236.
 */
const LEFT = 116 - MAIL[0] / 2;
/**
 * The visible part of a letter, kept smaller than its 540 by 370 paper. The text takes its width
 * from here, so lines wrap inside the scroll area.
 */
const BODY: [number, number] = [482, 330];
/**
 * Made once for the file, as a single page uses it. The lower edge stays 50 above the line of the
 * buttons.
 */
const { place, ground } = sheet(500, FOOT_Y + 50);

/**
 * In a row, label_plain and rewards start at the same point. Five cards are scaled as one row: 648
 * * 0.63 is about 408, so they end near x 228, inside the edge at 296. In the window, btn_confirm
 * and btn_del also share one place. The letter's text is anchored at its top left, so a long one
 * grows downwards.
 */
export const prefabs = {
  prefab_socialize_mail: page(
    'prefab_socialize_mail',
    ground,
    table('table_view', { ...place, cell: MAIL, gap: [0, 8], empty: ['邮箱是空的', 'open-mailbox-with-lowered-flag'] }),
    button('btn_del', '删除已读', { at: [-150, FOOT_Y], size: [230, 76], tone: 'red' }),
    button('btn_add', '一键领取', { at: [150, FOOT_Y], size: [230, 76], tone: 'yellow' }),
  ),
  prefab_socialize_mail_node: node(
    'prefab_socialize_mail_node',
    { size: MAIL },
    listRow('sprite_bg', { size: MAIL, components: [use('Button', { press: 'none' })] }),
    sprite('icon', 'ui/icon/love-letter', { at: [LEFT - 56, 2], size: [80, 80] }),
    leftLabel('label_name', '', { at: [LEFT, 44], size: [330, 38], style: 'strong', fontSize: 27 }),
    label('label_time', '', { at: [220, 44], size: [120, 30], style: 'hint' }),
    leftLabel('label_plain', '点击阅读', { at: [LEFT, -20], style: 'hint' }),
    row(
      'rewards',
      { at: [LEFT, -20], anchor: [0, 0.5], size: [648, ITEM_CARD], scale: 0.63 },
      [1, 2, 3, 4, 5].map(k => itemCard(`${k}`)),
    ),
    sprite('sprite_mask', 'ui/panel/dark', { size: MAIL, opacity: 80, hidden: true }),
  ),
  prefab_socialize_mail_detail: popup(
    'prefab_socialize_mail_detail',
    { size: [620, 880], title: '邮件', tone: 'orange' },
    label('label_name', '', { at: [0, 346], size: [500, 44], style: 'strong' }),
    sprite('sprite_paper', 'ui/panel/card', { at: [0, 126], size: [540, 370] }),
    scrollArea(
      'scroll_content',
      { at: [0, 126], size: BODY },
      richText('label_content', '', { anchor: [0, 1], size: [BODY[0], 44], align: 'left', lineHeight: 44 }),
    ),
    caption('caption', '附件', { at: [0, -96], size: [540, 36] }),
    sprite('sprite_items', 'ui/panel/inset', { at: [0, -202], size: [548, 152] }),
    table('ItemList', {
      at: [0, -202],
      size: [524, 140],
      horizontal: true,
      cell: [ITEM_CARD, ITEM_CARD],
      gap: [8, 0],
      margin: { left: 2 },
    }),
    label('label_plain', '这封邮件没有附件', { at: [0, -202], style: 'hint', fontSize: 25 }),
    button('btn_confirm', '领取', { at: [0, -350], tone: 'yellow' }),
    button('btn_del', '删除', { at: [0, -350], tone: 'red' }),
  ),
};
