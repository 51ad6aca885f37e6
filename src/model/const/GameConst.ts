import { branchGuideIds } from '../../names/guide/branchGuideIds';
import { guideActions } from './guide/guideActions';
import { townGuideSteps, triggerGuideIds } from './guide/guideIds';
import { highlightPaths } from './guide/highlightPaths';
import { tweenTags } from './guide/tweenTags';

const finish_all_task_id = 9999999;

/** Constants that guides, their scripts and the screens that take part in them share. */
export const GameConst = {
  /** Id of the main task when the player has none left. */
  finish_all_task_id,
  finish_all_task_data: { id: finish_all_task_id, state: 0 },
  /** Avatar of a football player whose record carries none: hair, face, cloth, pants, skin. */
  default_avatar: 'hair_user,face_user,clothes_user_s,pants_user_s,skin_fleshcolor',
  ...townGuideSteps,
  ...branchGuideIds,
  ...triggerGuideIds,
  ...tweenTags,
  ...guideActions,
  ...highlightPaths,
} as const;
