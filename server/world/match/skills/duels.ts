import { BattleLine, Buff } from '../../../../src/names/match/BattleConst';
import { memberRecord } from '../game/records';
import { use } from './fire';
import {
  backs,
  both,
  carrier,
  healHolder,
  helperOf,
  hit,
  isMarked,
  keeper,
  markers,
  press,
  shapeShot,
  spare,
  spoilAim,
} from './parts';
import type { Effect, Rule } from './Rule';
import { provoke } from './referee';

const FOR_GOOD = Number.POSITIVE_INFINITY;

/** Calls a defender of a line over to the player on the ball. */
const callHelper = (line: BattleLine): Pick<Rule, 'when' | 'play'> => ({
  when: attack => helperOf(attack, line) !== undefined,
  play: (attack, { entry }) => {
    const helper = helperOf(attack, line)!;
    attack.mark(helper, attack.carrier);
    entry.defId = helper.id;
    entry.ballOwner = attack.carrier.id;
  },
});

const silence: Effect = attack => {
  attack.silenced = attack.carrier;
};

const clone: Effect = ({ game }, { holder, entry }) => {
  entry.clonePlayer = { ...memberRecord(holder), id: game.newId(), skills: [], linkPlayer: undefined };
};

const winBall: Effect = ({ pressure }) => {
  pressure.outcome = 'lost';
  return 'over';
};

/** The player on the ball keeps an injury for so many attacks if he goes down. */
const injure =
  (injury: Buff, attacks: number): Effect =>
  ({ pressure, carrier }) => {
    pressure.onFall = () => carrier.afflict(injury, attacks);
  };

/** Before the first duel, when the ball has not been played across. */
export const closingDown: Rule[] = [
  { code: 'ZCJS', by: keeper, ...callHelper(BattleLine.def_midfield) },
  { code: 'DGYR', by: markers, ...callHelper(BattleLine.def_midfield) },
  { code: 'PHSY', by: markers, play: both(press, silence) },
  { code: 'V_PHSY', by: markers, play: silence },
];

/** What a marker can do in any duel. */
const tackles: Rule[] = [
  { code: 'JZQD', by: markers, play: press },
  { code: 'XMQD', by: markers, play: press },
  { code: 'RZCQ', by: markers, play: press },
  { code: 'MGSJ', by: markers, play: press },
  { code: 'RXCQ', by: markers, play: both(press, healHolder) },
  { code: 'XFDTT', by: markers, play: both(press, injure(Buff.zhongshang1, 1)) },
  { code: 'V_ORRZCQ', by: markers, play: press },
  { code: 'V_JYFSS', by: markers, play: both(press, clone) },
  { code: '14', by: markers, play: press },
  {
    code: 'TXFC',
    by: markers,
    when: ({ script }) => script.midfield !== 'won' && script.dribble !== 'won',
    play: ({ carrier }, { entry, amounts }) => {
      entry.dam = amounts.dam;
      carrier.hurt(amounts.dam);
    },
  },
];

/** What the markers of a midfielder can do. */
export const midfieldDefence: Rule[] = [
  { code: 'KKKK', by: ({ carrier }) => carrier.markers.slice(0, 1), chance: 0.15, play: winBall },
  { code: 'CTZJ', by: markers, chance: 0.15, play: winBall },
  { code: 'FSBQ', by: markers, play: both(press, clone) },
  {
    code: 'GQFS',
    by: markers,
    play: (attack, use) => {
      use.entry.reducePassDamValue = use.amounts.weaken;
      shapeShot(attack, use);
    },
  },
  {
    code: 'BLPQ',
    by: markers,
    play: both(press, injure(Buff.shoushang, FOR_GOOD), ({ carrier }, { entry }) => {
      entry.toId = carrier.id;
    }),
  },
  ...tackles,
];

/** Armour stays on for the rest of the match. */
export const armour: Effect = both(healHolder, (_attack, { holder }) => holder.afflict(Buff.jijia, FOR_GOOD));

export const callBack = callHelper(BattleLine.back);

const partnerBreak: Rule = { code: 'HLFR', by: carrier, when: isMarked, play: spare };

/** What shapes a forward's duel; one that names a phase takes its place. */
export const boxSkills: Rule[] = [
  {
    code: 'FRZS',
    by: carrier,
    when: (attack, holder) => isMarked(attack) && holder.has('HLFR'),
    play: (attack, { holder }) => {
      use(attack, partnerBreak, holder);
      attack.pressure.guard = 1;
    },
  },
  partnerBreak,
  { code: 'JJXT', by: markers, play: both(press, armour) },
  { code: 'YHBY', by: markers, ...callBack },
  { code: 'EYTX', by: markers, chance: 0.15, play: provoke },
  {
    code: 'GS',
    by: backs,
    when: isMarked,
    play: (attack, use) => {
      use.entry.guishaoDam = use.amounts.dam;
      return hit(attack, use);
    },
  },
  ...tackles,
];

/** As a forward's duel begins. */
export const rallies: Rule[] = [
  {
    code: 'JYDZ',
    by: markers,
    play: ({ def }, { holder, entry, amounts }) => {
      entry.recoverHp = amounts.hp;
      entry.recoverKeeperHp = amounts.hp;
      holder.heal(amounts.hp);
      def.keeper.heal(amounts.hp);
    },
  },
];

/** When the player on the ball has no stamina left. */
export const lastStands: Rule[] = [
  {
    code: 'QW',
    by: carrier,
    chance: 0.6,
    play: (_attack, { holder }) => {
      holder.hp = 1;
    },
  },
];

/** When he has got past his markers. */
export const breakthroughs: Rule[] = [{ code: 'V_QCJL', by: carrier, when: isMarked, play: healHolder }];

/** Between a forward's duel and his shot. */
export const lastResorts: Rule[] = [
  { code: 'SYS', by: backs, play: spoilAim },
  { code: 'SM', by: backs, play: spoilAim },
  { code: 'QSBF', by: carrier, play: shapeShot },
];
