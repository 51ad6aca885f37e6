import { optionPower, shotDamage, shotOdds } from '../game/odds';
import { both, healHolder, hit, mayCounter, shapeShot } from './parts';
import type { ChosenRule, Effect } from './Rule';

/** Stamina that may pass the keeper's maximum. */
const fortify: Effect = (_attack, { holder, entry, amounts }) => {
  entry.recoverHp = amounts.hp;
  holder.hp += amounts.hp;
};

/** With all his stamina there is nothing to restore. */
const isTired: ChosenRule['when'] = (_attack, { hp, maxHp }) => hp < maxHp;

/**
 * A keeper who stands still lets in what he would have held, at the latest with the option that takes off some strength.
 * That is not enough when the shooter has a skill to add.
 */
const isTooStrong: ChosenRule['when'] = (attack, { hp }) => {
  const odds = shotOdds(attack);
  const option = attack.shot.mayGrow ? 0 : optionPower(odds.strength);
  return shotDamage(attack, odds) - option >= hp;
};

const strikeShooter: Effect = (attack, use) => {
  use.entry.dam = use.amounts.dam;
  use.entry.skillDam = use.amounts.dam;
  return hit(attack, use);
};

/** What a keeper can choose. */
export const keeperSkills: ChosenRule[] = [
  { code: 'YDM', play: shapeShot },
  { code: 'GTGR', play: shapeShot },
  { code: 'HWX', play: shapeShot },
  { code: 'GLY', play: shapeShot },
  { code: 'BSTNL', play: shapeShot },
  { code: 'BFGR', play: shapeShot },
  { code: 'XJFJ', when: mayCounter, play: shapeShot },
  { code: 'CXZR', when: isTired, play: healHolder },
  { code: '10001', when: isTired, play: healHolder },
  { code: 'LSSHS', play: fortify },
  { code: 'EMPJ', play: strikeShooter },
  {
    code: 'FLZZ',
    when: isTooStrong,
    play: both(shapeShot, ({ shot }) => {
      shot.isUnopposed = true;
    }),
  },
];

/** What his partner can do for him. */
export const keeperLinks: ChosenRule[] = [
  { code: 'XWZ', play: strikeShooter },
  { code: 'XZBW', play: both(fortify, strikeShooter) },
];
