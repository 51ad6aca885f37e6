/*
 * Tells the main tasks how to measure an owner's progress: by counted deeds, team level, posts
 * held and the levels of certain structures. Each measure is a function that reads the current
 * state whenever it is called, so nothing is stored here.
 */
import { BrazilStructure, StructureType } from '../../src/names/town';
import { defineTaskMeasure } from '../world/mainTask';
import { playerOf } from '../world/player';
import { counted } from '../world/progress/counters';
import { structureLevel } from '../world/structures/levels';
import { staff } from '../world/structures/posts';

// The const assertion keeps the three names as literal types, which a plain array would widen to
// string.
for (const deed of ['playerLevelUp', 'chestOpened', 'playerDrawn'] as const)
  defineTaskMeasure(deed, owner => counted(owner, deed));

defineTaskMeasure('teamLevel', owner => playerOf(owner).playerLv);
defineTaskMeasure('postsHeld', owner => staff(owner).seated.length);

const STRUCTURES = {
  firstStand: StructureType.grandStand1,
  ticketOffice: StructureType.ticket,
  barbecue: BrazilStructure.barbecue,
  videoHall: BrazilStructure.video,
  jerseyWorkshop: BrazilStructure.qiuyi,
};
for (const [key, type] of Object.entries(STRUCTURES)) defineTaskMeasure(key, owner => structureLevel(owner, type));
