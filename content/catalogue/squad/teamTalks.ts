/*
 * Builds the lifts that a team can get for one match, from a coach's plans and from answers to a
 * player's question. Both tables hold short rows that pass through `lift`, and `liftText` puts any
 * of the results into words.
 */
import { ATTR_KEYS, type AttrKey } from '../../../src/names/squad/attrs';
import { attrNames } from './attributes';

/** What lifts a team for one match: so many percent on some attributes. */
export interface Lift {
  id: number;
  name: string;
  attrs: readonly AttrKey[];
  percent: number;
}

type Row = [name: string, percent: number, ...attrs: AttrKey[]];

/**
 * A row without attributes stands for all of them, so '全攻全守' lifts everything by 1 percent.
 */
const lift = ([name, percent, ...attrs]: Row, id: number): Lift => ({
  id,
  name,
  percent,
  attrs: attrs.length > 0 ? attrs : ATTR_KEYS,
});

/** "全队射门+4%". */
export function liftText({ attrs, percent }: Lift): string {
  // Only the count is compared, which is enough as long as no row repeats an attribute. '防守反击'
  // reads "全队防守、射门+2%".
  const what = attrs.length === ATTR_KEYS.length ? '属性' : attrs.map(key => attrNames[key]).join('、');
  return `全队${what}+${percent}%`;
}

const PLANS: Row[] = [
  ['体力储备', 4, 'hp'],
  ['大举压上', 4, 'att'],
  ['门线特训', 5, 'keep'],
  ['高位逼抢', 4, 'intercept'],
  ['铜墙铁壁', 4, 'def'],
  ['射门加练', 4, 'kick'],
  ['禁区争顶', 5, 'resist'],
  ['短传渗透', 4, 'pass'],
  ['防守反击', 2, 'def', 'kick'],
  ['全攻全守', 1],
];

/** What a coach may propose before a league match. */
export const matchPlans: readonly Lift[] = PLANS.map((row, i) => lift(row, i + 1));

/**
 * An answer is its text followed by a row for `lift`. Its id comes from its place: the second
 * answer to the third question gets 10 * 3 + 1 = 31. More than ten answers to one question would
 * run into the ids of the next.
 */
const QUESTIONS: [question: string, ...answers: [answer: string, ...Row][]][] = [
  [
    '老板，对手看起来很强，我有点紧张。今天该怎么踢？',
    ['别怕，放开了打对攻！', '无所畏惧', 5, 'att', 'kick'],
    ['先稳住后防，再找机会。', '稳扎稳打', 5, 'def', 'intercept'],
    ['深呼吸，像训练时一样。', '平常心', 2],
  ],
  [
    '昨晚下了场大雨，草皮又湿又滑，我们要注意什么？',
    ['多打远射，门将容易脱手。', '雨战重炮', 8, 'kick'],
    ['起高球，别在地面纠缠。', '高空轰炸', 8, 'resist'],
    ['换上长钉鞋，站稳再说。', '脚下生根', 5, 'def', 'keep'],
  ],
  [
    '看台上来了好多球迷，我妈妈也在！我能做点什么？',
    ['进个球送给她！', '为家人而战', 5, 'kick', 'resist'],
    ['跑满全场，让她看看你的拼劲。', '不知疲倦', 8, 'hp'],
    ['踢出漂亮的配合就好。', '行云流水', 8, 'pass'],
  ],
  [
    '报纸说我们撑不过上半场，大家都憋着一口气。',
    ['那就一个球也别让他们进。', '众志成城', 5, 'keep', 'def'],
    ['开场就给他们一个下马威！', '先声夺人', 8, 'att'],
    ['别看报纸，看着彼此。', '团结一心', 2],
  ],
  [
    '要是今天赢了，晚上能不能加个餐？',
    ['赢了我请全队吃烤肉！', '美食的力量', 2],
    ['每抢断一次，加一个鸡腿。', '寸土必争', 8, 'intercept'],
    ['先把香蕉吃了，补补体力。', '能量满满', 8, 'hp'],
  ],
];

/** What a player may ask before a league match, and what each answer does. */
export const talks = QUESTIONS.map(([question, ...answers], i) => ({
  question,
  answers: answers.map(([answer, ...row], k) => ({ answer, ...lift(row, 10 * (i + 1) + k) })),
}));
