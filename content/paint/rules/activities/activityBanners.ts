import { letters } from '../../lettering';
import { type ToneName, tones } from '../../palette';
import type { Rule, RuleSet } from '../../rules';
import { header } from '../screens';

type Banner = [title: string, note: string, tone: ToneName, ...icons: string[]];

/** A header picture with a name and a line on it. */
async function banner([title, note, tone, ...icons]: Banner, [width, height] = [640, 170]): Promise<string> {
  const maxWidth = width * 0.5;
  const words = await Promise.all([
    letters(title, 24 + maxWidth / 2, height * 0.34, 54, { fill: tones.yellow.light, maxWidth }),
    letters(note, 24 + maxWidth / 2, height * 0.66, 25, { maxWidth }),
  ]);
  return (await header(tones[tone], width, height, icons)).replace(/<\/svg>\s*$/, `${words.join('')}</svg>`);
}

/** Rules for banners whose paths are a beginning and their names. */
export const named = (beginning: string, banners: Record<string, Banner>, size?: [number, number]): Rule[] =>
  Object.entries(banners).map(([name, look]) => [new RegExp(`^${beginning}${name}$`), () => banner(look, size)]);

const HEADER: [number, number] = [652, 186];

/** Pictures that carry the name of an activity. */
export const rules: RuleSet = {
  'activity-list': named('sprite_list_', {
    jijie: ['球星集结', '集齐球员领钻石', 'blue', 'busts-in-silhouette', 'gem-stone', 'soccer-ball'],
    sevenday: ['七日签到', '第七天送橙卡中场', 'orange', 'spiral-calendar', 'wrapped-gift', 'glowing-star'],
    sevenday2: ['七日签到', '第七天送橙卡后腰', 'purple', 'spiral-calendar', 'shield', 'glowing-star'],
    sevenday3: ['七日签到', '第七天送橙卡门将', 'blue', 'spiral-calendar', 'gloves', 'glowing-star'],
    supply: ['体力补给', '一日三餐免费领', 'green', 'bento-box', 'cup-with-straw', 'high-voltage'],
    moren: ['锋线魔人', '三项任务送红卡', 'purple', 'fire', 'soccer-ball', 'running-shoe'],
    sevenrush: ['七日冲刺', '天天有目标', 'red', 'rocket', 'chequered-flag', 'trophy'],
    dailygift: ['每日礼包', '每天都有免费好礼', 'pink', 'wrapped-gift', 'shopping-bags', 'gem-stone'],
    accumulatecharge: ['累计充值', '充得越多送得越多', 'yellow', 'money-bag', 'gem-stone', 'coin'],
    leichong: ['传奇号码', '充值赢号码球衣', 'night', 't-shirt', 'crown', 'glowing-star'],
    overlord: ['绿茵霸主', '争夺全服第一', 'red', 'crown', 'trophy', 'crossed-swords'],
    haoli: ['好礼连连', '一份接着一份领', 'green', 'party-popper', 'wrapped-gift', 'balloon'],
    dailycharge: ['每日充值', '今日奖励今日领', 'blue', 'gem-stone', 'sun', 'coin'],
    weekcharge: ['每周连充', '充值五天得大奖', 'purple', 'tear-off-calendar', 'gem-stone', 'wrapped-gift'],
  }),
  'activity-yuandan': named('list/sprite_', {
    charge: ['新年累充', '新的一年红红火火', 'yellow', 'money-bag', 'fireworks', 'coin'],
    gift: ['新年贺礼', '自选一份送好友', 'red', 'wrapped-gift', 'bell', 'confetti-ball'],
    logion: ['新年登录', '连续七天有好礼', 'blue', 'snowman', 'spiral-calendar', 'snowflake'],
  }),
  'activity-valentine': named('list/', {
    collect: ['心动球星', '升星赢取奖励', 'purple', 'sparkling-heart', 'glowing-star', 'soccer-ball'],
    pack: ['甜蜜礼包', '限时特惠', 'red', 'heart-with-ribbon', 'chocolate-bar', 'candy'],
    gift: ['爱的礼物', '把心意送给好友', 'pink', 'love-letter', 'rose', 'red-heart'],
  }),
  'activity-spring': named('list/', {
    login: ['新春签到', '天天领红包', 'red', 'red-envelope', 'red-paper-lantern', 'tangerine'],
    shop: ['年货集市', '好货限量供应', 'orange', 'shopping-cart', 'dumpling', 'tangerine'],
    bianpao: ['爆竹迎春', '点燃爆竹赢大奖', 'red', 'firecracker', 'fireworks', 'sparkler'],
    pack: ['新春拜年', '给高手拜个年', 'yellow', 'red-paper-lantern', 'red-envelope', 'coin'],
    cloth: ['新春换装', '穿新衣过新年', 'pink', 'dress', 'red-paper-lantern', 'sparkles'],
  }),
  'activity-women': named('list/', {
    pack: ['女神礼包', '限时特惠', 'pink', 'shopping-bags', 'tulip', 'ribbon'],
    leichong: ['女神累充', '充值赢好礼', 'yellow', 'crown', 'gem-stone', 'ring'],
    star: ['铿锵玫瑰', '升星赢取奖励', 'red', 'rose', 'glowing-star', 'soccer-ball'],
    login: ['女神登录', '连续七天有好礼', 'purple', 'bouquet', 'spiral-calendar', 'butterfly'],
  }),
  'activity-liangou': named(
    'sprite_bg',
    {
      '': ['招募连购', '卷轴礼包，连购有大奖', 'blue', 'scroll', 'wrapped-gift', 'glowing-star'],
      _baxi: ['桑巴连购', '为心愿球星加把劲', 'green', 'parrot', 'scroll', 'long-drum'],
      _justar: ['巨星连购', '离心愿球星更近一步', 'purple', 'glowing-star', 'scroll', 'crown'],
      _mrt: ['名人堂礼包', '向传奇致敬', 'brown', 'classical-building', 'military-medal', 'scroll'],
    },
    HEADER,
  ),
  'activity-lianhuangou': [
    ...named('dls_lianhuangou/', { bg: ['盛夏连环购', '集齐羽翼套装', 'orange', 'sun', 'wing', 'trophy'] }, HEADER),
    ...named('gongfangduijue/', { Bg: ['攻防对决', '赢取门神皮肤', 'blue', 'gloves', 'shield', 'goal-net'] }, HEADER),
    ...named(
      'jinxuepifu/',
      { Bg: ['热带风暴', '赢取射手皮肤', 'green', 'tornado', 'palm-tree', 'soccer-ball'] },
      HEADER,
    ),
  ],
  'activity-empress': named('list/', {
    shake_woman: ['女王战令', '做任务升级领奖', 'purple', 'crown', 'scroll', 'rose'],
  }),
  'activity-dls': named('list/sprite_banner_', {
    zhaocha: ['火眼金睛', '找出两幅图的不同', 'green', 'magnifying-glass-tilted-left', 'framed-picture', 'eyes'],
    shouce: ['盛夏手册', '做任务升级领奖', 'orange', 'open-book', 'sun', 'trophy'],
    shop: ['盛夏商店', '活动代币换好礼', 'blue', 'convenience-store', 'watermelon', 'soft-ice-cream'],
    jdss: ['焦点赛事', '为你的球队助威', 'red', 'stadium', 'megaphone', 'soccer-ball'],
    guess: ['冠军竞猜', '谁能笑到最后', 'purple', 'crystal-ball', 'trophy', 'ticket'],
    zhyx: ['足球问答', '答对就有奖', 'night', 'light-bulb', 'books', 'pencil'],
    charge: ['盛夏累充', '充值赢好礼', 'yellow', 'money-bag', 'palm-tree', 'gem-stone'],
    summergift: ['夏日好礼', '每天来领一份', 'pink', 'beach-with-umbrella', 'wrapped-gift', 'tropical-drink'],
  }),
  'activity-dailygift': named(
    'title',
    {
      1: ['每日礼包', '每天零点刷新', 'pink', 'wrapped-gift', 'shopping-bags', 'gem-stone'],
      2: ['装备补给', '每天零点刷新', 'blue', 'running-shoe', 'gloves', 'admission-tickets'],
    },
    HEADER,
  ),
  'activity-accumulatecharge': named(
    'sprite_bg',
    {
      '': ['累计充值', '本月充得越多送得越多', 'yellow', 'money-bag', 'gem-stone', 'coin'],
      2: ['五一累充', '假日加码送船票', 'green', 'passenger-ship', 'ticket', 'sun'],
      3: ['巨星回馈', '限时充值送巨星碎片', 'pink', 'glowing-star', 'puzzle-piece', 'crown'],
      4: ['盛夏累充', '清凉好礼享不停', 'blue', 'palm-tree', 'tropical-drink', 'watermelon'],
    },
    HEADER,
  ),
  'activity-channelserver': named(
    'common/img_',
    {
      meiri: ['天天有礼', '每天登录免费领', 'green', 'sunrise', 'gem-stone', 'wrapped-gift'],
      shouchong: ['一次购买', '连领三天好礼', 'orange', 'wrapped-gift', 'spiral-calendar', 'glowing-star'],
      xianshi: ['手慢则无', '超值钻石仅此一份', 'red', 'hourglass-not-done', 'gem-stone', 'fire'],
      liangou: ['步步高升', '依次解锁全部豪礼', 'purple', 'ladder', 'crown', 'wrapped-gift'],
    },
    HEADER,
  ),
};
