import { AvatarType } from '../../src/names/avatar';
import { DropTypes } from '../../src/names/DropTypes';
import type { AttrKey } from '../../src/names/squad/attrs';
import { clubs } from './clubs';
import { kitNations } from './kits';
import type { Reward } from './rewards';

/** Something that a club shows of itself: a piece of clothing, a badge, a title, a kit or a pitch. */
export interface Look {
  id: number;
  pic: string;
  name: string;
  quality: number;
  /** The team level that brings it, or where it is won. */
  from: number | string;
  /** Points that every player gains while it is worn. */
  bonus?: [attr: AttrKey, name: string, points: number];
}

export interface AvatarLook extends Look {
  type: AvatarType;
}

type Row = [pic: string, name: string, quality: number, from: Look['from'], bonus?: Look['bonus']];

const EVENTS = '参与限时活动获得';

/** Ids follow from the order: add new rows at the end. */
const listed = (firstId: number, rows: Row[]): Look[] =>
  rows.map(([pic, name, quality, from, bonus], i) => ({ id: firstId + i, pic, name, quality, from, bonus }));

const parts = (type: AvatarType, ...rows: Row[]): AvatarLook[] =>
  listed(type * 100 + 1, rows).map(look => ({ ...look, type }));

export const avatarLooks: readonly AvatarLook[] = [
  ...parts(AvatarType.skin, ['skin_fleshcolor', '浅肤色', 1, 1], ['skin_black', '深肤色', 1, 1]),
  ...parts(
    AvatarType.hair,
    ['hair_user', '元气短发', 1, 1],
    ['hair_1', '街头风', 2, 1],
    ['hair_2', '学院派', 2, 1],
    ['hair_5', '赛场焦点', 3, 25],
    ['hair_mimei', '俏皮马尾', 3, 35],
    ['hair_laoban', '老板派头', 4, 55],
    ['hair_9', '冠军发型', 4, 80],
    ['hair_12', '巨星造型', 5, EVENTS],
    ['hair_saiyaren', '金焰发型', 5, EVENTS],
    ['hair_shijiebei', '盛夏冠军发型', 5, EVENTS],
    ['hair_tianma2', '天马银发', 5, EVENTS],
  ),
  ...parts(
    AvatarType.face,
    ['face_user', '阳光笑脸', 1, 1],
    ['face_1', '沉着冷静', 2, 1],
    ['face_2', '斗志满满', 2, 1],
    ['face_3', '胸有成竹', 3, 30],
    ['face_4', '不怒自威', 4, 70],
    ['face_6', '王者气场', 5, EVENTS],
    ['face_shijiebei', '盛夏笑容', 5, EVENTS],
    ['face_tianma1', '天马神采', 5, EVENTS],
  ),
  ...parts(
    AvatarType.cloth,
    ['clothes_user_s', '训练短袖', 1, 1],
    ['clothes_1_s', '休闲短袖', 2, 1],
    ['clothes_qiumi_s', '球迷球衣', 3, 24],
    ['clothes_jizhe_l', '清爽衬衫', 3, 32],
    ['clothes_laoban_l', '经理西装', 4, 55],
    ['clothes_7_l', '冠军外套', 4, 80],
    ['clothes_12_l', '巨星礼服', 5, EVENTS],
    ['clothes_saiyaren_s', '金焰战衣', 5, EVENTS],
    ['clothes_shijiebei_s', '盛夏羽翼战袍', 6, EVENTS],
    ['clothes_tianma_l', '天马锦袍', 5, EVENTS],
  ),
  ...parts(
    AvatarType.pant,
    ['pants_user_s', '训练短裤', 1, 1],
    ['pants_1_s', '休闲短裤', 2, 1],
    ['pants_mimei_q', '运动短裙', 3, 28],
    ['pants_laoban_l', '经理西裤', 4, 55],
    ['pants_7_l', '冠军长裤', 4, 80],
    ['pants_12_l', '巨星长裤', 5, EVENTS],
    ['pants_saiyaren_l', '金焰长裤', 5, EVENTS],
    ['pants_shijiebei_s', '盛夏冠军短裤', 5, EVENTS],
    ['pants_tianma_l', '天马长裤', 5, EVENTS],
  ),
  ...parts(
    AvatarType.ride,
    ['ride_car1', '球场小车', 3, 30],
    ['ride_car2', '冠军巡游车', 4, 50],
    ['ride2_ride2', '追风天马', 5, EVENTS],
    ['ride_ufo', '星际飞碟', 6, EVENTS],
    ['ride_car3', '新春花车', 5, EVENTS],
  ),
  ...parts(
    AvatarType.pet,
    ['pet_dog', '捡球小狗', 3, 26],
    ['pet_cat', '看台小猫', 3, 40],
    ['pet_penguin', '企鹅门将', 4, 58],
    ['pet_rabbit', '飞毛腿兔', 4, 75],
    ['pet_tuolu', '沙漠骆驼', 5, EVENTS],
    ['pet_swan', '心动天鹅', 5, EVENTS, ['pass', '传球', 40]],
    ['pet_tiger', '迎新小虎', 5, EVENTS, ['kick', '射门', 30]],
    ['pet_bear', '暖冬白熊', 5, EVENTS, ['def', '防守', 30]],
    ['pet_fox', '灵巧雪狐', 5, EVENTS, ['att', '盘带', 30]],
    ['pet_haidiao', '凌云海雕', 4, 60],
    ['pet_meizhoubao', '雨林美洲豹', 4, 85],
  ),
  ...parts(
    AvatarType.suit,
    ['suit_1', '庆典套装', 4, 45],
    ['suit_2', '名帅套装', 5, 90],
    ['suit_3', '传奇套装', 6, EVENTS],
    ['suit_tianma', '天马套装', 6, 120],
  ),
];

