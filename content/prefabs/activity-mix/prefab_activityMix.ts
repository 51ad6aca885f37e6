/*
 * Sets an empty content holder above a mask, with left and right arrows mirrored at x -120 and
 * 120.
 */
import { mask, overlay, pictureButton, script } from '../../kit';

export default overlay(
  'prefab_activityMix',
  { components: [script('ActivityMix')] },
  mask(),
  overlay('content', {}),
  pictureButton('btnLast', 'ui/round/yellow/left', { at: [-120, -570], size: [84, 88] }),
  pictureButton('btnNext', 'ui/round/yellow/right', { at: [120, -570], size: [84, 88] }),
);
