/*
 * Builds the cells for titles, clothes and pitches, and the dialog for changing the team's badge.
 * The cells share one frame of signs laid over the look itself, with most signs hidden until the
 * view needs them. The cell sizes must agree with those that prefab_team.ts gives to its shelves.
 */
import {
  button,
  type Child,
  dialog,
  label,
  redDot,
  richText,
  slot,
  sprite,
  table,
  timeLeft,
  touchArea,
} from '../../kit';

/** A look with its signs: locked, in use, new, chosen. */
function cell(name: string, [width, height]: [number, number], ...children: Child[]) {
  // Half sizes, so that the signs keep their distance from the corners in cells of any size. For
  // 320 by 124 they are 160 and 62, which puts the lock at 128, 30.
  const [right, top] = [width / 2, height / 2];
  // Order matters here: the lock's dark sheet comes after the children and covers them, while
  // select, tick and dot come later still and remain clear. The lock is 4 smaller than the cell
  // and the selection 8 larger, so the latter stands out by 4 on each side.
  return touchArea(
    name,
    { size: [width, height] },
    slot('bg', [width, height]),
    ...children,
    sprite(
      'lock',
      'ui/panel/dark',
      { size: [width - 4, height - 4], opacity: 190, hidden: true },
      sprite('icon', 'ui/mark/lock', { at: [right - 32, top - 32], size: [44, 44] }),
    ),
    sprite('select', 'ui/select', { size: [width + 8, height + 8], hidden: true }),
    sprite('tick', 'ui/round/green/check', { at: [28 - right, top - 28], size: [44, 46], hidden: true }),
    redDot([right - 14, top - 14]),
  );
}

/**
 * A local label, not the kit's caption. It starts empty, and y depends on the height of the cell.
 */
const caption = (y: number) => label('label_name', '', { at: [0, y], size: [180, 38], style: 'light', fontSize: 28 });

/**
 * In the clothes cell the away shirt is listed first, so the home shirt covers it where they
 * overlap, between x -14 and 36. In the badge table, five cells of 108 with four gaps of 10 take
 * 580 of the 610 available.
 */
export const prefabs = {
  prefab_titleNode: cell(
    'prefab_titleNode',
    [320, 124],
    slot('icon', [260, 80]),
    timeLeft({ at: [-84, -42] }),
    button('btn_active', '激活', { at: [104, -34], size: [96, 50], tone: 'yellow', hidden: true }),
  ),
  prefab_teamClothes_item: cell(
    'prefab_teamClothes_item',
    [208, 220],
    slot('away', [104, 104], { at: [38, 34] }),
    slot('home', [124, 124], { at: [-26, 14] }),
    caption(-74),
  ),
  prefab_teamPitch_item: cell('prefab_teamPitch_item', [320, 182], caption(-62)),

  prefab_headChange: dialog(
    'prefab_headChange',
    { size: [680, 900], title: '更换队徽', tone: 'blue', view: 'HeadChange' },
    sprite('current', 'texture/bg/sprite_item_bg2', { at: [-220, 320], size: [116, 116] }),
    label('label_effect', '队徽效果', { at: [-140, 346], anchor: [0, 0.5], style: 'strong' }),
    richText('rich_effect', '', { at: [-140, 298], anchor: [0, 0.5], size: [430, 40], align: 'left' }),
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, -38], size: [620, 560] }),
    table('tbview', {
      at: [0, -38],
      size: [610, 540],
      cell: [108, 108],
      perLine: 5,
      gap: [10, 12],
      margin: { top: 8, bottom: 8 },
    }),
    button('btn_change', '更换', { at: [0, -376] }),
  ),
};
