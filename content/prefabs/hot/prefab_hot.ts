/*
 * Builds the popularity contest screen and the row its table repeats. The row node and the table
 * cell share ROW, so their sizes can't drift apart. The reward strip at the bottom derives the
 * progress bar and the five prizes above it from BAR, which keeps each prize over its mark.
 */
import { upTo } from '../../../src/names/upTo';
import {
  button,
  itemCell,
  label,
  leftLabel,
  node,
  pageDots,
  panel,
  pictureButton,
  pressable,
  progressBar,
  rewardRow,
  slot,
  sprite,
  TOP_BAR,
  table,
} from '../../kit';

const ROW: [number, number] = [690, 170];
/**
 * Used for the table and for pageTag, so the page dots are pinned against the same rectangle as
 * the list. Their bottom of -32 puts them just below it.
 */
const TABLE = { size: [720, 790] as [number, number], pin: { top: TOP_BAR + 112, bottom: 322 } };
const BAR = { left: -318, width: 596 };

/**
 * Splits the bar into five equal steps of 119.2. Step 1 gives -198.8 and step 5 gives 278, the
 * right end. The bar sprite is 10 wider than BAR.width, so it sticks out 5 past each end.
 */
const xOf = (step: number) => BAR.left + (BAR.width * step) / 5;

/**
 * In the row, the rewards are anchored at their left edge on x -170, the same x as label_score1,
 * so one or two prizes both start there. The country and fight button are siblings of mission, so
 * hiding mission leaves them in place.
 */
export const prefabs = {
  prefab_hot: panel(
    'prefab_hot',
    { view: 'Hot', title: '人气赛', tone: 'blue' },
    table('tableview', { ...TABLE, cell: ROW, gap: [0, 10] }),
    node('pageTag', TABLE, pageDots('layout', 6, { pin: { bottom: -32 } })),
    node(
      'info',
      { size: [750, 100], pin: { top: TOP_BAR + 6 } },
      sprite('sprite_ribbon', 'ui/ribbon/yellow', { size: [340, 88] }),
      label('label_land', '', { at: [0, 8], style: 'title', fontSize: 38 }),
      pictureButton('btnLast', 'ui/round/yellow/left', { at: [-204, 4], size: [58, 61] }),
      pictureButton('btnNext', 'ui/round/yellow/right', { at: [204, 4], size: [58, 61] }),
      button('btn_rank', '排行', { at: [306, 4], size: [120, 62], tone: 'purple' }),
    ),
    label('label_fight', '', { size: [500, 36], pin: { bottom: 246 }, style: 'light', fontSize: 28 }),
    sprite(
      'reward',
      'ui/panel/window',
      { size: [726, 226], pin: { bottom: 14 } },
      label('txt', '积分', { at: [-292, 62], style: 'hint' }),
      label('label_score', '', { at: [-292, 22], size: [90, 44], style: 'gold', fontSize: 36 }),
      progressBar('bar', {
        at: [BAR.left + BAR.width / 2, -38],
        size: [BAR.width + 10, 27],
        tone: 'yellow',
        barName: 'sprite_slider',
        textName: false,
      }),
      upTo(5).map(i => [
        itemCell(`reward${i}`, { at: [xOf(i), 36], scale: 0.8 }),
        label(`label_lv${i}`, '', { at: [xOf(i), -72], style: 'strong', fontSize: 25 }),
      ]),
    ),
  ),

  prefab_hot_node: node(
    'prefab_hot_node',
    { size: ROW },
    node(
      'mission',
      {},
      slot('sprite_bg', ROW),
      leftLabel('label_score1', '', { at: [-170, 54], size: [130, 30], fontSize: 23 }),
      leftLabel('label_score2', '', { at: [-24, 54], size: [200, 30], fontSize: 23 }),
      rewardRow('rewards', 2, { at: [-170, -20], anchor: [0, 0.5], side: 96 }),
    ),
    node(
      'country',
      { at: [-260, 0] },
      slot('sprite_country', [96, 96], { at: [0, 20] }),
      label('label_country', '', { at: [0, -52], size: [154, 34], style: 'strong', fontSize: 25 }),
    ),
    node(
      'btn_fight',
      { at: [230, -14], size: [190, 76], components: pressable },
      slot('sprite_bg', [190, 76]),
      label('label_btn', '', { at: [0, 4], size: [164, 46], style: 'button', fontSize: 30 }),
    ),
    sprite('sprite_lock', 'ui/mark/lock', { at: [-222, -8], size: [52, 52], hidden: true }),
  ),
};
