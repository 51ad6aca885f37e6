import { upTo } from '../../../src/names/upTo';
import {
  button,
  dialog,
  edge,
  fill,
  helpButton,
  iconButton,
  itemCard,
  label,
  leftLabel,
  listRow,
  node,
  panel,
  pressable,
  rewardRow,
  rulesWindow,
  SCREEN,
  scrollArea,
  slot,
  sprite,
  table,
  touchArea,
} from '../../kit';
import { darkPlate, lightText, plusButton, tag } from '../../kit/competitions/competition';

const CARD: [number, number] = [326, 290];
const ROW: [number, number] = [206, 540];

const card = (n: number) =>
  node(
    `btnCard${n}`,
    {
      at: [n % 2 ? 180 : 520, -150 - 302 * Math.floor((n - 1) / 2)],
      size: CARD,
      hidden: true,
      components: pressable,
    },
    slot('bg', CARD),
    label('txt_name', '', { at: [0, 108], style: 'title', fontSize: 36 }),
    darkPlate('foot', { at: [0, -102], size: [300, 66] }),
    label('txt_days', '', { at: [0, -87], size: [280, 28], style: 'gold', fontSize: 22 }),
    label('txt_intro', '', { at: [0, -117], size: [280, 28], style: 'light', fontSize: 21 }),
    darkPlate('mask', { size: CARD, opacity: 190 }, label('txt', '今日未开放', { style: 'button' })),
  );

const timesLine = (name: string, at: [number, number]) =>
  darkPlate(
    name,
    { at, size: [320, 56] },
    lightText('rich_times', { at: [-20, 0], fontSize: 27 }),
    plusButton([140, 0]),
  );

const line = (name: string, y: number) =>
  node(name, { at: [-306, y] }, leftLabel('txt', '', { size: [380, 36], style: 'light', fontSize: 27 }));

const barred = (name: string, text: string, y: number) =>
  node(
    name,
    { at: [0, y] },
    label('caption', text, { at: [0, 22], style: 'gold', fontSize: 28 }),
    label('txt', '', { at: [0, -22], size: [480, 36], style: 'light' }),
  );

const window = dialog(
  'prefab_weekDetail',
  { size: [710, 1000], title: '', tone: 'blue' },
  slot('bg', [660, 250], { at: [0, 320] }),
  node(
    'top',
    {},
    line('mission', 404),
    line('skill', 362),
    node('intro', { at: [0, 362] }, helpButton([0, 0], 'btn_tip')),
    node(
      'first',
      { at: [-306, 262] },
      leftLabel('txt', '首通奖励', { style: 'gold', fontSize: 27 }),
      rewardRow('rewards', 2, { at: [124, 0], anchor: [0, 0.5], side: 92 }),
    ),
    timesLine('buyTimes', [0, -432]),
  ),
  table('tbview', { at: [0, -104], size: [650, 560], cell: ROW, gap: [10, 0], horizontal: true }),
);

const detail = {
  ...window,
  active: false as const,
  children: [
    ...window.children!,
    touchArea(
      'introWindow',
      { size: SCREEN, pin: fill, hidden: true },
      sprite(
        'grid',
        'ui/panel/night',
        { at: [0, 190], size: [560, 260] },
        barred('skillContent', '禁用的球员技能', 54),
        barred('numberContent', '禁用的号码技能', -54),
      ),
    ),
  ],
};

const screen = panel(
  'prefab_challengeEnter',
  { view: 'Challenge', title: '周挑战', tone: 'blue', back: 'btnBack' },
  darkPlate(
    'info',
    { at: [0, 514], size: [700, 52], pin: { top: 126 } },
    lightText('rich_info', { at: [-176, 0], fontSize: 22 }),
    lightText('rich_info2', { at: [166, 0], fontSize: 22 }),
  ),
  edge(
    'botBg',
    'bottom',
    { size: [750, 170] },
    iconButton('btnPass', 'ui/icon/ticket', '通行证', { at: [-280, 0] }),
    timesLine('times', [0, 0]),
    helpButton([290, 0], 'btn_tip'),
  ),
  node(
    'content',
    { size: SCREEN, pin: fill },
    node(
      'prefab_week',
      { size: SCREEN, pin: fill },
      scrollArea('scroll', { at: [0, 0], size: [700, 910] }, upTo(6).map(card)),
      node('detail', { size: SCREEN, pin: fill }, detail),
    ),
  ),
);

const rewardGrid = (name: string, count: number, y: number) =>
  node(
    name,
    { at: [0, y] },
    upTo(count).map(n => itemCard(`${n}`, { at: [n % 2 ? -44 : 44, -84 * Math.floor((n - 1) / 2)], scale: 0.66 })),
  );

export const prefabs = {
  prefab_challengeEnter: screen,
  prefab_lineNode: listRow(
    'prefab_lineNode',
    { size: ROW },
    label('label_difficulty', '', { at: [0, 236], style: 'strong' }),
    slot('sprite_country', [76, 76], { at: [0, 174] }),
    tag('label_firstpass', '已通关', 'green', { at: [52, 148], size: [86, 30] }),
    label('label_base', '基础奖励', { at: [0, 116], style: 'hint' }),
    rewardGrid('baseRewards', 2, 60),
    label('label_prob', '概率掉落', { at: [0, 0], style: 'hint' }),
    rewardGrid('probRewards', 4, -56),
    button('btn_fight', '', { at: [0, -222], size: [170, 68], tone: 'yellow', textName: 'label_btn' }),
  ),
  prefab_rules: rulesWindow(
    'prefab_rules',
    {},
    '每项挑战只在每周固定的几天开放。',
    '战胜一个难度，并且球队达到相应等级后，可以挑战下一个难度。',
    '已经通关的难度可以直接扫荡。挑战和扫荡各消耗1次挑战次数，次数每天0点重置。',
    '有些挑战会禁用部分球员技能和号码技能，请留意阵容。',
  ),
};
