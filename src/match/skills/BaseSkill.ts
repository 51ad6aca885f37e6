import { Logger } from '../../core/log/Logger';
import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { Frame } from '../../model/records/match/Frame';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import { HudType, type SkillType } from '../../names/match/BattleConst';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import { SkillLookups } from './SkillLookups';

/** What a skill is made from: the member's record of it, or a frame's entry for those that are made as they are played. */
export type SkillSource = SkillEntry & { type?: SkillType };

/** A banner over a player: where it stands, for how many seconds, and how far it rises as it fades. */
const BANNER = { y: -75, grow: 0.01, stand: 0.5, fade: 0.5, rise: 20 };

/** One skill of one player. Subclasses fill in the hooks that they need. */
export abstract class BaseSkill extends SkillLookups {
  actor!: PlayerActor;
  data!: SkillSource;
  id!: number;
  type?: SkillType;
  action = '';
  name = '';
  pic = '';
  /** "key=value&key=value". */
  effect?: string;
  /** For skills that act once: it has. */
  isPlay = false;
  /** For skills that somebody waits for: to be called when they have acted. */
  excuteEndFunction?: () => void;

  init(record: SkillSource, actor: PlayerActor, battle: BattleEngine): void {
    const { id, type, action = '', name = '', pic = '', effect } = record;
    Object.assign(this, { battle, actor, data: record, id, type, action, name, pic, effect });
    this.onInit();
  }

  excute(entry?: SkillEntry, onEnd?: () => void): void {
    Logger.info('{} 发动技能:{}', this.actor.data.name, this.name);
    this.excuteEndFunction = onEnd;
    this.onExcute(entry);
  }

  protected onInit(): void {}

  protected onExcute(_entry?: SkillEntry): void {}

  changeRound(): void {}

  /** A keeper's active skill hears what came of the shot: saved, goal, post, wide. */
  win(): void {}

  lose(): void {}

  border(): void {}

  fly(): void {}

  /** A passer's active skill hears of his pass to the shooter. */
  passShoot(): void {}

  /** After `seconds` of match time. */
  protected wait(seconds: number, then: () => void): void {
    this.battle.task.delayTask(then, seconds);
  }

  /** The entry by which its holder fires his active skill in a frame. */
  protected entryIn(frame: Frame | undefined): SkillEntry | undefined {
    return this.isPlaySkill(this.actor.data.id, frame?.skills);
  }

  showEquipAnim(text: string): void {
    this.showBanner(HudType.equip, text);
  }

  showMRTAnim(text: string): void {
    this.showBanner(HudType.mrt, text);
  }

  showVedioAnim(text: string): void {
    this.showBanner(HudType.vedio, text);
  }

  /** Lets a banner stand, then rise and fade, and hands it back. */
  playFadeOutOpacity(node: Node, duration: number, kind: HudType): void {
    const { tween, factory } = this.battle;
    const { x, y } = node;
    const fade = (progress: number) => {
      node.setPosition(x, y + BANNER.rise * progress);
      node.opacity = 255 * (1 - progress);
    };
    tween.doNum(0, 1, duration, fade, BANNER.stand, () => factory.returnHud(kind, node));
  }

  private showBanner(kind: HudType, text: string): void {
    this.battle.factory.getHud(kind, node => {
      node.parent = this.actor.node.find('hud') ?? this.actor.node;
      node.setPosition(0, BANNER.y);
      node.setScale(0);
      node.opacity = 255;
      setLabel(node.find('label_name'), text);
      const onGrown = () => this.playFadeOutOpacity(node, BANNER.fade, kind);
      this.battle.tween.doNum(0, 1, BANNER.grow, scale => node.setScale(scale), 0, onGrown);
    });
  }
}
