/*
 * Builds the buttons that frame the main screen, grouped by the corner or edge they are pinned to,
 * and one line for the chat strip. Small helpers turn a name, a picture path and options into node
 * trees, and the groups place those trees either by a rack or layout component or by fixed
 * positions. The export at the end joins the groups under one root with the TopAround script.
 * Nearly every button starts hidden, so what the player sees depends on code that switches nodes
 * on by name. Node names therefore have to stay as they are written here.
 */
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import {
  below,
  type Child,
  chatList,
  fill,
  label,
  NAV_BAR,
  type NodeOptions,
  node,
  type Pair,
  pictureButton,
  pressable,
  redDot,
  richText,
  row,
  SCREEN,
  script,
  slot,
  sprite,
  TOP_BAR,
  touchArea,
  use,
} from '../../../kit';

/**
 * The default size of an entry, and also the size of the dark ground behind the horizontal rack.
 */
const SMALL: Pair = [80, 87];
/**
 * The size that `large` gives to the entries in the two bottom corners; campaign buttons repeat
 * the same 92 by 100 in their own options.
 */
const LARGE: Pair = [92, 100];
/**
 * The chat strip's width and height. The row of bubbles, the list, the dot and the separate line
 * prefab all derive their numbers from it, so a change here moves them together.
 */
const CHAT: Pair = [524, 92];
const CHAT_TEXT = {
  fontSize: 21,
  lineHeight: 27,
  color: '#ffffff',
  align: 'left',
  anchor: [0, 1],
  size: [436, 27],
} satisfies Parameters<typeof richText>[2];
/**
 * How many numbered places stand at the end of the horizontal rack: btn_activity1 to
 * btn_activity20, without a picture of their own.
 */
const FREE_PLACES = 20;

/**
 * Adds the dot's node name to the usual options. `entry` takes it out before it passes the rest on
 * to `node`.
 */
interface EntryOptions extends NodeOptions {
  /**
   * The name is used exactly as written. It falls back to 'sprtie_tip' in `entry` and to
   * 'sprite_tip' in `large`, and a button whose dot goes by another name, such as 'redTip', passes
   * it here.
   */
  dot?: string;
}

/** `look` is a tone, an icon and a name; without one, code sets the picture. All start hidden. */
function entry(name: string, look: string | null, options: EntryOptions = {}, ...children: Child[]): NodeData {
  // Size is taken out because the picture and the dot need it too: a small entry has its dot at 80
  // × 0.34 = 27.2 and 87 × 0.36 = 31.32, near the upper right corner. In the node's options
  // `hidden` and `components` follow the spread, so a caller's values for those two have no
  // effect. The dot is added after the caller's children, which keeps it above them.
  const { dot = 'sprtie_tip', size = SMALL, ...place } = options;
  return node(
    name,
    { ...place, size, hidden: true, components: pressable },
    sprite('sprite_btn', look && `ui/entry/${look}`, { size }),
    ...children,
    sprite(dot, 'ui/dot', { at: [size[0] * 0.34, size[1] * 0.36], size: [26, 26], hidden: true }),
  );
}

/**
 * The options are spread after the defaults, so a caller can still replace the size or the dot's
 * name, as btn_achieve does with 'redTip'.
 */
const large = (name: string, look: string, options: EntryOptions = {}, ...children: Child[]) =>
  entry(name, look, { size: LARGE, dot: 'sprite_tip', ...options }, ...children);

/**
 * A function, so that each entry gets a node of its own. The text starts empty and is left for
 * code to fill.
 */
const time = () => label('txt', '', { at: [0, -9], size: [80, 22], style: 'gold', fontSize: 19, outlineWidth: 3 });
/**
 * Rich text for a number on the button. The font size is a parameter because its two users differ:
 * 19 for btn_buildteam and 26 for btn_leagueopen.
 */
const count = (fontSize: number) =>
  richText('txt_num', '', { at: [0, -9], align: 'center', fontSize, color: '#ffffff' });

/**
 * A rack that fills columns of seven with 89 between lines. The sign of `pitchX` follows the side
 * of the screen: 80 for the racks at the left edge and -80 for the one at the right.
 */
const columns = (name: string, pitchX: number, ...buttons: Child[]) =>
  node(name, { components: [script('ButtonRack', { flow: 'columns', pitchX, pitchY: 89, perLine: 7 })] }, ...buttons);

