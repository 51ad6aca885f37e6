import type { AttrKey } from '../../../../src/names/squad/attrs';
import type { Athlete } from './Athlete';
import type { Attack } from './Attack';

/**
 * How much the ratio of two attributes counts. All figures are shares of the players' stamina, so the odds are the
 * same on every level. They are set so that a league of such matches has the results of real ones.
 */
const ATTRIBUTE_WEIGHT = 0.28;

/** A duel: what the first marker deals and takes, how far that varies, and what further markers add. */
export const DUEL = { dealt: 0.6, taken: 0.4, spread: 0.9, helpers: [0.25, 0.12] };

/**
 * A shot: its strength, how far that varies, the least that it keeps, and what a tired player lacks. The panel shows how
 * it has turned out, so that its reader can count on it: from there on, chance is only in the aim.
 */
const SHOT = { strength: 1.16, spread: 0.1, least: 0.1, tired: 0.15 };

/** The chance of hitting the goal: from the middle, and what each row beside it and each marker takes off. `clear` is for a shot that a script puts on target. */
const AIM = { middle: 0.76, clear: 0.88, perRow: 0.01, perMarker: 0.04, least: 0.05, most: 0.97 };

/** The share of a shot's strength that each marker takes off. */
const BLOCK = 0.04;

/** What the left and the right option bring: a chance, and a share of the shot's strength. */
export const OPTION = { accuracy: 0.12, power: 0.08 };

const MIDDLE_ROW = 8.5;

/** Above 1 when the first is the better. */
export const edgeOf = (own: number, other: number): number => (own / other) ** ATTRIBUTE_WEIGHT;

/** The measure of all damage between two players. */
export const weightOf = (one: Athlete, other: Athlete): number => Math.sqrt(one.maxHp * other.maxHp);

/** A factor around 1. */
export const luck = ({ game }: Attack, spread: number): number => 1 + spread * (2 * game.random() - 1);

const headlineOf = ({ lofted }: Attack): AttrKey => (lofted ? 'resist' : 'kick');

function strengthOf(attack: Attack): number {
  const { carrier, def, script } = attack;
  const key = headlineOf(attack);
  const freshness = 1 - SHOT.tired * (1 - Math.min(1, carrier.hp / carrier.maxHp));
  const edge = edgeOf(carrier.attr(key), def.keeper.attr('keep'));
  const chance = luck(attack, script.onTarget === undefined ? SHOT.spread : 0);
  return Math.round(SHOT.strength * weightOf(carrier, def.keeper) * edge * freshness * chance);
}

function aimOf({ carrier, game, script }: Attack): number {
  if (script.onTarget) return AIM.clear;
  return Math.round(100 * (AIM.middle + game.conditions - AIM.perRow * Math.abs(carrier.x - MIDDLE_ROW))) / 100;
}

/** What a shot keeps, whatever is taken off it. */
export const leastOf = (strength: number): number => Math.round(strength * SHOT.least);

/** A shot as the panel shows it, before skills and choices. */
export interface ShotOdds {
  strength: number;
  accuracy: number;
  /** How many markers hinder it, and what they take off both. */
  markers: number;
  blocked: number;
  disturbed: number;
}

export function shotOdds(attack: Attack): ShotOdds {
  const { carrier, opponents, shot } = attack;
  const own = carrier.attr(headlineOf(attack));
  if (shot.by !== carrier) Object.assign(shot, { by: carrier, strength: strengthOf(attack) });
  const { strength } = shot;
  const block = opponents.reduce((sum, marker) => sum + BLOCK * edgeOf(marker.attr('intercept'), own), 0);
  return {
    strength,
    accuracy: aimOf(attack),
    markers: opponents.length,
    blocked: Math.round(strength * block),
    disturbed: AIM.perMarker * opponents.length,
  };
}

/** What the keeper takes when the shot comes to him: the sum of what the panel has shown. */
export const shotDamage = ({ shot }: Attack, { strength, blocked }: ShotOdds): number =>
  Math.max(leastOf(strength), strength - blocked + shot.power);

/** What the right option adds to a shot, or has the keeper take off it. */
export const optionPower = (strength: number): number => Math.round(strength * OPTION.power);

export const isOnTarget = ({ game, shot }: Attack, { accuracy, disturbed }: ShotOdds): boolean =>
  game.happens(Math.min(AIM.most, Math.max(AIM.least, accuracy - disturbed + shot.accuracy)));
