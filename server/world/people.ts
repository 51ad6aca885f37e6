import type { FriendEntry } from '../../src/model/records/FriendEntry';
import { SERVER_NAME } from '../net/serverKinds';
import type { Account } from './Account';
import { playerOf } from './player';
import { visitData } from './visits';
import type { World } from './World';

/** What everybody may know of a manager, whether a player of this server or one that it plays itself. */
export interface Person {
  playerId: string;
  name: string;
  lv: number;
  role: string;
  avatar: string;
  vipLv: number;
  combatPower: number;
  serverName: string;
  isBot: boolean;
}

const BOT_NAMES = [
  '爱踢球的老王',
  '禁区之狐',
  '左脚画圆',
  '门前一脚油',
  '绿茵诗人',
  '越位先生',
  '球场拾荒者',
  '点球大师',
  '午夜看球',
  '中场发动机',
  '替补席常客',
  '云港球迷会',
  '落叶球',
  '铁卫',
  '小飞侠教练',
  '补时绝杀',
  '钢筋门将',
  '草根主帅',
  '全攻全守',
  '角旗杆',
  '红牌收藏家',
  '倒挂金钩',
  '防守反击',
  '周末联赛王',
];
const FIRST_BOT_ID = 90001;

/** Managers that the server plays: always there, so that lists, chats and friends are never empty. */
export const bots: readonly Person[] = BOT_NAMES.map((name, index) => {
  const lv = 5 + ((index * 17) % 55);
  return {
    playerId: String(FIRST_BOT_ID + index),
    name,
    lv,
    role: `sprite_badge_${(index % 10) + 1},,,0,${index % 5}`,
    avatar: 'hair_user,face_user,clothes_user_s,pants_user_s,skin_fleshcolor,,,,,',
    vipLv: index % 9,
    combatPower: lv * 1000 + index * 37,
    serverName: SERVER_NAME,
    isBot: true,
  };
});

export function personOf(account: Account): Person {
  const { playerName, playerLv, playerRole, avatar, vipLv, playerBattlePoint } = playerOf(account);
  return {
    playerId: account.playerId,
    name: playerName || `经理${account.playerId}`,
    lv: playerLv,
    role: playerRole,
    avatar,
    vipLv,
    combatPower: playerBattlePoint,
    serverName: SERVER_NAME,
    isBot: false,
  };
}

export function findPerson(world: World, playerId: string): Person | undefined {
  const account = world.account(playerId);
  return account ? personOf(account) : bots.find(bot => bot.playerId === playerId);
}

export const everybody = (world: World): Person[] => [...world.allAccounts().map(personOf), ...bots];

/** A person as lists of friends show them. */
export function friendEntry(world: World, person: Person): FriendEntry {
  const account = world.account(person.playerId);
  const isThere = person.isBot || account?.link !== undefined;
  const lastVisit = account && !isThere ? visitData(account).time : world.clock.now();
  const { isBot: _, avatar: __, ...entry } = person;
  return { ...entry, state: isThere ? 1 : 0, lastLoginTime: Math.floor(lastVisit / 1000) };
}
