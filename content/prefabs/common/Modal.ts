import { button, fill, node, SCREEN, script } from '../../kit';
import { blockingMask, waitingBox } from '../../kit/waiting';

/** Covers the screen while a request of the game server takes long. */
export default node(
  'Modal',
  { size: SCREEN, pin: fill, hidden: true, components: [script('Modal')] },
  blockingMask(),
  waitingBox('正在连接服务器'),
  button('btn_retry', '重试', { at: [0, -150], tone: 'yellow', hidden: true }),
);
