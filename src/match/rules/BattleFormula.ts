import { RandomUtil } from '../../core/util/RandomUtil';
import { AttSide, BattleLine, PassType } from '../../names/match/BattleConst';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import { BattleAttr } from './BattleAttr';

/** How far from the middle of the pitch a shooter stands. */
export enum BattlePos {
  far = 0,
  near = 1,
  center = 2,
}

/** Below each of these rows lies its zone. */
const ZONES: [belowRow: number, zone: BattlePos][] = [
  [4, BattlePos.far],
  [7, BattlePos.near],
  [12, BattlePos.center],
  [15, BattlePos.near],
];

/** By the number of markers. */
const CROWDING: Record<number, number> = { 4: 1.3, 5: 1.6, 6: 2 };
const MAX_INTERCEPT_PROB = 0.95;
/** The marker at this place hinders no shot. */
const IDLE_MARKER = 2;

const sum = (values: number[]): number => values.reduce((total, value) => total + value, 0);

const hinders = (marker: PlayerActor, place: number): boolean => marker.data.hp > 0 && place !== IDLE_MARKER;

/** An attribute with what the round adds to it. */
const raised = ({ data }: PlayerActor, name: 'def' | 'kick' | 'keep' | 'resist' | 'intercept'): number =>
  data[name] + data.getEffect(BattleAttr[name]);

/** The arithmetic of duels and shots. What a match shows is the server's, and comes in its frames. */
export class BattleFormula {
  readonly SHOOT_INTERCEPT_PROB_MIN = 0.05;
  readonly SHOOT_INTERCEPT_PROB_MAX = 0.3;
  readonly SHOOT_POS_PROB = { [BattlePos.center]: 1, [BattlePos.near]: 0.95, [BattlePos.far]: 0.9 };
  /** By the kind of shooter, then by his zone. */
  readonly SHOOT_POS_DAM = { 1: [-0.2, -0.25, -0.3], 2: [-0.1, -0.15, -0.2], 3: [0, 0, -0.05] } as const;
  /** The options: volley, power shot, the keeper's dive. */
  readonly SHOOT_OPT_LK = 1;
  readonly SHOOT_OPT_CS = 2;
  readonly SHOOT_OPT_PJ = 3;
  readonly SHOOT_LK_EFFECT = 0.15;
  readonly SHOOT_CS_EFFECT = 0.15;
  readonly SHOOT_PJ_EFFECT = 0.2;

  private battle!: BattleEngine;

  init(battle: BattleEngine): void {
    this.battle = battle;
  }

  attDam(attacker: PlayerActor, defender: PlayerActor): number {
    return this.calcRangeDam(attacker, defender, 0.6 * attacker.data.att);
  }

  defDam(attacker: PlayerActor, defender: PlayerActor): number {
    return this.calcRangeDam(defender, attacker, 0.4 * raised(defender, 'def'));
  }

  def2Dam(attacker: PlayerActor, defender: PlayerActor): number {
    return this.calcRangeDam(defender, attacker, 0.3 * raised(defender, 'def'));
  }

  calcRangeDam(owner: PlayerActor, _other: PlayerActor, value: number): number {
    return Math.ceil(Math.max(10 * value, 2 * owner.data.ability) + RandomUtil.nextInt(10) - 1);
  }

  shoot(shooter: PlayerActor, keeper: PlayerActor): [1, damage: number] | [0] {
    const options = shooter.data.getOptEffect(BattleAttr.kicke) + keeper.data.getOptEffect(BattleAttr.kicke);
    const chance = this.calcShootBasicProb(shooter, keeper) + this.calcShootInterceptProb(shooter) + options;
    const succeeds = chance >= 1 || (chance > 0 && RandomUtil.nextDouble() <= chance);
    return succeeds ? [1, this.calcShootDam(shooter, keeper)] : [0];
  }

  calcShootBasicProb(shooter: PlayerActor, keeper: PlayerActor): number {
    const effects = shooter.data.getEffect(BattleAttr.kicke) + keeper.data.getEffect(BattleAttr.kicke);
    return this.SHOOT_POS_PROB[this.getPos(shooter)] + effects;
  }

  calcShootInterceptProb(shooter: PlayerActor): number {
    const chances = shooter.resists.filter(hinders).map(({ data }) => {
      const chance = 0.1 + 0.1 * (data.quality - shooter.data.quality);
      return Math.min(Math.max(chance, this.SHOOT_INTERCEPT_PROB_MIN), this.SHOOT_INTERCEPT_PROB_MAX);
    });
    return Math.min(sum(chances), MAX_INTERCEPT_PROB);
  }

  calcShootDam(shooter: PlayerActor, keeper: PlayerActor): number {
    const options =
      shooter.data.getOptEffect(BattleAttr.shoot_dam) +
      shooter.data.getOptEffect(BattleAttr.shoot_dam_replace) -
      keeper.data.getOptEffect(BattleAttr.shoot_dam);
    const value = this.calcShootBaseDam(shooter, keeper) + options - this.calcShootInterceptDam(shooter);
    return this.calcRangeDam(shooter, keeper, value);
  }

  calcShootBaseDam(shooter: PlayerActor, keeper: PlayerActor): number {
    const strength =
      raised(shooter, this.battle.blackBoard.passType === PassType.floor ? 'kick' : 'resist') +
      shooter.data.getEffect(BattleAttr.shoot_dam) +
      shooter.data.getEffect(BattleAttr.shoot_dam_replace);
    const keeping = raised(keeper, 'keep') + keeper.data.getOptEffect(BattleAttr.keep);
    return strength + this.SHOOT_POS_DAM[this.getShooterType(shooter)][this.getPos(shooter)] - 0.4 * keeping;
  }

  calcShootInterceptDam({ resists }: PlayerActor): number {
    const shares = resists.map((marker, place) => {
      if (!hinders(marker, place)) return 0;
      return place === 0 ? 0.2 * marker.data.intercept : 0.1 * raised(marker, 'intercept');
    });
    return sum(shares) * (CROWDING[resists.length] ?? 1);
  }

  calcShootOptEffect(actor: PlayerActor, option: number): number | undefined {
    if (option === this.SHOOT_OPT_LK) return this.SHOOT_LK_EFFECT * raised(actor, 'resist');
    if (option === this.SHOOT_OPT_CS) return this.SHOOT_CS_EFFECT * raised(actor, 'kick');
    return option === this.SHOOT_OPT_PJ ? this.SHOOT_PJ_EFFECT * raised(actor, 'keep') : undefined;
  }

  getShooterType(shooter: PlayerActor): 1 | 3 {
    return shooter.data.line === BattleLine.att_midfield ? 1 : 3;
  }

  getPos(shooter: PlayerActor): BattlePos {
    return ZONES.find(([belowRow]) => shooter.getLogicY() < belowRow)?.[1] ?? BattlePos.far;
  }

  /** The attacking side's forwards take turns. */
  getPassTo(): PlayerActor | undefined {
    const { field, blackBoard } = this.battle;
    const lines = blackBoard.attSide === AttSide.left ? field.left_line : field.right_line;
    const forwards = lines.get(BattleLine.foward)!;
    return forwards[blackBoard.currRound % forwards.length];
  }
}
