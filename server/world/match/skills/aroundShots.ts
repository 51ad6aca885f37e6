import type { Attack } from '../game/Attack';
import { armour, callBack } from './duels';
import {
  backs,
  both,
  carrier,
  defenders,
  forwards,
  healAll,
  healHolder,
  isLofted,
  keeper,
  markers,
  shapeShot,
  spoilAim,
} from './parts';
import type { Effect, Rule } from './Rule';
import { foul, provoke } from './referee';

/** The shot comes from the midfield. */
export const isFromAfar = ({ shot }: Attack): boolean => shot.style === 'sudden' || shot.style === 'distant';

const deflect: Effect = both(shapeShot, ({ shot }) => {
  shot.deflects = true;
});

/** Told with the pass, and shown once both sides have chosen. */
export const breathers: Rule[] = [
  {
    code: 'DHSH',
    by: attack => [attack.carrier, attack.def.keeper],
    chance: 0.6,
    when: (_attack, { hp, maxHp }) => hp < maxHp,
    play: healHolder,
  },
];

/** A defender's partner steps in before the shooter can do anything. */
export const interventions: Rule[] = [
  {
    code: 'SJHF',
    by: backs,
    chance: 0.1,
    play: ({ carrier }, { entry }) => {
      entry.defId = carrier.id;
      return 'over';
    },
  },
];

/** Shots that may go in off a marker. */
export const deflections: Rule[] = [
  { code: '7', by: carrier, play: deflect },
  { code: '7_1', by: carrier, play: deflect },
  {
    code: '7_2',
    by: carrier,
    play: both(deflect, (attack, { entry, amounts }) => {
      entry.recoverInfo = healAll(forwards(attack), amounts.hp);
    }),
  },
];

/** What his number makes of a shot for which the shooter has chosen no skill. */
export const numberShots: Rule[] = [{ code: '9', by: carrier, play: shapeShot }, ...deflections];

/** What the backs do while a high ball comes down; against one on the ground they have had their duel. */
export const shotStoppers: Rule[] = [
  { code: 'SYS', by: backs, when: isLofted, play: spoilAim },
  { code: 'SM', by: markers, when: isLofted, play: spoilAim },
  {
    code: 'YHBY',
    by: markers,
    when: (attack, holder) => attack.lofted && callBack.when!(attack, holder),
    play: callBack.play,
  },
  {
    code: 'JJXT',
    by: markers,
    when: isLofted,
    play: both(armour, ({ shot }, { amounts }) => {
      shot.power -= amounts.dam;
    }),
  },
  { code: 'EYTX', by: markers, chance: 0.15, when: isLofted, play: provoke },
  { code: 'WBBS', by: markers, chance: 0.25, when: isLofted, play: foul },
];

/** As the ball is struck. */
export const guards: Rule[] = [
  { code: '16', by: keeper, play: shapeShot },
  { code: 'SWMJ', by: defenders, chance: 0.8, when: isFromAfar, play: shapeShot },
];
