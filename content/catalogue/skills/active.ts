import type { Skill } from '../../../src/names/match/skills';
import type { SkillRow } from './SkillRow';

/** What the cards of low quality can do. */
export const plainSkills = {
  YDM: ['门墙', '0', 'brick', { keep: 0.25 }, '筑起一道门墙，射门力量减少门将体力的{}。'],
  CXZR: ['重新振作', '0', 'battery', { hp: 0.3 }, '扑救前恢复{}的体力。'],
  HWX: ['手舞足蹈', '0', 'zany-face', { kicke: -0.2 }, '在门线上干扰射手，命中率降低{}。'],
  '10001': ['深呼吸', '0', 'herb', { hp: 0.25 }, '调整呼吸，恢复{}的体力。'],
  JZQD: ['精准抢断', '12', 'bullseye', { dam: 0.2 }, '看准时机下脚，对抗伤害增加体力的{}。'],
  XMQD: ['凶猛抢断', '12', 'tiger-face', { dam: 0.25 }, '全力放铲，对抗伤害增加体力的{}。'],
  MSTP: ['迅捷突破', '3', 'dashing-away', { guard: 0.5 }, '加速过人，受到的对抗伤害降低{}。'],
  JZCQ: ['地面直塞', '3', 'right-arrow', { kicke: 0.12 }, '送出贴地直塞，队友的命中率提高{}。'],
  CCCD: ['长传冲吊', '3', 'parachute', { resist: 0.2 }, '把球吊入禁区，队友的攻门力量增加传球者体力的{}。'],
  JZCS: ['劲射', '4', 'running-shoe', { kick: 0.25, kicke: 0.05 }, '地面球：力量增加体力的{}，命中率提高{}。'],
  TQBK_B: ['头球冲顶', '4', 'goat', { resist: 0.25, kicke: 0.05 }, '高空球：力量增加体力的{}，命中率提高{}。'],
} satisfies Partial<Record<Skill, SkillRow>>;

/** Skills that a player has beside his own, and plays together with others. */
export const combinationSkills = {
  XJSHDD: ['雷霆反击', '0', 'cloud-with-lightning', {}, '变身扑救成功后发动反击，对方后卫被石化。'],
  MFRYQ: [
    '魔法任意球',
    '34',
    'magic-wand',
    { kick: 0.4, kicke: 0.2 },
    '被断球时赢得任意球，可越过人墙：力量增加体力的{}，命中率提高{}。',
  ],
  SJK: ['连环补射', '4', 'repeat-button', { kick: 0.3 }, '射门被扑出后连续补射，每次力量为体力的{}。'],
} satisfies Partial<Record<Skill, SkillRow>>;

/** The variant of a skill that a costume brings; nobody has it as a skill of his own. */
type Variant = 'LSSHS_FJMS';

