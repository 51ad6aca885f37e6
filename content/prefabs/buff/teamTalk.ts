import {
  button,
  column,
  fill,
  iconButton,
  label,
  leftLabel,
  mask,
  node,
  overlay,
  pictureButton,
  richText,
  SCREEN,
  screenBackground,
  script,
  slot,
  sprite,
  titleBar,
  touchArea,
} from '../../kit';
import { banner, sparkles, turningGlow } from '../../kit/dialogs/celebration';

const option = (n: number) =>
  touchArea(
    `choose${n}`,
    { at: [(n - 2) * 236, -70], size: [220, 380], hidden: true },
    slot('sprite_bg', [220, 380]),
    slot('sprite_skill', [130, 130], { at: [0, 84] }),
    label('label_skill', '', { at: [0, -14], size: [190, 44], style: 'title', fontSize: 34 }),
    sprite('sprite_plate', 'ui/panel/dark', { at: [0, -108], size: [192, 116] }),
    label('label_skilleffect', '', { at: [0, -78], size: [176, 32], style: 'light', fontSize: 24 }),
    label('label_skillnum', '', { at: [0, -128], size: [170, 54], style: 'gold', fontSize: 46 }),
    sprite(
      'sprite_choose',
      'ui/select',
      { size: [236, 396], hidden: true },
      sprite('tick', 'ui/round/green/check', { at: [0, -198], size: [60, 62] }),
    ),
    slot('sprite_times', [84, 84], { at: [76, 162] }),
  );

const coachSkills = overlay(
  'prefab_coachskill_window',
  { components: [script('CoachSkillView')] },
  mask('sprite_mask', 220),
  banner('赛前部署', 500, 'blue'),
  sprite(
    'dialog',
    'ui/panel/window',
    { at: [0, 270], size: [690, 190] },
    slot('sprite_role', [210, 210], { at: [-226, 24] }),
    leftLabel('txt', '我准备了三套方案，选一套吧！\n带倍数的方案，效果会成倍提高。', {
      at: [-104, 2],
      fontSize: 28,
      lineHeight: 44,
    }),
  ),
  [1, 2, 3].map(option),
  button('btn_choose', '就这么踢', { at: [0, -380], size: [280, 92], tone: 'yellow' }),
  iconButton('btn_miji', 'ui/icon/open-book', '教练秘籍', { at: [280, -380] }),
  button('btn_skip', '跳过', { at: [-260, -380], size: [180, 80], tone: 'gray', hidden: true }),
);

const role = node(
  'role',
  { at: [0, -250], hidden: true },
  slot('sprite_role', [800, 1200]),
  sprite(
    'name',
    'ui/tag/green',
    { at: [0, -660], size: [240, 56], scale: 2.2 },
    label('label_name', '', { size: [210, 44], style: 'light', fontSize: 30 }),
  ),
);

const sheet = (title: string, tone: string, height: number) => [
  sprite('sprite_window', `ui/window/${tone}`, { size: [690, height] }),
  sprite('sprite_title', `ui/ribbon/${tone}`, { at: [0, height / 2 - 4], size: [440, 92] }),
  label('label_title', title, { at: [0, height / 2 + 4], style: 'title', fontSize: 38 }),
];

const choice = node(
  'choice',
  { hidden: true },
  sheet('你的回答', 'green', 720),
  label('label_question', '', { at: [0, 236], size: [590, 96], style: 'strong', fontSize: 29, lineHeight: 42 }),
  column('selectGroup', { at: [0, 166], anchor: [0.5, 1], size: [610, 360], gap: 16 }),
  button('btnConfirm', '确定', { at: [0, -274], size: [250, 84] }),
);

const result = node(
  'result',
  { hidden: true },
  sheet('士气提升', 'orange', 760),
  turningGlow([0, 150], 380),
  slot('halfRole', [280, 280], { at: [0, 156] }),
  sparkles([0, 160], 190),
  sprite('sprite_name', 'ui/ribbon/yellow', { at: [0, -10], size: [460, 92] }),
  label('name', '', { at: [0, -2], size: [280, 52], style: 'title', fontSize: 38 }),
  sprite('sprite_intro', 'ui/panel/inset', { at: [0, -136], size: [600, 110] }),
  richText('intro', '', { at: [0, -136], size: [560, 40], align: 'center', fontSize: 30 }),
  button('btnMatch', '开始比赛', { at: [0, -280], size: [280, 92], tone: 'yellow' }),
);

export const prefabs = {
  prefab_coachskill_window: coachSkills,
  prefab_buffView: overlay(
    'prefab_buffView',
    { components: [script('BuffView')] },
    screenBackground('locker'),
    sprite('sprite_bg', 'ui/white', { size: SCREEN, pin: fill, color: '#0b1a12', alpha: 110 }),
    role,
    choice,
    result,
    titleBar('更衣室', { back: 'btnBack' }),
  ),
  lineNode: pictureButton(
    'lineNode',
    'ui/panel/row',
    { size: [610, 104] },
    sprite('box', 'ui/box', { at: [-254, 2], size: [48, 48] }),
    sprite(
      'sprite_selected',
      'ui/select',
      { size: [618, 112], hidden: true },
      sprite('tick', 'ui/tick', { at: [-254, 2], size: [48, 48] }),
    ),
    leftLabel('intro', '', { at: [-212, 2], size: [490, 44], fontSize: 29 }),
  ),
};
