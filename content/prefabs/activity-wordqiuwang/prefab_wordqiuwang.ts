/*
 * Configures a single-pack window that offers a skin, with FOOTBALLER passed as its figure.
 */
import { FOOTBALLER, singlePackWindow } from '../../kit/activities/outfitOffers';

export default singlePackWindow(
  'prefab_wordqiuwang',
  {
    view: 'WordQiuWang',
    title: '全场明星',
    tone: 'blue',
    header: ['crown', 'soccer-ball', 'sparkles'],
    slogan: '球王驾到',
    note: '限定皮肤，专属射门动作',
  },
  FOOTBALLER,
);
