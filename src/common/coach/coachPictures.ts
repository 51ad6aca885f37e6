import { gcore } from '../../core/gcore';
import type { BaseNode } from '../../core/view/BaseNode';
import { type MaybeNode, setClick, setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import type { CoachSkillRecord } from '../../model/records/squad/CoachRecord';
import { GameModule } from '../../names/GameModule';

/** A view or a part of one: the pictures are kept as long as it lives. */
type Owner = Pick<BaseNode, 'resLoader'>;

/** The frame of a skill of level 0. */
const LOWEST_FRAME = 2;

function show({ resLoader }: Owner, node: MaybeNode, path: string, module: string): void {
  resLoader.setSpriteFrame(path, node?.get(Sprite), module, true, undefined, node);
}

/** The tag of a coach's quality, in the module `CoachCommon`. */
export const coachTagPath = ({ quality, sp }: { quality: number; sp: number }): string =>
  `textures/sprite_tag${quality}_${sp}`;

export const showCoachHalf = (owner: Owner, node: MaybeNode, pic: string): void =>
  show(owner, node, `sprite_portrait_half_${pic}`, GameModule.CoachRoleHalf);

export const showCoachFull = (owner: Owner, node: MaybeNode, pic: string): void =>
  show(owner, node, `sprite_portrait_full_${pic}`, GameModule.CoachRoleFull);

export const isLocked = ({ unlockSkill }: CoachSkillRecord): boolean => unlockSkill === 0;

const getSkillQuality = (skill: CoachSkillRecord) => (isLocked(skill) ? 0 : skill.skillLv + LOWEST_FRAME);

/** Fills a cell with a coach's skill, whose dialog a tap opens. `parts` are paths in the cell; its icon is "sprite_skill". */
export function showCoachSkill(
  owner: Owner,
  cell: Node,
  skill: CoachSkillRecord,
  parts: { frame: string; name: string; lock: string },
): void {
  const quality = getSkillQuality(skill);
  setLabel(cell.find(parts.name), skill.skillName);
  setShown(cell.find(parts.lock), isLocked(skill));
  show(owner, cell.find(parts.frame), `textures/sprite_skillBg_${quality}`, GameModule.CoachCommon);
  show(owner, cell.find('sprite_skill'), `skill/${skill.pic}`, GameModule.CoachCommon);
  setClick(cell, () => void gcore.uiMgr.openCommUI('role/prefab_comRoleSkillDetail', null, skill, quality, true));
}
