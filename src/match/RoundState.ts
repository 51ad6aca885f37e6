import type { Frame, PanelInfo, PassRecord } from '../model/records/match/Frame';
import { BattleFlow, PassType, type ShootResult, type ShootType } from '../names/match/BattleConst';
import type { Choice } from '../names/match/battle';
import type { PlayerActor } from './actors/PlayerActor';

/** What the blackboard forgets with each round. */
export class RoundState {
  flow = BattleFlow.none;
  ballOwner?: PlayerActor;
  /** The keeper who faces the shot. */
  doorKeeper?: PlayerActor;

  // The pass, and the duel before it
  passer?: PlayerActor;
  pass_to_actor?: PlayerActor;
  passEvent?: Frame;
  /** The pass of `passEvent`. */
  passResult?: PassRecord;
  passType = PassType.floor;
  /** What the passer deals to his marker, and what he takes. */
  passer_att_dam = 0;
  passer_def_dam = 0;
  /** The passer has got through. */
  pass_result?: boolean;

  // The forward's duel
  break_att_dam = 0;
  break_def_dam = 0;
  break_result?: boolean;

  // The shot
  panelInfo?: PanelInfo;
  chooseOpt?: Choice;
  /** The frame of the shot; `shoot_result` is what came of it. */
  shootResult?: Frame;
  shoot_result?: ShootResult;
  shootter?: PlayerActor;
  shootType?: ShootType;
  /** What the keeper takes. */
  shoot_dam = 0;
  /** Number skills that shape the coming shot. */
  cqby_shoot = false;
  sfss_shoot = false;
  lzqs_shoot = false;

  /** A rebound is being played. */
  qdbs_round = false;
  /** Seconds that an interceptor in the forward line runs. */
  line4InterceptTime?: number;
  /** Where a ball that was lifted across between forwards comes down, in pixels. */
  gaokongBallPos?: { x: number; y: number };
  /** The opening frame of a corner, and the one with its cross. */
  jiaoqiu_round?: Frame;
  jiaoqiu_update?: Frame;
}
