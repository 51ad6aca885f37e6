import type {
  CoachSkill,
  EquipSkill,
  LinkSkill,
  NumberSkill,
  SkinSkill,
  VedioSkill,
} from '../../../src/names/match/skills';
import type { SkillRow } from './SkillRow';

/** What jersey numbers give. */
export const numberSkills = {
  '1': ['人品爆发', '0', 'four-leaf-clover', {}, '必进的射门有机会击中门柱。'],
  '2': ['卧草战术', '12', 'sleeping-face', {}, '比赛尾声领先时拖延时间，直到终场哨响。'],
  '3': ['清道夫', '1', 'broom', {}, '从后防线上前，一同盯防对方的前腰。'],
  '4': ['后场指挥官', '1', 'triangular-flag', {}, '指挥防线前压，制造越位。'],
  '5': ['头球解围', '1', 'military-helmet', {}, '把对方的高空球顶出禁区。'],
  '6': ['精准预判', '12', 'crystal-ball', {}, '提前移动，截下对方的地面传球。'],
  '7': ['乱中取胜', '4', 'game-die', { kick: 0.1 }, '力量增加体力的{}，射门有机会折射成乌龙球。'],
  '7_1': ['乱中取胜·锋', '4', 'dagger', { kick: 0.25 }, '力量增加体力的{}，射门有机会折射成乌龙球。'],
  '7_2': [
    '乱中取胜·愈',
    '4',
    'adhesive-bandage',
    { kick: 0.1, hp: 0.2 },
    '力量增加体力的{}，可能造成乌龙；前锋恢复{}的体力。',
  ],
  '8': ['快速反击', '2', 'fast-forward-button', {}, '在中场断球后立即发动反击。'],
  '9': ['神锋闪射', '4', 'baby-angel', { kick: 0.2, kicke: 0.3 }, '力量增加体力的{}，命中率提高{}。'],
  '10': ['出其不意', '3', 'exclamation-question-mark', { kick: 0.25 }, '过人后突施冷箭，力量增加体力的{}。'],
  '10_1': ['出其不意·射', '3', 'bomb', { kick: 0.4 }, '过人后突施冷箭，力量增加体力的{}。'],
  '10_2': ['出其不意·传', '3', 'top-hat', { kick: 0.1 }, '妙传晃倒所有盯防者，队友的力量增加传球者体力的{}。'],
  '11': ['灵巧闪避', '3', 'butterfly', { guard: 0.7 }, '闪开抢断，受到的对抗伤害降低{}。'],
  '12': ['大力手抛', '34', 'person-playing-handball', {}, '队友丢球时赢得界外球，继续进攻。'],
  '13': ['贴身紧逼', '12', 'magnet', { dam: 0.15 }, '紧逼横传的球员，接下来的对抗伤害增加体力的{}。'],
  '14': ['高速紧逼', '12', 'leopard', { dam: 0.15 }, '迅速上抢，对抗伤害增加体力的{}。'],
  '15': ['抢点补射', '4', 'fox', {}, '远射被扑出后跟上补射。'],
  '16': ['稳健抵挡', '0', 'gloves', { keep: 0.2 }, '站位稳健，射门力量减少门将体力的{}。'],
  '17': ['魔法球衣', '34', 't-shirt', {}, '被断球时有机会赢得任意球。'],
} satisfies Record<NumberSkill, SkillRow>;

/** What partners from the hall of fame give. */
export const linkSkills = {
  XWZ: ['玄武掌', '0', 'turtle', { dam: 0.4 }, '隔空一掌，对射手造成门将体力{}的伤害。'],
  XZBW: ['吸星波纹', '0', 'ringed-planet', { dam: 0.3, hp: 0.3 }, '对射手造成门将体力{}的伤害，门将获得{}的额外体力。'],
  SJHF: ['神驹横飞', '1', 'horse', {}, '名宿冲过射手身前，把球撞出场外。'],
  YDJG: ['移动禁锢', '1', 'chains', {}, '赶去盯防即将接球的前锋。'],
  TXFC: ['天蝎飞铲', '12', 'scorpion', { dam: 0.3 }, '名宿现身放铲，额外造成防守者体力{}的伤害。'],
  DZSY: ['断之所愿', '2', 'scissors', {}, '在中场断球后大脚发动反击。'],
  FJLX: ['飞箭流星', '34', 'shooting-star', { kicke: 0.45 }, '反击时直接吊射空门，有{}的机会进球。'],
  XZQ: ['旋转球', '34', 'yo-yo', {}, '击中门柱的射门弹入球门。'],
  QW: ['球王', '34', 'crown', {}, '体力耗尽时保留一点，继续带球。'],
  HLFR: ['花式舞步', '4', 'mirror-ball', { guard: 0.5 }, '名宿代为突破，受到的伤害降低{}。'],
  FRZS: ['飞人之盾', '4', 'shield', {}, '名宿代为突破，护盾挡下全部伤害。'],
  QSBF: ['起势爆发', '4', 'volcano', { kick: 0.35 }, '名宿现身助威，射门力量增加射手体力的{}。'],
  SDZS: ['上帝之射', '4', 'sun', { hp: 0.2 }, '偶尔可由名宿直接破门，前场球员恢复{}的体力。'],
} satisfies Record<Exclude<LinkSkill, 'FJLX_Counter'>, SkillRow>;

