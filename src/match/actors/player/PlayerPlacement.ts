/*
 * Puts a player where a round, a penalty, a free kick or a shoot-out needs him. His normal place
 * is looked up from team, line and column in the formation tables; kickers stand on fixed spots
 * that are mirrored by the side that attacks. After placing him, the set pieces, `changeRound` and
 * `outScreen` end in `forgetRound`, which clears what the last round left on him. `initPosition`
 * and `moveOriPos` only place or move him.
 */
import type { PointData } from '../../../engine/pixi';
import type { LineInfo } from '../../../model/records/match/MemberRecord';
import { Anim } from '../../../names/match/Anim';
import { AttSide, BattleLine } from '../../../names/match/BattleConst';
import { BattlePosition, formationKey } from '../../rules/BattlePosition';
import { BattleUtils } from '../../rules/BattleUtils';
import { OFF_SCREEN } from '../BaseActor';
import type { PlayerActor } from '../PlayerActor';

const SENT_OFF = 2;
/** Where kickers stand while the left side attacks. */
const PENALTY_SPOT = { x: 520, y: -22 };
const FREE_KICK_SPOT = { x: 150, y: 0 };
/** Those without a place in the formation walk back this far into their own half. */
const OWN_HALF = 400;

/** Where a player stands as a round or a set piece begins. */
export class PlayerPlacement {
  constructor(private readonly player: PlayerActor) {}

  /** Who has no cell in this round leaves the pitch, unless the round opens with him. */
  readonly initPosition = (): void => {
    const { node, data, battle } = this.player;
    const isSentOff = data.yellowCard >= SENT_OFF;
    // Two yellow cards leave him without a home, so he goes off screen and stays inactive even if
    // the round would open with him.
    const home = isSentOff ? undefined : this.home();
    const { jwq_data, bwcs_playerId } = battle.blackBoard;
    node.position = home ?? OFF_SCREEN;
    node.active = !isSentOff && (home !== undefined || jwq_data?.id === data.id || bwcs_playerId === data.id);
  };

  readonly changeLine = (place: LineInfo): void => {
    this.player.data.changeLine(place);
    this.initPosition();
  };

  readonly moveOriPos = (): void => {
    const { player } = this;
    const home = this.home();
    player.idle(Anim.idle);
    // A `forward` of 1 gives x = -400 and a `forward` of -1 gives x = 400, both at y = 0.
    const target = home ?? { x: -OWN_HALF * player.forward, y: 0 };
    player.moveDetailPos(target, { seconds: home ? 4 : 3, anim: Anim.move1 }, () => player.playAnim(Anim.idle, true));
  };

  /** Takes his place for a penalty. */
  readonly dianqiu = (): void => {
    this.player.idle(Anim.idle);
    this.standForKick(this.player.data.line === BattleLine.goal_keeper, PENALTY_SPOT);
  };

  /** Takes his place for a free kick. */
  readonly renyiqiu = (kickerId?: number): void => {
    const { data } = this.player;
    this.player.changeRound();
    // A keeper who takes the kick himself goes to the spot; one who does not keeps his place in
    // the formation.
    this.standForKick(data.line === BattleLine.goal_keeper && data.id !== kickerId, FREE_KICK_SPOT);
  };

  /** Takes his place in a shoot-out. */
  readonly dianqiuDazhan = (scale: PointData, position: PointData): void => {
    const { player } = this;
    player.idle(Anim.idle);
    player.body.setScale(scale.x, scale.y);
    player.setPosition(position);
    player.show();
    this.forgetRound();
  };

  outScreen(): void {
    const { player } = this;
    player.idle(Anim.idle);
    player.setPosition(OFF_SCREEN);
    player.lookAtForward();
    this.forgetRound();
  }

  changeRound(): void {
    const { player } = this;
    // Those who face the way of the attack start in the running animation, the others stand.
    player.idle(player.forward === this.attackDirection() ? Anim.move1 : Anim.idle);
    this.initPosition();
    player.lookAtForward();
    player.showBody();
    this.forgetRound();
  }

  private standForKick(isInGoal: boolean, spot: PointData): void {
    if (isInGoal) this.initPosition();
    else {
      // The spots are written for an attack by the left side, so x changes its sign for the other
      // one: the penalty spot (520, -22) becomes (-520, -22).
      this.player.setPosition({ x: spot.x * this.attackDirection(), y: spot.y });
      this.player.show();
    }
    this.player.lookAtForward();
    this.forgetRound();
  }

  private forgetRound(): void {
    const { player } = this;
    player.showShadow();
    player.letGo();
    player.resists = [];
    player.data.changeRound();
    player.refreshHud();
    player.hud.hide();
    player.hideAgainstInfo();
  }

  private attackDirection(): number {
    return this.player.battle.blackBoard.attSide === AttSide.left ? 1 : -1;
  }

  private home(): PointData | undefined {
    const { team, data } = this.player;
    const key = formationKey(team, data.line, data.x);
    // The table depends on which side attacks, not on whether his own team does; the team already
    // goes into the key. A key without a cell gives undefined, which the callers take as having no
    // place.
    const cell = this.attackDirection() > 0 ? BattlePosition.getAttPosition(key) : BattlePosition.getDefPosition(key);
    return cell && BattleUtils.converLogicPos2WorldPos(cell.x, cell.y);
  }
}
