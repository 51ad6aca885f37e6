import {
  board,
  button,
  iconButton,
  itemCard,
  label,
  leftLabel,
  mask,
  node,
  overlay,
  PANEL_HEADER,
  PLAYER_CARD,
  panel,
  playerCard,
  pressable,
  richText,
  row,
  script,
  sprite,
  table,
  touchArea,
  windowFrame,
  withChildren,
} from '../../kit';
import {
  costSlot,
  materialWindow,
  resultNote,
  resultScreen,
  resultTitle,
  starStep,
  videoCard,
} from '../../kit/squad/growth';

const CELL: [number, number] = [212, 224];

const list = panel(
  'prefab_skillvideo',
  {
    view: 'SkillVideo',
    tone: 'purple',
    header: ['film-projector', 'film-frames'],
    slogan: '巨星绝技',
    note: '观看录像，让队员学会他们的招式',
    title: '',
    back: false,
  },
  board(
    'content',
    { top: PANEL_HEADER },
    table('videoList', {
      size: [680, 936],
      pin: { top: 24, bottom: 24 },
      cell: CELL,
      perLine: 3,
      gap: [10, 6],
      margin: { top: 6 },
    }),
  ),
);

const effect = (title: string, text: string, y: number) => [
  sprite('sprite_paper', 'ui/panel/inset', { at: [0, y], size: [600, 136] }),
  leftLabel(title, '', { at: [-280, y + 42], size: [300, 34], color: '#d8691a' }),
  richText(text, '', {
    at: [0, y + 20],
    anchor: [0.5, 1],
    size: [560, 70],
    align: 'left',
    fontSize: 25,
    lineHeight: 33,
  }),
];

const detail = windowFrame(
  'content',
  { size: [670, 1000], title: '技能录像', tone: 'purple' },
  node(
    'curInfo',
    {},
    videoCard({ at: [-190, 330], scale: 1.1 }),
    leftLabel('lb_name', '', { at: [-56, 366], size: [340, 54], style: 'strong', fontSize: 40 }),
    leftLabel('lb_state', '尚未激活', { at: [-56, 312], style: 'bad', hidden: true }),
    effect('lb_title1', 'rtxt_intro1', 146),
  ),
  node('nextInfo', {}, effect('lb_title2', 'rtxt_intro2', -2)),
  label('label_max', '这段录像已研究透彻', { at: [0, -130], style: 'gold', fontSize: 38, hidden: true }),
  node(
    'costInfo',
    { at: [0, -190] },
    label('lb_intro', '', { size: [580, 44], style: 'bad', fontSize: 30 }),
    row(
      'costGroup',
      { size: [440, 152], gap: 40, hidden: true },
      [1, 2, 3].map(k => costSlot(`cost${k}`)),
    ),
  ),
  button('btn_video', '激活', { at: [0, -404], size: [250, 90], tone: 'yellow', textName: 'intro' }),
  iconButton('btn_rebuild', 'ui/icon/counterclockwise-arrows-button', '重置', {
    at: [244, -400],
    scale: 0.85,
    hidden: true,
  }),
);

export const prefabs = {
  // Tutorials look for the way back directly below the root.
  prefab_skillvideo: withChildren(
    list,
    node(
      'btn_back',
      { size: [80, 84], pin: { top: 5, left: 15 }, components: pressable },
      sprite('icon', 'ui/round/yellow/back', { size: [80, 84] }),
      leftLabel('txt', '技能录像', { at: [56, 2], style: 'title' }),
    ),
  ),
  prefab_skillvideoItem: node(
    'prefab_skillvideoItem',
    { size: CELL },
    videoCard({ at: [0, 20], components: pressable }),
    label('label_name', '', { at: [0, -90], size: [200, 36], style: 'strong', fontSize: 26 }),
  ),
  prefab_skillvideoActiveView: overlay(
    'prefab_skillvideoActiveView',
    { components: [script('SkillVideoActiveView')] },
    mask('btn_mask'),
    detail,
  ),
  prefab_svCostSelectList: materialWindow('prefab_svCostSelectList', 'SkillVideoCostSelectList'),
  prefab_skillvideoCostItem: touchArea(
    'prefab_skillvideoCostItem',
    { size: PLAYER_CARD },
    playerCard('prefab_commonRoleCard'),
    sprite(
      'rewardItem',
      'ui/panel/card',
      { size: PLAYER_CARD, hidden: true },
      { ...itemCard('card', { at: [0, 44] }), components: [] },
      label('txt_name', '', { at: [0, -54], size: [176, 36], style: 'strong', fontSize: 26 }),
      label('txt_num', '', { at: [0, -92], size: [176, 30], style: 'hint' }),
      sprite('mask', 'ui/panel/dark', { size: PLAYER_CARD }),
      sprite('select', 'ui/round/green/check', { size: [88, 88] }),
    ),
  ),
  prefab_skillVideoUpResult: resultScreen(
    'prefab_skillVideoUpResult',
    {
      view: 'SkillVideoUpResultAnim',
      titles: [resultTitle('act', '激活成功', 'green'), resultTitle('star', '升星成功')],
      hero: [
        videoCard({ at: [0, 20], scale: 1.5 }),
        label('label_name', '', { at: [0, -156], style: 'gold', fontSize: 38 }),
      ],
    },
    starStep('starInfo', 'preStars', 'nextStars', { at: [0, 46], hidden: true }),
    resultNote('curInfo', '', 'rtxt_intro1', { at: [0, -104] }),
    resultNote('nextInfo', '升星后', 'rtxt_intro1', { at: [0, -294], hidden: true }),
  ),
};
