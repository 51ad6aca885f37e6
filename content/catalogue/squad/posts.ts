import { StructureType } from '../../../src/names/town';

/** What posts raise, by the name of its store. */
export const YIELDS = {
  meals: '餐厅的球员经验产量',
  pot: '餐厅的体力产量',
  fans: '球迷商店的产量',
  tickets: '门票收入',
};

/** A job at one of the club's structures. */
export interface Post {
  type: number;
  name: string;
  /** Key of its pictures, and the icon that they show. */
  pic: string;
  icon: string;
  raises: keyof typeof YIELDS;
}

/** For players: the team level opens its first seat, the structure's levels the others. */
export interface PlayerPost extends Post {
  structure: number;
  teamLevel: number;
}

const { field, ticket, grandStand1, grandStand2, grandStand3, fanShop, restaurant, fitnessroom } = StructureType;

const rows: [
  type: number,
  name: string,
  pic: string,
  icon: string,
  Post['raises'],
  structure: number,
  teamLevel: number,
][] = [
  [7, '健身教练', 'jianshen', 'flexed-biceps', 'meals', fitnessroom, 1],
  [1, '厨师', 'chushi', 'cooking', 'meals', restaurant, 8],
  [4, '检票员', 'jianpiao', 'admission-tickets', 'tickets', ticket, 10],
  [3, '售货员', 'shouhuo', 'shopping-bags', 'fans', fanShop, 14],
  [2, '冷饮员', 'lengyin', 'tropical-drink', 'pot', restaurant, 18],
  [5, '草坪养护员', 'caoping', 'seedling', 'tickets', field, 22],
  [6, '看台管理员', 'kantai', 'megaphone', 'fans', grandStand1, 28],
  [8, '快递员', 'kuaidi', 'package', 'fans', fanShop, 34],
  [9, '花车司机', 'huache', 'bus', 'tickets', grandStand2, 42],
  [10, '咖啡师', 'kafei', 'hot-beverage', 'pot', grandStand3, 50],
];

/** In the order in which they are listed. */
export const posts: readonly PlayerPost[] = rows.map(([type, name, pic, icon, raises, structure, teamLevel]) => ({
  type,
  name,
  pic,
  icon,
  raises,
  structure,
  teamLevel,
}));

/** For friends who have followed an invitation. */
export const invitePosts: readonly Post[] = [
  { type: 1, name: '啦啦队长', pic: 'laladui', icon: 'party-popper', raises: 'tickets' },
  { type: 2, name: '营养师', pic: 'yingyang', icon: 'green-salad', raises: 'meals' },
  { type: 3, name: '宣传员', pic: 'xuanchuan', icon: 'loudspeaker', raises: 'fans' },
];
