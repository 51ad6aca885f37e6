import { core } from '../../../core/core';
import { RandomUtil } from '../../../core/util/RandomUtil';
import type { PointData } from '../../../engine/pixi';
import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { Anim } from '../../../names/match/Anim';
import { PlayerState, SkillType } from '../../../names/match/BattleConst';
import { LinkSkill } from '../../../names/match/skills';
import { BattleUtils } from '../../rules/BattleUtils';
import { SkillData, type SkillLook } from '../../rules/SkillData';
import type { Action, Maybe } from '../orders';
import type { PlayerActor } from '../PlayerActor';
import { CLOSING_IN } from './PlayerRuns';

/** A column (x) and a row (y). */
type Cell = PointData;

const cellOf = (player: PlayerActor): Cell => ({ x: player.getLogicX(), y: player.getLogicY() });

/** One slide at an attacker, and what follows it. */
interface Tackle {
  to: Cell;
  anim?: Anim;
  loop?: boolean;
  dieAnim?: Anim;
  /** For one who is still on his feet. */
  afterwards?: () => void;
}

/** What a player does in duels: breaking through, tackling, being knocked back and falling. */
export class PlayerDuels {
  constructor(private readonly player: PlayerActor) {}

  /** Whom the server lets use a skill in the duel, or his partner, takes part whatever holds him. */
  private get isControlled(): boolean {
    const { data, state, battle, isPlaySkill } = this.player;
    return (
      state === PlayerState.controlled && !isPlaySkill(data.id, battle.blackBoard.passEvent?.skills) && !this.hasPartner
    );
  }

  /** His partner takes the tackle over. */
  private get hasPartner(): boolean {
    const { data, battle } = this.player;
    return !!BattleUtils.checkPlayerExcuteLinkSkill(data.id, LinkSkill.txfc, battle.blackBoard.currEvent, battle);
  }

  /** A midfielder runs at his marker and past him. */
  readonly playLine3Break = (onEnd: Action): void => {
    const { player } = this;
    const { x, y } = cellOf(player);
    player.move(x + 2 * player.forward, y, { seconds: 0.75, anim: Anim.move1 }, () => {
      player.move(x + 3 * player.forward, y - 0.8, { seconds: 0.6, anim: Anim.break_through }, onEnd);
      player.battle.view.qte.showDam();
      player.showDam(player.battle.blackBoard.passer_def_dam);
    });
  };

  /** His marker comes to meet him. */
  readonly playLine2Resist = (attacker: PlayerActor, slot: number, goBack = true, showDamage = true): void => {
    if (this.isControlled) return;
    const { player } = this;
    const { blackBoard } = player.battle;
    const [start, target] = [cellOf(player), cellOf(attacker)];
    const row = start.y + CLOSING_IN * (target.y - start.y);
    this.approach({ x: target.x + 2 * attacker.forward, y: row }, slot, 0.75, () => {
      if (showDamage) player.showDam(blackBoard.passer_att_dam);
      player.lookAt(attacker);
      const { look } = this.beginTackle(slot, blackBoard.passEvent?.skills);
      this.slide({
        to: { x: target.x + attacker.forward, y: target.y },
        anim: look?.anim,
        loop: look?.resistAnimLoop,
        afterwards: goBack ? () => this.backOff({ x: start.x, y: row }, Anim.idle) : undefined,
      });
    });
  };

  /** A forward's markers gather round him, and tackle one after the other. */
  readonly playResist = (attacker: PlayerActor, slot: number, skills: Maybe<SkillEntry[]>, onArrive?: Action): void => {
    if (this.isControlled) return;
    const { player } = this;
    const target = cellOf(attacker);
    this.approach({ x: target.x + attacker.forward, y: target.y }, slot, 0.6, () => {
      onArrive?.();
      player.lookAt(attacker);
      player.later(0.1 * slot, () => {
        const start = cellOf(player);
        const x = target.x - RandomUtil.nextDouble() * attacker.forward;
        const y = target.y + RandomUtil.nextDouble() - 0.5;
        const { entry, look } = this.beginTackle(slot, skills);
        const slide = () => this.slide({ ...look, to: { x, y }, afterwards: () => this.backOff(start, Anim.defend3) });
        if (entry && look?.showSkillView) this.announce(entry, slide);
        else slide();
      });
    });
  };

