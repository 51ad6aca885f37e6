import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import type { LinkSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BattleUtils } from '../../rules/BattleUtils';
import { BaseFlow } from '../BaseFlow';

/** The skill of a player's partner from the hall of fame. It takes its entry out of the current frame, and so plays once. */
export abstract class LinkFlow extends BaseFlow {
  protected abstract readonly code: LinkSkill;
  protected data!: SkillEntry;
  /** Whose partner it is. */
  protected player!: PlayerActor;

  protected abstract playLink(): void;

  protected onPlay(): void {
    const entry = this.findLink(this.code);
    if (!entry) return this.finish();
    BattleUtils.removeLinkSkill(this.code, this.board.currEvent, this.battle);
    this.data = entry;
    this.player = this.actorOf(entry);
    this.playLink();
  }

  /** The partner's cut-in. It holds the match by itself. */
  protected announce(then: () => void, entry = this.data): void {
    const { data } = this.actorOf(entry);
    this.battle.view.showMRT({ skillData: data.getLinkSkilldata(entry.skillId)!, roleData: data.linkPlayer! }, then);
  }

  /** The skill's name over the player's head. */
  protected showName(): void {
    this.player.playMRTSkill(this.player.data.getLinkSkilldata(this.data.skillId)!);
  }
}
