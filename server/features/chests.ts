/*
 * Opens express chests for their contents and counts towards a bonus chest. Opening adds grade
 * times number to a progress, and a full progress lets the player receive a chest whose grade
 * follows a fixed cycle. Progress and the number of bonuses received share one slice, which the
 * requests and the red dot read through the same helpers.
 */
import { chestContents } from '../../content/catalogue/boxes';
import { chestReward } from '../../content/catalogue/rewards';
import { FuncId } from '../../src/names/FuncId';
import { AdType } from '../../src/names/hosts/AdType';
import { demand } from '../net/Refusal';
import { register } from '../net/registry';
import { pickWeighted } from '../world/chance';
import { defineCommand, readAmount } from '../world/commands';
import { isFunctionOpen } from '../world/functions';
import { defineAdvert } from '../world/money/adverts';
import { defineSlice, type Owner } from '../world/Owner';
import { count } from '../world/progress/counters';
import { give, heaped, take } from '../world/rewards';
import { waitingChests } from '../world/things/expressChests';
import { defineTip } from '../world/tips';

/**
 * Grades count from 1 while chestContents counts from 0, hence the minus one where a chest is
 * drawn.
 */
const GRADES = { min: 1, max: chestContents.length };
const MOST_AT_ONCE = 100;
/** Each chest that is opened adds its grade to the progress. */
const BONUS_PROGRESS = 30;
/** The grades of the bonus chests, in turn. */
const BONUS_GRADES = [2, 3, 2, 3, 4, 2, 3, 4, 5];

/**
 * A veteran starts at 24 of 30, so two chests of grade 3 already make the bonus due.
 */
const bonusData = defineSlice('bonusChest', ({ start }) => ({ progress: start === 'veteran' ? 24 : 0, received: 0 }));

/**
 * The cycle starts over after nine: with 9 received, 9 % 9 is 0 and the grade is 2 again.
 */
const bonusGrade = (owner: Owner) => BONUS_GRADES[bonusData(owner).received % BONUS_GRADES.length];
const isBonusDue = (owner: Owner) => bonusData(owner).progress >= BONUS_PROGRESS;

register('structure@getChestInfo', ({ account }) => ({
  chestInfo: waitingChests(account).counts.map(num => ({ num })),
  chestType: bonusGrade(account),
  chestProgress: bonusData(account).progress,
  chestMaxProgress: BONUS_PROGRESS,
}));

register('structure@openChestExpress', ({ account, world, args }) => {
  const [grade, num] = [args.int('type', GRADES), args.int('num', { min: 1, max: MOST_AT_ONCE })];
  // Taken before anything is counted or drawn, so if this throws, no progress has been gained.
  take(account, [chestReward(grade, num)]);
  count(account, 'chestOpened', num);
  // Three chests of grade 4 add 12. The sum may pass the maximum, and the surplus is kept.
  bonusData(account).progress += grade * num;
  const found = Array.from({ length: num }, () => pickWeighted(world.random, chestContents[grade - 1]).reward);
  return { reward: give(account, heaped(found)) };
});

register('structure@receiveChestExpress', ({ account }) => {
  demand(isBonusDue(account), '多拆一些快递，就能领取它');
  // The grade depends on received, so it is read before that goes up; read later, it would be the
  // grade of the next bonus.
  const [bonus, chestType] = [bonusData(account), bonusGrade(account)];
  // Subtracting keeps the surplus: 65 becomes 35, and another bonus is due at once.
  bonus.progress -= BONUS_PROGRESS;
  bonus.received++;
  return { chestType, reward: give(account, [chestReward(chestType)]) };
});

defineAdvert(AdType.Chest_num, { perDay: 3, grant: ({ account }) => give(account, [chestReward(2, 3)]) });

// The sum has no start value, so counts needs at least one entry.
defineTip('chest', account => ({
  chestNum: isFunctionOpen(account, FuncId.Delivery)
    ? waitingChests(account).counts.reduce((sum, num) => sum + num)
    : 0,
  hasProgressTips: isBonusDue(account),
}));

// "3 10": ten of the third grade.
defineCommand('chest', (account, _world, param) => {
  // "3" alone leaves num undefined, and the default makes it one chest.
  const [grade, num = 1] = param.split(/\s+/).map(readAmount);
  demand(grade >= GRADES.min && grade <= GRADES.max, `请输入1到${GRADES.max}的品质`);
  return give(account, [chestReward(grade, num)]);
});
