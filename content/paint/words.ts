import { hash } from './hash';

/**
 * Icons by what stands in a picture's name, for names that no table lists. The first word found wins. Names come in
 * English and in Pinyin.
 */
const words: [RegExp, string][] = [
  [/gold|money|jinbi|coin|cash/i, 'coin'],
  [/diam|zuan/i, 'gem-stone'],
  [/energy|tili|power|storm/i, 'high-voltage'],
  [/exp|jingyan/i, 'glowing-star'],
  [/draw|ticket|piao|quan/i, 'ticket'],
  [/gift|libao|reward|haoli|supply/i, 'wrapped-gift'],
  [/box|chest|xiang/i, 'package'],
  [/cup|champion|guanjun|trophy|rongyao/i, 'trophy'],
  [/league|liansai|match|bisai|battle/i, 'stadium'],
  [/rank|ladder|tianti|qualifying/i, 'chart-increasing'],
  [/arena|jingji|pvp|attack/i, 'crossed-swords'],
  [/task|mission|order|zhanling/i, 'clipboard'],
  [/sign|qiandao|day|calendar/i, 'calendar'],
  [/shop|market|shangdian|jiaoyi|buy/i, 'shopping-cart'],
  [/friend|social|haoyou|invite/i, 'busts-in-silhouette'],
  [/union|club|team|xiehui|zuxie/i, 'shield'],
  [/mail|letter/i, 'envelope'],
  [/chat|talk|dialog/i, 'speech-balloon'],
  [/coach|jiaolian|formation|tactic|zhanshu/i, 'clipboard'],
  [/equip|shoe|boot|zhuangbei/i, 'running-shoe'],
  [/cloth|shirt|number|qiuyi/i, 't-shirt'],
  [/book|tujian|handbook/i, 'open-book'],
  [/video|luxiang|movie/i, 'film-projector'],
  [/pet/i, 'dog-face'],
  [/car|huache|bus/i, 'racing-car'],
  [/ship|boat|chuan/i, 'passenger-ship'],
  [/flower|hua/i, 'bouquet'],
  [/cook|food|meal|coffee/i, 'pot-of-food'],
  [/vip|crown|king|huangguan/i, 'crown'],
  [/pay|charge|card/i, 'credit-card'],
  [/quest|guess|answer|dati/i, 'red-question-mark'],
  [/set|config/i, 'gear'],
  [/lock/i, 'locked'],
  [/heart|love|valentine/i, 'red-heart'],
  [/ball|qiu|goal|shoot/i, 'soccer-ball'],
  [/star|xing/i, 'star'],
];

const others = [
  'soccer-ball',
  'trophy',
  'sports-medal',
  'megaphone',
  'triangular-flag',
  'goal-net',
  'stopwatch',
  'drum',
];

/** An icon for any picture name: by its words, else one that stays the same for the name. */
export const iconForName = (name: string): string =>
  words.find(([pattern]) => pattern.test(name))?.[1] ?? others[hash(name) % others.length]!;
