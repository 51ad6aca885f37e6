import { Anim } from '../../names/match/Anim';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import { BattleUtils } from '../rules/BattleUtils';
import { keeperFacing } from '../turns/sides';

// All places are those of a kick towards the right goal.
const WALL = { x: 400, firstY: 80, spacing: 40 };
const PAIRS = { attackerX: 215, markerX: 285, ys: [210, -210] };
const CORNER = { taker: { x: 739, y: 325 }, ball: { x: 700, y: 334 } };

function place(player: PlayerActor | undefined, x: number, y: number): void {
  player?.setPosition({ x, y });
  player?.show();
}

/** Kicker and goalkeeper alone. The step then gives the kicker the ball. */
export function arrangePenalty({ field, blackBoard }: BattleEngine): void {
  const kicker = field.getActor(blackBoard.dianqiu_data?.spotKickId);
  if (!kicker) return;
  const keeper = keeperFacing(kicker);
  for (const player of field.players()) {
    if (player === kicker || player === keeper) player.dianqiu();
    else player.outScreen();
  }
  keeper.lookAt(kicker);
  field.resetBallAndGoals();
}

/** Kicker, wall and goalkeeper, and two attackers with their markers. */
export function arrangeFreeKick({ field, blackBoard }: BattleEngine): void {
  const frame = blackBoard.renyiqiu_update;
  const kicker = field.getActor(frame?.kickId);
  if (!frame || !kicker) return;
  const keeper = keeperFacing(kicker);
  const side = kicker.forward;
  for (const player of field.players()) player.outScreen();
  kicker.renyiqiu(frame.kickId);
  keeper.renyiqiu(frame.kickId);

  for (const [i, id] of (frame.renqiangIds ?? []).entries()) {
    const player = field.getActor(id);
    place(player, WALL.x * side, WALL.firstY - WALL.spacing * i);
    player?.idle(Anim.renqiangIdle);
  }
  for (const [i, y] of PAIRS.ys.entries()) {
    const pair = frame.attacks?.[i];
    place(field.getActor(pair?.id), PAIRS.attackerX * side, y);
    place(field.getActor(pair?.resists?.[0]), PAIRS.markerX * side, y);
  }

  blackBoard.shootter = kicker;
  blackBoard.doorKeeper = keeper;
  field.resetBallAndGoals();
  kicker.getBall(field.ball);
  kicker.idle(Anim.idle);
}

/** The taker at the far flag, everybody else in formation, the receiver's markers around him. */
export function arrangeCorner(battle: BattleEngine): void {
  const { field, blackBoard } = battle;
  const opening = blackBoard.jiaoqiu_round;
  const taker = field.getActor(blackBoard.jiaoqiu_update?.cornerKickId);
  const receiver = field.getActor(blackBoard.jiaoqiu_update?.pass?.toPlayer);
  if (!opening || !taker || !receiver) return;
  BattleUtils.setPlayerPos(opening, battle);
  blackBoard.ballOwner = taker;
  blackBoard.passer = taker;
  for (const player of field.players()) player.changeRound();
  keeperFacing(taker).renyiqiu();
  field.ball.changeRound();

  const side = taker.forward;
  place(taker, CORNER.taker.x * side, CORNER.taker.y);
  taker.body.scaleX = -side;
  field.ball.setPosition({ x: CORNER.ball.x * side, y: CORNER.ball.y });

  // The players' reset has taken their markers away.
  BattleUtils.setRoundData(opening, battle);
  const ahead = BattleUtils.converLogicPos2WorldPos(receiver.getLogicY(), receiver.getLogicX() + receiver.forward);
  for (const [slot, marker] of receiver.resists.entries())
    marker.setPosition(BattleUtils.getDefPos(ahead, slot, blackBoard.attSide));
}