/**
 * Two racks of columns and one of rows hang from the same pinned corner. The horizontal one sits
 * at x 331 inside a group at -331, which puts its origin on the middle of the screen. Its ground
 * `bg` comes first so that it lies behind the entries. `btn_union_list` has no place of its own
 * and so shares the origin of `btn_list`. Entries with a null look get their picture from code,
 * among them all the numbered places.
 */
const leftTop = node(
  'left_top',
  { at: [-331, 505], pin: { top: TOP_BAR + 52 } },
  columns(
    'btn_list',
    80,
    entry('btn_activitylist', 'red/calendar/活动'),
    entry('btn_firstcharge', 'yellow/gem-stone/首充'),
    entry('btn_warOrder', 'blue/scroll/战令'),
    entry('btn_coach', null),
    entry('btn_dianqiu', 'green/goal-net/点球大战'),
    entry('btn_timedchallenge', 'orange/stopwatch/限时挑战', {}, time()),
    entry('btn_gotoBrazil', 'green/airplane/桑巴之旅'),
    entry('btn_firstChargeGift', 'pink/wrapped-gift/首充礼包'),
    entry('btn_seasonResults', 'purple/chart-increasing/赛季成绩'),
    entry('btn_equipGo', 'blue/toolbox/装备狂欢'),
    entry('btn_saiyaren', 'orange/fire/金焰觉醒'),
    entry('btn_yyth', 'red/money-with-wings/一元特惠'),
  ),
  node(
    'btn_list_horizontal',
    {
      at: [331, 0],
      components: [script('ButtonRack', { flow: 'rows', pitchX: 83, pitchY: 92, perLine: 5, crowdedFrom: 3 })],
    },
    sprite('bg', 'ui/panel/dark', { anchor: [0.5, 1], size: SMALL, opacity: 70, hidden: true }),
    entry('btn_kfmatch', null, {}, time()),
    entry('btn_spcup', 'purple/trophy/跨服杯赛', {}, time()),
    entry('btn_worldcup', 'red/globe-with-meridians/世界大赛', {}, time()),
    entry('btn_worldCupOrder', 'blue/globe-showing-americas/世界战令'),
    entry('btn_ziYuanPass', 'green/ticket/资源战令', { dot: 'sprite_tip' }),
    entry('btn_haoli2', 'pink/comet/彗星好礼'),
    entry('btn_magicman', 'purple/top-hat/魔术师'),
    entry('btn_yuanxiao', 'red/red-paper-lantern/元宵灯会'),
    entry('btn_wuyi', 'blue/sailboat/五一游学'),
    entry('btn_channelServer', 'orange/love-letter/专属福利'),
    Array.from({ length: FREE_PLACES }, (_, i) => entry(`btn_activity${i + 1}`, null)),
  ),
  columns('btn_union_list', 80, entry('btn_wxgroup', 'green/speech-balloon/足协群')),
);

/**
 * One button of the pop-up panel, named btn1 to btn6. It has a slot for the icon and an empty text
 * instead of a fixed look, so code must fill both before it shows the button.
 */
const campaign = (i: number) =>
  node(
    `btn${i}`,
    { size: [92, 100], hidden: true, components: pressable },
    slot('icon', [68, 68], { at: [0, 12] }),
    label('text', '', { at: [0, -34], size: [92, 26], style: 'light', fontSize: 20 }),
    redDot([30, 38], 'sprtie_tip'),
  );

/**
 * The script's three references are paths below this node, so renaming `btn_list`, `btn_cp`,
 * `cpBtnsView` or `mask` means changing the path as well. The view comes after the rack, and its
 * mask of 1500 by 3400 comes before the panel, so taps on the panel's buttons reach them first.
 * The panel's starting size holds one line of three: 12 + 3 × 92 = 288 of 300 across, and 6 + 100
 * + 6 = 112 down.
 */
