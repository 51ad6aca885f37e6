import { Logger } from '../../core/log/Logger';
import type { Frame } from '../../model/records/match/Frame';
import { RefereeType } from '../../names/match/BattleConst';
import { NumberSkill, Skill, SkinSkill, VedioSkill } from '../../names/match/skills';
import type { Order } from '../actors/orders';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import { type Entries, takeOut } from '../skills/SkillLookups';
import type { AttackCount, BattleTurn } from '../turns/BattleTurn';
import { FlowStage } from './FlowStage';
import { skillsAt } from './registry';

/** What follows a flow. Without one, the flow ends the attack itself. */
export type OnEnd = (() => void) | undefined;

/** Any flow, as the helpers that several share take it. */
export type AnyFlow = BaseFlow<unknown>;

/** The active skill that a player fires: its entry, its object, and how it is shown. */
export type FiredSkill = NonNullable<ReturnType<FlowStage['firedSkill']>>;

/** Seconds after which an attack ends whose last run has been called off. */
const CALLED_OFF = 0.5;
/** Seconds from a foul to the referee's whistle. */
const WHISTLE_DELAY = 1;

/**
 * One play on the pitch. It shows what the server has decided, and ends in one of three ways: with `finish`, by handing
 * `endFunction` to another flow, or by moving the round on itself (`endAttack`, `toChoice`, `turn.changeStep`).
 */
export abstract class BaseFlow<Argument = void> extends FlowStage {
  endFunction: OnEnd;
  /** The attack that it belongs to. What it does late can't reach the next one. */
  turn?: BattleTurn;
  /** Set by flows that start others and go on after them: being replaced does not take their `endFunction`. */
  protected readonly keepEndOnDestroy: boolean = false;

  init(battle: BattleEngine): void {
    this.battle = battle;
    this.turn = battle.turnManager.currTurn;
    this.onInit();
  }

  play(onEnd: OnEnd, argument?: Argument): void {
    this.endFunction = onEnd;
    this.onPlay(argument);
  }

  destroy(): void {
    if (!this.keepEndOnDestroy) this.removeEndFunction();
    this.onDestroy();
  }

  removeEndFunction(): void {
    this.endFunction = undefined;
  }

  /** Calls `endFunction`, if the flow still has it. */
  finish(): void {
    const { endFunction } = this;
    this.removeEndFunction();
    endFunction?.();
  }

  endAttack(count: AttackCount = 'round'): void {
    this.turn?.endAttack(count);
  }

  /** The attack ends with what this order leads to, and all the same when that is called off. */
  endsWith(order: Order, count?: AttackCount): void {
    order.ifCalledOff(() => {
      if (!this.turn?.isPlaying) return;
      Logger.error('[battle] {}: the order that ends the attack was called off', this.constructor.name);
      this.wait(CALLED_OFF, () => this.endAttack(count));
    });
  }

  toChoice(): void {
    this.turn?.toChoice();
  }

  /** The referee's call moves the round on. */
  callReferee(type: RefereeType): void {
    this.battle.view.showReferee(() => {}, type);
  }

  /** Reads the blackboard, while the flow before is still the current one. */
  protected onInit(): void {}

  protected abstract onPlay(argument?: Argument): void;

  protected onDestroy(): void {}

  // --- Skills that are played beside the flow ---

  /** Plays a player's video skills of a code, and takes them out. Answers whether there was one. */
  playVideoSkill(playerId: number, action: string, list: Entries, onEnd?: () => void): boolean {
    const entries = this.withAction(action, list).filter(({ id }) => id === playerId);
    for (const entry of entries) {
      takeOut(entry, list);
      this.actorOf(entry).playVedioSkill(entry, onEnd);
    }
    return entries.length > 0;
  }

  playSkinSkill(action: string, list: Entries): void {
    for (const entry of this.withAction(action, list)) {
      takeOut(entry, list);
      this.actorOf(entry).playSkinSkill(entry);
    }
  }

