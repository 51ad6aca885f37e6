/*
 * Answers a client's requests about its own player: the full record at loading, the team's page,
 * breaks of the level cap and changes of name. The record is put together from the player's data
 * and the slices of many other features. Loading it also starts the pushes, which from then on
 * tell only what differs from the state handed to startTelling. Level breaks take their price from
 * the current cap, and a name is kept only after cooldown, spelling and uniqueness have been
 * checked.
 */
import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import { BALL } from '../../../content/catalogue/squad/collectibles';
import type { PlayerInfo } from '../../../src/model/records/PlayerInfo';
import { DEFAULT_NAME } from '../../../src/names/guide/tutorial';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { SERVER_OPENED } from '../../net/serverKinds';
import { type Account, accountData } from '../../world/Account';
import { functionsOf } from '../../world/functions';
import { forsakeMatches } from '../../world/match';
import { checkSpelling, randomClubName } from '../../world/names';
import { defineSlice } from '../../world/Owner';
import { everybody } from '../../world/people';
import { breakLevelCap, experienceFor, LEVEL_CAPS, levelCap, MAX_LEVEL, playerOf } from '../../world/player';
import { standingOf } from '../../world/progress/standing';
import { startTelling } from '../../world/pushChanges';
import { canAfford, showRewards, take } from '../../world/rewards';
import { cardRecords } from '../../world/squad/cards/cardRecords';
import { hasCollectible } from '../../world/squad/collectibles';
import { DAY } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import { guideData, nextStageOf, tutorialOf } from '../../world/tutorial/progress';
import type { World } from '../../world/World';
import { playersSeason } from '../activities/everyday';
import { MAX_FIGHT_TIMES } from '../league/fightTimes';
import { orderOf } from '../plaza/coffee/house';
import { pairOf } from '../teamBattle/pairs';
import { editionSwitches } from './edition';
import { arrival } from './hostData';

/**
 * The price grows by this much with each cap: 5 for the first, 10 for the second.
 */
const LICENCES_A_BREAK = 5;

const nameData = defineSlice('name', () => ({
  /** From when on the name may be changed again, in milliseconds; 0 before the first change. */
  changeableFrom: 0,
}));

/** Everything that a client loads of its own player. */
function playerRecord(account: Account): PlayerInfo {
  // Takes energyTime and five currencies out, so that the spread below doesn't put them into the
  // record.
  const {
    energyTime: _,
    kfPvpCoin,
    fifaPoint,
    fifaContribution,
    fifaArenaPoint,
    guessPoint,
    ...player
  } = playerOf(account);
  const { source, createTime, serverId, serverName } = accountData(account);
  const next = experienceFor(player.playerLv);
  // The order matters: fields after the spread replace the stored ones, such as an empty
  // playerName by DEFAULT_NAME.
  return {
    ...player,
    playerName: player.playerName || DEFAULT_NAME,
    armyId: nextStageOf(account),
    serverId,
    serverName,
    userId: account.playerId,
    playerId: account.playerId,
    playerNextExp: next,
    playerLimitExp: next,
    serverOpenTime: SERVER_OPENED,
    createTime,
    yx: source,
    ip: '127.0.0.1',
    location: '本地',
    alipaySource: arrival(account).alipaySource,
    payGoodsId: '1',
    gameSeason: playersSeason(account),
    guideType: tutorialOf(account).type,
    hasFHLX: hasCollectible(account, BALL),
    canDeletePlayer: false,
    maxLeagueTimes: MAX_FIGHT_TIMES,
    ability: 1000,
    zanMax: 100_000,
    riskControlMode: 0,
    ...editionSwitches(account),
    payEnable: 1,
    hasCoffeeRoom: orderOf(account) !== undefined,
    hasFcMatchRoom: pairOf(account) !== undefined,
    func: functionsOf(account),
    guide: guideData(account).text,
  };
}