const rightTop = node(
  'right_top',
  {
    at: [331, 505],
    pin: { top: TOP_BAR + 52 },
    components: [
      script('BxCpPopActivityCompt', {
        btnActivity: below('btn_list/btn_cp'),
        maskBtn: below('cpBtnsView/mask'),
        cpBtnsView: below('cpBtnsView'),
      }),
    ],
  },
  columns(
    'btn_list',
    -80,
    entry('btn_buildteam', 'green/people-hugging/组建球队', {}, count(19)),
    entry('btn_leagueopen', 'blue/stadium/开启联赛', {}, count(26)),
    entry('btn_leagueRush', 'blue/rocket/联赛冲刺'),
    entry('btn_pay', 'orange/credit-card/特惠'),
    entry('btn_vip', 'purple/crown/贵宾'),
    entry('btn_goldshop', 'red/coin/金砖商店'),
    entry('btn_popbag', 'pink/shopping-bags/限时礼包', {}, time()),
    entry('btn_liansaichongji', 'yellow/crossed-swords/联赛冲级'),
    entry('btn_cp', 'green/party-popper/福利'),
    entry('btn_question', 'blue/clipboard/问卷'),
    entry(
      'btn_gameclub',
      'green/video-game/游戏圈',
      {},
      sprite('sprite_btn_douyin', 'ui/entry/purple/video-game/游戏站', { size: SMALL, hidden: true }),
    ),
    entry('btn_sethomepage', 'blue/house/设为首页'),
    entry('btn_revisit', 'blue/bell/复访有礼'),
    entry('btn_aliPCImport', 'blue/laptop/电脑畅玩'),
    entry('douyinEnterNode', 'purple/mobile-phone-with-arrow/入口有奖'),
    entry('douyinAddToDeskNode', 'orange/desktop-computer/添加桌面'),
    entry('douyinSubNode', 'red/bell/订阅有礼'),
  ),
  node(
    'cpBtnsView',
    { at: [-126, 0], hidden: true },
    touchArea('mask', { size: [1500, 3400] }),
    sprite(
      'cp_btnList',
      'ui/panel/dark',
      {
        at: [0, 56],
        anchor: [1, 1],
        size: [300, 112],
        components: [use('Layout', { flow: 'grid', resize: true, paddingLeft: 12, paddingTop: 6, paddingBottom: 6 })],
      },
      [1, 2, 3, 4, 5, 6].map(campaign),
    ),
  ),
);

/**
 * The club and the shop have fixed places 102 apart, while the other four sit in a panel that
 * opens sideways from its left edge, since its anchor is [0, 0.5]. Both the opening arrow and the
 * panel start hidden. The closing arrow is wrapped in a node of 72 by 100, so the layout gives it
 * a cell as tall as the buttons. The arrow and four buttons come to 10 + 72 + 4 × (4 + 92) + 10 =
 * 476 across.
 */
const leftBottom = node(
  'left_bot',
  { at: [-331, -543], pin: { bottom: NAV_BAR - 6 } },
  large('btn_club', 'blue/shield/俱乐部', { at: [8, 62] }),
  large('btn_shop', 'orange/convenience-store/商店', { at: [8, 164] }),
  pictureButton(
    'btn_arrow_open',
    'ui/round/yellow/right',
    { at: [8, 258], size: [64, 67], hidden: true },
    redDot([24, 24]),
  ),
  sprite(
    'elasticBtnGroup',
    'ui/panel/dark',
    {
      at: [-38, 278],
      anchor: [0, 0.5],
      size: [460, 114],
      hidden: true,
      components: [use('Layout', { flow: 'row', resize: true, spacingX: 4, paddingLeft: 10, paddingRight: 10 })],
    },
    node('arrow', { size: [72, 100] }, pictureButton('btn_arrow_close', 'ui/round/yellow/left', { size: [64, 67] })),
    large('btn_rank', 'purple/bar-chart/排行'),
    large('btn_achieve', 'green/sports-medal/任务', { dot: 'redTip' }),
    large('btn_appoint', 'blue/necktie/委任'),
    large('btn_membergroup', 'orange/handshake/组合'),
  ),
);

/**
 * The anchor is at the bottom, so the column grows upwards from a fixed lower edge when the layout
 * resizes it. The entries need no places of their own; five of them take 5 × 100 + 4 × 2 = 508.
 */
