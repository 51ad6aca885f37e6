import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { area, type Child, fill, label, masked, node, SCREEN, script, skeleton, sprite, use } from '../../../kit';

const WIDTH = 710;
const ASIDE = 800;

const figure = (name: string, x: number, animation: string, skin: string, turned = false): NodeData =>
  skeleton(name, 'playerspine:spine/city_body_duanxiu/player', {
    at: [x, -118],
    scale: [turned ? -1.25 : 1.25, 1.25],
    animation,
    skin: `tou/${skin}`,
  });

const thing = (icon: string, x: number, y: number, side: number): NodeData =>
  sprite(icon, `ui/icon/${icon}`, { at: [x, y], size: [side, side] });

/** One picture: a piece of a scene, figures before it, and a line of the story. */
const picture = (
  number: number,
  at: [number, number],
  height: number,
  [scene, y]: [string, number],
  text: string,
  ...children: Child[]
) =>
  sprite(
    `sprite_comic${number}`,
    'ui/panel/card',
    { at, size: [WIDTH, height], ...(number === 1 && { hidden: true, scale: 1.05 }) },
    masked(
      'view',
      { at: [0, 3], size: [WIDTH - 28, height - 34] },
      sprite('scene', `ui/bg/${scene}`, { at: [0, y], size: [750, 1670] }),
      ...children,
    ),
    sprite(
      'caption',
      'ui/panel/note',
      { at: [0, height / 2 - 48], size: [620, 54] },
      label('txt', text, { size: [580, 42], style: 'light', fontSize: 27 }),
    ),
  );

/** The story of how the manager comes to his club. */
export default node(
  'prefab_guide_comic',
  { size: SCREEN, pin: fill, components: [script('GuideComic')] },
  area('bg', '#123c2a', { size: SCREEN, pin: fill, components: [use('InputBlocker')] }),
  picture(
    1,
    [0, 0],
    310,
    ['stadium', 0],
    '那一夜，我们是冠军。',
    figure('left', -170, 'cheer', 'qiumi'),
    figure('right', 170, 'cheer', 'user', true),
    thing('trophy', 0, -40, 150),
  ),
  picture(
    2,
    [ASIDE, 163.73],
    320,
    ['locker', 0],
    '后来，球星都走了……',
    figure('manager', -120, 'nanshou_idle', 'user'),
    thing('luggage', 130, -66, 110),
  ),
  picture(
    3,
    [-ASIDE, -170.21],
    320,
    ['night', 0],
    '“球迷还在等你！”',
    figure('manager', -110, 'jingya_idle', 'user'),
    figure('friend', 110, 'talk', 'mimei', true),
  ),
  picture(
    4,
    [0, -1100],
    240,
    ['field', 0],
    '那就从头再来！',
    node(
      'runners',
      { at: [0, -2], scale: 0.8 },
      figure('friend', -240, 'move', 'mimei'),
      figure('manager', -80, 'move', 'user'),
    ),
    thing('soccer-ball', 60, -66, 60),
  ),
  sprite('sprite_light', 'ui/glow', { size: [3600, 3600] }),
  area('sprite_mask', '#000000', { size: SCREEN, pin: fill, opacity: 0 }),
);
