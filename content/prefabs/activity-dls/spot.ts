/*
 * Describes the screens of a find-the-differences game: the level page, rules, the play screen,
 * the result overlay, the reward list and a preview of the prize. The play screen shows two
 * pictures, one above the other, with identical sets of hidden marks, and a strip of counters
 * above them. Positions, texts and visibility that depend on the level are left to the views named
 * in the trees.
 */
import { SPOT_PICTURE } from '../../../src/names/activities/spotLevels';
import { upTo } from '../../../src/names/upTo';
import {
  button,
  edge,
  headerPicture,
  iconButton,
  label,
  leftLabel,
  mask,
  node,
  overlay,
  row,
  rulesWindow,
  skeleton,
  slot,
  sprite,
  TASK_ROW,
  viewComponents,
  windowFrame,
} from '../../kit';
import { EVENT_TOP, eventWindow, listBetween, previewWindow } from '../../kit/activities/event';
import { MANAGER } from '../../kit/activities/outfitOffers';
import { summerScreen } from '../../kit/activities/summer';
import { darkPlate } from '../../kit/competitions/competition';
import { confetti, moving } from '../../kit/dialogs/celebration';

/**
 * The picture size comes from the game's own names, so the mark area laid over the pictures has
 * the same dimensions as the level data's constant.
 */
const { width, height } = SPOT_PICTURE;
/**
 * Upper limit of differences in a level. It sets both the number of rings on each picture and the
 * number of counters in the strip, so a level with more would run out of nodes.
 */
const MOST_DIFFERENCES = 9;

/**
 * A square mark without a position of its own, hidden until the view places and shows it. It pops
 * by default; the hint passes another movement instead.
 */
const mark = (name: string, picture: string, side: number, components = moving('pop')) =>
  sprite(name, picture, { size: [side, side], hidden: true, components });

/**
 * The pos node has its anchor in the lower left corner and is shifted by half the picture, so its
 * origin is the picture's lower left corner. A mark at [0, 0] lands on that corner and one at
 * [width / 2, height / 2] in the middle. Marks can therefore use the same coordinates in both
 * halves. The card is 16 larger than the picture, a border of 8 on each side.
 */
const half = (name: string, y: number) =>
  sprite(
    name,
    'ui/panel/card',
    { at: [0, y], size: [width + 16, height + 16] },
    slot('sprite_mission', [width, height]),
    node(
      'pos',
      { at: [-width / 2, -height / 2], anchor: [0, 0], size: [width, height] },
      upTo(MOST_DIFFERENCES).map(n => mark(`sprite_right${n}`, 'activity-dls:zhaocha/texture/ring_red', 70)),
      mark('tip', 'activity-dls:zhaocha/texture/ring_yellow', 84, moving('beckon')),
      mark('sprite_wrong', 'ui/icon/cross-mark', 56),
    ),
  );

/**
 * The nine counters take 9 × 40 + 8 × 10 = 440 of the 730 wide plate. Each has a green check over
 * a gray disc, and the check isn't hidden here, so its first state has to be set by the view.
 */
const counts = darkPlate(
  'info',
  { at: [0, 494], size: [730, 108] },
  leftLabel('label_mission', '', { at: [-340, 26], style: 'gold' }),
  sprite('clock', 'ui/icon/alarm-clock', { at: [-56, 26], size: [42, 42] }),
  leftLabel('label_time', '', { at: [-26, 26], style: 'light', fontSize: 30 }),
  sprite('heart', 'ui/icon/red-heart', { at: [276, 26], size: [42, 42] }),
  leftLabel('label_life', '', { at: [306, 26], style: 'light', fontSize: 30 }),
  row(
    'choose',
    { at: [0, -24], gap: 10 },
    upTo(MOST_DIFFERENCES).map(n =>
      sprite(
        `${n}`,
        'ui/round/gray',
        { size: [40, 42] },
        sprite('sprite_choose', 'ui/round/green/check', { size: [40, 42] }),
      ),
    ),
  ),
);

/**
 * The name bot occurs twice, for the lower picture inside mid and for the bar at the screen's
 * bottom edge, so look it up through its parent. The halves are 468 apart and each is height + 16
 * tall: a picture higher than 452 would make them overlap. The warning comes last so that it lies
 * over the pictures.
 */
const play = summerScreen(
  'prefab_dls_zhaocha_mission',
  { view: 'ZhaochaMission', title: '火眼金睛', tone: 'green' },
  node('mid', {}, counts, half('top', 202), half('bot', -266)),
  edge(
    'bot',
    'bottom',
    { size: [750, 160] },
    button(
      'btn_tip',
      '提示',
      { size: [240, 88], tone: 'yellow', text: { at: [22, 4] } },
      sprite('sprite_tip', 'ui/icon/light-bulb', { at: [-58, 5], size: [54, 54] }),
    ),
  ),
  sprite(
    'warning',
    'ui/ribbon/red',
    { size: [740, 116], hidden: true },
    label('label_warning', '', { at: [0, 10], style: 'title' }),
  ),
);

