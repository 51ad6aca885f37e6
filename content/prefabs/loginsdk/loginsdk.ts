/*
 * Lays out the title screen with most of its changing parts hidden at the start: the server bar,
 * the login button, the progress text and both agreement rows. The login button and the progress
 * text share one place, as do the two agreement rows, so just one of each pair should show at a
 * time. Empty full-screen nodes for server list, notice and reminder follow the visible parts, and
 * the agreement window comes after them so that it lies on top.
 */
import { button, edge, fill, label, mask, node, panel, pictureButton, pressable, SCREEN, sprite, use } from '../../kit';
import { agreementWindow, documentLink } from '../../kit/dialogs/agreement';
import { gameTitle } from '../../kit/dialogs/title';

/**
 * Fixes y at 0 so that links line up with the rest of their row, and leaves just x to the caller.
 * Both agreement rows use the names btn_user and btn_zhengce, so look a link up through its row.
 */
const lightLink = (name: string, text: string, x: number) =>
  documentLink(name, text, { at: [x, 0] }, { style: 'gold', color: '#ffe26b', fontSize: 24 });

/** The title screen: login, chosen server, notices and agreements. */
export default panel(
  'loginsdk',
  { view: 'LoginSdk', background: false },
  sprite('bg_cn', 'ui/bg/title', { size: [750, 1670] }),
  sprite('bg_br', 'ui/bg/titleOverseas', { size: [750, 1670], hidden: true }),
  gameTitle(),
  pictureButton('sprite_agelimit', 'loginsdk:sprite_agelimit', {
    at: [-312, 594],
    size: [82, 106],
    hidden: true,
    pin: { top: 14, left: 20 },
  }),
  pictureButton('btn_notice', 'loginsdk:btn_notice', { at: [306, 590], size: [92, 106], pin: { top: 14, right: 22 } }),
  sprite(
    'btn_server',
    'ui/panel/dark',
    { at: [0, -196], size: [440, 72], hidden: true, components: pressable },
    sprite('sprite_point', 'loginsdk:server/icon_point2', { at: [-180, 0], size: [34, 34] }),
    label('label_servername', '', { at: [-10, 0], size: [280, 44], style: 'light', fontSize: 29 }),
    label('label_change', '换区', { at: [176, 0], style: 'gold', fontSize: 26 }),
  ),
  button('btn_login', '开始游戏', {
    at: [0, -316],
    size: [340, 116],
    tone: 'yellow',
    text: { fontSize: 46 },
    hidden: true,
  }),
  label('label_logintips', '正在登录', {
    at: [30, -316],
    size: [260, 60],
    align: 'left',
    style: 'title',
    fontSize: 44,
    hidden: true,
    components: [use('LoginLabelAnimCompt')],
  }),
  node(
    'userAgreement',
    { at: [0, -430], size: [620, 50], hidden: true },
    pictureButton(
      'btn_choose',
      'ui/box',
      { at: [-258, 0], size: [44, 44] },
      sprite('sprite_choose', 'ui/tick', { size: [40, 40] }),
    ),
    label('txt', '我已阅读并同意', { at: [-130, 0], style: 'light', fontSize: 24 }),
    lightLink('btn_user', '《用户协议》', 40),
    lightLink('btn_zhengce', '《隐私政策》', 206),
  ),
  node(
    'userAgreementApp',
    { at: [0, -430], size: [400, 50], hidden: true },
    lightLink('btn_user', '《用户协议》', -100),
    lightLink('btn_zhengce', '《隐私政策》', 100),
  ),
  edge('bottom', 'bottom', { size: [750, 172] }, sprite('sprite_bg', 'ui/panel/dark', { size: [770, 190] })),
  label('label_tip', '', {
    at: [0, -582],
    size: [710, 150],
    style: 'light',
    fontSize: 16,
    lineHeight: 24,
    outlineWidth: 0,
    pin: { bottom: 12 },
  }),
  pictureButton('btn_beian', 'ui/white', { at: [330, -650], size: [60, 26], opacity: 0, pin: { bottom: 4 } }),
  ...['serverList', 'notice', 'remind'].map(name => node(name, { size: SCREEN, pin: fill })),
  node('userAgreementWindow', { size: SCREEN, pin: fill, hidden: true }, mask(), agreementWindow()),
);
