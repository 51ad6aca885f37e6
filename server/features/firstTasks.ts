/*
 * Supplies the main tasks with their measures: each name is tied to a function that works out the
 * figure for an owner when it is asked. Deeds come from running counters, the rest from the
 * present state of team, buildings and posts.
 */
import { StructureType } from '../../src/names/town';
import { defineTaskMeasure } from '../world/mainTask';
import { playerOf } from '../world/player';
import { counted } from '../world/progress/counters';
import { structureLevel } from '../world/structures/levels';
import { staff } from '../world/structures/posts';

// The measure and its counter share one name, so a deed must be counted under exactly the name
// listed here.
for (const deed of ['playerLevelUp', 'chestOpened', 'playerDrawn'] as const)
  defineTaskMeasure(deed, owner => counted(owner, deed));

defineTaskMeasure('teamLevel', owner => playerOf(owner).playerLv);
defineTaskMeasure('firstStand', owner => structureLevel(owner, StructureType.grandStand1));
defineTaskMeasure('ticketOffice', owner => structureLevel(owner, StructureType.ticket));
defineTaskMeasure('postsHeld', owner => staff(owner).seated.length);
