/*
 * Lays out the contract negotiation screen and the small dialog that offers an item to raise the
 * chance of success. It builds node trees from the kit's helpers and runs no game logic: a
 * behaviour is attached by name, as with `MarketSignView`, and labels with empty text are places
 * for values set at run time. The small functions at the top fix the spacing of parts that repeat.
 * Siblings listed later lie over earlier ones, so the order of children matters as much as their
 * positions.
 */
import { upTo } from '../../../src/names/upTo';
import {
  blocker,
  button,
  closeButton,
  dialog,
  fill,
  itemCard,
  label,
  leftLabel,
  listRow,
  mask,
  masked,
  node,
  pictureButton,
  row,
  SCREEN,
  script,
  slot,
  sprite,
  touchArea,
  windowFrame,
} from '../../kit';
import { moving } from '../../kit/dialogs/celebration';
import { rate } from '../../kit/society/market';
import { skillSlot } from '../../kit/squad/growth';

/**
 * One attribute cell: a name on the left and its number centred 144 further right. Offsets are
 * local, so the cell at x = -268 puts its number at -98 and the one at x = 22 puts it at 192. Both
 * cells of a line use the same inner names and are told apart by their parent, `attr` or
 * `mainAttr`.
 */
const value = (name: string, x: number) =>
  slot(
    name,
    [30, 30],
    { at: [x, 0] },
    leftLabel('label_intro', '', { at: [26, 0], size: [110, 30], fontSize: 24 }),
    label('label_Num', '', { at: [170, 0], size: [100, 30], style: 'strong', fontSize: 25 }),
  );

/**
 * The width shrinks as x grows, so x plus width stays 250 and the text keeps its right limit.
 * `label_foot` starts at 102 to clear its separate caption on the same row and gets 148 of width.
 */
const line = (name: string, y: number, x = 0) =>
  leftLabel(name, '', { at: [x, y], size: [250 - x, 38], style: 'strong', fontSize: 28 });
/**
 * Notes share one height just under the buttons. The x values -156 and 156 repeat those of the two
 * offer buttons, so moving a button means moving its note too.
 */
const note = (name: string, x: number) =>
  label(name, '', { at: [x, -524], size: [290, 30], style: 'hint', fontSize: 23 });
/**
 * A result stamp starts hidden, tilted by 10 and carrying the `pop` motion. Both stamps take the
 * same place and are listed after `btn_mask`, which puts them above the blocker.
 */
const stamp = (name: string, picture: string) =>
  sprite(name, picture, { at: [0, 60], size: [420, 236], angle: 10, hidden: true, components: moving('pop') });
/**
 * The text is raised by 20 to leave the lower half of the button for `price`, which callers place
 * at y = -16. The two buttons reach from -291 to -21 and from 21 to 291, across the place of
 * `btn_sign`, so the layout counts on them not being shown together with it.
 */
const offerButton = (
  name: string,
  text: string,
  x: number,
  tone: 'orange' | 'purple',
  price: ReturnType<typeof node>,
) => button(name, text, { at: [x, -456], size: [270, 100], tone, text: { at: [0, 20], size: [220, 40] } }, price);

/**
 * Each key repeats the name of its root node; keep the two equal when renaming. The portrait slot
 * is 300 high but seen through a window of 216 and set 50 lower than it, so 6 is cut at the top
 * and 78 at the bottom. `label_price` is spread into a new object because `line` takes no
 * children, and `children` is then set to the rating. Attribute lines are 36 apart: n = 1 gives y
 * = 106, n = 8 gives -146.
 */
