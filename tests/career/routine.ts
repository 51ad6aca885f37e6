import { ActivityId } from '../../src/names/ActivityId';
import { visitActivities } from './habits/activities';
import { serveClub, visitPlaza } from './habits/association';
import { fillFridge, openBoxes, openChests } from './habits/bag';
import { advance, callStars, sweep } from './habits/campaign';
import { playArena, playClubArmies, playWeekChallenge } from './habits/challenges';
import { claimHandbooks, claimTasks, readMail } from './habits/claims';
import { keepCoaches, raiseTalents } from './habits/coaches';
import { drawEquipment, drawPlayers, splurgeOnEquipment } from './habits/draws';
import { equip, forge } from './habits/equipment';
import { honourLegends } from './habits/hallOfFame';
import { claimMatchmaking, enterLeagueOfServers, playRanked, queueForLadder } from './habits/ladders';
import { playLeague } from './habits/league';
import { sellSpare, visitMarket } from './habits/market';
import { sewNumbers } from './habits/numbers';
import { guessResults } from './habits/quiz';
import { goShopping } from './habits/shops';
import { pickTeam, raiseStars, studyFormation, train } from './habits/squad';
import { claimMainTasks } from './habits/story';
import { breakLevelCap, build, collectIncome, fillPosts, moveToSecondTown } from './habits/town';
import { studyVideos } from './habits/videos';
import type { Manager } from './Manager';

/** Something that he does when he is there; the day counts from 1. It passes over what is not open yet. */
export type Habit = (manager: Manager, day: number) => void;

const followDots: Habit = manager => visitActivities(manager);

const takeSupply: Habit = manager => visitActivities(manager, ActivityId.Supply);

/** Every other day is enough for these. */
const onOddDays =
  (...habits: Habit[]): Habit =>
  (manager, day) => {
    if (day % 2 === 1) for (const habit of habits) habit(manager, day);
  };

const onEvenDays = (...habits: Habit[]): Habit => {
  const shifted = onOddDays(...habits);
  return (manager, day) => shifted(manager, day + 1);
};

/** His day: a look before lunch, and a longer sitting in the evening. */
export const SITTINGS: { hour: number; habits: Habit[] }[] = [
  { hour: 11, habits: [enterLeagueOfServers, collectIncome, takeSupply, advance, claimMainTasks, playLeague, sweep] },
  {
    hour: 19,
    habits: [
      ...[queueForLadder, readMail, collectIncome, build, followDots],
      ...[visitPlaza, goShopping, openChests, openBoxes, visitMarket],
      ...[callStars, splurgeOnEquipment, drawPlayers, drawEquipment, claimHandbooks],
      ...[pickTeam, train],
      onOddDays(equip, forge, studyFormation, sewNumbers, fillFridge, sellSpare, guessResults),
      onEvenDays(studyVideos, raiseStars, honourLegends, keepCoaches, raiseTalents, fillPosts),
      ...[advance, claimMainTasks, playLeague, playArena, playWeekChallenge, playRanked, playClubArmies, sweep],
      ...[claimTasks, serveClub, claimMatchmaking, breakLevelCap, moveToSecondTown],
    ],
  },
];