  readonly playKnockback = (onEnd?: Action, dx = -0.3, seconds = 0.3): void =>
    this.stagger({ x: dx, y: 0 }, seconds, Anim.idle, onEnd);

  readonly playFallDown = (onEnd?: Action, dx = -0.5, seconds = 0.8): void =>
    this.stagger({ x: dx, y: 0.3 }, seconds, Anim.fall_down2, onEnd);

  /** Squares up to an attacker. */
  readonly playDefend4 = (delay: number): void => {
    if (this.isControlled) return;
    const { player } = this;
    player.later(delay, () => {
      player.playAnim(Anim.defend4, false);
      player.later(0.8, () => player.playAnim(Anim.defend3, true));
    });
  };

  private approach({ x, y }: Cell, slot: number, seconds: number, onArrive: () => void): void {
    const { player } = this;
    const place = BattleUtils.getDefPos(
      BattleUtils.converLogicPos2WorldPos(y, x),
      slot,
      player.battle.blackBoard.attSide,
    );
    player.moveDetailPos(place, { seconds, anim: Anim.move1 }, onArrive);
  }

  /** Lets his active skill act, if it fires and has a look of its own. */
  private beginTackle(slot: number, skills: Maybe<SkillEntry[]>): { entry?: SkillEntry; look?: SkillLook } {
    const { player } = this;
    const entry = player.isPlaySkill(player.data.id, skills);
    const skill = entry && player.skillMap.get(SkillType.active);
    const look = skill && SkillData.skillMap.get(skill.action);
    if (look) skill.excute(entry);
    if (slot === 0) core.audioMgr.playEffect(MusicRes.MatchBreak, GameModule.Music);
    return { entry, look };
  }

  private announce(entry: SkillEntry, then: () => void): void {
    const { battle } = this.player;
    battle.pause();
    battle.view.skillView.showSingle(entry, () => {
      battle.resume();
      then();
    });
  }

  private slide({ to, anim = Anim.sliding_tackle, loop, dieAnim = Anim.fall_down2, afterwards }: Tackle): void {
    const { player } = this;
    const { battle, data } = player;
    if (this.hasPartner) {
      battle.task.delayTask(() => battle.workflow.playLinkSkillFlow(LinkSkill.txfc, () => {}), 0.2);
      player.move(to.x, to.y, { seconds: 0.2, anim, once: !loop });
      return;
    }
    player.move(to.x, to.y, { seconds: 0.5, anim, once: !loop }, () =>
      data.hp > 0 ? afterwards?.() : player.idle(dieAnim),
    );
  }

  /** Gets up, runs back towards his goal, and turns round. */
  private backOff(from: Cell, stance: Anim): void {
    const { player } = this;
    const turnRound = () => {
      player.idle(Anim.move1);
      player.mirror();
      player.later(0.3, () => player.idle(stance));
    };
    player.later(0.1, () =>
      player.move(from.x - 1.3 * player.forward, from.y - 0.8, { seconds: 0.8, anim: Anim.break_through }, turnRound),
    );
  }

  private stagger(by: Cell, seconds: number, endAnim: Anim, onEnd: Action): void {
    const { player } = this;
    const { x, y } = cellOf(player);
    const land = () => {
      player.playAnim(endAnim, false);
      onEnd?.();
    };
    const reel = { seconds, anim: Anim.fall_down1, once: true, keepsFacing: true };
    player.move(x + by.x * player.forward, y + by.y, reel, land);
  }
}
