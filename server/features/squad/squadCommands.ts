/*
 * Defines the commands that give an account players, equipment, coaches or shirt numbers, and
 * those that set its level and its league tier. The gift commands share one definition and differ
 * only in how an id is turned into a reward; the other two write straight into the account's
 * state. Each command checks its input with demand before it changes anything.
 */
import { playerById } from '../../../content/catalogue/players';
import {
  coachReward,
  equipmentReward,
  numberReward,
  playerReward,
  type Reward,
} from '../../../content/catalogue/rewards';
import { coachById } from '../../../content/catalogue/squad/coaches';
import { equipmentById } from '../../../content/catalogue/squad/equipment';
import { jerseyNumbers } from '../../../content/catalogue/squad/numberSkills';
import { demand } from '../../net/Refusal';
import { defineCommand, readAmount } from '../../world/commands';
import { MAX_LEVEL, playerOf } from '../../world/player';
import { standingOf } from '../../world/progress/standing';
import { give } from '../../world/rewards';

const MOST_AT_ONCE = 100;
const HIGHEST_TIER = 15;

/** "gm NAME ID COUNT" gives a thing of the catalogue. */
function defineGift(name: string, hint: string, find: (id: number) => Reward | undefined): void {
  defineCommand(name, (account, _world, param) => {
    // Without a count, one is given: "1018" gives one player and "1018 5" gives five.
    const [id, count = '1'] = param.split(/\s+/);
    const thing = find(Number(id));
    demand(thing, `请输入${hint}`);
    const times = readAmount(count);
    demand(times >= 1 && times <= MOST_AT_ONCE, `数量应为1到${MOST_AT_ONCE}`);
    // Every place of the array holds the same Reward object, so a count of 3 hands give three
    // references to one reward.
    return give(account, Array<Reward>(times).fill(thing));
  });
}

defineGift('player', '球员编号，如 1018', id => playerById(id) && playerReward(id));
defineGift('equip', '装备编号，如 3051', id => equipmentById(id) && equipmentReward(id));
defineGift('coach', '教练编号，如 2004', id => coachById(id) && coachReward(id));
defineGift('number', '球衣号码，如 10', number => {
  // The user types the number on the shirt, but the reward goes by the skillId of its entry.
  const jersey = jerseyNumbers.find(one => one.number === number);
  return jersey && numberReward(jersey.skillId);
});

// Only upwards: a client closes no function that it has opened.
defineCommand('level', (account, _world, param) => {
  const level = readAmount(param);
  const player = playerOf(account);
  demand(level > player.playerLv && level <= MAX_LEVEL, `等级应高于当前等级，且不超过${MAX_LEVEL}`);
  Object.assign(player, { playerLv: level, playerExp: 0 });
});

defineCommand('tier', (account, _world, param) => {
  const tier = readAmount(param);
  // Unlike the level, the tier may also go down.
  demand(tier <= HIGHEST_TIER, `联赛等级不能超过${HIGHEST_TIER}`);
  standingOf(account).leagueLv = tier;
});
