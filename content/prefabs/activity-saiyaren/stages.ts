/*
 * Builds two single-pack windows around the same manager figure and flame, differing in texts,
 * tone and backdrops.
 */
import { sprite } from '../../kit';
import { MANAGER, singlePackWindow } from '../../kit/activities/outfitOffers';

/**
 * Hidden unless told otherwise: both backdrops of the first window start out of sight, while the
 * second window passes false to show its only one at once.
 */
const backdrop = (name: string, tone: string, hidden = true) =>
  sprite(name, `ui/bg/${tone}`, { size: [750, 1670], hidden });

/**
 * One object goes into both windows, so changing it in place would alter both. It follows the
 * backdrops so that it lies over them.
 */
const flame = sprite('iconVar', 'activity-saiyaren:icon1', { at: [0, -10], size: [480, 480], opacity: 190 });

export const prefabs = {
  prefab_saiyaren: singlePackWindow(
    'prefab_saiyaren',
    {
      view: 'SaiYaRen',
      title: '金焰觉醒',
      tone: 'orange',
      header: ['fire', 'high-voltage', 'flexed-biceps'],
      slogan: '点燃你的斗志',
      note: '专属发型，自带待机动作',
    },
    MANAGER,
    backdrop('bg1', 'blue'),
    backdrop('bg2', 'purple'),
    flame,
  ),
  prefab_saiyaren_2: singlePackWindow(
    'prefab_saiyaren_2',
    {
      view: 'SaiYaRen2',
      title: '金焰全开',
      tone: 'red',
      header: ['volcano', 'fire', 'crown'],
      slogan: '再燃一把火',
      note: '集齐套装，解锁全新动作',
    },
    MANAGER,
    backdrop('bg2', 'night', false),
    flame,
  ),
};
