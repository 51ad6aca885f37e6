/*
 * Builds the entry screen of the tournament: a ring of flags around a globe and a trophy, with
 * five stage sheets that lie in the same place below it. Every sheet starts hidden, so that place
 * stays bare until one of them is shown. Labels made without a text are empty slots for what
 * changes, while titles, hints and rules are fixed here. The rules dialog is no part of the panel
 * call; it is added to the finished panel at the end.
 */
import { button, type Child, dialog, iconButton, itemCard, label, node, panel, redDot, slot, sprite } from '../../kit';
import { confetti, turningGlow } from '../../kit/dialogs/celebration';
import { framedHead } from '../../kit/tournament';

/**
 * Each code names both the node and its texture, and its place in the list is its place in the
 * ring: one more code narrows the step between all flags.
 */
const FLAGS = 'br fr ar de es cn jp it nl pt ma mx'.split(' ');

/**
 * Node name, icon and caption from left to right: x is 160 * i - 240, which gives -240, -80, 80
 * and 240, so a fifth entry would need another start.
 */
const CORNERS = [
  ['btn_reward', 'wrapped-gift', '赛事奖励'],
  ['btn_result', 'bar-chart', '我的战绩'],
  ['btn_help', 'open-book', '赛事说明'],
  ['btn_memberlist', 'clipboard', '入围名单'],
];

const emblem = node(
  'emblem',
  { at: [0, 236] },
  turningGlow([0, 0], 620),
  FLAGS.map((code, i) => {
    // Twelve flags make steps of 30 degrees.
    const angle = (2 * Math.PI * i) / FLAGS.length;
    // Sine for x and cosine for y start the ring at the top and lead it clockwise: flag 0 is at
    // [0, 216], flag 1 at [118, 187], flag 3 at [236, 0]. The two radii make it slightly wider
    // than high.
    const at: [number, number] = [Math.round(236 * Math.sin(angle)), Math.round(216 * Math.cos(angle))];
    return sprite(`flag_${code}`, `texture/country/${code}`, { at, size: [80, 80] });
  }),
  sprite('globe', 'ui/bigIcon/globe-showing-americas', { at: [0, 62], size: [190, 190] }),
  sprite('trophy', 'ui/bigIcon/trophy', { at: [0, -40], size: [220, 220] }),
);

/** What a stage shows, on a sheet below the emblem. */
const stage = (name: string, title: string, ...children: Child[]) =>
  sprite(
    name,
    'ui/panel/window',
    { at: [0, -290], size: [680, 400], hidden: true },
    sprite('ribbon', 'ui/ribbon/red', { at: [0, 196], size: [440, 92] }),
    label('label_title', title, { at: [0, 204], style: 'title', fontSize: 38 }),
    ...children,
  );

const line = (name: string, y: number, text = '') => label(name, text, { at: [0, y], size: [600, 36] });
/**
 * The name is the same on each sheet that has a headline, so look it up below its own stage and
 * not from the root.
 */
const headline = (y: number, text = '') => label('label_stage', text, { at: [0, y], size: [600, 46], style: 'strong' });
/**
 * The dot sits 12 left of and 8 below the upper right corner of a 260 by 92 button. Two buttons at
 * x -150 and 150 leave 40 between them.
 */
const way = (name: string, text: string, x = 0, tone: 'yellow' | 'blue' = 'yellow') =>
  button(name, text, { at: [x, -110], size: [260, 92], tone }, redDot([118, 38]));

const champion = node(
  'champion',
  {},
  confetti([0, 260]),
  framedHead('head', 190, { at: [-190, -10] }),
  sprite('crown', 'ui/icon/crown', { at: [-270, 90], size: [80, 80], angle: 24 }),
  slot('sprite_country', [76, 76], { at: [10, 56] }),
  label('label_country', '', { at: [170, 56], size: [220, 50], style: 'gold', fontSize: 42 }),
  label('label_name', '', { at: [116, -24], size: [340, 46], style: 'strong', fontSize: 34 }),
  label('label_server', '', { at: [116, -76], size: [340, 34], style: 'hint', fontSize: 25 }),
);

const help = dialog(
  'tip',
  { size: [640, 760], title: '赛事说明', tone: 'red', close: false },
  label(
    'label_rules',
    [
      '报名分四轮，每轮开放十二个国家，报名截止前可以更换。',
      '同一国家的经理进行选拔赛，最终排名第一的代表该国出战；落选后还可以报名下一轮。',
      '四十八支球队分十二组双循环，各组前两名和八个成绩最好的第三名晋级淘汰赛。',
      '名次奖励在赛事结束时通过邮件发放。',
    ].join('\n'),
    { at: [0, 110], size: [540, 380], align: 'left', lineHeight: 42 },
  ),
  sprite('sprite_paper', 'ui/panel/inset', { at: [0, -170], size: [560, 130] }),
  label('label_caption', '参赛区服', { at: [0, -138], style: 'strong', fontSize: 27 }),
  label('label_servers', '', { at: [0, -190], size: [520, 64] }),
  button('sprite_btn', '知道了', { at: [0, -304], size: [220, 76] }),
);

/**
 * The panel is taken apart because its list of children has to be extended below.
 */
const { children = [], ...root } = panel(
  'prefab_worldcup_enter',
  { view: 'WorldCupEnter', title: '世界大赛', tone: 'red', background: 'night' },
  emblem,
  stage('closed', '敬请期待', headline(0, '新一届世界大赛即将开启')),
  stage(
    'sign',
    '报名阶段',
    headline(80),
    line('label_hint', 10, '选择一个国家，争取代表它出战'),
    way('btn_sign', '前往报名'),
  ),
  stage(
    'ruwei',
    '选拔阶段',
    headline(104),
    line('label_dates', 48),
    line('label_next', 0),
    way('btn_signlist', '报名名单', -150, 'blue'),
    way('btn_enter', '进入选拔', 150),
  ),
  stage('cup', '正赛阶段', headline(80), line('label_dates', 10), way('btn_cup', '进入赛场')),
  stage('end', '本届冠军', champion),
  node(
    'reward',
    { at: [296, 10], hidden: true },
    itemCard('card', { scale: 0.8 }),
    label('txt', '报名奖励', { at: [0, -66], style: 'light', fontSize: 23 }),
  ),
  CORNERS.map(([name, icon, text], i) =>
    iconButton(name, `ui/icon/${icon}`, text, { at: [160 * i - 240, -596], pin: { bottom: 16 } }),
  ),
);

/**
 * The rules dialog comes last among the children and starts inactive.
 */
export default { ...root, children: [...children, { ...help, active: false as const }] };
