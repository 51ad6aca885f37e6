/** What takes the team to its away matches. */
export interface Vehicle {
  /** Also its step on the ladder, from 1. */
  id: number;
  pic: string;
  name: string;
  icon: string;
  quality: number;
  /** In gold. */
  price: number;
  /** The league's tier from which it is sold, and the last one for which it is good enough. */
  buyMatchLv: number;
  criticalLv: number;
  intro: string;
}

type Row = [pic: string, name: string, icon: string, price: number, buyMatchLv: number, intro: string];

const rows: Row[] = [
  ['tuolaji', '拖拉机', 'tractor', 1000, 0, '突突突一路颠簸，好歹能把全队送到球场。'],
  ['pika', '二手皮卡', 'pickup-truck', 80_000, 1, '后斗里挤一挤，风景倒是不错。'],
  ['mianbao', '面包车', 'minibus', 200_000, 2, '终于人人有座，下雨天也不怕了。'],
  ['daba', '球队大巴', 'bus', 600_000, 4, '车身印着队徽，开到哪里都有球迷招手。'],
  ['huoche', '城际列车', 'locomotive', 1_500_000, 6, '包下一节车厢，路上还能开战术会。'],
  ['gaotie', '高速专列', 'high-speed-train', 4_000_000, 8, '早上出发，中午就能踩场训练。'],
  ['youlun', '豪华游轮', 'passenger-ship', 9_000_000, 10, '甲板上就有一块训练场。'],
  ['zhishengji', '直升机编队', 'helicopter', 20_000_000, 12, '直接降落在中圈，气势先赢一半。'],
  ['feiji', '球队专机', 'airplane', 50_000_000, 14, '全世界的客场，都不过是睡一觉的距离。'],
];

const LAST_TIER = 15;

export const vehicles: readonly Vehicle[] = rows.map(([pic, name, icon, price, buyMatchLv, intro], i) => ({
  id: i + 1,
  pic,
  name,
  icon,
  quality: 2 + Math.floor(i / 2),
  price,
  buyMatchLv,
  criticalLv: rows[i + 1]?.[4] ?? LAST_TIER,
  intro,
}));
