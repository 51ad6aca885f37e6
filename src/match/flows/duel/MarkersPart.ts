import { MusicRes } from '../../../names/MusicRes';
import { Anim } from '../../../names/match/Anim';
import { LinkSkill, NumberSkill, Skill, VedioSkill } from '../../../names/match/skills';
import type { Order } from '../../actors/orders';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { AnyFlow } from '../BaseFlow';
import { quickCounter, startsCounter } from '../shared/quickCounter';
import { startTackles } from '../shared/tackles';

/** How far in front of the passer his markers meet him. */
const COLUMNS = 2;

/** What the markers do in a passer's duel: tackle, sweep, or take the ball and break away. */
export class MarkersPart {
  /** Takes the place of a sweeper's tackle, once he is there. */
  finishNumberSkillCallback?: () => void;

  constructor(
    private readonly flow: AnyFlow,
    private readonly passer: PlayerActor,
  ) {}

  /** The marker who has yet to come running as a sweeper. */
  get sweeper(): PlayerActor | undefined {
    return this.passer.resists.find(marker => this.sweeps(marker));
  }

  /** Whether one of them takes the ball off a passer who has got past them: by himself, or after his partner's tackle. */
  get winsBall(): boolean {
    const { flow, passer } = this;
    const { passEvent } = flow.board;
    const followsTackle = flow.findLink(LinkSkill.dzsy) || flow.hasNumberSkill(NumberSkill.ksfj, passEvent?.numSkills);
    return passer.resists.some(
      marker => startsCounter(flow, marker) || (followsTackle && flow.findLink(LinkSkill.txfc, marker)),
    );
  }

  /** Answers whether one of them takes the round over, so that the duel must not end it. */
  playResist(): boolean {
    const { flow, passer } = this;
    const { passEvent, currEvent } = flow.board;
    const isOut = flow.hasNumberSkill(NumberSkill.dlss, currEvent?.numSkills);
    const takesOver = passer.resists.some(
      marker => startsCounter(flow, marker) || (!isOut && flow.findLink(LinkSkill.txfc, marker)),
    );
    for (const { data } of passer.resists) flow.playVideoSkill(data.id, VedioSkill.phsy, passEvent?.videoSkills);
    startTackles(flow, passer, (marker, slot) => this.resist(marker, slot));
    return takesOver || !!flow.hasSkill(Skill.ctzj, currEvent?.skills);
  }

  /** The sweeper's cut-in, and his run to the passer before the duel has begun. */
  playQingdaofu2(sweeper: PlayerActor, onArrive: () => void): void {
    const slot = this.passer.resists.indexOf(sweeper);
    // The duel does not wait for one who is held.
    this.announceSweeper(sweeper, () => this.sweep(sweeper, slot, onArrive).ifCalledOff(onArrive));
  }

  private resist(marker: PlayerActor, slot: number): void {
    const { schedule } = this.flow.battle;
    const done = () => schedule.excuteFinish();
    if (this.sweeps(marker)) schedule.add(() => this.playQingdaofu(marker, slot, done));
    else if (startsCounter(this.flow, marker)) schedule.add(() => this.playKusisufanji(marker, slot, done));
    else this.tackle(marker, slot);
  }

  private tackle(marker: PlayerActor, slot: number): void {
    const { board } = this.flow;
    marker.playResist(this.passer, slot, board.passEvent?.skills, () => marker.showDam(board.passer_att_dam));
  }

  private playQingdaofu(sweeper: PlayerActor, slot: number, onStarted: () => void): void {
    const { flow } = this;
    const slide = () => {
      const fired = flow.firedSkill(sweeper, flow.board.passEvent?.skills);
      sweeper.showDam(flow.board.passer_att_dam);
      if (fired?.look) fired.skill.excute(fired.entry);
      const rest = () => sweeper.idle(sweeper.data.hp > 0 ? Anim.idle : Anim.fall_down2);
      sweeper.moveForward(COLUMNS, { seconds: 0.5, anim: fired?.look?.anim ?? Anim.sliding_tackle, once: true }, rest);
    };
    this.announceSweeper(sweeper, () => {
      this.sweep(sweeper, slot, slide);
      onStarted();
    });
  }

  private announceSweeper(sweeper: PlayerActor, then: () => void): void {
    this.flow.cutIn(sweeper, () => {
      this.flow.removeNumberSkill(sweeper, this.flow.board.startRoundEvent?.numSkills, NumberSkill.qdf);
      then();
    });
  }

  private sweep(sweeper: PlayerActor, slot: number, onArrive: () => void): Order {
    return sweeper.moveTargetDefPos(this.passer, slot, COLUMNS, { seconds: 0.75, anim: Anim.guard }, () => {
      if (this.finishNumberSkillCallback) return this.finishNumberSkillCallback();
      this.flow.sound(MusicRes.MatchBreak);
      this.flow.tips.handleNumber3();
      onArrive();
    });
  }

  private playKusisufanji(marker: PlayerActor, slot: number, onStarted: () => void): void {
    const { flow } = this;
    const counter = () => {
      if (flow.findLink(LinkSkill.txfc, marker)) this.tackle(marker, slot);
      else quickCounter(flow, marker, this.passer, slot, COLUMNS);
      onStarted();
    };
    flow.board.ksfj_round = true;
    if (flow.findLink(LinkSkill.txfc, marker) || flow.findLink(LinkSkill.dzsy, marker)) return counter();
    flow.tips.handleNumber8();
    flow.cutIn(marker, counter);
  }

  private sweeps(marker: PlayerActor): boolean {
    return this.flow.isPlayNumberSkill(marker, this.flow.board.startRoundEvent?.numSkills, NumberSkill.qdf);
  }
}
