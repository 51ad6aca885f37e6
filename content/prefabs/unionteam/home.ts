import {
  board,
  button,
  edge,
  editBox,
  iconButton,
  label,
  leftLabel,
  listRow,
  node,
  panel,
  pictureButton,
  redDot,
  richText,
  row,
  slot,
  sprite,
  TASK_ROW,
  TOP_BAR,
  table,
  tabRow,
  taskRow,
  touchArea,
  use,
  withChildren,
} from '../../kit';
import {
  clubDialog,
  cover,
  joinRules,
  PERSON_ROW,
  personMenu,
  personRow,
  power,
  sheetTable,
  tag,
} from '../../kit/society/club';

const SLOT: [number, number] = [216, 216];
const CARD = 280;
const FOOT = 232;
const NOTICE: [[number, number], [number, number]] = [
  [0, -84],
  [670, 64],
];

const figure = (name: string, title: string, x: number) => [
  leftLabel(`${name}Title`, title, { at: [x, -12], fontSize: 23 }),
  leftLabel(name, '', { at: [x + 70, -12], size: [70, 30], fontSize: 24 }),
];

const card = sprite(
  'card',
  'ui/window/blue',
  { size: [726, CARD], pin: { top: TOP_BAR + 8 } },
  slot('flag', [130, 130], { at: [-270, 40] }),
  leftLabel('name', '', { at: [-186, 88], size: [290, 44], style: 'strong', fontSize: 34 }),
  label('lv', '', { at: [-270, -16], size: [120, 34], style: 'gold', fontSize: 28 }),
  power([-186, 38], 140),
  leftLabel('active', '', { at: [-4, 38], size: [160, 30], fontSize: 24 }),
  figure('id', '编号：', -186),
  figure('rank', '排名：', -4),
  iconButton('btnEdit', 'ui/icon/gear', '设置', { at: [196, 50], scale: 0.9, hidden: true }),
  iconButton('btnRank', 'ui/icon/trophy', '排行', { at: [292, 50], scale: 0.9 }),
  editBox('notice', { at: NOTICE[0], size: NOTICE[1], placeholder: '还没有公告', maxLength: 30, fontSize: 22 }),
  node('noticeMask', { at: NOTICE[0], size: NOTICE[1], components: [use('InputBlocker')] }),
  cover('moderation', ...NOTICE),
);

const small = (name: string, text: string, tone: 'blue' | 'red' = 'blue', hidden = true) =>
  button(name, text, { size: [130, 60], tone, hidden }, redDot([56, 24]));

const home = panel(
  'prefab_club',
  { view: 'UnionClubView', title: '俱乐部', tone: 'blue' },
  card,
  board(
    'board',
    { top: TOP_BAR + CARD + 14, bottom: FOOT },
    label('title', '', { size: [400, 40], style: 'strong', fontSize: 28, pin: { top: 20 } }),
    table('table', { size: [690, 600], pin: { top: 66, bottom: 22 }, cell: SLOT, perLine: 3, gap: [10, 10] }),
  ),
  edge(
    'botBg',
    'bottom',
    { size: [750, FOOT] },
    sprite('ground', 'ui/panel/dark', { at: [0, 2], size: [726, 216] }),
    row(
      'content1',
      { at: [0, 42], size: [640, 120], gap: 64 },
      iconButton('btnTask', 'ui/icon/clipboard', '任务'),
      iconButton('btnMember', 'ui/icon/handshake', '球员租借'),
      iconButton('btnHot', 'ui/icon/fire', '人气赛'),
      iconButton('btnShop', 'ui/icon/shopping-cart', '商店'),
    ),
    row(
      'content2',
      { at: [0, -62], size: [690, 60], gap: 8 },
      small('btnAgree', '申请'),
      small('btnShare', '分享'),
      small('btnNote', '日志', 'blue', false),
      small('btnQrCode', '群聊'),
      small('btnQuit', '退出', 'red', false),
    ),
  ),
  personMenu(
    ['btnTransfer', '转让队长', 'orange'],
    ['btnAppoint', '任命副队', 'orange'],
    ['btnDemote', '撤销副队', 'orange'],
    ['btnKick', '请出', 'red'],
    ['btnImpeach', '弹劾', 'red'],
  ),
);

const member = node(
  'prefab_club_member',
  { size: SLOT },
  sprite('empty', 'ui/panel/inset', { size: SLOT }),
  pictureButton('btnAdd', 'ui/round/green/plus', { size: [76, 80] }),
  touchArea(
    'content',
    { size: SLOT },
    listRow('ground', { size: SLOT }),
    node('head', { at: [-6, 28], scale: 0.88 }),
    label('name', '', { at: [0, -44], size: [192, 34], style: 'strong', fontSize: 25 }),
    label('point', '', { at: [0, -78], size: [190, 28], style: 'hint' }),
    label('lv', '', { at: [71, 44], size: [58, 28], style: 'light', fontSize: 22 }),
    tag('cap', '队长', 'red', { at: [-66, 88], size: [76, 34] }),
    tag('vice', '副队', 'orange', { at: [-66, 88], size: [76, 34] }),
    sprite('online', 'ui/round/green', { at: [84, 86], size: [22, 23] }),
    label('offline', '', { at: [62, 92], size: [84, 24], style: 'hint', fontSize: 18 }),
  ),
  node('pos', { at: [110, -20] }),
);

const LOG_LINE: [number, number] = [600, 60];
const candidates = (empty: string, bottom: number) =>
  sheetTable(340, bottom, { cell: PERSON_ROW, empty: [empty, 'handshake'] });

