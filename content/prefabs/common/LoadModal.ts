import { fill, label, node, SCREEN, script, use } from '../../kit';
import { blockingMask, waitingBox } from '../../kit/dialogs/waiting';

/** Covers the screen while a view takes long to load. */
export default node(
  'LoadModal',
  { size: SCREEN, pin: fill, hidden: true, components: [script('LoadModal'), use('InputBlocker')] },
  blockingMask(label('label_hint', '点击屏幕继续', { at: [0, -110], style: 'light' })),
  waitingBox('资源加载中'),
);
