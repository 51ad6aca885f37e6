/*
 * Lets a partner run at the markers together with the player, and plays the break as won or lost.
 * playLink prepares the frame and the partner, then brings him on, after a cut-in if the player
 * has the shield skill and under the skill's name if not. A shield always wins; otherwise
 * board.break_result decides. Both endings use run for the movement and a separate timer for the
 * clash, and measure their cells from the one stored when the partner appeared.
 */
import type { Frame } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { LinkSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { directionOf } from '../../turns/sides';
import { ballOut } from '../shared/ballOut';
import { hurt } from '../shared/blows';
import { HeldEffect } from '../shared/HeldEffect';
import { type Cell, cellOf, Spin } from '../shared/kicks';
import { closeWonBreak } from '../shared/wonBreak';
import { LinkFlow } from './LinkFlow';
import { Partner } from './Partner';

/** Seconds from the partner's coming: when he sets off, for how long, and when he meets the markers. */
interface Pace {
  start: number;
  run: number;
  clash: number;
}

/**
 * Each clash falls within its run: here the run lasts from 0.8 to 1.6 seconds and the clash comes
 * at 1.4.
 */
const WON: Pace = { start: 0.8, run: 0.8, clash: 1.4 };
const SHIELDED: Pace = { start: 2, run: 1.4, clash: 2.9 };
const LOST: Pace = { start: 0.8, run: 0.8, clash: 1.3 };

/** A forward's partner takes on the markers for him; behind his shield, he can't be stopped. */
export class HLFRFlow extends LinkFlow {
  protected readonly code = LinkSkill.hlfr;
  protected override readonly keepEndOnDestroy = true;
  private frame!: Frame;
  private partner!: Partner;
  private from!: Cell;

  protected playLink(): void {
    const frzsData = this.findLink(LinkSkill.frzs);
    const appear = () =>
      this.partner.appear(linkPlayer => {
        // Stored before anyone runs, because past is called again when the player has already
        // moved.
        this.from = cellOf(this.player);
        this.ball.hide();
        linkPlayer.playAnim(frzsData ? Anim.skill_hlfr2 : Anim.skill_hlfr1, false);
        if (frzsData) this.playShielded(linkPlayer);
        else if (this.board.break_result) this.win(linkPlayer, WON);
        else this.lose(linkPlayer);
      });
    // The frame and the partner have to be set before appear is called, since its callback uses
    // both.
    this.frame = this.board.passEvent!;
    this.partner = new Partner(this, this.player);
    if (frzsData) return this.announce(appear, frzsData);
    this.showName();
    appear();
  }

  /** So many columns on, and aside of the markers. */
  private past(columns: number): Cell {
    // From column 20, row 6, with a forward of 1, three columns on gives 23 and 5.2. The row
    // shifts the same way for both teams.
    return [this.from[0] + columns * this.player.forward, this.from[1] - 0.8];
  }

  /**
   * Both go to the same cell in the same time, and only the player's arrival calls back.
   */
  private run(linkPlayer: PlayerActor, { start, run }: Pace, onArrive?: () => void): void {
    this.wait(start, () => {
      linkPlayer.move(...this.past(3), { seconds: run });
      this.player.move(...this.past(3), { seconds: run }, onArrive);
    });
  }

  private playShielded(linkPlayer: PlayerActor): void {
    HeldEffect.take(this, Effect.skill_hlfr, 'idle2', false, jumpEffect => {
      jumpEffect.node.parent = linkPlayer.node;
      this.win(linkPlayer, SHIELDED, () => {
        // The leap's effect hung on the partner, who vanishes next; the looping one that follows
        // hangs on the player.
        jumpEffect.release();
        HeldEffect.take(this, Effect.skill_hlfr, 'idle1', true, hudunEffect => {
          hudunEffect.node.parent = this.player.node;
        });
      });
    });
  }

  private win(linkPlayer: PlayerActor, pace: Pace, onArrive?: () => void): void {
    const { player, frame, board } = this;
    this.attack(player, frame);
    this.wait(pace.clash, () => {
      this.battle.view.qte.showDam();
      player.dam(board.break_def_dam);
      // A won break leaves him at least 1 hp, though the number shown is the full damage.
      player.data.hp = Math.max(1, player.data.hp);
      player.showDam(board.break_def_dam);
    });
    this.run(linkPlayer, pace, () => {
      onArrive?.();
      this.partner.vanish(0.6);
      this.ball.show();
      this.wait(0.3, () => closeWonBreak(this, player, frame));
    });
  }

  private lose(linkPlayer: PlayerActor): void {
    const { player, ball } = this;
    this.run(linkPlayer, LOST);
    this.wait(LOST.clash, () => {
      linkPlayer.playFallDown();
      player.playFallDown();
      this.battle.view.qte.showDam();
      hurt(player, this.board.break_def_dam);
      ball.show();
      // The ball rolls on only if ballOut hasn't dealt with it. Five columns from the start is two
      // beyond the end of the run.
      if (!ballOut(this, player, this.frame))
        ball.shootted({ to: this.past(5), seconds: 0.6, dir: directionOf(player), spin: Spin.rolling });
      // Both waits count from the clash at 1.3 seconds: the flow finishes at 2.3 and the partner
      // goes at 2.8.
      this.wait(1, () => this.finish());
      this.wait(1.5, () => this.partner.remove());
    });
  }
}