register('player@getPlayerInfo', ({ account, world }) => {
  // Must run before the record is built, which should already show the player without the matches
  // given up here.
  if (!accountData(account).hasLoaded) forsakeMatches(account);
  const record = playerRecord(account);
  // What the record says in place of name and stage is not to be corrected; the currencies that it lacks follow by a push.
  const { playerName, armyId, guessPoint } = playerOf(account);
  // Waits until the request's changes are kept, so a failed one starts no telling. For a player
  // without a name the record says DEFAULT_NAME but the baseline says "", which equals the stored
  // value and so causes no push.
  world.whenKept(() => startTelling(account, world, { ...record, playerName, armyId, guessPoint }));
  return record;
});

register('player@getTeamInfo', ({ account, world }) => {
  // A 0 is turned into undefined in the answer, so a player who never changed the name gets no
  // time to wait for.
  const { changeableFrom } = nameData(account);
  const { playerLv, playerExp, playerBattlePoint } = playerOf(account);
  return {
    playerId: account.playerId,
    playerLv,
    playerExp,
    nextLvExp: experienceFor(playerLv),
    playerMaxLv: MAX_LEVEL,
    nextBreakLv: levelCap(account),
    nextBreakCost: showRewards(account, breakCost(account)),
    playerBattlePoint,
    matchLv: standingOf(account).leagueLv,
    memberList: cardRecords(account),
    nowTime: world.clock.now(),
    afterNameTime: changeableFrom || undefined,
  };
});

/** Nothing when no cap is left. */
function breakCost(account: Account): Reward[] {
  // A cap that isn't in LEVEL_CAPS gives index -1, so number is 0 and the list is empty.
  const number = LEVEL_CAPS.indexOf(levelCap(account)) + 1;
  return number > 0 ? [itemReward('item_license', number * LICENCES_A_BREAK)] : [];
}

/**
 * Without the first condition, a player at MAX_LEVEL would count as ready for a break that doesn't
 * exist.
 */
const isAtCap = (account: Account) => levelCap(account) < MAX_LEVEL && playerOf(account).playerLv === levelCap(account);

register('player@breakPlayerLv', ({ account }) => {
  demand(isAtCap(account), '球队等级尚未达到上限');
  // Paid before the cap is raised, because breakCost reads the current cap: the other way round,
  // the first break would cost the price of the second.
  take(account, breakCost(account));
  breakLevelCap(account);
  return { currMaxLv: levelCap(account) };
});

defineTip('playerBreakUp', account => ({
  breakUpTip: isAtCap(account) && breakCost(account).every(thing => canAfford(account, thing)),
}));

register('player@getRandomName', ({ world }) => {
  // Compares with accounts only, while checkName looks through everybody; a suggested name can
  // therefore still be refused.
  const taken = new Set(world.allAccounts().map(account => playerOf(account).playerName));
  return { playerName: randomClubName(world.random, name => !taken.has(name)) };
});

register('player@setName', ({ account, world, args }) => {
  const name = args.text('name').trim();
  const data = nameData(account);
  // One reading of the clock serves all the checks and the new cooldown. At exactly changeableFrom
  // the name may be changed again.
  const now = world.clock.now();
  // Asked again by a client that has not heard the answer.
  if (now < data.changeableFrom && name === playerOf(account).playerName) return { playerName: name };
  demand(now >= data.changeableFrom, '改名冷却中，请稍后再试');
  // Throws on a bad or taken name, before anything is written, so a refused try starts no
  // cooldown.
  checkName(world, account, name);
  playerOf(account).playerName = name;
  data.changeableFrom = now + DAY;
  return { playerName: name };
});

function checkName(world: World, account: Account, name: string): void {
  checkSpelling(name);
  const holder = everybody(world).find(other => other.name === name);
  // Your own name is no conflict: once the cooldown is over, giving it again passes and starts a
  // new one.
  if (holder && holder.playerId !== account.playerId) refuse('该名称已被使用');
}
