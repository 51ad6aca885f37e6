import { upTo } from '../../../src/names/upTo';
import {
  edge,
  label,
  leftLabel,
  mask,
  node,
  overlay,
  progressBar,
  row,
  skeleton,
  sprite,
  touchArea,
  use,
  viewComponents,
} from '../../kit';
import { darkPlate } from '../../kit/competitions/competition';
import { pinnedBack } from '../../kit/competitions/stage';
import { banner, tapToGoOn, turningGlow } from '../../kit/dialogs/celebration';
import { PENALTY_VIEW } from '../../paint/penaltyGround';

const figure = (name: string, x: number, facing: 1 | -1) =>
  node(
    name,
    { at: [x, 0] },
    sprite('shadow', 'battle:texture/shadow', { size: [62, 20] }),
    node('body', { scale: [facing, 1] }, skeleton('spine', null, { scale: 0.8 })),
  );

const actors = node(
  'actors',
  { at: [PENALTY_VIEW.x, PENALTY_VIEW.y], scale: PENALTY_VIEW.scale },
  skeleton('spine_door_top', 'battle:spine/door1/goal', { at: [226, -78] }),
  figure('keeper', 150, -1),
  figure('shooter', -50, 1),
  node(
    'ball',
    { at: [0, 15] },
    sprite('shadow', 'battle:texture/shadow', { at: [0, -13], size: [30, 11] }),
    node('mask', {}, sprite('mat', 'battle:texture/ball/mat', { size: [28, 28] })),
  ),
);

/** `aim` is the angle at which the ball leaves the spot: the shooter's left is the far side. */
const kickButton = (name: string, x: number, icon: string, text: string, tone: string, aim?: number) =>
  touchArea(
    name,
    { at: [x, -50], size: [190, 190] },
    name === 'mid' && turningGlow([0, 0], 300, 'effect'),
    sprite('bg', `ui/round/${tone}`, { size: [160, 167] }),
    aim === undefined
      ? sprite('icon', `ui/icon/${icon}`, { at: [0, 8], size: [96, 96] })
      : node(
          'aim',
          { at: [0, 8], angle: aim },
          sprite('icon', `ui/icon/${icon}`, { at: [-24, 0], size: [76, 76] }),
          sprite('arrow', 'activity-battle:dianqiu/aim', { at: [34, 0], size: [52, 52] }),
        ),
    label('txt', text, { at: [0, -78], style: 'button', fontSize: 30 }),
  );

const { children: barParts = [], ...bar } = progressBar('progress', {
  at: [110, 150],
  size: [330, 36],
  tone: 'yellow',
});
const levelParts = [
  sprite(
    'Lv',
    'ui/burst/orange',
    { at: [-190, 0], size: [72, 72] },
    label('label_lv', '', { style: 'button', fontSize: 28 }),
  ),
  label('label_lv_txt', '点球等级', { at: [-296, 0], style: 'light', fontSize: 28 }),
  label('label_addnum', '', { style: 'light', color: '#00ff00', fontSize: 32, hidden: true }),
];

const hud = overlay(
  'view',
  {},
  edge(
    'top',
    'top',
    { size: [750, 230] },
    darkPlate('plate', { at: [50, 44], size: [600, 116] }),
    leftLabel('label_skill', '', { at: [-226, 68], style: 'gold' }),
    leftLabel('label_tip', '', { at: [-226, 20], size: [380, 32], style: 'light', fontSize: 24 }),
    row(
      'points',
      { at: [250, 44], gap: 8 },
      upTo(3).map(n =>
        sprite(
          `sprite_point${n}`,
          'ui/round/gray',
          { size: [46, 48] },
          sprite('red', 'ui/round/red/close', { size: [46, 48] }),
        ),
      ),
    ),
    darkPlate(
      'numbertip',
      { at: [0, -62], size: [380, 52] },
      label('label_MRtxt', '', { size: [350, 38], style: 'gold', fontSize: 28 }),
    ),
  ),
  edge(
    'bot',
    'bottom',
    { size: [750, 400] },
    { ...bar, children: [...barParts, ...levelParts] },
    darkPlate('times', { at: [0, 84], size: [340, 46] }, label('label_times', '', { size: [310, 36], style: 'light' })),
    kickButton('left', -230, 'soccer-ball', '射向左侧', 'blue', 35),
    kickButton('mid', 0, 'fire', '必杀射门', 'yellow'),
    kickButton('right', 230, 'soccer-ball', '射向右侧', 'blue', -35),
  ),
  pinnedBack(),
);

const result = overlay(
  'result',
  { hidden: true },
  mask('sprite_mask', 210),
  turningGlow([0, 120], 560),
  banner('点球结束', 340),
  sprite('picture', 'ui/bigIcon/goal-net', { at: [0, 130], size: [220, 220] }),
  label('label_score', '', { at: [0, -50], style: 'title', fontSize: 52 }),
  darkPlate(
    'sprite_bg',
    { at: [0, -150], size: [560, 56] },
    label('label_tip', '球员进度会一直保留，满后即可获得他', { style: 'light' }),
  ),
  tapToGoOn(-340),
);

export default overlay(
  'prefab_activity_battle',
  { components: viewComponents({ view: 'ActivityBattle' }) },
  sprite('bg', 'activity-battle:dianqiu/ground', { size: [750, 1670], components: [use('InputBlocker')] }),
  actors,
  hud,
  result,
);
