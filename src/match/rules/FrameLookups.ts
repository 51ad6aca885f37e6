/*
 * Matches a frame's entries against the skills that players on the pitch carry, or against the
 * code on the entry itself. No state is kept between calls, and a lookup hands out the frame's own
 * entry, not a copy. That is why an entry found here can later be taken out of the frame by
 * identity.
 */
import type { Frame, PanelInfo, PassSequel } from '../../model/records/match/Frame';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import { SkillType } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';

type MaybeFrame = Frame | null | undefined;
type Found = SkillEntry | null;

const first = (list: SkillEntry[] | undefined, test: (entry: SkillEntry) => boolean): Found => list?.find(test) ?? null;

/**
 * The code comes from what the player has under the entry's skill id, not from the entry. A player
 * who is not on the field gives undefined, which equals no code, so his entry is passed over.
 */
const isLinkSkill = (entry: SkillEntry, code: string, battle: BattleEngine): boolean =>
  battle.field.getActor(entry.id)?.data.getLinkSkilldata(entry.skillId)?.action === code;

/**
 * Code and id must both fit, since the entry may stand for another skill of the same player.
 */
function isOwnSkill(entry: SkillEntry, type: SkillType, code: string, battle: BattleEngine): boolean {
  const skill = battle.field.getActor(entry.id)?.skillMap.get(type);
  return skill !== undefined && skill.action === code && skill.id === entry.skillId;
}

/** Finds the first entry of a frame that shows a skill at work; null without one, or without a frame. */
export class FrameLookups {
  static hasLinkSkill(code: string, event: MaybeFrame, battle: BattleEngine): Found {
    return first(event?.skills, entry => isLinkSkill(entry, code, battle));
  }

  /**
   * Null without a frame, but an empty list when nothing matches. The list is new, so taking from
   * it leaves the frame as it was.
   */
  static getAllLinkSkill(code: string, event: MaybeFrame, battle: BattleEngine): SkillEntry[] | null {
    return event?.skills.filter(entry => isLinkSkill(entry, code, battle)) ?? null;
  }

  static checkPlayerExcuteLinkSkill(id: number, code: string, event: MaybeFrame, battle: BattleEngine): Found {
    return first(event?.skills, entry => entry.id === id && isLinkSkill(entry, code, battle));
  }

  static hasHetiSkill(code: string, event: MaybeFrame, battle: BattleEngine): Found {
    return first(event?.skills, entry => isOwnSkill(entry, SkillType.heti, code, battle));
  }

  static getActiveSkill(code: string, event: MaybeFrame, battle: BattleEngine): Found {
    return first(event?.skills, entry => isOwnSkill(entry, SkillType.active, code, battle));
  }

  /** Goes by the skill's id alone, whoever the entry names. */
  static getActiveSkillData(event: MaybeFrame, id: number, battle: BattleEngine): Found {
    const skill = battle.field.getActor(id)?.skillMap.get(SkillType.active);
    return skill ? first(event?.skills, entry => entry.skillId === skill.id) : null;
  }

  static getNumberSkill(code: string, event: MaybeFrame, battle: BattleEngine): Found {
    return first(event?.numSkills, entry => isOwnSkill(entry, SkillType.number, code, battle));
  }

  static checkPlayerExcuteEquipSkill(id: number, code: string, event: MaybeFrame): Found {
    return first(event?.equipSkills, entry => entry.id === id && entry.action === code);
  }

  static checkPlayerExcuteSkinSkill(id: number, code: string, event: MaybeFrame): Found {
    return first(event?.skills, entry => entry.id === id && entry.action === code);
  }

  static checkPlayerExcuteActiveSkill = FrameLookups.checkPlayerExcuteSkinSkill;

  static getVedioSkill(code: string, event: MaybeFrame): Found {
    return first(event?.videoSkills, entry => entry.action === code);
  }

  /** Flows take out of `skills` what they have played. */
  static removeSkill(entry: SkillEntry | null | undefined, event: MaybeFrame): void {
    const at = entry && event ? event.skills.indexOf(entry) : -1;
    // Without the test, -1 would make splice remove the last entry.
    if (at >= 0) event?.skills.splice(at, 1);
  }

  static removeSkinSkill = FrameLookups.removeSkill;

  /**
   * Takes out one entry per call: of two with the same code, the second stays.
   */
  static removeLinkSkill(code: string, event: MaybeFrame, battle: BattleEngine): void {
    FrameLookups.removeSkill(FrameLookups.hasLinkSkill(code, event, battle), event);
  }

  /** The frame's own, or the first one along its passes. */
  static getPanelInfo(event: PassSequel | null | undefined): PanelInfo | null {
    // If only the second pass has a panel, the search goes down to it; a chain that runs out gives
    // null.
    return event ? (event.panelInfo ?? FrameLookups.getPanelInfo(event.pass)) : null;
  }
}
