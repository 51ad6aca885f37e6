import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { AGAINST_PREFAB, HP_BAR } from '../../../../src/names/match/pitch';
import { area, type LabelOptions, label, node, slot, sprite } from '../../../kit';
import { color, type ToneName, tones } from '../../../paint/palette';

/** Bars are shown this many times as large as the code counts them. */
const ZOOM = 2;

const bar = (name: string, fill: string, width: number = HP_BAR.width): NodeData =>
  area(name, fill, {
    at: [(-HP_BAR.width * ZOOM) / 2, 0],
    anchor: [0, 0.5],
    size: [width, HP_BAR.height],
    scale: ZOOM,
  });

/** In a duel the left team's player stands on the left: the names grow away from each other. `away` is -1 for his. */
const hpBar = (name: string, tone: ToneName, away: 1 | -1): NodeData =>
  node(
    name,
    {},
    area('sprite_back', color.ink, { size: [HP_BAR.width * ZOOM + 5, HP_BAR.height * ZOOM + 5] }),
    bar('sprite_slider_middle', tones.yellow.light),
    bar('sprite_slider', tones[tone].main),
    bar('sprite_white', color.white, 0),
    label('label_name', '', { at: [-14 * away, 21], anchor: [away < 0 ? 1 : 0, 0.5], style: 'light', fontSize: 20 }),
  );

/** The code keeps the label's own colour for itself; that of the outline tells what the number means. */
const figure = (name: string, look: LabelOptions): NodeData =>
  node(name, {}, label('label_font', '', { at: [0, 48], style: 'button', outlineWidth: 5, ...look }));

/** The code hangs a skill's name before the player's face. It is shown at his feet: bar, numbers and plate are above him. */
const DROP = -92;

/** The name of a skill, with the player who uses it. */
const skillName = (name: string, tone: ToneName, icon: string): NodeData =>
  node(
    name,
    {},
    sprite('sprite_bg', `ui/tag/${tone}`, { at: [0, DROP], size: [190, 44] }),
    sprite('sprite_icon', `ui/icon/${icon}`, { at: [-88, DROP + 2], size: [48, 48] }),
    label('label_name', '', { at: [12, DROP + 1], size: [146, 36], style: 'light', fontSize: 25 }),
  );

const against = node(
  AGAINST_PREFAB,
  { at: [0, 98] },
  slot('sprite_bg', [132, 68], { at: [0, -6] }),
  label('label_num', '', { size: [112, 42], style: 'button', fontSize: 32 }),
  label('label_add_opt', '', { at: [0, 35], style: 'gold', fontSize: 32 }),
);

const all = [
  hpBar('prefab_battle_hud_left', 'blue', -1),
  hpBar('prefab_battle_hud_right', 'red', 1),
  figure('prefab_battle_dam_normal', { fontSize: 38, outlineColor: tones.red.dark }),
  figure('prefab_battle_recover_normal', { fontSize: 36, outlineColor: color.pitchDark }),
  node('prefab_battle_hud_fly', {}, label('label_content', '', { at: [0, 62], style: 'button', fontSize: 30 })),
  node('prefab_battle_hud_sprite', {}, slot('sprite_content', [64, 64])),
  skillName('prefab_battle_hud_equip', 'blue', 'running-shoe'),
  skillName('prefab_battle_hud_vedio', 'purple', 'clapper-board'),
  skillName('prefab_battle_hud_mrt', 'orange', 'crown'),
  against,
];

export const prefabs = {
  ...Object.fromEntries(all.map(prefab => [prefab.name, prefab])),
  'hud/GatherDam': figure('GatherDam', { fontSize: 52, outlineColor: tones.orange.dark }),
};