export const prefabs = {
  prefab_marketSign: node(
    'prefab_marketSign',
    { size: SCREEN, pin: fill, components: [script('MarketSignView')] },
    mask(),
    windowFrame('window', { size: [690, 1110], at: [0, -20], title: '签约谈判', tone: 'blue', close: false }),
    listRow(
      'topContent',
      { at: [0, 334], size: [630, 290] },
      slot(
        'roleNode',
        [196, 262],
        { at: [-200, 0] },
        masked('head', { at: [0, 14], size: [180, 216] }, slot('sprite_head', [200, 300], { at: [0, -36] })),
        sprite('sprite_nameBg', 'ui/panel/dark', { at: [0, -102], size: [180, 42] }),
        label('label_name', '', { at: [0, -102], size: [170, 36], style: 'light' }),
      ),
      node(
        'intro2',
        { at: [-70, 92] },
        leftLabel('label', '品质：', { style: 'strong', fontSize: 28 }),
        sprite('tag', null, { at: [134, 0] }),
      ),
      leftLabel('footCaption', '惯用脚：', { at: [-70, -28], style: 'strong', fontSize: 28 }),
      node('intro', { at: [-70, 0] }, line('label_type', 32), line('label_foot', -28, 102), {
        ...line('label_price', -88),
        children: [rate([296, 0])],
      }),
    ),
    sprite(
      'attrGroup',
      'ui/panel/inset',
      { at: [0, 6], size: [630, 344] },
      leftLabel('label_own', '基础属性', { at: [-284, 144], style: 'hint', fontSize: 24 }),
      leftLabel('label_main', '比赛属性', { at: [6, 144], style: 'hint', fontSize: 24 }),
      node(
        'ScrollView',
        {},
        node(
          'view',
          {},
          node(
            'content',
            {},
            upTo(8).map(n => node(`line${n}`, { at: [0, 142 - 36 * n] }, value('attr', -268), value('mainAttr', 22))),
          ),
        ),
      ),
      pictureButton('btn_detail', 'ui/round/blue/search', { at: [280, 138], size: [52, 55] }),
    ),
    row(
      'skillGroup',
      { at: [0, -230], size: [560, 110], gap: 22 },
      upTo(5).map(n => skillSlot(`skill${n}`, { hidden: true })),
    ),
    node(
      'signSucc',
      { at: [0, -362] },
      touchArea(
        'btnSign',
        { size: [440, 56] },
        sprite('box', 'ui/box', { at: [-196, 0], size: [44, 44] }),
        sprite('on', 'ui/tick', { at: [-196, 0], size: [42, 42], hidden: true }),
        sprite('icon', 'texture/res/sprite_icon_signsucc', { at: [-142, 0], size: [48, 48] }),
        leftLabel('txt', '使用签约道具提高成功率', { at: [-110, 0] }),
      ),
    ),
    button('btn_sign', '签约', { at: [0, -452], size: [280, 96], tone: 'yellow' }),
    offerButton(
      'btn_add',
      '加价',
      -156,
      'orange',
      label('label_num', '', { at: [0, -16], style: 'light', fontSize: 23 }),
    ),
    offerButton(
      'btn_pie',
      '画大饼',
      156,
      'purple',
      node(
        'content',
        { at: [0, -16] },
        sprite('icon', 'texture/res/sprite_icon_diam', { at: [-32, 0], size: [34, 34] }),
        leftLabel('label_num', '', { at: [-12, 0], style: 'light', fontSize: 23 }),
      ),
    ),
    note('label_signTimes', 0),
    note('label_makeUpTimes', -156),
    note('label_skyPieTimes', 156),
    sprite('sprite_signed', 'market:textures/sprite_hasGet', { at: [0, -440], size: [220, 124], hidden: true }),
    closeButton([327, 517]),
    blocker('btn_mask'),
    stamp('sprite_sign_succ', 'ui/stamp/green/签约成功'),
    stamp('sprite_sign_fail', 'ui/stamp/red/签约失败'),
  ),
  prefab_signsucc: dialog(
    'prefab_signsucc',
    { size: [600, 480], title: '使用道具', tone: 'blue', view: 'MarketSignSuccTip' },
    itemCard('card', { at: [0, 100] }),
    label('label_tip', '消耗一个签约道具，本次成功率提高30%。\n即使签约失败，道具也不会返还。', {
      at: [0, -20],
      size: [520, 84],
    }),
    button('btn_refuse', '取消', { at: [-140, -150], tone: 'red' }),
    button('btn_agree', '使用', { at: [140, -150] }),
  ),
};
