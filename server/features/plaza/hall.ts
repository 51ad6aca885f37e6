import { itemReward } from '../../../content/catalogue/rewards';
import { attrNames } from '../../../content/catalogue/squad/attributes';
import type { Association, Membership, TechLevel } from '../../../src/features/plaza/records';
import { FuncId } from '../../../src/names/FuncId';
import { TechReward } from '../../../src/names/society/plaza';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { SERVER_OPENED } from '../../net/serverKinds';
import type { Account } from '../../world/Account';
import { dayNumber } from '../../world/days';
import { demandOpen } from '../../world/functions';
import { checkSpelling } from '../../world/names';
import { pay, playerOf } from '../../world/player';
import { allowed, type Limit, use, used } from '../../world/progress/limits';
import { give, heaped, showReward } from '../../world/rewards';
import { allClubs, clubPower } from '../../world/society/clubs';
import { top } from '../../world/society/rankings';
import { DAY } from '../../world/time/periods';
import type { World } from '../../world/World';
import { association, contribute, levelOf, membership, meritRanking, TOP_LEVEL, techsOf } from './association';
import { chestPoints } from './chests';
import { floatCard } from './floats';
import { isShowOn } from './stage/programme';

const DONATION = { gold: 1000, contribution: 5 };
const SIGN_CONTRIBUTION = 100;
/** A newcomer's first float is on the association. */
const WELCOME_FLOAT = 4;
const CHANGE_COOLDOWN = DAY;
const EMBLEMS = Array.from({ length: 12 }, (_, i) => ({ id: i + 1, pic: `sprite_badge_${i + 1}` }));

const signIns: Limit = { key: 'association sign', period: 'day', max: 1, refusal: '今天已经签到过了' };
const donations: Limit = { key: 'association donation', period: 'day', max: 100, refusal: '今天的捐献已达上限' };

const myInfo = (account: Account): Membership => ({
  fifaPoint: playerOf(account).fifaPoint,
  fifaContribution: playerOf(account).fifaContribution,
  signFlag: used(account, signIns),
  donateGold: used(account, donations) * DONATION.gold,
  donateGoldLimit: allowed(account, donations) * DONATION.gold,
  donateGoldPerTimes: DONATION.gold,
  donateReward: [showReward(account, itemReward('icon_FAcontribution', DONATION.contribution))],
});

const topClubs = (world: World): Association['topClubs'] =>
  allClubs(world)
    .map(club => ({
      clubId: club.id,
      name: club.name,
      pic: club.pic,
      lv: club.lv,
      activePoint: club.activePoint,
      battlePoint: clubPower(world, club),
    }))
    .sort((a, b) => b.battlePoint - a.battlePoint)
    .slice(0, 3)
    .map((club, i) => ({ ...club, rank: i + 1 }));

register('fifa@getInfo', ({ account, world }) => {
  demandOpen(account, FuncId.Union);
  if (!membership(account).hasVisited) give(account, [floatCard(WELCOME_FLOAT)]);
  membership(account).hasVisited = true;
  const now = world.clock.now();
  const { name, pic, nameFrom, picFrom } = association(world.shared);
  return {
    id: 1001,
    name,
    pic,
    ...levelOf(world),
    ...chestPoints(account),
    changeNameCd: nameFrom > now ? nameFrom - now : -1,
    changePicCd: picFrom > now ? picFrom - now : -1,
    topPlayers: top(world, meritRanking, 3).map(({ person, score }) => ({
      playerId: person.playerId,
      playerName: person.name,
      playerLv: person.lv,
      // The number on their step of the podium: what they have contributed.
      battlePoint: score,
      avatar: person.avatar,
    })),
    topClubs: topClubs(world),
    myInfo: myInfo(account),
    coffeeTime: '00:00-24:00',
    laurensOpen: Number(isShowOn(world)),
    serverOpenDay: dayNumber(now) - dayNumber(SERVER_OPENED * 1000) + 1,
  };
});

register('fifa@sign', ({ account }) => {
  demandOpen(account, FuncId.Union);
  use(account, signIns);
  return {
    reward: [
      ...contribute(account, SIGN_CONTRIBUTION),
      ...give(account, [itemReward('icon_FApoint', 50), floatCard(1)]),
    ],
  };
});

register('fifa@donate', ({ account, args }) => {
  demandOpen(account, FuncId.UnionDonate);
  const times = args.int('times', { min: 1 });
  use(account, donations, times);
  pay(account, { gold: times * DONATION.gold });
  contribute(account, times * DONATION.contribution);
  return { myInfo: myInfo(account) };
});

/** Only the leader may change name and emblem, each once in a while. Answers when it may be done again. */
function demandChange({ world, playerId }: Account, allowedFrom: number): number {
  demand(top(world, meritRanking, 1)[0].person.playerId === playerId, '只有足协贡献第一的经理才能修改');
  demand(world.clock.now() >= allowedFrom, '修改太频繁，请稍后再试');
  return world.clock.now() + CHANGE_COOLDOWN;
}

register('fifa@setName', ({ account, world, args }) => {
  const kept = association(world.shared);
  kept.nameFrom = demandChange(account, kept.nameFrom);
  kept.name = args.text('name').trim();
  checkSpelling(kept.name);
  return {};
});

register('fifa@getPicInfo', ({ account }) => {
  const clickFlag = Number(membership(account).seenEmblems);
  membership(account).seenEmblems = true;
  return { list: EMBLEMS.map(emblem => ({ ...emblem, clickFlag })) };
});

register('fifa@setPic', ({ account, world, args }) => {
  const kept = association(world.shared);
  kept.picFrom = demandChange(account, kept.picFrom);
  kept.pic = EMBLEMS[args.int('id', { min: 1, max: EMBLEMS.length }) - 1].pic;
  return {};
});

const levelReward = (lv: number) => itemReward('icon_diam', 20 * lv);

function techLevel(account: Account, lv: number): TechLevel {
  const isReached = lv <= association(account.world.shared).lv;
  const unclaimed = isReached ? TechReward.claimable : TechReward.notYet;
  return {
    lv,
    state: Number(isReached),
    rewardState: lv <= membership(account).claimedLv ? TechReward.claimed : unclaimed,
    techList: techsOf(lv).map(([attr, points]) => ({
      pic: attr,
      name: `${attrNames[attr]}+${points}`,
      intro: `全体球员${attrNames[attr]}提高${points}点`,
    })),
    reward: [showReward(account, levelReward(lv))],
  };
}

const allLevels = (account: Account) => Array.from({ length: TOP_LEVEL }, (_, i) => techLevel(account, i + 1));

register('fifa@getTechInfo', ({ account }) => ({ list: allLevels(account) }));

// Whatever level is named, all that wait are claimed.
register('fifa@getTechReward', ({ account, world }) => {
  demandOpen(account, FuncId.Union);
  const waiting = allLevels(account).filter(level => level.rewardState === TechReward.claimable);
  demand(waiting.length > 0, '没有可领取的奖励');
  membership(account).claimedLv = association(world.shared).lv;
  return { reward: give(account, heaped(waiting.map(({ lv }) => levelReward(lv)))) };
});
