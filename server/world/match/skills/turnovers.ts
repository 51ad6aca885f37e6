import { BattleLine, Buff } from '../../../../src/names/match/BattleConst';
import type { Athlete } from '../game/Athlete';
import type { Attack } from '../game/Attack';
import { attackers, besideCarrier, carrier, goTo, inLines, markers, shapeShot } from './parts';
import type { ChosenRule, Rule } from './Rule';
import { dive } from './referee';

/** The duel was shown in the usual way, and not by the flow of a skill, which has no room for a foul. */
const isPlainDuel = ({ fired }: Attack) => !fired.has('TXFC') && !fired.has('CHGR') && !fired.has('HLFR');

/** After a partner's tackle the ball is with the player for whom he stood in. */
const hasBall = (attack: Attack, holder: Athlete) =>
  attack.mayCounter && (attack.fired.get('TXFC') ?? holder) === holder;

/** What the loser of a duel takes away from it. */
export const injuries: Rule[] = [
  {
    code: 'V_JGTF',
    by: markers,
    chance: 0.6,
    when: isPlainDuel,
    play: ({ carrier }, { entry }) => {
      entry.targetId = carrier.id;
      carrier.afflict(Buff.zhongshang1, 1);
    },
  },
];

export const throwIns: Rule[] = [
  {
    code: '12',
    by: besideCarrier(attackers),
    chance: 0.6,
    when: ({ mayGoOn, fired }) => mayGoOn && !fired.has('TXFC'),
    play: goTo('throwIn'),
  },
];

/** What can follow when a forward has lost the ball. */
export const dribbleTurnovers: Rule[] = [
  { code: 'MFRYQ', by: carrier, chance: 0.5, when: isPlainDuel, play: goTo('freeKick') },
  { code: '17', by: carrier, chance: 0.6, when: isPlainDuel, play: goTo('freeKick') },
  { code: 'V_YYXY', by: carrier, chance: 0.5, when: isPlainDuel, play: dive },
  ...throwIns,
];

/** And when a midfielder has. */
export const midfieldTurnovers: Rule[] = [
  { code: '8', by: markers, chance: 0.7, when: hasBall, play: goTo('counter') },
  { code: 'DZSY', by: markers, chance: 0.7, when: hasBall, play: goTo('counter') },
  ...dribbleTurnovers,
];

/** The kick that the combination has won. */
export const magicFreeKick: ChosenRule = { code: 'MFRYQ', follows: true, play: shapeShot };

/** What takes the place of a counter-attack. */
export const longBalls: Rule[] = [
  {
    code: 'FJLX',
    by: ({ def }) => inLines(def, BattleLine.att_midfield, BattleLine.foward),
    chance: 0.7,
    play: goTo('counter'),
  },
];
