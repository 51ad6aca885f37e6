import type { ToneName } from '../paint/palette';

/** An invented club. Its badge is `texture/team/<badge>`. */
export interface Club {
  id: number;
  name: string;
  badge: string;
  main: ToneName;
  second: ToneName;
  symbol: string;
}

/** Name, colours and the figure on the badge. */
const rows: [name: string, main: ToneName, second: ToneName, symbol: string][] = [
  ['绿茵之星', 'green', 'cream', 'star'],
  ['银港水手', 'blue', 'cream', 'anchor'],
  ['赤焰雄狮', 'red', 'yellow', 'lion'],
  ['云顶飞鹰', 'night', 'yellow', 'eagle'],
  ['金麦联队', 'yellow', 'green', 'sheaf-of-rice'],
  ['暮光城堡', 'purple', 'cream', 'castle'],
  ['北岭苍狼', 'gray', 'blue', 'wolf'],
  ['橙湾竞技', 'orange', 'blue', 'tangerine'],
  ['雷霆矿工', 'yellow', 'night', 'high-voltage'],
  ['蔷薇体育', 'pink', 'cream', 'rose'],
  ['铁桥流浪者', 'brown', 'cream', 'bridge-at-night'],
  ['深海巨鲸', 'blue', 'night', 'spouting-whale'],
  ['红砖工人', 'red', 'cream', 'hammer-and-wrench'],
  ['松林黑熊', 'green', 'brown', 'bear'],
  ['王冠之城', 'purple', 'yellow', 'crown'],
  ['极光冰原', 'blue', 'purple', 'snowflake'],
  ['烈日沙丘', 'orange', 'yellow', 'sun-with-face'],
  ['星河联', 'night', 'purple', 'ringed-planet'],
  ['翡翠河谷', 'green', 'blue', 'four-leaf-clover'],
  ['火山公牛', 'red', 'night', 'ox'],
  ['白帆海岸', 'cream', 'blue', 'sailboat'],
  ['钟楼联队', 'brown', 'yellow', 'bell'],
  ['幽谷猫头鹰', 'purple', 'night', 'owl'],
  ['猛虎街区', 'orange', 'night', 'tiger-face'],
  ['晨风骑士', 'blue', 'yellow', 'horse-face'],
  ['蜂巢竞技', 'yellow', 'brown', 'honeybee'],
  ['赤沙蝎子', 'red', 'orange', 'scorpion'],
  ['雪线登山者', 'gray', 'cream', 'snow-capped-mountain'],
  ['灯塔守望', 'cream', 'red', 'flashlight'],
  ['大象平原', 'gray', 'green', 'elephant'],
  ['火箭学院', 'pink', 'night', 'rocket'],
  ['仙人掌镇', 'green', 'orange', 'cactus'],
  ['龙脊山', 'red', 'green', 'dragon-face'],
  ['珊瑚湾', 'pink', 'blue', 'coral'],
  ['狐火体育', 'orange', 'cream', 'fox'],
  ['月影联', 'night', 'blue', 'crescent-moon'],
];

export const clubs: readonly Club[] = rows.map(([name, main, second, symbol], i) => ({
  id: i + 1,
  name,
  badge: `sprite_badge_${i + 1}`,
  main,
  second,
  symbol,
}));

/** The badge that a new user wears. */
export const FIRST_BADGE = 'sprite_badge_10';

const byBadge = new Map(clubs.map(club => [club.badge, club]));

export const clubByBadge = (badge: string): Club | undefined => byBadge.get(badge);
