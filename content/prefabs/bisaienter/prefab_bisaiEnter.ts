import {
  fill,
  headerPicture,
  label,
  leftLabel,
  NAV_BAR,
  node,
  panel,
  pressable,
  redDot,
  sprite,
  TOP_BAR,
  touchArea,
} from '../../kit';
import { darkPlate, lightText } from '../../kit/competitions/competition';
import type { ToneName } from '../../paint/palette';

type Entry = [node: string, emblem: string, name: string, line: string, tone: ToneName, ...things: string[]];

const BANNER: [number, number] = [710, 188];

const PAGES: Entry[][] = [
  [
    ['btnMatch', 'liansai', '联赛', '八队十四轮，一路升级', 'green', 'stadium', 'soccer-ball'],
    ['btnArena', 'arena', '竞技场', '击败对手，取而代之', 'red', 'sports-medal', 'boxing-glove'],
    ['btnChallenge', 'challenge', '周挑战', '迎战各国劲旅，赢取装备', 'blue', 'running-shoe', 'world-map'],
    ['btnRank', 'rank', '排位赛', '从青铜踢到绿茵之王', 'purple', 'gem-stone', 'star'],
    ['btnHot', 'hot', '人气赛', '转战四大洲，点燃看台', 'orange', 'megaphone', 'party-popper'],
  ],
  [
    ['btnTeam', 'team', '组队赛', '一人前场，一人后场', 'blue', 'people-hugging', 'soccer-ball'],
    ['btn_kfmatch', 'kfmatch', '跨服联赛', '为俱乐部的荣誉而战', 'green', 'triangular-flag', 'shield'],
    ['btn_supercup', 'supercup', '跨服杯赛', '一场定胜负', 'orange', 'trophy', 'confetti-ball'],
    ['btn_worldcup', 'worldcup', '世界大赛', '站上最大的舞台', 'red', 'fireworks', 'airplane'],
    ['btn_pipei', 'pipei', '巅峰天梯', '实时对战，赢取宝箱', 'purple', 'mountain', 'wrapped-gift'],
  ],
];

const entry = ([name, emblem, title, line, tone, ...header]: Entry, index: number) =>
  headerPicture(
    name,
    { tone, header, at: [0, 410 - 198 * index], size: BANNER, components: pressable },
    sprite('icon', `bisaienter:enter/sprite_icon_${emblem}`, { at: [-272, 2], size: [130, 130] }),
    leftLabel('label_name', title, { at: [-196, 38], style: 'title', fontSize: 46 }),
    leftLabel('label_line', line, { at: [-194, -12], style: 'light', fontSize: 24 }),
    darkPlate('info', { at: [-47, -58], size: [314, 38], hidden: true }, lightText('rich_info', { fontSize: 20 })),
    darkPlate(
      'lock',
      { size: BANNER, hidden: true },
      sprite('icon', 'ui/mark/lock', { at: [190, 26], size: [68, 68] }),
      label('txt_intro', '', { at: [190, -40], size: [290, 36], style: 'light' }),
    ),
    redDot([338, 78]),
  );

export default panel(
  'prefab_bisaiEnter',
  { view: 'BisaiEnter', title: '比赛', back: false, background: 'stadium' },
  node(
    'pages',
    {},
    PAGES.map((entries, page) => node(`page${page + 1}`, { at: [750 * page, 30] }, entries.map(entry))),
  ),
  node(
    'pageTag',
    { size: [750, 1094], pin: { ...fill, top: TOP_BAR, bottom: NAV_BAR } },
    PAGES.map((_, page) =>
      touchArea(
        `page${page + 1}`,
        { at: [72 * page - 36, -478], size: [72, 56] },
        sprite('sprite_tag', 'bisaienter:enter/sprite_spot_dark', { size: [28, 28] }),
      ),
    ),
  ),
);
