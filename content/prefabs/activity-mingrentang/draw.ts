/*
 * Lays out the recruiting screen, the cell of its reward track, the dialog for choosing a member
 * and the cell of that dialog. The screen stacks two tabs, the chosen member, the reward tracks
 * and the draw buttons, with the top bar, the draw effect, a blocker and the odds note listed
 * after them. Tables and their cell prefabs take their sizes from the same constants, so the two
 * can't drift apart. Texts passed as '' and pictures passed as null are placeholders that get
 * their content at run time.
 */
import {
  backButton,
  blocker,
  button,
  dialog,
  fameCard,
  helpButton,
  iconButton,
  itemCell,
  label,
  leftLabel,
  node,
  panel,
  pictureButton,
  progressBar,
  ROLE_CARD,
  redDot,
  row,
  skeleton,
  slot,
  sprite,
  TOP_BAR,
  table,
  touchArea,
  use,
} from '../../kit';
import { timePlate } from '../../kit/activities/activity';
import { tag } from '../../kit/competitions/competition';
import { sparkles, turningGlow } from '../../kit/dialogs/celebration';
import { oneAndTen } from '../../kit/squad/draw';
import { promiseLine } from '../../kit/squad/drawScreen';
import { tapNote } from '../../kit/tournament/parts';

/**
 * One step of the reward track, used both as the table's cell size and as the size of the reward
 * prefab.
 */
const STEP: [number, number] = [98, 126];
/** Where the great member stands, and the crown during a draw. */
const STAGE: [number, number] = [0, 170];
/**
 * Two tabs of 336 plus the row's gap of 20 make 692, the width given to the 'tags' row.
 */
const TAG: [number, number] = [336, 96];
/**
 * Three cells of 208 with two gaps of 6 take 636, which fits the 650 wide table; a wider cell
 * would break the three per line.
 */
const CHOICE: [number, number] = [208, 306];

/**
 * The selection frame is 8 larger than the tab each way, so it shows 4 around every edge, and it
 * starts hidden. The red dot sits just inside the top right corner.
 */
const tab = (name: string, art: string | null) =>
  touchArea(
    name,
    { size: TAG },
    sprite('art', art, { size: TAG }),
    leftLabel('label_name', '', { at: [-150, 0], size: [204, 42], style: 'gold' }),
    sprite('sprite_choose', 'ui/select', { size: [TAG[0] + 8, TAG[1] + 8], hidden: true }),
    redDot([158, 40], 'sprite_tip'),
  );

/**
 * Both tracks are built at the same position, so they are alternatives and must be moved together.
 * When isTimed is false the time label's place in the arguments holds false rather than a node.
 * The table is 130 high for steps of 126, and its 550 width shows about five and a half of them.
 */
const track = (name: string, isTimed: boolean) =>
  sprite(
    name,
    'ui/panel/note',
    { at: [0, -262], size: [710, 146] },
    label('title', '已招募', { at: [-282, 36], style: 'light', fontSize: 23 }),
    label('label_dropnum', '', { at: [-282, -4], size: [110, 46], style: 'gold', fontSize: 38 }),
    isTimed && label('label_lefttime', '', { at: [-282, -46], size: [128, 26], style: 'light', fontSize: 18 }),
    table('tableview', { at: [64, 0], size: [550, 130], cell: STEP, horizontal: true }),
  );

/**
 * The card and the 'add' invitation share one centre, for a filled and an empty choice. The touch
 * area follows them and matches the 288 by 425 of 'add', so it covers both. The piece bar begins
 * at x -111 and its icon reaches to -96, so the icon overlaps the bar's left end on purpose of
 * being listed later.
 */
const member = node(
  'role',
  { at: STAGE },
  fameCard('card', { scale: 1.25 }),
  sprite(
    'add',
    'ui/card/fame',
    { size: [288, 425] },
    sprite('plus', 'ui/round/green/plus', { at: [0, 30], size: [110, 115] }),
    label('txt', '选择名宿', { at: [0, -80], style: 'gold', fontSize: 34 }),
  ),
  touchArea('touch', { size: [288, 425] }),
  redDot([136, 204], 'sprite_tip'),
  progressBar('piece', { at: [14, -246], size: [250, 36], tone: 'yellow' }),
  slot('pieceIcon', [64, 64], { at: [-128, -246] }),
  button('btn_goto', '', { at: [236, -246], size: [140, 62] }),
);