const FREE_BADGES = 12;

/** The clubs' badges. A dozen are there from the start, and every third level brings another. */
export const headLooks: readonly Look[] = clubs.map(({ id, badge, name }) => ({
  id,
  pic: badge,
  name: `${name}队徽`,
  quality: id > FREE_BADGES ? 4 : 2,
  from: Math.max(1, (id - FREE_BADGES) * 3),
}));

export const titleLooks: readonly Look[] = listed(1, [
  ['title_rookie', '绿茵新秀', 2, 28],
  ['title_tactician', '战术达人', 3, 36, ['pass', '传球', 10]],
  ['title_wall', '铁血防线', 4, 48, ['def', '防守', 20]],
  ['title_golden', '金牌经理', 5, 60, ['kick', '射门', 30]],
  ['title_legend', '传奇教父', 5, 100, ['kick', '射门', 60]],
  ['super_cup_champion', '冠军杯冠军', 6, '夺得冠军杯冠军', ['kick', '射门', 80]],
  ['world_cup_champion', '世界大赛冠军', 6, '夺得世界大赛冠军', ['kick', '射门', 100]],
  ['league_champion_15', '联赛之王', 6, '夺得最高级别联赛冠军', ['pass', '传球', 80]],
]);

/** The `dropType` of kits. */
export const KIT_DROP = 95;

const NATIONAL_KIT_BONUS = 35;

/** The pictures are the keys of the home and the away shirt. */
export const kitLooks: readonly Look[] = listed(1, [
  ['1,5', '经典蓝白', 2, 1],
  ['2,10', '烈焰红', 3, 32, ['kick', '射门', 10]],
  ['4,3', '绿茵之心', 3, 40, ['pass', '传球', 10]],
  ['6,9', '紫金王朝', 4, 52, ['def', '防守', 20]],
  ['7,8', '橙色风暴', 5, 75, ['kick', '射门', 30]],
  ['10,12', '黑金传奇', 6, 100, ['kick', '射门', 50]],
  ...kitNations.map(
    ({ code, name }): Row => [`${code}1,${code}2`, `${name}队服`, 5, EVENTS, ['kick', '射门', NATIONAL_KIT_BONUS]],
  ),
]);

export const pitchLooks: readonly Look[] = listed(1, [
  ['', '经典球场', 2, 1],
  ['field_3', '落日球场', 3, 22],
  ['field_2', '星夜球场', 3, 35],
  ['field_6', '沙滩球场', 4, 50],
  ['field_4', '冰雪球场', 5, 70],
  ['field_dianwan', '电玩球场', 6, 100],
]);

function rewardOf<L extends Look>(
  looks: readonly L[],
  dropType: number,
  key: string,
  minutes: number,
): Reward & { id: number } {
  const look = looks.find(({ pic }) => pic === key);
  if (!look) throw new Error(`The catalogue has no look "${key}".`);
  const { id, pic, name, quality, bonus } = look;
  return {
    dropType,
    id,
    pic,
    name,
    quality,
    num: 1,
    intro: '可在球队信息中换上。',
    ...(bonus && { effect: `${bonus[1]}+${bonus[2]}` }),
    ...(minutes > 0 && { trial: 1, timeLimit: minutes }),
  };
}

/** A part of the avatar; with `minutes` it is only lent. */
export const avatarReward = (pic: string, minutes = 0): Reward => ({
  ...rewardOf(avatarLooks, DropTypes.avatar, pic, minutes),
  type: avatarLooks.find(look => look.pic === pic)!.type,
});

export const titleReward = (pic: string, minutes = 0): Reward => rewardOf(titleLooks, DropTypes.title, pic, minutes);

/** A nation's two shirts. Its picture is the key of the home one. */
export const nationalKitReward = (code: string): Reward => ({
  ...rewardOf(kitLooks, KIT_DROP, `${code}1,${code}2`, 0),
  pic: `${code}1`,
});
