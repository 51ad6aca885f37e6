import { area, fill, SCREEN, script, use } from '../../kit';

/** Takes all touches while the host's own keyboard is up. */
export default area('ModalScreen', '#0b1a12', {
  size: SCREEN,
  pin: fill,
  alpha: 60,
  hidden: true,
  components: [script('ModalScreenView'), use('InputBlocker')],
});
