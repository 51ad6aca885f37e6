import { fill, node, SCREEN, script, sprite } from '../../kit';
import { spinner } from '../../kit/dialogs/waiting';

/** A turning ring in the middle of the screen. */
export default node(
  'Loading',
  { size: SCREEN, pin: fill, components: [script('Loading')] },
  sprite('bg', 'ui/panel/note', { size: [140, 140] }),
  spinner('loading', [0, 0], 88),
);
