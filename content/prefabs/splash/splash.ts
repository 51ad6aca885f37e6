import { panel } from '../../kit';
import { gameTitle } from '../../kit/dialogs/title';
import { spinner } from '../../kit/dialogs/waiting';

/** The first picture that a player sees. */
export default panel(
  'splash',
  { view: 'SplashView', background: 'title' },
  gameTitle(),
  spinner('loading', [0, -380], 72),
);
