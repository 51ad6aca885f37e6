import type { Recovery } from '../../../../src/model/records/match/Frame';
import { BattleLine } from '../../../../src/names/match/BattleConst';
import type { Athlete } from '../game/Athlete';
import type { Attack, Phase } from '../game/Attack';
import type { Side } from '../game/Side';
import type { Effect, Holders, Use } from './Rule';

export const inLines = (side: Side, ...lines: BattleLine[]): Athlete[] =>
  side.athletes.filter(athlete => lines.includes(athlete.line) && athlete.isAble);

// Who holds a skill

export const carrier: Holders = attack => [attack.carrier];
export const keeper: Holders = ({ def }) => [def.keeper];
export const markers: Holders = attack => attack.opponents;
export const backs: Holders = ({ def }) => def.inLine(BattleLine.back);
export const forwards: Holders = ({ att }) => att.inLine(BattleLine.foward);
export const defenders: Holders = ({ def }) => inLines(def, BattleLine.back, BattleLine.def_midfield);
export const attackers: Holders = ({ att }) => inLines(att, BattleLine.att_midfield, BattleLine.foward);

/** The same without the player on the ball. */
export const besideCarrier =
  (holders: Holders): Holders =>
  attack =>
    holders(attack).filter(athlete => athlete !== attack.carrier);

/** A defender who could come and help against the player on the ball: from the given line, else from any. */
export function helperOf(attack: Attack, line: BattleLine): Athlete | undefined {
  const free = defenders(attack).filter(one => one !== attack.pinned && !attack.carrier.markers.includes(one));
  return free.find(one => one.line === line) ?? free.at(0);
}

// When it can act

export const isMarked = ({ carrier }: Attack): boolean => carrier.markers.length > 0;
export const isLofted = ({ lofted }: Attack): boolean => lofted;
export const isOnGround = ({ lofted }: Attack): boolean => !lofted;
export const mayCounter = (attack: Attack): boolean => attack.mayCounter;

// What it does

/** Lays the skill's amounts on the coming shot. */
export const shapeShot: Effect = ({ shot }, { amounts }) => {
  shot.power += amounts.kick + amounts.resist - amounts.keep;
  shot.accuracy += amounts.kicke - amounts.weaken;
};

/** The same, for the skills whose banners tell by how much they spoil the aim. */
export const spoilAim: Effect = (attack, use) => {
  use.entry.kicke = -use.amounts.weaken;
  shapeShot(attack, use);
};

/** Makes the coming duel harder for the player on the ball. */
export const press: Effect = ({ pressure }, { amounts }) => {
  pressure.dam += amounts.dam;
};

/** Makes it easier. */
export const spare: Effect = ({ pressure }, { amounts }) => {
  pressure.guard = Math.max(pressure.guard, amounts.guard);
};

export const healHolder: Effect = (_attack, { holder, entry, amounts }) => {
  entry.recoverHP = amounts.hp;
  holder.heal(amounts.hp);
};

/** The shooter's markers go down. */
export const floorMarkers: Effect = ({ shot }) => {
  shot.isFree = true;
};

/** Heals several by as much, and answers the list that clients show. */
export const healAll = (athletes: Athlete[], hp: number): Recovery[] =>
  athletes.map(athlete => {
    athlete.heal(hp);
    return { id: athlete.id, hp };
  });

/** The attack is over when the player on the ball has no stamina left. */
export function hit({ carrier }: Attack, { entry, amounts }: Use): Phase | undefined {
  carrier.hurt(amounts.dam);
  entry.attDead = carrier.hp === 0;
  return entry.attDead ? 'over' : undefined;
}

/** The attack goes on with this phase. */
export const goTo =
  (phase: Phase): Effect =>
  () =>
    phase;

/** Several effects as one; the last names the phase. */
export const both =
  (...effects: Effect[]): Effect =>
  (attack, use) =>
    effects.map(effect => effect(attack, use)).at(-1);
