import type { LinkSkillRecord } from '../../../model/records/match/MemberRecord';
import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { SkillType } from '../../../names/match/BattleConst';
import { EquipSkill } from '../../../names/match/skills';
import type { BaseSkill, SkillSource } from '../../skills/BaseSkill';
import { createSkill, type SkillFamily } from '../../skills/registry';
import type { Maybe } from '../orders';
import type { PlayerActor } from '../PlayerActor';

type Entries = Maybe<SkillEntry[]>;

/** A player's skills: his own for the whole match, the others from the moment that they are played. */
export class PlayerSkills {
  /** The latest of each kind. */
  readonly skillMap = new Map<SkillType, BaseSkill>();
  /** A video skill may have something to undo at the end of the round, though another has followed it. */
  private readonly playedVideos: BaseSkill[] = [];

  constructor(private readonly player: PlayerActor) {}

  private get active(): BaseSkill | undefined {
    return this.skillMap.get(SkillType.active);
  }

  initSkill(): void {
    for (const record of this.player.data.skills ?? []) this.learn(record.type, 'member', record);
  }

  changeRound(): void {
    this.active?.changeRound();
    for (const skill of this.playedVideos) skill.changeRound();
    this.playedVideos.splice(0, this.playedVideos.length - 1);
  }

  /** The entry in which that player uses this one's active skill. */
  readonly isPlaySkill = (playerId: number, entries: Entries): SkillEntry | undefined =>
    this.active && entries?.find(({ id, skillId }) => id === playerId && skillId === this.active?.id);

  readonly checkPlayNumberSkill = (code: string, entries: Entries): boolean =>
    this.skillMap.get(SkillType.number)?.action === code && !!entries?.some(({ id }) => id === this.player.data.id);

  readonly excuteActiveSkill = (): void => this.active?.excute();
  readonly activeSkillWin = (): void => this.active?.win();
  readonly activeSkillLose = (): void => this.active?.lose();
  readonly activeSkillFly = (): void => this.active?.fly();
  readonly activeSkillBorder = (): void => this.active?.border();
  readonly activeSkillPassShoot = (): void => this.active?.passShoot();

  /** Without such a skill, it ends at once. */
  readonly excuteNumberSkill = (entry: SkillEntry, onEnd?: () => void): void => {
    const skill = this.skillMap.get(SkillType.number);
    if (skill) skill.excute(entry, onEnd);
    else onEnd?.();
  };

  readonly playEqupSkill = (entry: SkillEntry): void => this.learn(SkillType.equip, 'equip', entry).excute(entry);

  readonly playSkinSkill = (entry: SkillEntry): void => this.learn(SkillType.skin, 'skin', entry).excute(entry);

  readonly playVedioSkill = (entry: SkillEntry, onEnd?: () => void): void => {
    const skill = this.learn(SkillType.vedio, 'vedio', entry);
    this.playedVideos.push(skill);
    skill.excute(entry, onEnd);
  };

  readonly playMRTSkill = (record: LinkSkillRecord, onEnd?: () => void): void =>
    this.learn(SkillType.link, 'link', record).excute(record, onEnd);

  /** What acts as a pass reaches him. */
  readonly checkPassEquipSkill = (): void => {
    for (const entry of this.player.battle.blackBoard.passEvent?.equipSkills?.slice() ?? []) {
      if (entry.action !== EquipSkill.cqds || entry.played || entry.toId !== this.player.data.id) continue;
      entry.played = true;
      this.playEqupSkill(entry);
    }
  };

  private learn(kind: SkillType, family: SkillFamily, record: SkillSource): BaseSkill {
    const skill = createSkill(family, record, this.player, this.player.battle);
    this.skillMap.set(kind, skill);
    return skill;
  }
}
