import {
  button,
  caption,
  dialog,
  label,
  leftLabel,
  node,
  pictureButton,
  progressBar,
  rewardRow,
  richText,
  sprite,
  TASK_ROW,
  table,
  taskRow,
} from '../../kit';

const PRIVILEGE: [number, number] = [520, 36];

const crest = (name: string, at: [number, number], side: number) =>
  sprite(
    name,
    'ui/burst/yellow',
    { at, size: [side, side] },
    sprite('crown', 'ui/icon/crown', { at: [0, side * 0.42], size: [side * 0.56, side * 0.56] }),
    label('intro', '', { at: [0, -2], style: 'title', fontSize: Math.round(side * 0.42) }),
  );

export const prefabs = {
  prefab_Vip: dialog(
    'prefab_Vip',
    { size: [700, 1130], at: [0, -30], title: '贵宾中心', tone: 'purple', view: 'Vip' },
    sprite(
      'top',
      'ui/row/purple',
      { at: [0, 440], size: [648, 136] },
      crest('level', [-252, -8], 104),
      leftLabel('label_hint', '充值或完成任务可获得贵宾经验', { at: [-186, 28], size: [320, 34], fontSize: 23 }),
      progressBar('slider', { at: [-26, -20], size: [320, 36], tone: 'yellow' }),
      button('sprite_tip', '特惠礼包', { at: [228, 0], size: [160, 72], tone: 'orange' }),
    ),
    sprite(
      'mid',
      'ui/panel/inset',
      { at: [0, 160], size: [648, 400] },
      crest('sprite_icon', [-110, 152], 62),
      leftLabel('label_level', '', { at: [-68, 156], size: [260, 44], style: 'strong' }),
      table('effectList', { at: [0, 14], size: [520, 6 * PRIVILEGE[1]], cell: PRIVILEGE }),
      rewardRow('rewards', 4, { at: [0, -146], side: 96 }),
    ),
    node(
      'swapLv',
      { at: [0, 176] },
      pictureButton('turnLast', 'ui/round/yellow/left', { at: [-304, 0], size: [66, 69], hidden: true }),
      pictureButton('turnNext', 'ui/round/yellow/right', { at: [304, 0], size: [66, 69], hidden: true }),
    ),
    node(
      'bot',
      { at: [0, -300] },
      caption('caption', '贵宾任务', { at: [0, 232] }),
      table('taskList', { at: [0, -14], size: [660, 440], cell: TASK_ROW, gap: [0, 8] }),
    ),
  ),
  prefab_effectNode: node(
    'prefab_effectNode',
    { size: PRIVILEGE },
    sprite('icon', 'ui/icon/star', { at: [-226, 1], size: [26, 26] }),
    richText('intro', '', { at: [-204, 0], anchor: [0, 0.5], align: 'left', fontSize: 25 }),
  ),
  prefab_taskNode: taskRow('prefab_taskNode'),
};
