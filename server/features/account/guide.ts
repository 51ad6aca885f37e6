import { coachReward, itemReward, playerReward } from '../../../content/catalogue/rewards';
import { FuncId } from '../../../src/names/FuncId';
import { COOK_DROPS, GuideType } from '../../../src/names/guide/tutorial';
import { GuideBattle } from '../../../src/names/match/battle';
import { StructureType } from '../../../src/names/town';
import { BAD_ARGUMENT } from '../../net/Arguments';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { onEveryVisit } from '../../world/accounts/visits';
import { defineCommand } from '../../world/commands';
import { demandOpen, isFunctionOpen, openFunction } from '../../world/functions';
import { mainTaskId, onMainTask, skipToTask } from '../../world/mainTask';
import { give, showReward } from '../../world/rewards';
import { newCard, ownAttrs } from '../../world/squad/cards/Card';
import { coachesOf } from '../../world/squad/coaches';
import { joinTeam } from '../../world/squad/lineups';
import { structureLevel, upgradeStructure } from '../../world/structures/levels';
import { defineDrop } from '../../world/things/drops';
import { giveStreetBoxes } from '../../world/things/streetBoxes';
import {
  ALL_SEEN,
  finishMainGuide,
  guideData,
  lessonOf,
  TEAM_TASK,
  takeGift,
  tutorialOf,
} from '../../world/tutorial/progress';

const FIRST_PARCELS = [1, 2, 1];
const SCOUTS_GIFT = [itemReward('icon_draw', 10)];
const FIRST_COACH = 2001;
const MEMBER_DROP = 'member:';
/** Who joins during which main task. */
const COOKS_TASK = 2008;
const COOKS = COOK_DROPS.map(drop => Number(drop.split(':').at(-1)));
const JOINERS: [taskId: number, memberIds: number[]][] = [
  [2002, [1004, 1005]],
  [COOKS_TASK, COOKS],
];
/** The shorter tutorial has no town to earn these in. */
const OPEN_WITHOUT_TOWN = [FuncId.Fuben, FuncId.Activity, FuncId.Activity_FirstCharge, FuncId.Pay];

// The guide to the coaches has one to put into the first seat.
onEveryVisit(account => {
  const isDue = isFunctionOpen(account, FuncId.CoachGroup) && !coachesOf(account).length;
  if (isDue && takeGift(account, 'firstCoach')) give(account, [coachReward(FIRST_COACH)]);
});

// The same command brings a line for the log, under another key: that must not wipe the progress.
register('guide@savePlayerGuide', ({ account, args }) => {
  if (args.has('guide')) guideData(account).text = args.text('guide', { max: 20_000 });
  return {};
});

onMainTask((owner, id) => {
  for (const [taskId, memberIds] of JOINERS) if (id > taskId) joinTeam(owner, memberIds);
});

// A scene that was broken off is played again, and asks for its gift again: each is given once, and none is refused for that.

register('player@guideExpressChest', ({ account }) => {
  demandOpen(account, FuncId.Delivery);
  if (takeGift(account, 'parcels')) for (const grade of FIRST_PARCELS) giveStreetBoxes(account, grade);
  return {};
});

register('player@guideExploreReward', ({ account }) => {
  demand(tutorialOf(account).passed === GuideBattle.guestFight, '赢下客场比赛后才能领取');
  return { reward: takeGift(account, 'scout') ? give(account, SCOUTS_GIFT) : [] };
});

defineDrop(MEMBER_DROP, (account, _world, rest) => {
  const drop = MEMBER_DROP + rest;
  demand(COOK_DROPS.includes(drop) && mainTaskId(account) === COOKS_TASK, BAD_ARGUMENT);
  const cook = playerReward(Number(drop.split(':').at(-1)));
  if (!takeGift(account, drop)) return { reward: [{ ...showReward(account, cook), ...ownAttrs(newCard(cook.id)) }] };
  const reward = give(account, [cook]);
  joinTeam(account, [cook.id]);
  return { reward };
});

/** What the story of the town would have left. */
function passStory(account: Account): void {
  skipToTask(account, TEAM_TASK);
  if (structureLevel(account, StructureType.restaurant) === 0) upgradeStructure(account, StructureType.restaurant);
}

// "skip" ends the main guide, "short" changes a new player to the shorter one. Both count from the next login on.
defineCommand('tutorial', (account, _world, param) => {
  demand(param === 'skip' || param === 'short', '可选：skip、short');
  demand(param === 'skip' || lessonOf(account) === GuideBattle.partice, '只有新账号可以更换引导');
  passStory(account);
  if (param === 'skip') {
    skipToTask(account, TEAM_TASK + 1);
    return finishMainGuide(account);
  }
  tutorialOf(account).type = GuideType.matches;
  guideData(account).text = '';
  for (const id of OPEN_WITHOUT_TOWN) openFunction(account, id);
});

// For an account that is past its tutorial: from the next login on, no guide to a single feature starts either.
defineCommand('guides', account => {
  guideData(account).text = ALL_SEEN;
});
