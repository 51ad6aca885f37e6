import { clubs } from '../../../content/catalogue/clubs';
import { SkinConst } from '../../../src/names/avatar';
import { SERVER_NAME } from '../../net/serverKinds';
import { between, pick, type Random, seeded, shuffled } from '../chance';
import type { Person } from '../people';

const NICKNAMES =
  '爱踢球的老王 禁区之狐 左脚画圆 门前一脚油 绿茵诗人 越位先生 球场拾荒者 点球大师 午夜看球 中场发动机 替补席常客 云港球迷会 落叶球 铁卫 小飞侠教练 补时绝杀 钢筋门将 草根主帅 全攻全守 角旗杆 红牌收藏家 倒挂金钩 防守反击 周末联赛王';
const MOODS =
  '追风 不败 快乐 熬夜 佛系 硬核 低调 暴走 无敌 元气 迷路 逆袭 淡定 热血 咸鱼 闪电 倔强 神秘 微醺 早起 雨夜 天台 街头';
const FIGURES = '少年 队长 门神 前锋 教头 球探 边锋 老炮 小将 经理 企鹅 熊猫';

const FIRST_ID = 90001;
const LEVELS = { lowest: 4, highest: 90 };
/** How far the strength of a bot differs from what is usual at his level, up or down. */
const SPREAD = 0.15;

/** The battle points that a club usually has at a team level. */
export const usualStrength = (lv: number): number => Math.round(4500 + 125 * lv ** 1.68);

const madeUp = MOODS.split(' ').flatMap(mood => FIGURES.split(' ').map(figure => mood + figure));
const names = [...NICKNAMES.split(' '), ...shuffled(seeded('names'), madeUp)];

function avatarOf(random: Random): string {
  const some = (count: number) => between(random, 1, count);
  const skin = random() < 0.8 ? SkinConst.flesh : SkinConst.black;
  return `hair_${some(12)},face_${some(8)},clothes_${some(12)}_s,pants_${some(8)}_s,${skin},,,,,`;
}

/** Managers that the server plays: always there, so that no list, chat or ladder is empty. Weak ones are the most. */
export const bots: readonly Person[] = names.map((name, index) => {
  const playerId = String(FIRST_ID + index);
  const random = seeded(playerId);
  const lv = Math.round(LEVELS.lowest + (LEVELS.highest - LEVELS.lowest) * random() ** 1.6);
  return {
    playerId,
    name,
    lv,
    role: `${pick(random, clubs).badge},,,0,${Math.floor(lv / 18)}`,
    avatar: avatarOf(random),
    vipLv: between(random, 0, Math.floor(lv / 8)),
    combatPower: Math.round(usualStrength(lv) * (1 + SPREAD * (2 * random() - 1))),
    serverName: SERVER_NAME,
    isBot: true,
  };
});

export const findBot = (playerId: string): Person | undefined => bots.find(bot => bot.playerId === playerId);

/** Opponents for a team: the bots nearest to a strength, the nearest first. */
export const botsNear = (strength: number, count: number): Person[] =>
  [...bots].sort((a, b) => Math.abs(a.combatPower - strength) - Math.abs(b.combatPower - strength)).slice(0, count);
