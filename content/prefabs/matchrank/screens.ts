/*
 * Builds the ranked match screen and, through `ladderLists`, the prefabs of its reward lists. The
 * main panel stacks a backdrop, the match page, the side pages, a shared header and the tabs, in
 * that order, so the header and tabs lie on top.
 */
import {
  button,
  fill,
  headerPicture,
  iconButton,
  label,
  leftLabel,
  node,
  panel,
  progressBar,
  SCREEN,
  screenBackground,
  TOP_BAR,
} from '../../kit';
import { darkPlate, lightText } from '../../kit/competitions/competition';
import { divisionIcon, ladderLists, ladderTabs, sidePages } from '../../kit/competitions/ladder';
import { turningGlow } from '../../kit/dialogs/celebration';

/**
 * Pinned 8 below the top bar and 210 high, the header ends at `TOP_BAR + 218`. The side pages are
 * given `TOP_BAR + 226`, so a taller header needs that number raised too.
 */
const common = headerPicture(
  'common',
  { tone: 'purple', header: ['none'], at: [0, 444], size: [726, 210], pin: { top: TOP_BAR + 8 } },
  node(
    'info',
    { at: [-286, 30] },
    node('head'),
    leftLabel('txtName', '', { at: [66, 38], size: [280, 38], style: 'button', fontSize: 30 }),
    leftLabel('txtPower', '', { at: [66, 2], style: 'light', fontSize: 23 }),
    leftLabel('txtRank', '', { at: [66, -34], style: 'gold' }),
  ),
  darkPlate(
    'time',
    { at: [-170, -66], size: [340, 42] },
    label('txt', '', { size: [320, 32], style: 'light', fontSize: 22 }),
  ),
  iconButton('btnPass', 'ui/icon/ticket', '通行证', { at: [170, -30] }),
  iconButton('btnReward', 'ui/icon/wrapped-gift', '奖励', { at: [292, -30] }),
);

/**
 * A division badge with its name below, built alike for the current and the new rank so that one
 * can take the other's place.
 */
const rank = (name: string, x: number) =>
  node(
    name,
    { at: [x, 30] },
    divisionIcon('icon', 320, [0, 30]),
    label('txt', '', { at: [0, -172], style: 'title', fontSize: 50 }),
  );

/**
 * The page starts hidden. `newRank` waits at -600, where its 320 wide badge ends at -440, outside
 * the screen.
 */
const match = node(
  'match',
  { hidden: true },
  turningGlow([0, 50], 560),
  lightText('rich_leftTime', { at: [0, 292], fontSize: 28 }),
  rank('rank', 0),
  rank('newRank', -600),
  progressBar('score', { at: [0, -222], size: [480, 44], tone: 'yellow', barName: 'progress', textName: 'txtRatio' }),
  darkPlate('tip', { at: [0, -310], size: [380, 46] }, label('txt', '', { style: 'light', fontSize: 24 })),
  button('btnFormat', '阵容', { at: [-190, -430], size: [220, 96], tone: 'blue' }),
  button('btnMatch', '开始比赛', { at: [130, -430], size: [340, 96], tone: 'yellow' }),
);

/**
 * `btnMatch` names both a tab and the start button, so look it up from its parent. The spread
 * comes last: a key it shared with an entry above would replace that entry.
 */
export const prefabs = {
  prefab_rankMain: panel(
    'prefab_rankMain',
    { view: 'MatchRankView', title: '排位赛', tone: 'purple', background: false },
    screenBackground('night', 'wall'),
    node('bg', { size: SCREEN, pin: fill }, match, sidePages('content', TOP_BAR + 226), common),
    ladderTabs('btnGroup', ['btnMatch', 'btnShop', 'btnRank', 'btnRecord']),
  ),
  ...ladderLists('prefab_rewardView', 'MatchRankReward', 'purple'),
};