const rightBottom = node(
  'right_bot',
  {
    at: [323, -531],
    anchor: [0.5, 0],
    size: LARGE,
    pin: { bottom: NAV_BAR + 6 },
    components: [use('Layout', { flow: 'column', resize: true, spacingY: 2 })],
  },
  large('btn_huache', 'pink/carousel-horse/花车'),
  large(
    'btn_mrt',
    'yellow/classical-building/名人堂',
    {},
    sprite('sprite_activitying', 'ui/word/red/活动', { at: [-26, 38], size: [52, 26], hidden: true }),
  ),
  large('btn_equip', 'purple/running-shoe/装备'),
  large('btn_bag', 'green/backpack/背包'),
  large('btn_drop', 'red/magnifying-glass-tilted-left/招募'),
);

/**
 * A small notice above the chat. The outer node carries the name and the hidden state, while the
 * button inside is called `btn` in each of them. Extra children go into that button and so move
 * with it.
 */
const bubble = (name: string, look: string, ...children: Child[]) =>
  node(
    name,
    { size: [62, 70], hidden: true },
    pictureButton('btn', `ui/notice/${look}`, { size: [62, 69] }, ...children),
  );

/**
 * A red tag with room for a number, used by the two bubbles that pass it as a child.
 */
const badge = () =>
  sprite(
    'tip',
    'ui/tag/red',
    { at: [20, 26], size: [34, 28] },
    label('txtNum', '', { size: [28, 24], style: 'light', fontSize: 19 }),
  );

/**
 * The strip is centred at half its height, so its lower edge lies on the group's origin. The
 * bubbles' row sits at 92 + 42 = 134 and is 70 high, which leaves 7 above the strip. Eight bubbles
 * fill the row exactly: 8 × 62 + 7 × 4 = 524, so a ninth would need a wider row or smaller gaps.
 * The list's height of 81 shows three lines of 27. `btn_open` covers the whole strip and comes
 * after the list, so it is above it.
 */
const middleBottom = node(
  'mid_bot',
  { at: [0, -525], pin: { bottom: NAV_BAR + 12 } },
  row(
    'top',
    { at: [0, CHAT[1] + 42], size: [CHAT[0], 70], gap: 4 },
    bubble('inviteBubble', 'green/handshake', badge()),
    bubble('coffeeBubble', 'brown/hot-beverage', badge()),
    bubble('kfmatch', 'blue/stadium'),
    bubble('spmatch', 'purple/trophy'),
    bubble('worldcup', 'red/globe-with-meridians'),
    bubble('spGuess', 'purple/game-die'),
    bubble('worldGuess', 'red/game-die'),
    bubble('lls', 'pink/microphone'),
  ),
  sprite(
    'dialog',
    'ui/panel/dark',
    { at: [0, CHAT[1] / 2], size: CHAT, hidden: true },
    chatList('list_view', { size: [CHAT[0] - 16, 81], rows: 5, gap: 0 }),
    node('test_node', { hidden: true }, richText('label_content', '', CHAT_TEXT)),
    touchArea('btn_open', { size: CHAT }),
    redDot([CHAT[0] / 2 - 8, CHAT[1] / 2 - 6], 'sprite_tip'),
    sprite('sprite_tip_team', 'ui/word/red/组队', {
      at: [CHAT[0] / 2 - 56, CHAT[1] / 2 + 8],
      size: [56, 28],
      hidden: true,
    }),
  ),
);

/**
 * Keys are paths below the common folder, and the node names repeat their last part. `rightTop` is
 * the last child, which puts its pop-up view and mask above the other groups. `mid_top` is left
 * empty here. A chat line is anchored at its top, so places inside it run downwards: the type's
 * picture at -14 is halfway down the 27.
 */
export const prefabs = {
  /** The buttons around the town. Its middle is left to the main task's bar and to the street. */
  'topui/prefab_toparound': node(
    'prefab_toparound',
    { size: SCREEN, pin: fill, components: [script('TopAround')] },
    node('mid_top', { at: [0, 505], pin: { top: TOP_BAR + 52 } }),
    middleBottom,
    leftTop,
    rightBottom,
    leftBottom,
    rightTop,
  ),
  /** One line of the chat's strip. */
  'dialog/prefab_dialog_node': node(
    'prefab_dialog_node',
    { size: [CHAT[0] - 16, 27], anchor: [0.5, 1] },
    slot('sprite_type', [56, 24], { at: [-222, -14] }),
    richText('label_content', '', { ...CHAT_TEXT, at: [-186, 0] }),
  ),
};
