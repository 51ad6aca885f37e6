import type { SkillEntry } from '../../../../src/model/records/match/SkillEntry';
import { isFullMatch } from '../../../../src/names/match/battle';
import { type Athlete, SENT_OFF } from '../game/Athlete';
import type { Attack, Phase } from '../game/Attack';
import type { Side } from '../game/Side';
import { fireFirst } from './fire';
import { defenders } from './parts';
import type { Effect, Rule } from './Rule';

/** What the referee decides, as frames say it. */
export enum Verdict {
  penalty = 1,
  keeperFoul = 2,
  card = 3,
  noFoul = 5,
}

/** What comes of a dive; the rest is waved on. */
const DIVE = { penalty: 0.4, card: 0.5 };
const APPEAL_GRANTED = 0.4;
const BOOKED_FOR_RETALIATION = 0.6;
const STRAIGHT_RED = 0.15;

const appeal: Effect = (_attack, { holder, entry }) => {
  entry.pic = holder.member.pic;
};

const appeals: Rule[] = [
  { code: 'SYCP', by: defenders, chance: 0.8, play: appeal },
  { code: 'LDZSS', by: defenders, chance: 0.8, play: appeal },
  { code: 'V_LDZSS', by: defenders, chance: 0.8, play: appeal },
];

/** A side that has lost a man loses its next attack, too. Clients look for a new list of rounds after a choice. */
function forfeitAttack({ game, frame }: Attack, side: Side): void {
  if (!isFullMatch(game.form) || game.plays.at(-1)?.kind !== 'answer') return;
  const next = game.turns.findIndex(({ attSide }, index) => index >= game.round && attSide === side.side);
  if (next < 0) return;
  const attSide = game.opponentOf(side).side;
  game.turns = game.turns.map((turn, index) => (index === next ? { ...turn, attSide } : turn));
  frame.matchTurns = { turns: game.turns };
}

function book(attack: Attack, side: Side, athlete: Athlete, entry: SkillEntry, cards = 1): void {
  athlete.cards = Math.min(SENT_OFF, athlete.cards + cards);
  entry.yellowCard = [[athlete.id, athlete.cards]];
  attack.game.show(athlete.cards === SENT_OFF ? 'redCard' : 'yellowCard');
  if (athlete.cards < SENT_OFF) return;
  side.hasChanged = true;
  forfeitAttack(attack, side);
}

/** The penalty stands, unless a defender talks the referee out of it. */
export function awardPenalty(attack: Attack, decision: { shensuResult?: number }): Phase {
  if (!fireFirst(attack, appeals)) return 'penalty';
  const isGranted = attack.game.happens(APPEAL_GRANTED);
  decision.shensuResult = isGranted ? 1 : 0;
  attack.game.show(isGranted ? 'appealGranted' : 'appealDenied');
  return isGranted ? 'over' : 'penalty';
}

/** The holder goes down in the box. */
export const dive: Effect = (attack, { holder, entry, amounts }) => {
  const { game, att } = attack;
  entry.effect = undefined;
  if (game.happens(DIVE.penalty + amounts.kicke)) {
    entry.result = Verdict.penalty;
    entry.spotKickId = holder.id;
    return awardPenalty(attack, entry);
  }
  const isBooked = att.canBeBooked(holder) && game.happens(DIVE.card);
  entry.result = isBooked ? Verdict.card : Verdict.noFoul;
  if (isBooked) book(attack, att, holder, entry);
  else game.show('noFoul');
  return 'over';
};

/** The player on the ball hits out, and may be booked for it. */
export const provoke: Effect = (attack, { entry }) => {
  const { game, att, carrier } = attack;
  if (att.canBeBooked(carrier) && game.happens(BOOKED_FOR_RETALIATION)) book(attack, att, carrier, entry);
  return 'over';
};

/** The holder throws the shooter down, and pays for it. */
export const foul: Effect = (attack, { holder, entry }) => {
  book(attack, attack.def, holder, entry, attack.game.happens(STRAIGHT_RED) ? SENT_OFF : 1);
  return 'over';
};
