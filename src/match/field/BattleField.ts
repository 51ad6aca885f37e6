import { Logger } from '../../core/log/Logger';
import type { Node } from '../../engine/scene/Node';
import type { LineUps, TeamRecord } from '../../model/records/match/MatchRecord';
import type { MemberRecord } from '../../model/records/match/MemberRecord';
import { Anim } from '../../names/match/Anim';
import { BattleLine, BattleTeam } from '../../names/match/BattleConst';
import { FootBallActor } from '../actors/FootBallActor';
import type { Maybe } from '../actors/orders';
import { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import { CheerTeam } from './CheerTeam';
import { DoorFloor } from './DoorFloor';
import { DoorTop } from './DoorTop';
import { arrangeCorner, arrangeFreeKick, arrangePenalty } from './setPieces';
import { substitute } from './substitute';

/** What is drawn in the order of its height on the screen. */
interface Sorted {
  node: Node;
  getY(): number;
  setSiblingIndex(index: number): void;
}

type Lines = Map<BattleLine, PlayerActor[]>;

const LINES = [
  BattleLine.goal_keeper,
  BattleLine.back,
  BattleLine.def_midfield,
  BattleLine.att_midfield,
  BattleLine.foward,
];
const emptyLines = (): Lines => new Map(LINES.map(line => [line, []]));

function remove<T>(list: T[], item: T): void {
  if (list.includes(item)) list.splice(list.indexOf(item), 1);
}

/** The stage of a match. It owns all that stands on the pitch: players, ball, goals and pets. */
export class BattleField {
  /** The players of each team by their ids. */
  readonly left = new Map<number, PlayerActor>();
  readonly right = new Map<number, PlayerActor>();
  /** As the line-ups have them; a change of line for one round is not filed. */
  left_line = emptyLines();
  right_line = emptyLines();
  leftGoalKeeper!: PlayerActor;
  rightGoalKeeper!: PlayerActor;
  readonly ball = new FootBallActor();
  readonly leftDoor = new DoorTop();
  readonly rightDoor = new DoorTop();
  readonly leftDoorFloor = new DoorFloor();
  readonly rightDoorFloor = new DoorFloor();

  private readonly left_cheer = new CheerTeam();
  private readonly right_cheer = new CheerTeam();
  private readonly sortList: Sorted[] = [];
  private battle!: BattleEngine;
  private actorLayer?: Node;
  private isReady = false;

  /** The players' figures come through the match's load queue, which the caller starts. */
  init(battle: BattleEngine, onReady: () => void): void {
    this.battle = battle;
    this.actorLayer = battle.root.find('actors');
    const { attTeam, defTeam } = battle.data;
    const goals = [this.leftDoor, this.leftDoorFloor, this.rightDoor, this.rightDoorFloor];
    let missing = attTeam.member.length + defTeam.member.length + goals.length + 1;
    const initActorFinish = () => {
      if (--missing > 0) return;
      Logger.info('[Battle][BattleField] init finish');
      this.isReady = true;
      onReady();
      this.left_cheer.init(battle, attTeam.avatar ?? '', BattleTeam.left);
      this.right_cheer.init(battle, defTeam.avatar ?? '', BattleTeam.right);
    };
    this.initTeam(attTeam, BattleTeam.left, initActorFinish);
    this.initTeam(defTeam, BattleTeam.right, initActorFinish);
    this.findKeepers();
    this.sortList.push(this.ball, ...goals);
    this.ball.init(null, battle, BattleTeam.ball, false, initActorFinish);
    for (const [i, part] of goals.entries())
      part.init(battle, i < 2 ? BattleTeam.left : BattleTeam.right, initActorFinish);
  }

  destroy(): void {
    this.isReady = false;
    const goals = [this.leftDoor, this.rightDoor, this.leftDoorFloor, this.rightDoorFloor];
    for (const part of [this.left_cheer, this.right_cheer, ...this.players(), this.ball, ...goals]) part.destroy();
  }

  // --- Who is there ---

  getActor(id: Maybe<number>): PlayerActor | undefined {
    return id == null ? undefined : (this.left.get(id) ?? this.right.get(id));
  }

  /** The left team's, then the right one's. */
  players(): PlayerActor[] {
    return [...this.left.values(), ...this.right.values()];
  }

  teamOf(team: BattleTeam): Map<number, PlayerActor> {
    return team === BattleTeam.left ? this.left : this.right;
  }

  /** The goalkeeper of that player's own side. */
  keeperOf(player: PlayerActor): PlayerActor {
    return player.team === BattleTeam.left ? this.leftGoalKeeper : this.rightGoalKeeper;
  }

  /** The record must have its `cloth`. Once the match runs, the figure needs `loadNow`. */
  addActor(
    roleData: MemberRecord,
    team: BattleTeam,
    isGuest: boolean,
    onReady?: (actor: PlayerActor) => void,
    loadNow = false,
  ): void {
    const { name, id } = roleData;
    Logger.info('[battle] addActor name:{} id:{}', name, id);
    const enter = (actor: PlayerActor) => {
      Logger.info('[battle] addActor finish name:{} id:{}', name, id);
      this.register(actor);
      onReady?.(actor);
    };
    new PlayerActor().init(roleData, this.battle, team, isGuest, enter, loadNow);
  }

  removeActor(actor: PlayerActor): void {
    const team = this.teamOf(actor.team);
    if (team.get(actor.data.id) === actor) team.delete(actor.data.id);
    for (const line of this.linesOf(actor.team).values()) remove(line, actor);
    remove(this.sortList, actor);
    actor.destroy();
  }

  /** Takes in new line-ups. Nobody is moved: `resetPosition` does that. */
  middleRest(lineUps: LineUps, onDone: () => void): void {
    substitute(this.battle, lineUps, () => {
      this.findKeepers();
      onDone();
    });
  }

  clearLineMap(): void {
    this.left_line = emptyLines();
    this.right_line = emptyLines();
  }

  fileInLine(player: PlayerActor): void {
    this.linesOf(player.team).get(player.data.line)?.push(player);
  }

  // --- Time ---

  /** One step of the match's logic. `dt` is 0 while the match is paused, `dtUnpaused` is not. */
  update(dt: number, dtUnpaused: number): void {
    for (const player of this.left.values()) player.update(dt, dtUnpaused);
    for (const player of this.right.values()) player.update(dt, dtUnpaused);
    this.ball.update(dt, dtUnpaused);
    this.sortZ();
  }

  /** One drawn frame. */
  lateUpdate(dt: number, dtUnpaused: number): void {
    for (const player of this.left.values()) player.lateUpdate(dt, dtUnpaused);
    for (const player of this.right.values()) player.lateUpdate(dt, dtUnpaused);
    this.ball.lateUpdate(dt, dtUnpaused);
  }

  pause(): void {
    if (this.isReady) for (const player of this.players()) player.pause();
    this.changeTimeScale();
  }

  resume(): void {
    if (this.isReady) for (const player of this.players()) player.resume();
    this.changeTimeScale();
  }

  changeTimeScale(): void {
    if (!this.isReady) return;
    for (const part of [...this.players(), this.leftDoor, this.rightDoor, this.ball]) part.changeTimeScale();
  }

  // --- Rounds and set pieces ---

  changeRound(): void {
    for (const player of this.players()) player.changeRound();
    this.resetBallAndGoals();
  }

  resetBallAndGoals(): void {
    this.ball.changeRound();
    this.leftDoor.play(Anim.door_idle, true);
    this.rightDoor.play(Anim.door_idle, true);
  }

  resetPosition(): void {
    for (const player of this.players()) player.initPosition();
  }

  enterDianqiu(): void {
    arrangePenalty(this.battle);
  }

  enterRenyiqiu(): void {
    arrangeFreeKick(this.battle);
  }

  enterJiaoqiu(): void {
    arrangeCorner(this.battle);
  }

  private initTeam({ member, clothes }: TeamRecord, team: BattleTeam, onReady: () => void): void {
    for (const record of member) {
      const player = new PlayerActor();
      record.cloth = clothes;
      player.init(record, this.battle, team, false, onReady);
      this.register(player);
    }
  }

  private register(player: PlayerActor): void {
    this.teamOf(player.team).set(player.data.id, player);
    this.fileInLine(player);
    this.sortList.push(player);
  }

  private linesOf(team: BattleTeam): Lines {
    return team === BattleTeam.left ? this.left_line : this.right_line;
  }

  private findKeepers(): void {
    this.leftGoalKeeper = this.left_line.get(BattleLine.goal_keeper)!.at(-1) ?? this.leftGoalKeeper;
    this.rightGoalKeeper = this.right_line.get(BattleLine.goal_keeper)!.at(-1) ?? this.rightGoalKeeper;
  }

  /** What is lower on the screen covers what is higher. A ball at somebody's feet is drawn with him. */
  private sortZ(): void {
    this.sortList.sort((a, b) => b.getY() - a.getY());
    let index = 0;
    for (const entry of this.sortList) if (entry.node.parent === this.actorLayer) entry.setSiblingIndex(index++);
  }
}
