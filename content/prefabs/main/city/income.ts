/*
 * Describes the progress bars with income bubbles that belong to four town buildings, and the
 * dialog shown when a structure is finished. One builder makes the four bars, so a change to it
 * moves all of them. The bar's root and its bubble are hidden separately, and the bubble appears
 * only when both are shown.
 */
import { type Child, dialog, label, node, progressBar, slot, sprite } from '../../../kit';
import { confetti, sparkles, tapToGoOn, turningGlow } from '../../../kit/dialogs/celebration';
import { fullTag } from '../../../kit/society/street';

/** `badgeX` keeps the bubble clear of its building's sign. */
const bar = (name: string, badgeX: number, ...children: Child[]) =>
  node(
    `prefab_city_${name}_progress`,
    { hidden: true },
    progressBar('slider', { at: [badgeX, 4], size: [170, 26], tone: 'yellow', barName: 'progress', textName: false }),
    sprite(
      'exp',
      'ui/bubble',
      { at: [badgeX, 75], size: [200, 100], hidden: true },
      slot('icon', [56, 56], { at: [-58, 10] }),
      label('label_number', '', { at: [30, 10], size: [112, 40], style: 'strong' }),
      fullTag(80),
    ),
    ...children,
  );

/** Over the pot, and below the signs and bubbles that hang there. The second town has no pot: there it hangs over the counter. */
const pot = sprite(
  'cook',
  'ui/bubble',
  { at: [340, -50], size: [104, 100], hidden: true },
  slot('icon', [60, 60], { at: [0, 10] }),
);

/**
 * The number is the bubble's x from the bar's node, and the slider takes the same x, so both move
 * together. For `video` at 40 the icon's centre lands at 40 - 58 = -18. Only `chaocai` passes an
 * extra child, the pot.
 */
export const prefabs = {
  'city/ui/prefab_city_chaocai_progress': bar('chaocai', -26, pot),
  'city/ui/prefab_city_barbecue_progress': bar('barbecue', -90),
  'city/ui/prefab_city_video_progress': bar('video', 40),
  'city/ui/prefab_city_qiuyi_progress': bar('qiuyi', -37),

  'city/mid/structure/dialog/prefab_structureUpLv': dialog(
    'prefab_structureUpLv',
    { size: [600, 600], title: '建造完成', tone: 'yellow', close: false, view: 'StructureUpLv' },
    turningGlow([0, 80], 400),
    sparkles([0, 80], 190),
    slot('icon', [240, 240], { at: [0, 80] }),
    label('txt_name', '', { at: [0, -100], size: [480, 52], style: 'strong', fontSize: 38 }),
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, -196], size: [520, 96] }),
    label('txt_intro', '', { at: [0, -196], size: [480, 76], style: 'good', fontSize: 28 }),
    confetti([0, 200]),
    tapToGoOn(-360),
  ),
};
