import type { EventTag } from '../../../common/draw/eventTags';
import { ActivityId } from '../../../names/activities/ActivityId';

/** The timed pools, in the order in which new ones are pointed out, with the keys of their titles. */
export const EVENTS = [
  { activityId: ActivityId.EquipSpecDrop, title: 'text01403', isIntroduced: true },
  { activityId: ActivityId.EquipSpecDrop2, title: 'text01404', isIntroduced: true },
  { activityId: ActivityId.EquipSpecDrop3, title: 'text01405', isIntroduced: true },
  { activityId: ActivityId.EquipSpecDrop4, title: 'prefab.prefab_equipDrop.txtName2661', isIntroduced: false },
] as const;

/** The tag of an event that runs. */
export type EquipSpecCard = (typeof EVENTS)[number] & EventTag;
