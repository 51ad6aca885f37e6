import { panel, sprite } from '../../kit';
import { spinner } from '../../kit/dialogs/waiting';

/** The first picture that a player sees. */
export default panel(
  'splash',
  { view: 'SplashView', background: 'title' },
  sprite('sprite_title', 'ui/title/绿茵经理人', { at: [0, 360] }),
  spinner('loading', [0, -460], 72),
);
