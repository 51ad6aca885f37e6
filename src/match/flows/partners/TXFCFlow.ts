/*
 * Lets the partner tackle in the player's place while the battle is paused. One stage leads to the
 * next: a puff covers the swap, the partner strikes and slides, and the player comes back where
 * the slide ended, after which the battle resumes. During the pause, delays go through
 * waitInPause, and the opening puff, the partner and the claws are each let out of it by
 * breakPause. The frame read at the start settles whether the attacker falls and what comes after.
 */
import { core } from '../../../core/core';
import type { Frame } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { Effect, EffectAnim } from '../../../names/match/Effect';
import { LinkSkill, NumberSkill, Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { hurt } from '../shared/blows';
import { HeldEffect } from '../shared/HeldEffect';
import { IN_FRONT } from '../shot/ShotBeats';
import { LinkFlow } from './LinkFlow';
import { Partner, PUFF } from './Partner';

/** Columns that the partner slides by. */
const SLIDE = 4.5;

/** A defender's partner takes over his tackle while all else stands still. It is played beside the duel's own flow. */
export class TXFCFlow extends LinkFlow {
  protected readonly code = LinkSkill.txfc;
  private frame!: Frame;
  private partner!: Partner;

  protected playLink(): void {
    this.frame = this.board.currEvent!;
    this.partner = new Partner(this, this.player);
    if (this.frame.attDead) this.workflow.changeFlow();
    this.announce(() => this.transform());
  }

  /** As long as `wait` would take, if the match were running. */
  private waitInPause(seconds: number, then: () => void): void {
    const { battle } = this;
    // The delay goes straight to the scheduler, so the battle's speed is worked in by hand: 0.5
    // seconds at a timeScale of 2 become 0.25. If the battle is no longer valid by then, the
    // callback is dropped.
    core.scheduler.delayTask(() => battle.isValid && then(), seconds / battle.timeScale);
  }

  private transform(): void {
    this.battle.pause();
    this.partner.puff('idle1', puff => {
      puff.breakPause();
      this.waitInPause(PUFF.opening, () => puff.release());
      // Both delays count from the puff's arrival, so the swap hangs on PUFF.change alone and not
      // on the puff's release.
      this.waitInPause(PUFF.change, () => {
        this.player.hud.hide();
        this.partner.add(linkPlayer => this.strike(linkPlayer));
      });
    });
  }

  private strike(linkPlayer: PlayerActor): void {
    const attacker = this.board.ballOwner!;
    linkPlayer.breakPause();
    linkPlayer.playAnim(Anim.skill_txfc1, false);
    linkPlayer.mirror();
    this.waitInPause(0.4, () => hurt(attacker, this.data.dam));
    // Counted from the start of the strike, like the damage: the blow lands at 0.4 seconds, and
    // claws and slide follow at 0.5.
    this.waitInPause(0.5, () => {
      HeldEffect.take(this, Effect.link_txfc, EffectAnim.txfc_strike, false, claws => {
        claws.node.parent = linkPlayer.node;
        claws.node.scaleX = -linkPlayer.forward;
        claws.breakPause();
        this.waitInPause(0.5, () => claws.release());
      });
      linkPlayer.setOffsetY(IN_FRONT);
      linkPlayer.moveBack(SLIDE, { seconds: 0.3, anim: Anim.skill_txfc2, once: true }, () => {
        if (this.frame.attDead) attacker.playFallDown();
        this.changeBack(linkPlayer);
      });
    });
  }

  private changeBack(linkPlayer: PlayerActor): void {
    const { player, partner } = this;
    // The position is copied while the partner's actor is still there. His body is hidden at once,
    // but he is removed only a second later.
    player.setPosition(linkPlayer.node.position);
    player.hud.show();
    player.idle(Anim.idle);
    partner.showPlayer();
    partner.puff('idle2', puff => puff.releaseAfter(PUFF.closing));
    linkPlayer.hideBody();
    linkPlayer.hidShadow();
    this.wait(1, () => partner.remove());
    // What follows may hold the match for a cut-in of its own.
    this.battle.resume();
    this.followUp();
  }

  private followUp(): void {
    const { attDead, skills, numSkills } = this.frame;
    // The first case that applies wins. A dzsy link or the ksfj skill takes over whether or not
    // the attacker is down. After that the attack ends only for a fallen attacker, and not if
    // mfryq, dlss or mfqy is in the frame; otherwise nothing more is started here.
    if (this.findLink(LinkSkill.dzsy)) return this.workflow.playLinkSkillFlow(LinkSkill.dzsy);
    if (this.hasNumberSkill(NumberSkill.ksfj, numSkills)) return this.workflow.playKSFJ();
    const restarts =
      this.hasHetiSkill(Skill.mfryq, skills) ||
      [NumberSkill.dlss, NumberSkill.mfqy].some(code => this.hasNumberSkill(code, numSkills));
    if (attDead && !restarts) this.wait(1, () => this.endAttack('frame'));
  }
}
