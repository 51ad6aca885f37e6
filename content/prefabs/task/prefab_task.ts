/*
 * Builds the task window with its daily, weekly and achievement pages. The first two put a bar
 * with four reward boxes above their task list, while achievements use that space for a longer
 * list. Each tab has the name of the page it opens, and all three pages start hidden, so TaskView
 * has to show one.
 */
import { upTo } from '../../../src/names/upTo';
import {
  fill,
  label,
  mask,
  node,
  progressBar,
  rewardRow,
  SCREEN,
  script,
  sprite,
  TASK_ROW,
  table,
  tabRow,
  touchArea,
  windowFrame,
} from '../../kit';
import { moving } from '../../kit/dialogs/celebration';

/**
 * The bar runs from x -206 to 274. Boxes and bar both take their place from here, so they move
 * together.
 */
const BAR = { left: -206, width: 480 };
/** Where the boxes stand along the bar. */
const BOXES = [0.27, 0.51, 0.75, 1];

/**
 * Counts from 1, as the texture names do, hence BOXES[i - 1]. Box 1 stands at -206 + 480 * 0.27,
 * about -76, and is labelled 25. A fifth box would need an entry in BOXES.
 */
const box = (i: number) =>
  touchArea(
    `box${i}`,
    { at: [BAR.left + BAR.width * BOXES[i - 1], 14], size: [96, 96] },
    sprite('sprite_light', 'ui/glow', { size: [150, 150], hidden: true, components: moving('turn') }),
    sprite('sprite_box', `task:textures/sprite_task_box${i}`, { at: [0, 6], size: [92, 92] }),
    sprite('sprite_get', 'ui/tick', { size: [52, 52], hidden: true }),
    label('label_point', String(25 * i), { at: [0, -66], style: 'strong', fontSize: 23 }),
  );

/**
 * A single description used by both the daily and the weekly page, so a change here reaches both.
 * The rewards come last and lie over the boxes. Their btn_close is far larger than the screen, so
 * a tap beside the bubble closes it; it is listed first to stay beneath the bubble.
 */
const active = sprite(
  'active',
  'ui/panel/inset',
  { at: [0, 290], size: [644, 150] },
  sprite('icon', 'texture/res/sprite_icon_active', { at: [-264, 18], size: [84, 84] }),
  label('label_active', '', { at: [-264, -40], size: [100, 40], style: 'gold', fontSize: 32 }),
  progressBar('bar', {
    at: [BAR.left + BAR.width / 2, -28],
    size: [BAR.width + 10, 24],
    tone: 'orange',
    barName: 'sprite_progress_slide',
    textName: false,
  }),
  upTo(4).map(box),
  node(
    'rewards',
    { hidden: true },
    touchArea('btn_close', { size: [1500, 2600] }),
    sprite('sprite_bg', 'ui/panel/dark', { size: [250, 109] }),
    rewardRow('rewards', 4, { side: 68 }),
  ),
);

/**
 * The lower edge is fixed at -490 and only the upper one varies. For 204 the centre is -143 and
 * the height 694, starting 11 below the active panel; for 372 they are -59 and 862.
 */
const tasks = (top: number) =>
  table('tableview', { at: [0, (top - 490) / 2], size: [650, top + 490], cell: TASK_ROW, gap: [0, 8] });

/**
 * The window's half height is 520, so the lists end 30 above its lower edge.
 */
export default node(
  'prefab_task',
  { size: SCREEN, pin: fill, components: [script('TaskView')] },
  mask('sprite_mask'),
  windowFrame(
    'window',
    { size: [700, 1040], title: '任务', tone: 'orange' },
    tabRow(
      'tags',
      [
        ['daily', '每日', 'sun'],
        ['week', '每周', 'calendar'],
        ['achievement', '成就', 'sports-medal'],
      ],
      { at: [0, 420], tab: [208, 70] },
    ),
    ['daily', 'week'].map(name => node(name, { hidden: true }, tasks(204), active)),
    node('achievement', { hidden: true }, tasks(372)),
  ),
);
