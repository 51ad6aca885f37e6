import type { SkillEntry } from '../../model/records/match/SkillEntry';
import { SkillType } from '../../names/match/BattleConst';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import { type Moment, skillsAt } from '../flows/registry';

/** One of a frame's lists of skills. Absent where the frame is. */
export type Entries = SkillEntry[] | undefined;

const last = <T>(list: T[] | undefined): T | undefined => list?.at(-1);

/** Takes an entry that has been played out of its list. */
export function takeOut(entry: SkillEntry | undefined, list: Entries): void {
  const at = entry && list ? list.indexOf(entry) : -1;
  if (at >= 0) list?.splice(at, 1);
}

/** How steps, flows and skills find what a frame announces. Each answers nothing where the frame has nothing. */
export abstract class SkillLookups {
  battle!: BattleEngine;

  /** The player of an entry. Frames hold no entries of others than those on the pitch. */
  actorOf(entry: { id: number }): PlayerActor {
    return this.battle.field.getActor(entry.id)!;
  }

  /** The last entry of a player. */
  getSkill(playerId: number, list: Entries): SkillEntry | undefined {
    return last(list?.filter(({ id }) => id === playerId));
  }

  // --- Active skills and combinations ---

  /** The entry by which a player fires his active skill. */
  isPlaySkill(playerId: number, list: Entries): SkillEntry | undefined {
    return last(list?.filter(entry => entry.id === playerId && this.firedBy(entry, SkillType.active)));
  }

  /** The first entry that fires an active skill of this code; `hasActiveSkill` is the last. */
  hasSkill(action: string, list: Entries): SkillEntry | undefined {
    return this.firing(SkillType.active, action, list)[0];
  }

  hasActiveSkill(action: string, list: Entries): SkillEntry | undefined {
    return last(this.firing(SkillType.active, action, list));
  }

  /** The code of the active skill that a list has for this moment, whoever fires it. */
  skillAt(moment: Moment, list: Entries): string | undefined {
    return skillsAt(moment).find(code => this.hasSkill(code, list));
  }

  getHetiSkill(action: string, list: Entries): SkillEntry | undefined {
    return this.firing(SkillType.heti, action, list)[0];
  }

  hasHetiSkill(action: string, list: Entries): boolean {
    return !!this.getHetiSkill(action, list);
  }

  /** Takes out every entry that fires an active skill of this code. */
  removeSkill(action: string, list: Entries): void {
    for (const entry of this.firing(SkillType.active, action, list)) takeOut(entry, list);
  }

  // --- Number skills ---

  getNumberSkillData(action: string, list: Entries): SkillEntry | undefined {
    return last(this.firing(SkillType.number, action, list));
  }

  hasNumberSkill(action: string, list: Entries): boolean {
    return !!this.getNumberSkillData(action, list);
  }

  getNumberSkillActor(action: string, list: Entries): PlayerActor | undefined {
    const entry = this.getNumberSkillData(action, list);
    return entry && this.actorOf(entry);
  }

  /** Whether a player has an entry, of whatever skill. */
  isNumebrSkill(playerId: number, list: Entries): boolean {
    return !!this.getSkill(playerId, list);
  }

  /** Whether this player fires a number skill of this code. */
  isPlayNumberSkill(actor: PlayerActor, list: Entries, action: string): boolean {
    return actor.skillMap.get(SkillType.number)?.action === action && this.isNumebrSkill(actor.data.id, list);
  }

  removeNumberSkill(actor: PlayerActor, list: Entries, action: string): void {
    if (this.isPlayNumberSkill(actor, list, action)) takeOut(this.getSkill(actor.data.id, list), list);
  }

  // --- Equipment, video, skin and coach skills, whose entries carry their code ---

  hasEquilSkill(action: string, list: Entries): SkillEntry | undefined {
    return this.withAction(action, list)[0];
  }

  hasCoachSkill(action: string, list: Entries): SkillEntry | undefined {
    return this.withAction(action, list)[0];
  }

  /** All entries of a code, in a list of their own. */
  withAction(action: string, list: Entries): SkillEntry[] {
    return list?.filter(entry => entry.action === action) ?? [];
  }

  /** Plays the first equipment skill of a code, and takes it out. */
  playEquipSkill(action: string, list: Entries): void {
    const entry = this.hasEquilSkill(action, list);
    takeOut(entry, list);
    if (entry) this.actorOf(entry).playEqupSkill(entry);
  }

  /** Plays the first coach skill of a code, and takes it out. Answers its entry. */
  playCoachSkill(action: string, list: Entries): SkillEntry | undefined {
    const entry = this.hasCoachSkill(action, list);
    takeOut(entry, list);
    if (entry) this.battle.coach.playCoachSkill(entry);
    return entry;
  }

  private firedBy(entry: SkillEntry, type: SkillType) {
    const skill = this.battle.field.getActor(entry.id)?.skillMap.get(type);
    return skill?.id === entry.skillId ? skill : undefined;
  }

  private firing(type: SkillType, action: string, list: Entries): SkillEntry[] {
    return list?.filter(entry => this.firedBy(entry, type)?.action === action) ?? [];
  }
}
