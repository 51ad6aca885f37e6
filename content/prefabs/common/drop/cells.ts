import { equipExtension, label, pressable, slot, sprite, starGroup, timeLeft } from '../../../kit';

const SIDE = 130;
const corner: [number, number] = [-42, 46];

/** One reward of the list. The picture of the root itself is the frame of its quality. */
const dropCell = (name: string) =>
  sprite(
    name,
    'texture/bg/sprite_item_bg1',
    { size: [SIDE, SIDE], components: pressable },
    sprite('icon', null),
    slot('type', [48, 32], { at: corner, hidden: true }),
    slot('line', [48, 32], { at: corner, hidden: true }),
    sprite('tag', 'ui/mark/special', { at: [44, 44], size: [46, 46], hidden: true }),
    sprite('piece', 'ui/mark/piece', { at: [44, 44], size: [44, 44], hidden: true }),
    sprite('season', 'texture/icon/season_1', { at: [40, 14], size: [50, 28], hidden: true }),
    sprite('season_2', 'texture/icon/season_2', { at: [40, 14], size: [50, 28], hidden: true }),
    slot('equipBreak', [44, 44], { at: [42, -4], hidden: true }),
    slot('equipPiece', [44, 44], { at: [-40, -38], hidden: true }),
    equipExtension({ at: [0, 4] }),
    starGroup('starGroup', { at: [0, -46], star: 25, badge: true, hidden: true }),
    label('num', '', { at: [58, -46], anchor: [1, 0.5], style: 'light', fontSize: 27, align: 'right' }),
    sprite('sprite_trial', 'ui/mark/trial', { at: [-34, 46], size: [62, 32], hidden: true }),
    timeLeft({ at: [0, -46] }),
    label('label_name', '', { at: [0, -84], size: [138, 30], style: 'light', fontSize: 22 }),
  );

export const prefabs = {
  'drop/prefab_common': dropCell('prefab_common'),
  'drop/prefab_member': dropCell('prefab_member'),
  'drop/prefab_equip': dropCell('prefab_equip'),
};