/**
 * The odds rows step down by 70: n = 1 to 4 gives y 90, 20, -50 and -120. In the reward cell the
 * bar is as wide as the step, so the bars of neighbouring cells meet and read as one line. The
 * choice cell scales its card by CHOICE width over ROLE_CARD width, which makes the card exactly
 * 208 wide. Its touch node comes last and carries ButtonLong, matching the hint that a tap chooses
 * and a long press shows details.
 */
export const prefabs = {
  prefab_activity_mingrentang: panel(
    'prefab_activity_mingrentang',
    { view: 'Mingrentang', background: 'night' },
    node('light', { at: STAGE }, turningGlow([0, 0], 640), sparkles([0, 0], 250)),
    node(
      'mid',
      {},
      row(
        'tags',
        { at: [0, 496], size: [692, 96], gap: 20 },
        tab('tag1', null),
        tab('tag2', 'activity-mingrentang:sprite_tag_custom'),
      ),
      member,
      helpButton([-316, 404], 'btn_tip'),
      timePlate('time', [0, 418], 340),
      iconButton('btn_shop', 'ui/icon/shopping-bags', '名宿商店', { at: [296, 210] }),
      iconButton('btn_liangou', 'ui/icon/wrapped-gift', '连购礼包', { at: [296, 76] }),
      promiseLine('info', -146),
      track('progress', false),
      track('progress_normal', true),
      oneAndTen('招募'),
      node(
        'jump',
        { at: [-190, -596] },
        pictureButton(
          'btn_jump',
          'ui/box',
          { at: [-64, 0], size: [48, 48] },
          sprite('sprite_tick', 'ui/tick', { size: [44, 44] }),
        ),
        leftLabel('txt', '跳过动画', { at: [-32, 0], style: 'light' }),
      ),
      label('label_limit', '', { at: [166, -596], size: [320, 32], style: 'light', fontSize: 23 }),
    ),
    sprite(
      'top',
      'ui/top/purple',
      { at: [0, 612], size: [750, TOP_BAR], pin: { top: 0, left: 0, right: 0 } },
      leftLabel('label_title', '名宿招募', { at: [-264, 10], size: [264, 60], style: 'title' }),
      backButton([-320, 8]),
    ),
    skeleton('effect', 'spine/draw/crown', { at: STAGE, scale: 3, hidden: true }),
    blocker('mask'),
    tapNote(
      'prop',
      '概率公示',
      'purple',
      400,
      [1, 2, 3, 4].map(n => [
        leftLabel(`label_${n}`, '', { at: [-240, 160 - 70 * n], size: [340, 40], fontSize: 28 }),
        label(`label_prop${n}`, '', { at: [190, 160 - 70 * n], size: [140, 40], style: 'strong' }),
      ]),
    ),
  ),
  prefab_activity_mingrentang_reward: node(
    'prefab_activity_mingrentang_reward',
    { size: STEP },
    progressBar('bar', { at: [0, -44], size: [98, 30], tone: 'yellow', textName: false }),
    label('label_num', '', { at: [0, -44], size: [80, 28], style: 'light', fontSize: 21 }),
    itemCell('reward', { at: [0, 16], scale: 0.7 }),
  ),
  prefab_activity_mingrentang_choose: dialog(
    'prefab_activity_mingrentang_choose',
    { size: [700, 1040], title: '选择名宿', tone: 'purple' },
    label('hint', '点击选择，长按查看详情', { at: [0, 448], style: 'hint', fontSize: 24 }),
    table('tableview', { at: [0, 18], size: [650, 810], cell: CHOICE, perLine: 3, gap: [6, 8] }),
    button('btn_choose', '确定', { at: [0, -448] }),
  ),
  prefab_activity_mingrentang_choose_node: node(
    'prefab_activity_mingrentang_choose_node',
    { size: CHOICE },
    fameCard('card', { scale: CHOICE[0] / ROLE_CARD[0] }),
    tag('sprite_have', '已拥有', 'green', { at: [50, 128], size: [96, 36] }),
    sprite('choose', 'ui/panel/dark', { size: CHOICE }, sprite('mark', 'ui/round/green/check', { size: [88, 88] })),
    node('touch', { size: CHOICE, components: [use('ButtonLong')] }),
  ),
};
