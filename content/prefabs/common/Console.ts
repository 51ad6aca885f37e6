import {
  button,
  closeButton,
  editBox,
  fill,
  label,
  node,
  prefabRef,
  SCREEN,
  script,
  scrollArea,
  sprite,
  use,
} from '../../kit';

/** The developers' console: it sees every touch, and its panel stays hidden until it is called. */
export default node(
  'Console',
  {
    size: SCREEN,
    pin: fill,
    components: [script('Console', { labelItemPrefab: prefabRef('common', 'prefab_console_line') })],
  },
  sprite(
    'bg',
    'ui/panel/note',
    // It leaves the place of toasts free: they tell why a command was refused.
    { size: [740, 700], pin: { bottom: 6 }, hidden: true, components: [use('InputBlocker')] },
    label('label_title', '控制台', { at: [0, 306], style: 'title' }),
    scrollArea('main', {
      at: [0, 14],
      size: [710, 500],
      contentComponents: [
        use('Layout', { flow: 'column', spacingY: 6, paddingLeft: 20, align: 'start', resize: true }),
      ],
    }),
    editBox('input', { at: [-86, -290], size: [530, 76], placeholder: '输入指令', maxLength: 0 }),
    button('btn_send', '执行', { at: [268, -290], size: [160, 80] }),
    closeButton([326, 306]),
  ),
  label('stats', '', {
    anchor: [0, 0],
    pin: { left: 12, bottom: 8 },
    style: 'light',
    fontSize: 22,
    hidden: true,
    components: [script('FrameStats')],
  }),
);

export const prefabs = {
  prefab_console_line: label('prefab_console_line', '', {
    size: [670, 26],
    fontSize: 20,
    lineHeight: 26,
    color: '#ffffff',
    align: 'left',
    overflow: 'grow',
  }),
};
