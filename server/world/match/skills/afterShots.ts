import type { SkillEntry } from '../../../../src/model/records/match/SkillEntry';
import { BattleLine } from '../../../../src/names/match/BattleConst';
import { ShotCode } from '../../../../src/names/match/battle';
import { pick } from '../../chance';
import type { Attack, Phase } from '../game/Attack';
import { isFromAfar } from './aroundShots';
import { use } from './fire';
import {
  attackers,
  backs,
  carrier,
  forwards,
  goTo,
  healAll,
  healHolder,
  inLines,
  keeper,
  markers,
  mayCounter,
} from './parts';
import type { ChosenRule, Effect, Rule } from './Rule';

const REPRIEVE = 0.2;
const SECOND_REBOUND = 0.5;

enum Rebounds {
  goal = 1,
  held = 2,
}

const turnInto =
  (result: ShotCode): Effect =>
  ({ shot }) => {
    shot.result = result;
  };

/** The keeper is left with the last of his stamina. */
const holdOn = turnInto(ShotCode.saved);

const isInTheBox = (attack: Attack) => !isFromAfar(attack);

/** What can keep out a shot that would go in. */
export const reprieves: Rule[] = [
  { code: '1', by: keeper, chance: REPRIEVE, when: isInTheBox, play: turnInto(ShotCode.post) },
  { code: 'V_JXPD', by: keeper, chance: REPRIEVE, play: holdOn },
  { code: 'MJBT', by: keeper, chance: REPRIEVE, play: holdOn },
  { code: 'SKIN_FJMS', by: keeper, chance: REPRIEVE, play: holdOn },
  { code: 'V_RXYZ', by: markers, chance: REPRIEVE, play: turnInto(ShotCode.wide) },
  {
    code: 'ZJGS',
    by: markers,
    chance: REPRIEVE,
    when: ({ shot }) => shot.style === 'plain',
    play: turnInto(ShotCode.wide),
  },
];

/** When the shot has not gone in. */
export const consolations: Rule[] = [
  { code: 'SKIN_JXJS', by: carrier, chance: 1, when: ({ shot }) => shot.style === 'curled', play: healHolder },
];

/** When it has hit the post. */
export const luckyBounces: Rule[] = [
  {
    code: 'XZQ',
    by: carrier,
    chance: 0.8,
    play: (attack, { holder }) => {
      attack.score(holder);
      return 'over';
    },
  },
];

/** One or two forwards follow up at once. */
const hammer: Effect = (attack, { holder, entry, amounts }) => {
  const { game, def } = attack;
  const follow = (shootId: number) => {
    def.keeper.hurt(amounts.kick);
    return { shootId, dam: amounts.kick };
  };
  const info: SkillEntry['busheInfo'] = { result: Rebounds.held, bushe1: follow(holder.id) };
  attack.carrier = holder;
  if (def.keeper.hp > 0 && game.happens(SECOND_REBOUND)) {
    attack.carrier = pick(game.random, forwards(attack));
    info.bushe2 = follow(attack.carrier.id);
  }
  entry.busheInfo = info;
  if (def.keeper.hp > 0) return 'over';
  info.result = Rebounds.goal;
  attack.score(attack.carrier);
  return 'over';
};

/** The ball drops to a forward, and both sides choose again. */
const pounce: Effect = (attack, { holder }) => {
  attack.move = attack.move.shoot!;
  attack.carrier = holder;
  attack.lofted = false;
  attack.newShot();
  return 'decision';
};

const mayBeHammered = ({ shot }: Attack) => shot.style !== 'curled' && shot.style !== 'distant';

/** When the keeper has stopped it. */
export const saveSequels: Rule[] = [
  { code: '15', by: forwards, chance: 0.8, when: isFromAfar, play: pounce },
  { code: 'SJK', by: forwards, when: mayBeHammered, play: hammer },
  { code: 'BWCS', by: backs, when: mayCounter, play: goTo('overlap') },
  {
    code: 'V_SPQFJ',
    by: keeper,
    when: attack => attack.mayCounter && attack.shot.style !== 'distant',
    play: goTo('counter'),
  },
];

const storm: ChosenRule = { code: 'XJSHDD', play: goTo('stormCounter') };

/** A keeper who has transformed himself always starts a counter-attack from his save. */
export function transformedSave(attack: Attack): Phase | undefined {
  const { keeper } = attack.def;
  if (!attack.frame.skills.some(({ action }) => action === 'XJFJ')) return undefined;
  return keeper.has('XJSHDD') ? use(attack, storm, keeper).next : 'counter';
}

/** Heals some lines of the side that has scored. */
const cheer =
  (...lines: BattleLine[]): Effect =>
  ({ att }, { entry, amounts }) => {
    entry.recoverInfo = healAll(inLines(att, ...lines), amounts.hp);
  };

const { goal_keeper, back, def_midfield, att_midfield, foward } = BattleLine;

/** When the ball is in the net. */
export const celebrations: Rule[] = [
  { code: 'V_LBGW', by: carrier, chance: 1, play: cheer(goal_keeper, back) },
  { code: 'V_ZCGW', by: carrier, chance: 1, play: cheer(def_midfield, att_midfield) },
  { code: 'SKIN_MX', by: attackers, chance: 1, play: cheer(goal_keeper, back, def_midfield, att_midfield, foward) },
];
