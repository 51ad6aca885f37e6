/*
 * Builds the dialog for a special offer: a gift in a turning glow, a badge with the value, a row
 * of rewards, the time left and the button to buy. It can page through several offers, with dots
 * below and an arrow on each side. Texts that depend on the offer start empty.
 */
import {
  closeButton,
  dialog,
  label,
  moneyButton,
  node,
  pageDots,
  pictureButton,
  rewardRow,
  skeleton,
  sprite,
} from '../../kit';
import { sparkles, turningGlow } from '../../kit/dialogs/celebration';

/**
 * The dialog's own close button is turned off, and one named btnClose is added as the last child
 * instead. Number and percent sign are separate labels in the badge, so only txt changes, and both
 * tilt with it. The arrows start hidden; at x 312 and 72 wide they reach 28 past the dialog's
 * edge.
 */
export default dialog(
  'prefab_tanlian',
  { size: [640, 820], title: '', titleName: 'txtTitle', tone: 'red', close: false, view: 'tanlian' },
  node(
    'bg',
    { at: [0, 190] },
    turningGlow([0, 0], 400),
    sparkles([0, 0], 170),
    skeleton('spine', 'tanlian:spine/offer/gift'),
  ),
  sprite(
    'value',
    'ui/burst/red',
    { at: [204, 256], size: [160, 160], angle: -10 },
    label('head', '超值', { at: [0, 34], style: 'light', fontSize: 24 }),
    label('txt', '', { at: [-12, -14], size: [92, 46], style: 'gold', fontSize: 40 }),
    label('unit', '%', { at: [46, -18], style: 'gold', fontSize: 24 }),
  ),
  sprite('sprite_paper', 'ui/panel/inset', { at: [0, -70], size: [570, 160] }),
  rewardRow('content', 4, { at: [0, -70] }),
  label('txtCd', '', { at: [0, -188], size: [520, 36], style: 'bad' }),
  moneyButton('btnBuy', { at: [0, -274], size: [280, 92] }),
  pageDots('spot', 16, { at: [0, -354] }),
  pictureButton('btnLast', 'ui/round/yellow/left', { at: [-312, 100], size: [72, 75], hidden: true }),
  pictureButton('btnNext', 'ui/round/yellow/right', { at: [312, 100], size: [72, 75], hidden: true }),
  closeButton([302, 392], 'btnClose'),
);
