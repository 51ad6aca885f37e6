import { label, panel } from '../../kit';
import { gameTitle } from '../../kit/dialogs/title';
import { spinner } from '../../kit/dialogs/waiting';

/** Shown while the player is led to another server. */
export default panel(
  'switchserver',
  { view: 'SwitchServer', background: 'title' },
  gameTitle(),
  spinner('loading', [0, -380], 72),
  label('label_tip', '正在前往新的服务器', { at: [0, -450], style: 'light', fontSize: 28 }),
);
