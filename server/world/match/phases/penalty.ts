import { Choice, ShotCode } from '../../../../src/names/match/battle';
import { pick } from '../../chance';
import type { Athlete } from '../game/Athlete';
import type { Attack, Phase } from '../game/Attack';
import type { Game } from '../game/Game';
import { edgeOf } from '../game/odds';
import type { Side } from '../game/Side';
import type { FrameBody } from '../Play';

const CORNERS = [Choice.left, Choice.right];
const WIDE = 0.05;
const POST = 0.03;
/** When the keeper has guessed the corner. */
const SAVED = 0.4;

/** Taker and keeper each choose a corner. Answers the kick's frame. */
export function spotKick(game: Game, side: Side, taker: Athlete): FrameBody {
  const other = game.opponentOf(side);
  const question = (asked: Side) => ({ side: asked, offered: CORNERS, own: pick(game.random, CORNERS) });
  const { frame, attOpt, defOpt } = game.ask(question(side), question(other));
  const saves = attOpt === defOpt && game.happens(SAVED * edgeOf(other.keeper.attr('keep'), taker.attr('kick')));
  const onTarget = saves ? ShotCode.saved : ShotCode.goal;
  const result = game.happens(WIDE) ? ShotCode.wide : game.happens(POST) ? ShotCode.post : onTarget;
  frame.shoot = { result, shootDam: 0 };
  return frame;
}

/** The fouled player takes it himself. */
export function penalty(attack: Attack): Phase {
  const { game, att, carrier } = attack;
  attack.write(spotKick(game, att, carrier));
  game.show('penalty');
  if (attack.frame.shoot?.result === ShotCode.goal) attack.score(carrier);
  return 'over';
}
