import { clubs as catalogue } from '../../../content/catalogue/clubs';
import { countries } from '../../../content/catalogue/countries';
import { ClubConst } from '../../../src/names/society/club';
import { bots } from '../bots/bots';
import { between, seeded, shuffled } from '../chance';

export interface Membership {
  playerId: string;
  pos: ClubConst;
  /** What he has done for the club. */
  clubPoint: number;
}

/** Managers who have joined together. It always has one captain. */
export interface Club {
  id: number;
  name: string;
  /** Key of its flag. */
  pic: string;
  lv: number;
  notice: string;
  activePoint: number;
  /** Whether applicants are let in without being asked about. */
  autoJoin: boolean;
  /** Battle points that a new member needs. */
  leastPower: number;
  members: Membership[];
}

export const placesOf = ({ lv }: Pick<Club, 'lv'>): number => Math.min(30, 12 + 2 * lv);

const BOT_CLUBS = 20;
const NOTICES = [
  '每天记得完成俱乐部任务，互相租借球员！',
  '快乐足球，欢迎活跃的经理加入。',
  '目标跨服联赛冠军，三天不上线请自觉让位。',
  '新人有问题尽管在频道里问。',
];

/** The clubs that a world begins with. The first one is full; some bots are left over, to apply and to be invited. */
export function botClubs(): Club[] {
  const random = seeded('clubs');
  const free = shuffled(random, bots);
  return Array.from({ length: BOT_CLUBS }, (_, index) => {
    const lv = Math.max(1, 6 - Math.floor(index / 3));
    const size = index === 0 ? placesOf({ lv }) : 6 + lv + between(random, 0, 4);
    const people = free.splice(0, size).sort((a, b) => b.combatPower - a.combatPower);
    const members = people.map(({ playerId, lv: level }, place) => ({
      playerId,
      pos: [ClubConst.cap, ClubConst.vice][place] ?? ClubConst.member,
      clubPoint: level * between(random, 10, 30),
    }));
    return {
      id: 1001 + index,
      name: `${catalogue[index].name}会`,
      pic: countries[(index * 7) % countries.length].code,
      lv,
      notice: NOTICES[index % NOTICES.length],
      activePoint: members.reduce((sum, { clubPoint }) => sum + clubPoint, 0),
      autoJoin: index % 3 !== 2,
      leastPower: index % 4 === 3 ? lv * 20_000 : 0,
      members,
    };
  });
}