  /** Hands the play over when the player fires a skill that replaces his whole duel. */
  isPlaySpecialSkill(actor: PlayerActor, list: Entries): boolean {
    const code = this.ownSkillAt('solo', actor, list);
    if (code) this.workflow.playSkillFlow(code, this.endFunction);
    return !!code;
  }

  /** Whether the pass to the receiver is stolen. */
  checkJZYFPlay(list: Entries): boolean {
    const entry = this.getNumberSkillData(NumberSkill.jzyp, list);
    return !!entry && entry.ballOwner === this.board.pass_to_actor?.data.id;
  }

  // --- Moments of a play, on which skills hang ---

  /** A player takes on his markers. */
  attack(actor: PlayerActor, frame?: Frame): void {
    this.playMarkersVideo(actor, VedioSkill.orrzcq, frame);
  }

  /** He has got past them. */
  breakFinish(actor: PlayerActor, frame?: Frame): void {
    this.playVideoSkill(actor.data.id, VedioSkill.qcjl, frame?.videoSkills);
  }

  /** He has not. True when he is given a free kick: the referee then moves the round on, in the flow's stead. */
  breakLose(actor: PlayerActor, frame?: Frame): boolean {
    this.playMarkersVideo(actor, VedioSkill.jgtf, frame);
    // The dive of this skill is ended by the referee, too.
    if (this.playVideoSkill(actor.data.id, VedioSkill.yyxy, frame?.videoSkills)) this.removeEndFunction();
    const byNumber = this.hasNumberSkill(NumberSkill.mfqy, frame?.numSkills);
    if (!byNumber && !this.hasHetiSkill(Skill.mfryq, frame?.skills)) return false;
    this.removeEndFunction();
    const whistle = () => this.wait(WHISTLE_DELAY, () => this.callReferee(RefereeType.renyiqiu));
    if (byNumber) this.cutIn(actor, whistle);
    else whistle();
    return true;
  }

  /** His shot goes wide. */
  shootFly(actor: PlayerActor, frame?: Frame): void {
    this.playMarkersVideo(actor, VedioSkill.rxyz, frame);
  }

  ballEnterDoor(frame?: Frame): void {
    const { shootter } = this.board;
    if (shootter) {
      this.playVideoSkill(shootter.data.id, VedioSkill.lbgw, frame?.videoSkills);
      this.playVideoSkill(shootter.data.id, VedioSkill.zcgw, frame?.skills);
    }
    this.playSkinSkill(SkinSkill.mx, frame?.skills);
  }

  keeperCatchBall(keeper: PlayerActor, frame?: Frame): void {
    this.playVideoSkill(keeper.data.id, VedioSkill.spqfj, frame?.videoSkills);
    this.playVideoSkill(keeper.data.id, VedioSkill.jxpd, frame?.videoSkills);
    this.playSkinSkill(SkinSkill.fjms, frame?.skills);
  }

  /** The keeper sees the shot coming. */
  keeperDefense(keeper: PlayerActor, frame?: Frame): void {
    if (this.hasNumberSkill(NumberSkill.wjdd, frame?.numSkills)) this.cutIn(keeper);
  }

  /** The ball is played across to a forward. True when a defender's skill has taken the play over. */
  line4HorizontalPass(receiver: PlayerActor, frame?: Frame): boolean {
    const isAimed = (code: string) => this.hasSkill(code, frame?.skills)?.targetId === receiver.data.id;
    const code = skillsAt('squarePass').find(isAimed);
    if (code) {
      this.workflow.playSkillFlow(code);
      return true;
    }
    const [video] = this.withAction(VedioSkill.fxzd, frame?.videoSkills);
    if (video?.targetId !== receiver.data.id) return false;
    // Its flow looks the entry up as it starts.
    this.actorOf(video).playVedioSkill(video);
    takeOut(video, frame?.videoSkills);
    return true;
  }

  private playMarkersVideo(actor: PlayerActor, action: string, frame?: Frame): void {
    for (const marker of [...actor.resists]) this.playVideoSkill(marker.data.id, action, frame?.videoSkills);
  }
}
