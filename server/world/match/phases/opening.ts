import { BattleLine } from '../../../../src/names/match/BattleConst';
import { pick } from '../../chance';
import type { Athlete } from '../game/Athlete';
import type { Attack, Phase } from '../game/Attack';
import { throwForward } from '../game/management';
import { lineUpsOf, playerEntry } from '../game/records';
import type { Opening } from '../Play';
import { fireFirst } from '../skills/fire';
import { openingSkills } from '../skills/openings';
import { assignMarkers, setMarked } from './marking';

/** One of a line of the attacking side: the one whom the script names, or any. */
export function playerOf({ att, game }: Attack, line: BattleLine, id?: number): Athlete {
  const able = att.inLine(line);
  if (able.length === 0) throw new Error(`${att.team.name} has nobody in line ${line} to attack with.`);
  return able.find(athlete => athlete.id === id) ?? pick(game.random, able);
}

/** A new attack: everybody has had a breath, and takes up his place. */
export function lineUp(attack: Attack, standing?: Opening['standing']): void {
  const { game, att, def } = attack;
  for (const { athletes } of [att, def]) for (const athlete of athletes) athlete.rest();
  attack.script = game.nextScript();
  attack.silenced = undefined;
  attack.pinned = undefined;
  attack.lofted = false;
  attack.fired.clear();
  attack.newShot();
  assignMarkers(attack);
  attack.write(game.open(standing));
  if (!att.hasChanged && !def.hasChanged) return;
  attack.frame.autoChangeInfo = lineUpsOf(game);
  att.hasChanged = false;
  def.hasChanged = false;
}

/** Writes into the opening frame how everybody stands now. */
export function announce({ frame, att, def, carrier }: Attack): void {
  frame.attSide = att.side;
  frame.ballOwner = carrier.id;
  frame.attPlayers = att.athletes.map(playerEntry);
  frame.defPlayers = def.athletes.map(playerEntry);
}

/** The ball goes to a midfielder, who has a forward in mind. */
export function startInMidfield(attack: Attack, carrier?: Athlete): void {
  const { script } = attack;
  attack.carrier = carrier ?? playerOf(attack, BattleLine.att_midfield, script.carrier);
  attack.receiver = playerOf(attack, BattleLine.foward, script.receiver);
  setMarked(attack, attack.carrier, BattleLine.def_midfield, script.midfieldMarked);
  setMarked(attack, attack.receiver, BattleLine.back, script.forwardMarked);
}

export function opening(attack: Attack): Phase {
  const { host, guest, round } = attack.game;
  const moved = throwForward(attack.game, attack.att);
  lineUp(attack, { hostScore: host.goals, guestScore: guest.goals, currTurn: round });
  startInMidfield(attack);
  const skill = fireFirst(attack, openingSkills);
  announce(attack);
  const entry = moved && attack.frame.attPlayers?.find(({ id }) => id === moved.id);
  if (entry) entry.lineInfo = { line: moved.line, x: moved.x };
  return skill?.next ?? 'midfield';
}
