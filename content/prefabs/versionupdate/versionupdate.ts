import { area, button, edge, label, node, panel, richText, sprite, windowFrame } from '../../kit';
import { gameTitle } from '../../kit/dialogs/title';

const BAR = 649;

/** The update of installed apps: tip, progress with a running ball, and a window for its outcome. */
export default panel(
  'versionupdate',
  { view: 'VersionUpdate', background: 'title' },
  gameTitle(),
  edge(
    'bot',
    'bottom',
    { size: [750, 380] },
    label('label_tip', '', { at: [0, 130], size: [680, 40], style: 'light', fontSize: 27 }),
    node(
      'progress',
      { at: [0, 70], hidden: true },
      sprite('sprite_bg', 'ui/bar/back', { size: [BAR + 12, 34] }),
      sprite(
        'sprite_progress_slide',
        `ui/bar/yellow/${BAR}x22`,
        { at: [-BAR / 2, 0], anchor: [0, 0.5], size: [BAR, 22], mode: 'filled', fillRange: 0 },
        sprite('sprite_football', 'ui/icon/soccer-ball', { size: [56, 56] }),
      ),
      label('label_progress', '', { at: [0, -36], style: 'light', fontSize: 24 }),
      label('label_file', '', { at: [BAR / 2, -36], anchor: [1, 0.5], style: 'light', fontSize: 22 }),
    ),
    label('label_beianTip', '', {
      at: [0, -90],
      size: [700, 170],
      style: 'light',
      fontSize: 16,
      lineHeight: 26,
      outlineWidth: 2,
    }),
  ),
  node(
    'mid',
    {},
    node(
      'tip',
      { hidden: true },
      area('shade', '#0b1a12', { size: [750, 1670], alpha: 130 }),
      windowFrame(
        'window',
        { size: [600, 380], title: '版本更新', close: false },
        richText('label_tip', '', { at: [0, 36], size: [500, 160], align: 'center', fontSize: 28, lineHeight: 40 }),
        button('btn_left', '', { at: [-137.368, -118.997], textName: 'label_tip' }),
        button('btn_right', '', { at: [140.729, -118.997], textName: 'label_tip', tone: 'yellow' }),
      ),
    ),
  ),
);