export const prefabs = {
  'view/prefab_club': home,
  'view/prefab_club_member': member,
  'view/prefab_editClub': clubDialog(
    'prefab_editClub',
    { size: [690, 640], title: '俱乐部设置' },
    slot('flag', [130, 130], { at: [0, 186] }),
    joinRules(60),
    button('btnSave', '保存', { at: [0, -226] }),
  ),
  'view/prefab_agree': clubDialog(
    'prefab_agree',
    { title: '入会申请', view: 'UnionClubAgree' },
    sheetTable(424, -356, { cell: PERSON_ROW, empty: ['暂时没有申请', 'handshake'] }),
    button('btnRefuse', '全部拒绝', { at: [0, -414], size: [240, 76], tone: 'red' }),
  ),
  'node/prefab_agreeNode': personRow(
    'prefab_agreeNode',
    button('btnRefuse', '拒绝', { at: [120, 0], size: [112, 64], tone: 'red' }),
    button('btnAccept', '同意', { at: [240, 0], size: [112, 64] }),
  ),
  'view/prefab_note': clubDialog(
    'prefab_note',
    { title: '俱乐部日志', view: 'UnionClubNote' },
    sheetTable(424, -460, { cell: LOG_LINE, gap: [0, 0], empty: ['还没有发生什么事', 'scroll'] }),
  ),
  'node/prefab_noteNode': node(
    'prefab_noteNode',
    { size: LOG_LINE },
    tag('day', '', 'blue', { at: [-170, 0], size: [250, 42] }),
    richText('text', '', { size: [580, 28], align: 'left', fontSize: 23, lineHeight: 28 }),
  ),
  'view/prefab_union_qrCode': clubDialog(
    'prefab_union_qrCode',
    { size: [600, 740], title: '俱乐部群聊', view: 'UnionQrCodeView' },
    sprite('sheet', 'ui/panel/inset', { at: [0, 70], size: [440, 440] }),
    node(
      'none',
      {},
      sprite('picture', 'ui/empty/speech-balloon', { at: [0, 80], size: [260, 220] }),
      label('txt', '队长还没有上传群二维码', { at: [0, -190] }),
      button('btnUpload', '上传', { at: [0, -280] }),
    ),
    node(
      'present',
      { hidden: true },
      slot('code', [400, 400], { at: [0, 70], hidden: true }),
      label('txt', '扫码加入俱乐部群聊', { at: [0, -190] }),
      button('btnRenew', '更换', { at: [0, -280] }),
    ),
  ),
  'view/prefab_invite': clubDialog(
    'prefab_invite',
    { title: '邀请成员', view: 'UnionTeamInvite' },
    tabRow(
      'tabs',
      [
        ['friends', '好友', 'handshake'],
        ['recommended', '推荐', 'thumbs-up'],
      ],
      { at: [0, 390], tab: [220, 70] },
    ),
    node('friends', {}, candidates('没有可以邀请的好友', -460)),
    node(
      'recommended',
      {},
      candidates('暂时没有合适的经理', -356),
      button('btnRefresh', '换一批', { at: [0, -414], size: [240, 76], tone: 'blue' }),
    ),
  ),
  'node/prefab_inviteNode': personRow(
    'prefab_inviteNode',
    label('online', '在线', { at: [70, -20], style: 'good', fontSize: 22 }),
    button('btnInvite', '', { at: [220, 0], size: [150, 66] }),
  ),
  'view/prefab_task': clubDialog(
    'prefab_task',
    { size: [700, 980], title: '俱乐部任务', view: 'UnionTeamTask' },
    tabRow(
      'tabs',
      [
        ['club', '全队任务', 'shield'],
        ['personal', '个人任务', 'clipboard'],
      ],
      { at: [0, 390], tab: [240, 70] },
    ),
    table('table', { at: [0, -34], size: [650, 750], cell: TASK_ROW, gap: [0, 10] }),
    label('note', '任务每天刷新，活跃度能让俱乐部升级', { at: [0, -440], style: 'hint' }),
  ),
  'node/prefab_taskNode': taskRow(
    'prefab_taskNode',
    {},
    leftLabel('label_active', '', { at: [-100, -22], size: [126, 32], style: 'good', fontSize: 24 }),
    button('btn_goto', '前往', { at: [76, -22], size: [96, 60], tone: 'blue', text: { fontSize: 26 }, hidden: true }),
  ),
  'view/prefab_clubDetail': withMenu(
    clubDialog(
      'prefab_clubDetail',
      { title: '俱乐部详情', view: 'UnionClubDetail' },
      listRow(
        'card',
        { at: [0, 340], size: [640, 170], tone: 'blue' },
        slot('flag', [124, 124], { at: [-236, 2] }),
        leftLabel('name', '', { at: [-152, 50], size: [300, 42], style: 'strong' }),
        label('rank', '', { at: [236, 50], size: [130, 36], style: 'gold' }),
        leftLabel('lv', '', { at: [-152, 2], size: [200, 30], fontSize: 24 }),
        leftLabel('id', '', { at: [76, 2], size: [220, 30], fontSize: 24 }),
        power([-152, -42]),
        leftLabel('active', '', { at: [76, -42], size: [220, 30], fontSize: 24 }),
      ),
      sheetTable(244, -460, { cell: PERSON_ROW }),
    ),
  ),
  'node/prefab_lineDetail': personRow(
    'prefab_lineDetail',
    label('lv', '', { at: [110, 0], size: [90, 32] }),
    label('position', '', { at: [236, 0], size: [120, 38], style: 'light', fontSize: 28 }),
  ),
};

function withMenu(view: ReturnType<typeof clubDialog>) {
  return withChildren(view, personMenu());
}
