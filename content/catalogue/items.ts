/** What a player can hold besides players, coaches and equipment. Amounts of it travel as reward records. */
export interface Item {
  id: number;
  /** Key of its picture `texture/res/sprite_<pic>`. */
  pic: string;
  name: string;
  quality: number;
  /** Kind of its reward records, see `DropTypes`. */
  dropType: number;
  intro: string;
  /** Drawn as: an icon, or an icon with a small second one at its corner. */
  icon: string | [main: string, corner: string];
}

type Row = [
  id: number,
  pic: string,
  name: string,
  quality: number,
  dropType: number,
  icon: Item['icon'],
  intro: string,
];

const CURRENCY = 9;
const MATERIAL = 10;

const rows: Row[] = [
  [1, 'icon_exp', '球队经验', 2, 1, 'glowing-star', '积累经验，提升球队等级。'],
  [2, 'icon_money', '欧元', 2, 2, 'money-with-wings', '球队的日常资金，训练、签约、建设都离不开它。'],
  [3, 'icon_diam', '钻石', 5, 3, 'gem-stone', '珍贵的通用货币，可在商城换取各种道具。'],
  [4, 'icon_energy', '体力', 3, 4, ['hot-beverage', 'high-voltage'], '参加征程比赛需要消耗体力，会随时间恢复。'],
  [5, 'icon_memberexp', '球员经验', 3, 5, ['open-book', 'soccer-ball'], '用于提升球员等级。'],
  [6, 'icon_coachexp', '教练经验', 3, CURRENCY, ['clipboard', 'glowing-star'], '用于提升教练等级。'],
  [7, 'icon_draw', '球探卷轴', 3, CURRENCY, 'scroll', '派出球探寻找一名新球员。'],
  [8, 'icon_greatdraw', '高级球探卷轴', 4, CURRENCY, ['scroll', 'glowing-star'], '派出首席球探，有机会带回巨星。'],
  [9, 'icon_equipdraw01', '装备券', 3, CURRENCY, ['ticket', 'running-shoe'], '抽取一件普通装备。'],
  [10, 'icon_equipdraw02', '高级装备券', 4, CURRENCY, ['admission-tickets', 'running-shoe'], '抽取一件高级装备。'],
  [11, 'icon_equipdraw03', '传奇装备券', 5, CURRENCY, ['admission-tickets', 'crown'], '抽取一件传奇装备。'],
  [
    12,
    'icon_pvppoint',
    '荣誉点',
    4,
    CURRENCY,
    ['sports-medal', 'high-voltage'],
    '在竞技场获胜后获得，可在竞技场商店兑换奖励。',
  ],
  [13, 'icon_FAcontribution', '足协贡献', 3, CURRENCY, ['handshake', 'soccer-ball'], '为足协出力的证明。'],
  [14, 'icon_FApoint', '足协积分', 4, CURRENCY, ['classical-building', 'glowing-star'], '可在足协商店兑换奖励。'],
  [15, 'icon_union', '俱乐部币', 4, CURRENCY, ['coin', 'shield'], '俱乐部活动的奖励，可在俱乐部商店使用。'],
  [16, 'icon_league', '联赛积分', 4, CURRENCY, ['trophy', 'soccer-ball'], '征战联赛获得的积分。'],
  [17, 'icon_matchpoint', '天梯币', 4, CURRENCY, ['coin', 'chart-increasing'], '天梯比赛的奖励，可在天梯商店使用。'],
  [18, 'icon_daibi', '点券', 5, CURRENCY, ['credit-card', 'glowing-star'], '可以代替现金购买礼包。'],
  [19, 'icon_daibi_small', '点券', 5, CURRENCY, ['credit-card', 'glowing-star'], '可以代替现金购买礼包。'],
  [20, 'icon_goldbrick', '金砖', 5, CURRENCY, ['money-bag', 'glowing-star'], '可在金砖商店购买稀有道具。'],
  [21, 'icon_kfmatch3', '跨服币', 5, CURRENCY, ['coin', 'globe-with-meridians'], '跨服联赛的奖励，可在跨服商店使用。'],
  [22, 'icon_signsucc', '签约成功率', 4, CURRENCY, ['writing-hand', 'check-mark-button'], '提高签约球员的成功率。'],
  [23, 'icon_firecracker', '爆竹', 3, CURRENCY, 'firecracker', '新春活动道具，点燃它赢取好礼。'],
  [24, 'icon_tangyuan', '汤圆', 3, CURRENCY, 'bowl-with-spoon', '元宵活动道具，甜甜蜜蜜。'],
  [25, 'icon_brick', '建筑砖块', 3, CURRENCY, 'brick', '重建球队基地的材料。'],
  [26, 'icon_lotteryticket1', '竞猜券', 3, 49, ['ticket', 'soccer-ball'], '预测比赛结果时使用。'],
  [76, 'icon_lotteryticket2', '竞猜积分', 4, CURRENCY, ['coin', 'soccer-ball'], '猜中比赛获得，可在竞猜商店兑换奖励。'],
  [27, 'icon_refinelock', '洗炼锁', 4, CURRENCY, 'locked-with-key', '洗炼时锁住一条满意的属性。'],
  [28, 'icon_greatrefine', '高级洗炼石', 5, CURRENCY, ['crystal-ball', 'glowing-star'], '洗炼出更高的属性。'],
  [29, 'icon_greatempower', '赋能石', 5, CURRENCY, ['gem-stone', 'high-voltage'], '为传奇球衣注入能量。'],
  [30, 'icon_coffee', '咖啡', 3, CURRENCY, 'hot-beverage', '和好友喝一杯，聊聊战术。'],
  [31, 'icon_storm', '强攻令', 5, CURRENCY, ['tornado', 'high-voltage'], '关卡次数用完后，凭它再强攻一次。'],
  [32, 'icon_cur', '通用代币', 3, CURRENCY, 'coin', '活动代币，可在活动商店使用。'],
  [311, 'icon_penalty', '强攻券', 4, CURRENCY, ['ticket', 'goal-net'], '在点球大战中射门一次。'],
  [33, 'icon_tiaozhansai', '挑战券', 2, 11, ['ticket', 'stadium'], '参加一次挑战赛。'],
  [34, 'icon_chuanpiao', '船票', 4, CURRENCY, ['ticket', 'passenger-ship'], '登船出发，沿途寻找名帅。'],
  [35, 'icon_qualifying', '排位积分', 4, CURRENCY, ['sports-medal', 'chart-increasing'], '排位赛中赢得的积分。'],
  [87, 'icon_invitation', '名帅邀请函', 4, CURRENCY, ['envelope', 'glowing-star'], '约一位名帅坐下来谈谈。'],
  [60, 'icon_vippoint', '贵宾经验', 4, 900, ['crown', 'glowing-star'], '积累贵宾经验，提升贵宾等级。'],
  [101, 'item_grass', '优质草皮', 2, MATERIAL, 'herb', '修缮球场的材料，在征程中获得。'],
  [102, 'item_whistle', '裁判哨子', 2, MATERIAL, ['postal-horn', 'soccer-ball'], '哨声一响，全力以赴。'],
  [103, 'item_glove', '门将手套', 2, MATERIAL, 'gloves', '门将突破的材料。'],
  [104, 'item_boots', '训练球鞋', 2, MATERIAL, 'running-shoe', '前锋突破的材料。'],
  [105, 'item_bandage', '运动绷带', 2, MATERIAL, 'adhesive-bandage', '后卫突破的材料。'],
  [106, 'item_drink', '能量饮料', 3, 31, 'cup-with-straw', '一口下去，恢复10点体力，运气好还能加倍。'],
  [107, 'item_board', '战术板', 3, MATERIAL, 'clipboard', '中场突破的材料。'],
  [108, 'item_video', '比赛录像', 3, MATERIAL, 'film-projector', '研究对手，提升技能。'],
  [109, 'item_star', '突破徽章', 4, MATERIAL, 'sports-medal', '球员突破等级上限的凭证。'],
  [110, 'item_cup', '冠军之心', 5, MATERIAL, ['trophy', 'red-heart'], '高等级球员突破的稀有材料。'],
  [111, 'item_thread', '金丝线', 3, MATERIAL, 'thread', '缝制球衣号码的材料。'],
  [112, 'item_leather', '上等皮革', 3, 65, ['soccer-ball', 'scissors'], '集齐30张，可以任选一件红色装备。'],
  [113, 'item_iron', '精铁鞋钉', 3, 72, 'nut-and-bolt', '装备突破的材料。'],
  [114, 'item_crystal', '传奇水晶', 5, 72, 'crystal-ball', '传奇装备突破的材料。'],
  [115, 'item_polish', '装备强化石', 3, MATERIAL, ['rock', 'running-shoe'], '用于提升装备等级。'],
  [116, 'item_equipstar', '装备之星', 5, MATERIAL, ['glowing-star', 'running-shoe'], '用于装备升星。'],
  [117, 'item_renumber', '换号贴', 4, MATERIAL, ['label', 'running-shirt'], '更换一件装备上的号码。'],
  [118, 'item_playbook', '阵型手册', 3, MATERIAL, ['blue-book', 'soccer-ball'], '用于提升阵型等级。'],
  [119, 'item_license', '教练证书', 4, MATERIAL, ['page-with-curl', 'glowing-star'], '用于突破球队的等级上限。'],
  [120, 'item_medal', '名人堂勋章', 5, 34, ['military-medal', 'crown'], '可以任选一位名宿的碎片。'],
  [121, 'food_steak', '香煎牛排', 4, MATERIAL, 'cut-of-meat', '赛前补充能量的首选。'],
  [122, 'food_salad', '田园沙拉', 2, MATERIAL, 'green-salad', '清爽低脂，教练推荐。'],
  [123, 'food_pizza', '庆功披萨', 3, MATERIAL, 'pizza', '赢球之后，全队分享。'],
  [124, 'food_sushi', '海鲜寿司', 4, MATERIAL, 'sushi', '来自海边小城的味道。'],
  [140, 'item_talent', '教练天赋点', 4, MATERIAL, ['brain', 'glowing-star'], '收集教练获得，用于提升教练天赋。'],
  [
    171,
    'item_float1',
    '街坊小花车',
    2,
    MATERIAL,
    ['automobile', 'party-popper'],
    '在足协广场发出一辆花车，沿街撒下礼物。',
  ],
  [
    172,
    'item_float2',
    '球迷巡游车',
    3,
    MATERIAL,
    ['pickup-truck', 'party-popper'],
    '在足协广场发出一辆花车，沿街撒下礼物。',
  ],
  [173, 'item_float3', '庆功彩车', 4, MATERIAL, ['minibus', 'party-popper'], '在足协广场发出一辆花车，沿街撒下礼物。'],
  [
    174,
    'item_float4',
    '足协礼宾车',
    4,
    MATERIAL,
    ['delivery-truck', 'party-popper'],
    '在足协广场发出一辆花车，沿街撒下礼物。',
  ],
  [175, 'item_float5', '冠军大巴', 5, MATERIAL, ['bus', 'party-popper'], '在足协广场发出一辆花车，沿街撒下礼物。'],
  [
    176,
    'item_float6',
    '传奇金车',
    5,
    MATERIAL,
    ['racing-car', 'party-popper'],
    '在足协广场发出一辆花车，沿街撒下礼物。',
  ],
  [
    177,
    'item_float7',
    '红包花车',
    6,
    MATERIAL,
    ['red-envelope', 'party-popper'],
    '在足协广场发出一辆花车，沿街撒下礼物。',
  ],
  [201, 'box_wood', '木质宝箱', 2, 31, 'package', '打开后随机获得一份奖励。'],
  [202, 'box_silver', '银质宝箱', 3, 31, ['package', 'glowing-star'], '打开后随机获得一份不错的奖励。'],
  [203, 'box_gold', '黄金宝箱', 5, 31, 'wrapped-gift', '打开后随机获得一份稀有奖励。'],
  [204, 'box_choose', '自选宝箱', 4, 34, ['wrapped-gift', 'index-pointing-up'], '打开后从中任选一份奖励。'],
  [205, 'box_mix', '合成宝箱', 5, 65, ['wrapped-gift', 'puzzle-piece'], '集齐20个，可以任选一名橙色球员。'],
  [206, 'box_number', '号码宝箱', 4, 34, ['package', 'running-shirt'], '打开后任选一个号码的球衣碎片。'],
  [207, 'box_skin', '皮肤宝箱', 5, 34, ['wrapped-gift', 'performing-arts'], '打开后任选一款球员皮肤。'],
  [211, 'piece_any2', '蓝色万能碎片', 2, 28, ['puzzle-piece', 'blue-circle'], '集齐20个，可以合成一名随机的蓝色球员。'],
  [
    212,
    'piece_any3',
    '紫色万能碎片',
    3,
    28,
    ['puzzle-piece', 'purple-circle'],
    '集齐20个，可以合成一名随机的紫色球员。',
  ],
  [
    213,
    'piece_any4',
    '橙色万能碎片',
    4,
    28,
    ['puzzle-piece', 'orange-circle'],
    '集齐20个，可以合成一名随机的橙色球员。',
  ],
  [214, 'piece_any5', '红色万能碎片', 5, 28, ['puzzle-piece', 'red-circle'], '集齐20个，可以合成一名随机的红色球员。'],
];

export const items: readonly Item[] = rows.map(([id, pic, name, quality, dropType, icon, intro]) => ({
  id,
  pic,
  name,
  quality,
  dropType,
  icon,
  intro,
}));

const byPic = new Map(items.map(item => [item.pic, item]));
const byId = new Map(items.map(item => [item.id, item]));

export const itemByPic = (pic: string): Item | undefined => byPic.get(pic);
export const itemById = (id: number): Item | undefined => byId.get(id);