/**
 * Both windows start inactive over a shared mask, and the view turns on the one that applies. The
 * flag is set after the spread so that it wins over whatever the frame builder returns. Each
 * window has its own btn_exit, so a search by name must start from win or lose.
 */
const result = overlay(
  'prefab_dls_zhaocha_result',
  { components: viewComponents({ view: 'ZhaochaResult' }) },
  mask(),
  {
    ...windowFrame(
      'win',
      { size: [640, 740], title: '挑战成功', tone: 'yellow', close: false },
      slot('sprite_mission', [543, 336], { at: [0, 130] }),
      label('label_info', '', { at: [0, -86], style: 'strong', fontSize: 36 }),
      sprite('token', 'texture/res/sprite_icon_cur', { at: [-44, -166], size: [80, 80] }),
      leftLabel('label_reward_num', '', { at: [6, -166], style: 'gold', fontSize: 38 }),
      button('btn_exit', '', { at: [0, -280], size: [260, 84], textName: 'label_btn' }),
      confetti([0, 300]),
    ),
    active: false,
  },
  {
    ...windowFrame(
      'lose',
      { size: [620, 560], title: '', tone: 'red', close: false },
      slot('sprite_type', [200, 200], { at: [0, 90] }),
      label('label_tip', '别灰心，可以不限次数地重新挑战', { at: [0, -66], fontSize: 28 }),
      button('btn_exit', '退出', { at: [-140, -186], tone: 'gray' }),
      button('btn_restart', '再试一次', { at: [140, -186] }),
    ),
    active: false,
  },
);

/**
 * The enter button and the all-cleared label share one spot, and the label starts hidden. Limits
 * in the rules, such as 4 minutes, 5 misses and 20 levels, are plain text and must be edited here
 * when the game's numbers change. In the preview the rider is a later sibling of the craft, so it
 * is drawn in front, at the same scale of 1.5.
 */
export const prefabs = {
  'zhaocha/prefab_dls_zhaocha': summerScreen(
    'prefab_dls_zhaocha',
    { view: 'Zhaocha', title: '火眼金睛', tone: 'green' },
    node(
      'mid',
      {},
      headerPicture('header', {
        at: [0, 420],
        size: [726, 210],
        header: ['magnifying-glass-tilted-left', 'framed-picture', 'eyes'],
        slogan: '大家来找不同',
        note: '每天开放新关卡，通关赢代币和飞碟',
      }),
      sprite('frame', 'ui/panel/card', { at: [0, -30], size: [700, 520] }),
      label('label_mission', '', { at: [0, 186], style: 'strong', fontSize: 40 }),
      slot('sprite_pic', [652, 403], { at: [0, -64] }),
      button('btn_enter', '', { at: [0, -420], size: [300, 100], tone: 'yellow', textName: 'label_btn' }),
      label('pass', '全部通关！', { at: [0, -420], style: 'title', hidden: true }),
      iconButton('btn_tip', 'ui/icon/open-book', '玩法说明', { at: [-276, -420] }),
      iconButton('btn_reward', 'ui/icon/wrapped-gift', '通关奖励', { at: [276, -420] }),
    ),
  ),
  'zhaocha/prefab_dls_zhaocha_tip': rulesWindow(
    'prefab_dls_zhaocha_tip',
    { tone: 'green' },
    '上下两幅图有几处不同，在任意一幅上点出它们。',
    '每关限时4分钟，点错5次则挑战失败，可以重新挑战。',
    '每次挑战可以使用一次提示。',
    '共20关，每天0点开放3个新关卡。',
  ),
  'zhaocha/prefab_dls_zhaocha_mission': play,
  'zhaocha/prefab_dls_zhaocha_result': result,
  'zhaocha/prefab_dls_zhaocha_reward': eventWindow(
    'prefab_dls_zhaocha_reward',
    {
      view: 'ZhaochaReward',
      title: '通关奖励',
      header: ['flying-saucer', 'wrapped-gift'],
      slogan: '飞碟等你来开',
      note: '通过的关卡越多，奖励越丰厚',
    },
    node(
      'top',
      { at: [0, EVENT_TOP - 44] },
      leftLabel('txt_score', '通过第10关，体验星际飞碟', { at: [-310, 0], style: 'strong', fontSize: 27 }),
      button('btn_goto', '前往限时商店', { at: [-190, 0], size: [250, 64], tone: 'orange' }),
    ),
    button('btn_Detail', '预览', { at: [244, EVENT_TOP - 44], size: [150, 64], tone: 'blue' }),
    listBetween('tableview', [EVENT_TOP - 88], TASK_ROW),
  ),
  'zhaocha/prefab_dls_zhaocha_Preview': previewWindow(
    'prefab_dls_zhaocha_Preview',
    { view: 'ZhaochaRewardPreview', title: '星际飞碟', tone: 'purple', caption: '坐上飞碟，在小镇里自由穿行' },
    skeleton('spEffect', 'playereffectbundle:spine/feidie/effect_feidie', {
      at: [0, -110],
      scale: 1.5,
      animation: 'idle1',
    }),
    node('rider', { at: [0, -140], scale: 1.5 }, skeleton('player', MANAGER, { animation: 'zuoji_feidie1' })),
  ),
};
