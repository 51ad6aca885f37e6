import type { Frame } from '../model/records/match/Frame';
import type { MatchRecord, TurnEntry } from '../model/records/match/MatchRecord';
import type { MatchResult } from '../model/records/match/MatchResult';
import type { SkillEntry } from '../model/records/match/SkillEntry';
import { AttSide, BattleTeam, DianQiuType, RoundType } from '../names/match/BattleConst';
import { MatchForm } from '../names/match/battle';
import type { PlayerActor } from './actors/PlayerActor';
import { RoundState } from './RoundState';

/** The phases of a shoot-out. */
export enum ShootoutPhase {
  firstFive = 1,
  suddenDeath = 2,
}

/** Kicks of one side that the shoot-out's board shows at a time. */
export const KICKS_A_SERIES = 5;

/** All that steps, flows, actors and panels know together about a match. */
export class BattleBlackBoard extends RoundState {
  attSide = AttSide.left;
  scoreLeft: number;
  scoreRight: number;
  /** From 1. It rises as soon as an attack is settled, and is set right again before each round. */
  currRound = 1;
  readonly maxRound: number;
  /** The frame to ask for next. */
  frameNum = 1;
  turns: TurnEntry[];
  /** The frame that is being played, and the one that has opened its round. */
  currEvent?: Frame;
  startRoundEvent?: Frame;
  result?: MatchResult;

  // What the match is doing
  end = false;
  /** The user has skipped the rest. */
  jump = false;
  /** A number skill has ended the match before its time. */
  wczs_end = false;
  inMiddleRest = false;
  /** The tutorial holds the match. */
  inGuide = false;
  /** The choice panel waits for the user. */
  qteOpenFinish = false;
  auto = false;
  /** The user watches two other clubs. */
  isViewer = false;
  /** Somebody was sent off in this round; with `redCardEmbattle`, the user is arranging the rest. */
  redCard = false;
  redCardRole?: PlayerActor;
  redCardEmbattle = false;

  // What one round leaves for the next
  /** A counter-attack follows, under the same number. */
  ksfj_round = false;
  round_type = RoundType.none;
  fjlx_passer?: PlayerActor;
  /** A throw-in follows, under the same number. */
  jwq_round = false;
  jwq_data?: SkillEntry;
  /** A full-back overlaps. */
  bwcs_round = false;
  bwcs_playerId?: number;

  // Set pieces: each has a frame that opens it, and one that places the players
  renyiqiu_round?: Frame;
  renyiqiu_update?: Frame;
  data_round?: Frame;
  data_update?: Frame;
  dianqiu_type = DianQiuType.normal;
  /** Names the taker of a penalty in `spotKickId`. */
  dianqiu_data?: SkillEntry;

  // The shoot-out
  dianqiuDazhan = false;
  dianqiuDazhanEnd = false;
  dianqiuDazhanType = ShootoutPhase.firstFive;
  /** The series, from 1, and its kicks so far: true is a goal. */
  dianqiuDazhanRound = 1;
  dianqiuDazhanHostScoreHistroy: boolean[] = [];
  dianqiuDazhanGuessScoreHistroy: boolean[] = [];
  dianqiuDazhanHostScore = 0;
  dianqiuDazhanGuessScore = 0;

  constructor(private readonly data: MatchRecord) {
    super();
    this.scoreLeft = Math.trunc(data.initAttScore ?? 0);
    this.scoreRight = Math.trunc(data.initDefScore ?? 0);
    this.turns = data.turns;
    this.maxRound = data.attType === MatchForm.untilGoal ? data.attTurn : data.turns.length;
  }

  reset(): void {
    Object.assign(this, new RoundState());
  }

  addFrameNum(count = 1): void {
    this.frameNum += count;
  }

  addRound(): void {
    this.addFrameNum();
    this.currRound++;
  }

  /** Counts a goal. The score bar shows it when it is told to. */
  addGoal(team: BattleTeam): void {
    if (team === BattleTeam.left) this.scoreLeft++;
    else this.scoreRight++;
  }

  /** Takes over the list of rounds, when a frame brings a new one. */
  reviseTurns({ matchTurns }: Frame): void {
    if (!matchTurns?.turns) return;
    this.turns = matchTurns.turns;
    this.data.turns = matchTurns.turns;
  }

  /** A score of 0 in a result says nothing, and the counted one stays; but a shoot-out may have followed on 0:0. */
  takeResult(result: MatchResult): void {
    const { hostScore, guestScore, hostSpotScore, guestSpotScore } = result;
    const wasGoalless = hostScore === 0 && guestScore === 0 && !!(hostSpotScore || guestSpotScore);
    this.result = result;
    this.scoreLeft = wasGoalless ? 0 : hostScore || this.scoreLeft;
    this.scoreRight = wasGoalless ? 0 : guestScore || this.scoreRight;
  }

  initDianqiuDazhan(): void {
    this.dianqiuDazhan = true;
    this.dianqiuDazhanEnd = false;
    this.dianqiuDazhanType = ShootoutPhase.firstFive;
    this.dianqiuDazhanHostScore = 0;
    this.dianqiuDazhanGuessScore = 0;
    this.dianqiuDazhanRound = 0;
    this.addDianqiuDazhanRound();
  }

  addDianqiuDazhanRound(): void {
    this.dianqiuDazhanRound++;
    this.dianqiuDazhanHostScoreHistroy = [];
    this.dianqiuDazhanGuessScoreHistroy = [];
  }

  /** Goes to where a match stands that has begun without the user. */
  handleReenter(): void {
    const { hostScore = 0, guestScore = 0, currTurn = 1, turnFrameNum = 1, spotTurn = 0 } = this.data;
    this.scoreLeft = hostScore;
    this.scoreRight = guestScore;
    this.currRound = currTurn;
    this.frameNum = turnFrameNum;
    if (spotTurn > 0) this.reenterShootout(spotTurn);
  }

  private reenterShootout(kick: number): void {
    const { hostSpotScore = 0, guestSpotScore = 0, hostSpotInfo = [], guestSpotInfo = [] } = this.data;
    const series = Math.ceil(kick / (2 * KICKS_A_SERIES));
    const ofSeries = (kicks: number[]) => kicks.slice(KICKS_A_SERIES * (series - 1)).map(result => result === 1);
    this.currRound = 0;
    this.initDianqiuDazhan();
    this.dianqiuDazhanHostScore = hostSpotScore;
    this.dianqiuDazhanGuessScore = guestSpotScore;
    this.dianqiuDazhanRound = series;
    if (series > 1) this.dianqiuDazhanType = ShootoutPhase.suddenDeath;
    this.dianqiuDazhanHostScoreHistroy = ofSeries(hostSpotInfo);
    this.dianqiuDazhanGuessScoreHistroy = ofSeries(guestSpotInfo);
  }
}
