import { takeSupply, visitActivities } from './habits/activities';
import { serveClub, visitPlaza } from './habits/association';
import { fillFridge, openBoxes, openChests } from './habits/bag';
import { advance, callStars, sweep } from './habits/campaign';
import { playArena, playClubArmies, playWeekChallenge } from './habits/challenges';
import { claimHandbooks, claimTasks, claimVip, readMail } from './habits/claims';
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

/** In his first days he looks into everything. Later, every other day is enough for much of it. */
const KEEN_DAYS = 4;

function everyOtherDay(parity: 0 | 1, ...habits: Habit[]): Habit {
  return (manager, day) => {
    if (day <= KEEN_DAYS || day % 2 === parity) for (const habit of habits) habit(manager, day);
  };
}

const BEFORE_LUNCH = [enterLeagueOfServers, collectIncome, takeSupply(0), advance, claimMainTasks, playLeague, sweep];

const CLAIMING = [
  enterLeagueOfServers,
  queueForLadder,
  readMail,
  claimVip,
  collectIncome,
  takeSupply(1),
  visitActivities,
  visitPlaza,
  goShopping,
  everyOtherDay(0, openChests, openBoxes, visitMarket, sellSpare),
  everyOtherDay(1, build, fillFridge, guessResults),
];

const GROWING = [
  callStars,
  splurgeOnEquipment,
  drawPlayers,
  everyOtherDay(0, claimHandbooks, studyVideos, raiseStars, honourLegends, keepCoaches, raiseTalents, fillPosts),
  everyOtherDay(1, pickTeam, train, drawEquipment, equip, forge, studyFormation, sewNumbers),
];

const PLAYING = [
  advance,
  playLeague,
  playArena,
  playWeekChallenge,
  playRanked,
  everyOtherDay(0, playClubArmies),
  sweep,
];

const BEFORE_BED = [
  enterLeagueOfServers,
  claimMainTasks,
  claimTasks,
  claimMatchmaking,
  breakLevelCap,
  everyOtherDay(0, serveClub, moveToSecondTown),
];

/** His day: a short look, and a longer sitting in the evening. */
export const SITTINGS: { hour: number; habits: Habit[] }[] = [
  { hour: 11, habits: BEFORE_LUNCH },
  { hour: 19, habits: [...CLAIMING, ...GROWING, ...PLAYING, ...BEFORE_BED] },
];