/** What the better cards can do. */
export const starSkills = {
  GTGR: ['钢铁巨人', '0', 'robot', { keep: 0.35 }, '化身钢铁，射门力量减少门将体力的{}。'],
  LSSHS: ['绿色守护神', '0', 'deciduous-tree', { hp: 0.4 }, '获得{}的体力，可以超过上限。'],
  FLZZ: ['佛立之姿', '0', 'person-in-lotus-position', { weaken: 0.35 }, '纹丝不动，命中率降低{}；一旦射正便是进球。'],
  EMPJ: ['恶魔迫近', '0', 'smiling-face-with-horns', { dam: 0.35 }, '掷出魔球，对射手造成门将体力{}的伤害。'],
  GLY: ['狮子吼', '0', 'lion', { keep: 0.15, kicke: -0.1 }, '喝令后卫回防：射门力量减少门将体力的{}，命中率降低{}。'],
  BSTNL: ['隐身术', '0', 'ghost', { kicke: -0.25 }, '从门前消失，命中率降低{}。'],
  BFGR: ['暴风巨人', '0', 'tornado', { weaken: 0.25 }, '门前卷起风暴，命中率降低{}。'],
  XJFJ: ['星际反击', '0', 'flying-saucer', { keep: 0.25 }, '变身迎球，射门力量减少门将体力的{}；扑住后立即反击。'],

  RZCQ: ['忍者铲球', '12', 'ninja', { dam: 0.3 }, '无声无息地放铲，对抗伤害增加体力的{}。'],
  RXCQ: ['热血铲球', '12', 'drop-of-blood', { dam: 0.2, hp: 0.3 }, '对抗伤害增加体力的{}，自己恢复{}的体力。'],
  MGSJ: ['蘑菇上脚', '12', 'mushroom', { dam: 0.3 }, '从脚下冒出来断球，对抗伤害增加体力的{}。'],
  XFDTT: ['旋风地堂腿', '12', 'cyclone', { dam: 0.3 }, '对抗伤害增加体力的{}，被放倒的对手重伤两回合。'],
  JJXT: ['机甲形态', '1', 'mechanical-arm', { dam: 0.15, hp: 0.3 }, '披上机甲：防守效果增加体力的{}，恢复{}的体力。'],
  GS: ['鬼哨', '1', 'postal-horn', { dam: 0.3 }, '隔空打击带球的前锋，造成后卫体力{}的伤害。'],
  SYS: ['石化眼神', '1', 'eye', { weaken: 0.2 }, '用眼神定住射手，命中率降低{}。'],
  SM: ['舍命封堵', '1', 'stop-sign', { weaken: 0.2 }, '挡在射手身前，命中率降低{}。'],
  YHBY: ['呼朋引伴', '1', 'people-hugging', {}, '叫来一名后卫夹防前锋。'],
  EYTX: ['恶意挑衅', '1', 'face-with-tongue', {}, '激怒前锋使其犯规，进攻就此结束。'],
  WBBS: ['抱摔', '1', 'martial-arts-uniform', {}, '放倒射手，终止进攻；自己会吃到一张牌。'],
  TTZD: ['腾空阻断', '1', 'person-cartwheeling', {}, '把前锋之间的横传一脚踢飞。'],
  BWCS: ['边卫插上', '1', 'racing-car', { resist: 0.15 }, '门将得球后沿边路反击，传中的攻门力量增加后卫体力的{}。'],
  SYCP: ['施压裁判', '12', 'angry-face', {}, '对点球判罚提出申诉，有机会使其取消。'],
  LDZSS: ['据理力争', '12', 'speaking-head', {}, '向裁判陈情，有机会取消对方的点球。'],
  FSBQ: ['分身逼抢', '2', 'busts-in-silhouette', { dam: 0.25 }, '召出分身一同逼抢，对抗伤害增加体力的{}。'],
  CTZJ: ['穿膛之箭', '2', 'bow-and-arrow', {}, '从对手身旁掠过，直接把球解围。'],
  KKKK: ['坦克碾压', '2', 'tractor', {}, '撞倒带球的前腰，进攻就此结束。'],
  GQFS: ['隔墙封锁', '2', 'construction', { weaken: 0.15 }, '飞身封堵传球线路，此次进攻的命中率降低{}。'],
  PHSY: ['破坏大师', '2', 'zipper-mouth-face', { dam: 0.1 }, '带球者本回合无法使用技能，对抗伤害增加体力的{}。'],
  DGYR: ['多个人手', '2', 'raising-hands', {}, '叫来一名队友夹抢前腰。'],

  ASYQ: ['暗影运球', '3', 'new-moon', {}, '化作暗影，必定过掉面前的防守球员。'],
  CHGR: ['彩虹过人', '3', 'rainbow', { guard: 0.5, hp: 0.2 }, '挑球过人后送出单刀：伤害降低{}，恢复{}的体力。'],
  ZSGR: ['转身过人', '3', 'dizzy', { guard: 0.6, dam: 0.3 }, '受到的伤害降低{}，并对所有盯防者造成自身体力{}的伤害。'],
  MZZ: ['迷踪步', '3', 'face-with-spiral-eyes', { guard: 0.6 }, '受到的伤害降低{}，被晃过的对手眩晕一回合。'],
  SDJG: ['闪电进攻', '3', 'high-voltage', { kick: 0.3 }, '人球分过后自己射门，力量增加体力的{}。'],
  CLSQ: ['超级落叶球', '3', 'fallen-leaf', { kick: 0.35 }, '过人后直接远射，力量增加体力的{}。'],
  ZQEGY: ['撞墙二过一', '3', 'left-right-arrow', {}, '与带球的队友打出二过一，必定突破中场。'],
  HTEZW: ['火舞', '3', 'man-dancing', {}, '回合开始时缠住一名后卫，使他无法防守。'],
  SZYQ: [
    '绣球传情',
    '3',
    'ribbon',
    { resist: 0.15, kicke: 0.1 },
    '高空球：队友的攻门力量增加传球者体力的{}，命中率提高{}。',
  ],
  QJJ: ['强心剂', '3', 'syringe', { kick: 0.3 }, '随传球送上鼓舞，队友的射门力量增加传球者体力的{}。'],
  BSMC: ['百事如意', '3', 'wrapped-gift', { hp: 0.4 }, '接球的队友获得{}的额外体力。'],
  YHCD: ['烟花长吊', '3', 'firecracker', {}, '传球落地时炸开，掀翻所有盯防者。'],
  ZFYTL: ['单骑闯关', '3', 'horse-racing', { kick: 0.3 }, '独自带球杀向门将，力量增加体力的{}，还可能赢得点球。'],

  QWSK: ['千万伏特', '4', 'electric-plug', { kick: 0.4 }, '地面球：力量增加体力的{}。'],
  RXCS: ['热血抽射', '4', 'fire', { kick: 0.55 }, '地面球：耗尽体力，力量增加体力上限的{}。'],
  XJZJ: ['香蕉之箭', '4', 'banana', { kick: 0.25, kicke: 0.15 }, '地面球：力量增加体力的{}，命中率提高{}。'],
  MRCF: ['猛然冲锋', '4', 'ox', { kick: 0.25 }, '地面球：撞开所有盯防者，力量增加体力的{}。'],
  SDSM: ['闪电射门', '4', 'comet', { kick: 0.3, kicke: 0.1 }, '地面球：力量增加体力的{}，命中率提高{}。'],
  MHSM: ['魅惑射门', '4', 'heart-with-arrow', { kick: 0.3, kicke: 0.1 }, '力量增加体力的{}，命中率提高{}。'],
  LDJDS: [
    '零度角射门',
    '4',
    'triangular-ruler',
    { kick: 0.5, hp: 0.5 },
    '地面球：耗尽体力，力量增加体力上限的{}；进球后恢复{}的体力。',
  ],
  WXWB: [
    '无限威力',
    '4',
    'gorilla',
    { kick: 0.3, dam: 0.3 },
    '地面球：变身冲撞门将，力量增加体力的{}，自己损失{}的体力。',
  ],
  JS: ['假摔', '4', 'performing-arts', {}, '地面球：倒在禁区里，可能赢得点球，也可能吃牌。'],
  YD: ['影帝', '4', 'clapper-board', { kicke: 0.15 }, '地面球：倒得更加逼真，赢得点球的机会提高{}。'],
  BLCS_H: ['暴力抽射', '4', 'shark', { resist: 0.4 }, '高空球：力量增加体力的{}。'],
  DGJG_H: ['倒挂金钩', '4', 'hook', { resist: 0.3, kicke: 0.1 }, '高空球：力量增加体力的{}，命中率提高{}。'],
  DLJGT: ['大力金刚头', '4', 'hammer', { resist: 0.35 }, '高空球：力量增加体力的{}，被击倒的门将重伤一回合。'],
  GWZY: ['高位做球', '4', 'sparkles', { resist: 0.4 }, '高空球：回做给前腰远射，力量增加前锋体力的{}。'],
  HXHJC: ['横向火箭传', '4', 'rocket', { resist: 0.3 }, '高空球：踢飞盯防者并横传，队友的力量增加传球者体力的{}。'],
} satisfies Record<Exclude<Skill, Variant | keyof typeof plainSkills | keyof typeof combinationSkills>, SkillRow>;
