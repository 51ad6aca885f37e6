import { upTo } from '../../../src/names/upTo';
import {
  dialog,
  label,
  leftLabel,
  listRow,
  mask,
  node,
  overlay,
  PACK_ROW,
  pictureButton,
  RANK_ROW,
  ROW_WIDTH,
  rankRow,
  rewardRow,
  skeleton,
  slot,
  sprite,
  TASK_ROW,
  table,
  tabRow,
} from '../../kit';
import { closingUp, timePlate } from '../../kit/activities/activity';
import { EVENT_TOP, eventWindow, listBetween } from '../../kit/activities/event';
import { pointList, pointRow } from '../../kit/activities/points';
import { tapToGoOn } from '../../kit/dialogs/celebration';
import { attrIcon, COACH_ATTRS } from '../../kit/squad/coach';

const POINTS = 'ui/icon/handshake';
const TIER_ROW: [number, number] = [ROW_WIDTH, 132];

const roundLine = (n: number) =>
  node(
    `round${n}`,
    { at: [0, 168 - 44 * n] },
    label('label_round', '', { at: [-170, 0], style: 'strong', fontSize: 27 }),
    label('label_old', '', { at: [-10, 0], fontSize: 27 }),
    sprite('arrow', 'texture/res/sprite_right_arrow', { at: [76, 0], size: [32, 32] }),
    label('label_new', '', { at: [166, 0], style: 'good', fontSize: 29 }),
  );

const talk = overlay(
  'prefab_coach_talk',
  {},
  mask('mask', 232),
  node(
    'window',
    {},
    sprite('glow', 'ui/glow', { at: [0, 280], size: [680, 680] }),
    slot('sprite_role', [360, 360], { at: [0, 300] }),
    sprite('desk', 'ui/panel/wood', { at: [0, 40], size: [620, 170] }),
    skeleton('tanpan', 'spine/draw/handshake', { at: [-200, 50] }),
    sprite('contract', 'ui/icon/memo', { at: [210, 50], size: [110, 110] }),
    slot('sprite_dialog', [300, 110], { at: [190, 530] }),
    node(
      'fly',
      {},
      upTo(10).map(n =>
        label(`label_dialog${n}`, '', { at: [-9.5, -21.7], style: 'title', fontSize: 38, hidden: true }),
      ),
    ),
    sprite(
      'info',
      'ui/window/blue',
      { at: [0, -318], size: [700, 480] },
      node(
        'progress',
        {},
        label('label_normal_times', '', { at: [-150, 180], fontSize: 27 }),
        label('label_multi_times', '', { at: [150, 180], fontSize: 27, color: '#d8691a' }),
        [1, 2].map(roundLine),
      ),
      table('tableview', { at: [0, -82], size: [650, 256], cell: [120, 120], perLine: 5, gap: [6, 8] }),
      tapToGoOn(-280),
    ),
  ),
);

const podiumStep = ([place, x, height]: number[]) =>
  node(
    `node${place}`,
    { at: [x!, 0] },
    sprite('step', `ui/podium/${place}/${height}`, { anchor: [0.5, 0], size: [200, height!] }),
    slot('sprite_spr', [84, 84], { at: [0, height! + 34] }),
    label('label_name', '', { at: [0, height! + 92], size: [196, 32], style: 'strong', fontSize: 24 }),
    label('label_num', '', { at: [0, 24], size: [170, 30], style: 'light', fontSize: 23 }),
  );

export const prefabs = {
  prefab_coach_attr: dialog(
    'prefab_coach_attr',
    { size: [640, 460], title: '属性加成', tone: 'blue' },
    node(
      'attrs',
      {},
      COACH_ATTRS.map(([key, name], i) =>
        sprite(
          key,
          'ui/panel/inset',
          { at: [i % 2 ? 146 : -146, 116 - 86 * Math.floor(i / 2)], size: [276, 72] },
          attrIcon(key, [-98, 0]),
          leftLabel('txt', name, { at: [-66, 0] }),
          label('label_attr_num', '', { at: [78, 0], size: [90, 38], style: 'good', fontSize: 30 }),
        ),
      ),
    ),
  ),
  prefab_coach_talk: talk,
  prefab_coach_task: eventWindow(
    'prefab_coach_task',
    {
      title: '活动任务',
      tone: 'blue',
      header: ['clipboard', 'envelope'],
      slogan: '赢取邀请函',
      note: '完成任务，约名帅见面',
      isTimed: false,
    },
    tabRow(
      'tabs',
      [
        ['btn_daily', '每日任务'],
        ['btn_target', '目标任务'],
      ],
      { at: [0, EVENT_TOP - 36], tab: [220, 64], components: [closingUp] },
    ),
    listBetween('tableview', [EVENT_TOP - 80], TASK_ROW),
  ),
  prefab_coach_gift: eventWindow(
    'prefab_coach_gift',
    {
      title: '名帅礼包',
      tone: 'orange',
      header: ['wrapped-gift', 'envelope'],
      slogan: '带上诚意',
      note: '邀请函限时特惠',
      isTimed: false,
    },
    listBetween('tableview', [EVENT_TOP - 4], PACK_ROW),
  ),
  'tanpan/prefab_tanpancoachView': eventWindow(
    'prefab_tanpancoachView',
    { title: '谈判奖励', tone: 'green', header: ['none'], slogan: '精诚所至', note: '', timeCaption: '剩余时间' },
    slot('sprite_role', [176, 176], { at: [170, 412] }),
    pictureButton('btn_Detail', 'ui/round/blue/search', { at: [282, 358], size: [56, 59] }),
    pointList('tableview', EVENT_TOP, POINTS),
  ),
  'tanpan/prefab_lineNode': pointRow('green', POINTS),
  'leaderboard/prefab_coach_leaderboard': dialog(
    'prefab_coach_leaderboard',
    { size: [700, 1120], title: '', tone: 'yellow' },
    tabRow(
      'btngroup',
      [
        ['btn_leaderboard', '排行榜'],
        ['btn_reward', '排名奖励'],
      ],
      { at: [-136, 468], tab: [180, 64] },
    ),
    timePlate('cd', [194, 468], 256, '剩余时间'),
    node(
      'leaderboardview',
      {},
      node(
        'top',
        { at: [0, 166] },
        [
          [2, -204, 118],
          [3, 204, 100],
          [1, 0, 146],
        ].map(podiumStep),
      ),
      listBetween('tableview', [158, -376], RANK_ROW),
      rankRow('userinfo', { at: [0, -438], tone: 'yellow' }),
      label('label_downtip', '', { at: [0, -516], size: [620, 32], style: 'hint', fontSize: 24 }),
    ),
    node(
      'rewardview',
      { hidden: true },
      listBetween('tableview', [420, -490], TIER_ROW),
      label('hint', '奖励在活动结束后通过邮件发放', { at: [0, -516], style: 'hint', fontSize: 24 }),
    ),
  ),
  'leaderboard/prefab_rewardlineNode': listRow(
    'prefab_rewardlineNode',
    { size: TIER_ROW },
    leftLabel('label_mingci', '', { at: [-290, 22], size: [320, 42], style: 'strong' }),
    leftLabel('label_needtxt', '', { at: [-290, -24], size: [320, 32], style: 'hint', fontSize: 24 }),
    rewardRow('reward', 2, { at: [296, 0], anchor: [1, 0.5], side: 100 }),
  ),
};
