/*
 * Builds the settings window, with a hidden dialog for gift codes above it and an empty node for
 * the server list. The window's parts are stacked by Layout components that resize their hosts, so
 * most parts give a size but no position. Three switches come first, then the subscriptions, the
 * account buttons and the document links.
 */
import {
  button,
  closeButton,
  editBox,
  fill,
  label,
  leftLabel,
  listRow,
  mask,
  node,
  SCREEN,
  script,
  scrollArea,
  sprite,
  touchArea,
  use,
  windowFrame,
} from '../../kit';
import { documentLink } from '../../kit/dialogs/agreement';

/**
 * The shared width of all the parts. Two buttons of 280 with a gap of 20 fill it exactly, which
 * gives the grid two columns.
 */
const WIDTH = 580;

/** The window is as high as what the host has in it. */
const stacked = (flow: 'column' | 'grid', settings: object) => [use('Layout', { flow, resize: true, ...settings })];

/**
 * Each word exists twice at the same spot, light and dark, so that the view can swap them as the
 * switch moves.
 */
const word = (name: string, text: string, x: number, style: 'light' | 'hint') =>
  label(name, text, { at: [x, 2], style, fontSize: 26 });

/**
 * The switch is drawn as on: its green knob stands at 41, over the word for on, and -41 would be
 * the matching place over off. Child names are the same in every row, so one piece of code can
 * handle all of them.
 */
const setting = (name: string, icon: string, text: string) =>
  listRow(
    name,
    { size: [WIDTH, 92] },
    sprite('icon', `ui/icon/${icon}`, { at: [-236, 2], size: [56, 56] }),
    leftLabel('txt', text, { at: [-192, 0], style: 'strong' }),
    touchArea(
      'trigger',
      { at: [186, 0], size: [172, 62] },
      sprite('track', 'ui/panel/inset', { size: [172, 58] }),
      sprite('sprite_choose_bg', 'ui/btn/green', { at: [41, 0], size: [88, 58] }),
      word('label_open_light', '开', 41, 'light'),
      word('label_open_dark', '开', 41, 'hint'),
      word('label_close_light', '关', -41, 'light'),
      word('label_close_dark', '关', -41, 'hint'),
    ),
  );

/**
 * The x is WIDTH / 2 because the scrolled content is measured from its left edge, and the column
 * sets only the height. The green track lies over the grey one and starts hidden.
 */
const subscription = (i: number) =>
  node(
    `item${i}`,
    { at: [WIDTH / 2, 0], size: [WIDTH, 56] },
    leftLabel('label', '', { at: [-266, 0], size: [420, 36] }),
    touchArea(
      'trigger',
      { at: [226, 0], size: [90, 52] },
      sprite('track', 'ui/tag/gray', { size: [78, 38] }),
      sprite('on', 'ui/tag/green', { size: [78, 38], hidden: true }),
      sprite('sprite_choose_bg', 'ui/round/cream', { size: [44, 46] }),
    ),
  );

/**
 * Takes no position, since the grid places the buttons in the order they are listed.
 */
const action = (name: string, text: string, tone: 'blue' | 'yellow' | 'green' | 'red') =>
  button(name, text, { size: [280, 80], tone });

/**
 * The heights given to the stacked parts are only a start. baseSet already fits, with 3 * 92 + 2 *
 * 10 = 296, but bottom begins at 0 and grows to hold its links. Seven subscriptions of 56 need
 * 392, more than the 250 of the scroll area, so they scroll. The gift node comes after the window
 * and brings its own mask, so it covers the settings while it is open.
 */
export default node(
  'prefab_setting',
  { size: SCREEN, pin: fill, components: [script('SettingDialog')] },
  mask(),
  sprite(
    'bg',
    'ui/window/blue',
    { size: [660, 760], components: [use('InputBlocker'), ...stacked('column', { spacingY: 20, paddingBottom: 26 })] },
    node(
      'topInfo',
      { size: [660, 46] },
      sprite('sprite_title', 'ui/ribbon/blue', { at: [0, 19], size: [460, 92] }),
      label('label_title', '设置', { at: [0, 27], style: 'title', fontSize: 38 }),
      touchArea('btn_gm', { at: [-290, 4], size: [80, 70] }),
      closeButton([312, 5]),
    ),
    node(
      'baseSet',
      { size: [WIDTH, 296], components: stacked('column', { spacingY: 10 }) },
      setting('music', 'musical-notes', '音乐'),
      setting('audioeffect', 'speaker-high-volume', '音效'),
      setting('frame', 'high-voltage', '高帧率'),
    ),
    sprite(
      'subscribe',
      'ui/panel/inset',
      { size: [WIDTH, 270], hidden: true },
      scrollArea(
        'scrollView',
        { size: [WIDTH, 250], contentComponents: stacked('column', {}) },
        [1, 2, 3, 4, 5, 6, 7].map(subscription),
      ),
    ),
    node(
      'btnGroup',
      { size: [WIDTH, 260], components: stacked('grid', { spacingX: 20, spacingY: 12 }) },
      action('btn_changeServer', '切换服务器', 'green'),
      action('btn_changeId', '切换账号', 'green'),
      action('btn_userAgreement', '用户协议', 'blue'),
      action('btn_userPrivate', '隐私政策', 'blue'),
      action('btn_gift', '兑换码', 'yellow'),
      action('btn_douyinIMService', '联系客服', 'blue'),
      action('btn_deleteId', '注销账号', 'red'),
    ),
    node(
      'bottom',
      { size: [WIDTH, 0], components: stacked('grid', {}) },
      documentLink('btn_listUserInfo', '个人信息收集清单', { size: [WIDTH / 2, 44] }),
      documentLink('btn_list3rdInfo', '第三方信息共享清单', { size: [WIDTH / 2, 44] }),
    ),
  ),
  node(
    'gift',
    { size: SCREEN, pin: fill, hidden: true },
    mask(),
    windowFrame(
      'bg',
      { size: [600, 400], title: '兑换码', tone: 'yellow' },
      label('label_hint', '输入兑换码，领取专属好礼', { at: [0, 106], style: 'hint', fontSize: 25 }),
      editBox('EditBox', { at: [0, 26], size: [460, 76], placeholder: '请输入兑换码', maxLength: 32 }),
      button('btn_ok', '兑换', { at: [0, -108] }),
    ),
  ),
  node('serverList', { size: SCREEN, pin: fill }),
);
