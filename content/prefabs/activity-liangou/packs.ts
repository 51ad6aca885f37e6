/*
 * Builds two gift-pack windows with the shared kit. The first is handed a picture slot, the second
 * gets its title, slogan and note as text and sets isTimed to false.
 */
import { slot } from '../../kit';
import { linkedPackWindow, packWindow } from '../../kit/activities/festival';

export const prefabs = {
  prefab_liangou: linkedPackWindow(
    'prefab_liangou',
    { view: 'Liangou', tone: 'yellow' },
    slot('sprite_bg', [652, 186], { at: [0, 413] }),
  ),
  prefab_liangou2: packWindow('prefab_liangou2', {
    view: 'Liangou2',
    isTimed: false,
    title: '名宿商店',
    tone: 'brown',
    header: ['classical-building', 'scroll', 'shopping-bags'],
    slogan: '传奇在此等候',
    note: '备好卷轴，迎接名宿',
  }),
};