/** What whole suits of equipment give. */
export const equipSkills = {
  MJBT: ['门将不退', '0', 'castle', {}, '体力耗尽时保留一点，把球扑出。'],
  TRBD: ['贴人不倒', '12', 'link', {}, '对方横传时赶去盯防接球者。'],
  SWMJ: ['守卫门将', '12', 'guard', { keep: 0.2 }, '对方远射时挡在门前，力量减少自身体力的{}。'],
  BLPQ: ['暴力拼抢', '12', 'boxing-glove', { dam: 0.15 }, '对抗伤害增加体力的{}，被放倒的对手会受伤。'],
  JYDZ: ['禁域斗志', '12', 'heart-on-fire', { hp: 0.15 }, '盯防前锋时，自己和门将恢复{}的体力。'],
  ZJGS: ['之间干涉', '12', 'raised-hand', {}, '干扰射手，使他把球打飞。'],
  CQDS: ['传球大师', '34', 'compass', { kicke: 0.1 }, '接到传球的队友命中率提高{}。'],
  DHSH: ['大海深呼吸', '034', 'water-wave', { hp: 0.2 }, '射门或扑救之前恢复{}的体力。'],
} satisfies Record<EquipSkill, SkillRow>;

/** What players learn from videos. */
export const videoSkills = {
  V_JXPD: ['极限扑挡', '0', 'octopus', {}, '有机会扑出必进的射门。'],
  V_SPQFJ: ['手抛球反击', '0', 'boomerang', {}, '扑住射门后立即发动反击。'],
  V_JYFSS: ['精英分身术', '12', 'nesting-dolls', { dam: 0.2 }, '召出分身夹抢，对抗伤害增加体力的{}。'],
  V_ORRZCQ: ['忍者剪刀脚', '12', 'crossed-swords', { dam: 0.2 }, '对抗伤害增加体力的{}。'],
  V_JGTF: ['金刚腿法', '12', 'mechanical-leg', {}, '被断球的对手重伤两回合。'],
  V_LDZSS: ['申诉专家', '12', 'balance-scale', {}, '有机会取消对方的点球。'],
  V_PHSY: ['沉默是金', '2', 'shushing-face', {}, '带球者本回合无法使用技能。'],
  V_RXYZ: ['如影随形', '1', 'footprints', {}, '紧跟射手，使他把球打飞。'],
  V_FXZD: ['飞旋阻断', '1', 'helicopter', {}, '把前锋之间的横传一脚踢飞。'],
  V_QCJL: ['气冲斗牛', '34', 'flexed-biceps', { hp: 0.25 }, '突破成功后恢复{}的体力。'],
  V_YYXY: ['演员修养', '34', 'film-frames', {}, '被断球时倒地，可能赢得点球，也可能吃牌。'],
  V_LBGW: ['领班鼓舞', '34', 'megaphone', { hp: 0.25 }, '进球后，门将和后卫恢复{}的体力。'],
  V_ZCGW: ['中场鼓舞', '34', 'drum', { hp: 0.25 }, '进球后，中场球员恢复{}的体力。'],
} satisfies Record<VedioSkill, SkillRow>;

/** What costumes give. */
export const skinSkills = {
  SKIN_FJMS: ['不灭门神', '0', 'dragon-face', {}, '体力耗尽时保留一点，把球扑出。'],
  SKIN_MX: ['全场欢腾', '34', 'party-popper', { hp: 0.15 }, '进球后，全队恢复{}的体力。'],
  SKIN_JXJS: ['再接再厉', '4', 'tropical-drink', { hp: 0.3 }, '香蕉之箭没有进球时恢复{}的体力。'],
} satisfies Record<SkinSkill, SkillRow>;

/** What coaches bring. Their effects are shares of the stamina of those whom they concern. */
export const coachSkills = {
  WQDZ: ['顽强斗志', '', 'red-heart', { hp: 0.3 }, '前场球员恢复{}的体力。'],
  QGZH: ['全攻之魂', '', 'trident-emblem', { guard: 0.3 }, '中场对抗受到的伤害降低{}。'],
  YSCD: ['一剑封喉', '', 'clipboard', { kick: 0.15 }, '传球打穿防线，射门力量增加传球者体力的{}。'],
  WDJG: ['稳定进攻', '', 'anchor', { kicke: 0.1 }, '横传调度之后，命中率提高{}。'],
  ZCJS: ['中场绞杀', '', 'spider-web', {}, '多派一名球员逼抢对方的前腰。'],
  CSZJ: ['寸步不让', '', 'locked', { dam: 0.15 }, '中场对抗造成的伤害增加防守者体力的{}。'],
  JLSU: ['教练申诉', '', 'television', {}, '失球后要求回看录像，有机会取消进球。'],
} satisfies Record<CoachSkill, SkillRow>;
