import { fill, node, SCREEN, script } from '../../kit';
import { blockingMask, waitingBox } from '../../kit/waiting';

/** Covers the screen while a view takes long to load. */
export default node(
  'LoadModal',
  { size: SCREEN, pin: fill, hidden: true, components: [script('LoadModal')] },
  blockingMask(),
  waitingBox('正在加载'),
);
