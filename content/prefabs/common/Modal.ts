import { button, fill, node, SCREEN, script, use } from '../../kit';
import { blockingMask, waitingBox } from '../../kit/dialogs/waiting';

/** Covers the screen while a request of the game server takes long. */
export default node(
  'Modal',
  { size: SCREEN, pin: fill, hidden: true, components: [script('Modal'), use('InputBlocker')] },
  blockingMask(),
  waitingBox('请稍候'),
  button('btn_retry', '重试', { at: [0, -150], tone: 'yellow', hidden: true }),
);
