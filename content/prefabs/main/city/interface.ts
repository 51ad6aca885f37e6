/*
 * Describes the parts of the town's interface: a mask that takes touches, the task bar, two kinds
 * of progress display, the flying resource and the chapter banner. The trees hold fixed child
 * names, and texts and fill amounts start empty or at a placeholder. The task bar and the herb
 * progress name a script component; the others are plain nodes.
 */
import { area, label, node, script, slot, sprite, touchArea, WHOLE } from '../../../kit';

/**
 * Shared by the bar's root, its touch area and its background, which must stay equal. The light is
 * 16 larger both ways, 392 by 112, and so shows 8 on each side.
 */
const TASK_BAR: [number, number] = [376, 96];

/**
 * Gives a pair of hidden sprites with one picture: `sprite_exp` and `sprite_exp2` both use
 * `sprite_icon_exp`. The pair is an array, which `node` takes among its children.
 */
const flying = (name: string, picture: string) =>
  [name, `${name}2`].map(child => sprite(child, `texture/res/sprite_${picture}`, { size: [56, 56], hidden: true }));

/**
 * The herb bar is anchored at its left end, so a change of width moves only the right end. At 179
 * wide it runs from -99.5 to 79.5 inside a frame from -105.5 to 85.5, leaving 6 at both ends. The
 * action bar is filled by `fillRange` instead, from 0 for empty, and its scale of -1 mirrors the
 * picture and so the side from which it fills.
 */
export const prefabs = {
  'city/prefab_city_full_screen_mask': node('prefab_city_full_screen_mask', WHOLE, touchArea('btn', WHOLE)),

  'city/ui/prefab_city_task': node(
    'prefab_city_task',
    { size: TASK_BAR, pin: { top: 156, centerX: 0 }, components: [script('CityTask')] },
    sprite('sprite_light', 'ui/select', { size: [TASK_BAR[0] + 16, TASK_BAR[1] + 16], hidden: true }),
    touchArea(
      'btn_task',
      { size: TASK_BAR },
      sprite('sprite_bg', 'ui/panel/card', { size: TASK_BAR }),
      sprite('icon', 'ui/icon/clipboard', { at: [-148, 4], size: [56, 56] }),
      label('label_task_name', '', { at: [28, 22], size: [284, 30], style: 'good', fontSize: 23, align: 'left' }),
      label('label_task_content', '', { at: [28, -12], size: [284, 36], style: 'strong', fontSize: 26, align: 'left' }),
    ),
    sprite(
      'finish',
      'ui/tag/green',
      { at: [28, -14], size: [200, 44], hidden: true },
      label('txt', '任务完成', { style: 'light' }),
    ),
    flying('sprite_exp', 'icon_exp'),
    flying('sprite_diamond', 'icon_diam'),
    flying('sprite_gold', 'icon_money'),
    node('grid'),
  ),
  'city/ui/prefab_cityUI_res_fly': node('prefab_cityUI_res_fly', {}, slot('sprite_res', [72, 72])),

  'city/ui/prefab_city_gecao_progress': sprite(
    'prefab_city_gecao_progress',
    'ui/panel/card',
    // Between the purse and the task bar.
    { size: [360, 50], pin: { top: 108, centerX: 0 }, components: [script('CityGecaoProgressView')] },
    sprite('icon', 'ui/icon/herb', { at: [-138, 3], size: [38, 38] }),
    sprite('sprite_frame', 'ui/bar/back', { at: [-10, 2], size: [191, 27] }),
    area('sprite_progress', '#5fcb55', { at: [-99.5, 2], anchor: [0, 0.5], size: [179, 15] }),
    label('label_progress', '', { at: [126, 2], size: [72, 36], style: 'strong', fontSize: 26 }),
  ),
  'city/ui/prefab_city_action_progress': node(
    'prefab_city_action_progress',
    {},
    sprite('sprite_frame', 'ui/bar/back', { size: [170, 32] }),
    sprite('sprite_slide_progress', 'ui/bar/green/160x22', {
      size: [160, 22],
      scale: [-1, 1],
      mode: 'filled',
      fill: 'horizontal',
      fillRange: 0,
    }),
    sprite('icon', 'ui/icon/hammer', { at: [-92, 4], size: [54, 54] }),
  ),
  'city/ui/prefab_city_change_chapter': node(
    'prefab_city_change_chapter',
    {},
    sprite(
      'chapter',
      'ui/ribbon/yellow',
      { at: [0, 158.1], size: [420, 112] },
      label('before', '第', { at: [-62, 8], style: 'title' }),
      label('label_chapter', '1', { at: [0, 8], style: 'title', fontSize: 56 }),
      label('after', '章', { at: [62, 8], style: 'title' }),
    ),
    sprite(
      'intro',
      'ui/panel/night',
      { size: [540, 150] },
      label('label_intro', '', { size: [480, 110], style: 'title', fontSize: 46 }),
    ),
  ),
};
