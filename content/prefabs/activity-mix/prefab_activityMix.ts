import { fill, mask, node, pictureButton, SCREEN, script } from '../../kit';

export default node(
  'prefab_activityMix',
  { size: SCREEN, pin: fill, components: [script('ActivityMix')] },
  mask(),
  node('content', { size: SCREEN, pin: fill }),
  pictureButton('btnLast', 'ui/round/yellow/left', { at: [-120, -570], size: [84, 88] }),
  pictureButton('btnNext', 'ui/round/yellow/right', { at: [120, -570], size: [84, 88] }),
);
