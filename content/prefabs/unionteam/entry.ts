import {
  board,
  button,
  type Child,
  editBox,
  fill,
  label,
  leftLabel,
  listRow,
  mask,
  type NodeOptions,
  node,
  PANEL_HEADER,
  panel,
  redDot,
  richText,
  SCREEN,
  script,
  slot,
  sprite,
  table,
  touchArea,
} from '../../kit';
import {
  choice,
  clubDialog,
  cover,
  formLabel,
  joinRules,
  power,
  sheetTable,
  tag,
  tappable,
} from '../../kit/society/club';

const CLUB_ROW: [number, number] = [620, 140];
const TILE: [number, number] = [112, 112];

const clubRow = (name: string, options: NodeOptions, ...children: Child[]) =>
  listRow(
    name,
    { size: CLUB_ROW, ...options },
    tappable('flag', 100, [-242, 2]),
    leftLabel('name', '', { at: [-178, 40], size: [300, 38], style: 'strong', fontSize: 27 }),
    power([-178, 0], 120),
    leftLabel('members', '', { at: [-14, 0], size: [140, 30], fontSize: 23 }),
    ...children,
  );

const smallPrint = (name: string) =>
  richText(name, '', { at: [-178, -38], anchor: [0, 0.5], size: [330, 28], align: 'left', fontSize: 21 });

const offer = (name: string, options: NodeOptions = {}) =>
  clubRow(
    name,
    options,
    smallPrint('condition'),
    tag('needsApproval', '需审核', 'orange', { at: [222, 44] }),
    button('btnJoin', '', { at: [222, -14], size: [144, 66] }),
  );

export const prefabs = {
  'view/prefab_enter': node('prefab_enter', { size: SCREEN, pin: fill, components: [script('UnionTeamView')] }, mask()),
  'view/prefab_teamList': panel(
    'prefab_teamList',
    {
      title: '俱乐部',
      tone: 'blue',
      header: ['shield', 'handshake', 'soccer-ball'],
      slogan: '找到你的队友',
      note: '租借球员，一起征战联赛',
    },
    board(
      'board',
      { top: PANEL_HEADER },
      editBox('editSearch', { at: [-170, 0], size: [320, 64], placeholder: '名称或编号', pin: { top: 28 } }),
      button('btnSearch', '搜索', { at: [62, 0], size: [128, 66], tone: 'blue', pin: { top: 28 } }),
      choice('btnMeet', '只看未满', { at: [240, 0], pin: { top: 32 } }),
      table('table', {
        size: [660, 740],
        pin: { top: 108, bottom: 126 },
        cell: CLUB_ROW,
        gap: [0, 8],
        empty: ['还没有俱乐部', 'shield'],
      }),
      offer('result', { hidden: true, pin: { top: 108 } }),
      button(
        'btnInvite',
        '收到的邀请',
        { at: [-226, 0], size: [214, 78], tone: 'blue', pin: { bottom: 32 } },
        redDot([96, 30]),
      ),
      button('btnCreate', '创建', { size: [214, 78], tone: 'yellow', pin: { bottom: 32 } }),
      button('btnQuick', '快速加入', { at: [226, 0], size: [214, 78], pin: { bottom: 32 } }),
    ),
  ),
  'node/prefab_applyNode': offer('prefab_applyNode'),
  'view/prefab_createTeam': clubDialog(
    'prefab_createTeam',
    { title: '创建俱乐部' },
    sheetTable(424, 110, { cell: TILE, perLine: 5, gap: [10, 8] }),
    formLabel('noticeLabel', '公告', 50),
    editBox('editNotice', { at: [50, 50], size: [504, 68], placeholder: '写给成员的话', maxLength: 30 }),
    cover('noticeCover', [50, 50], [504, 68]),
    joinRules(-34),
    sprite(
      'vip',
      'ui/icon/crown',
      { at: [-170, -290], size: [64, 64] },
      label('txt', '', { at: [22, -16], style: 'gold' }),
    ),
    leftLabel('vipTip', '', { at: [-120, -292], size: [380, 36] }),
    button('btnCreate', '创建', { at: [0, -396], tone: 'yellow' }),
  ),
  'node/prefab_teamNode': touchArea(
    'prefab_teamNode',
    { size: TILE },
    slot('flag', [96, 96]),
    sprite(
      'selected',
      'ui/select',
      { size: TILE, hidden: true },
      sprite('tick', 'ui/round/green/check', { at: [-34, 34], size: [40, 42] }),
    ),
    label('num', '', { at: [38, -36], style: 'light', fontSize: 22 }),
  ),
  'view/prefab_inviteSelf': clubDialog(
    'prefab_inviteSelf',
    { title: '收到的邀请' },
    sheetTable(424, -460, { cell: CLUB_ROW, empty: ['暂时没有邀请', 'love-letter'] }),
  ),
  'node/prefab_inviteLineNode': clubRow(
    'prefab_inviteLineNode',
    {},
    smallPrint('inviter'),
    button('btnAgree', '同意', { at: [230, 32], size: [128, 58] }),
    button('btnRefuse', '拒绝', { at: [230, -30], size: [128, 58], tone: 'red' }),
  ),
};
