import { stageBuildings } from '../../../src/names/society/plazaScenes';
import {
  area,
  fill,
  label,
  leftLabel,
  node,
  pictureButton,
  SCREEN,
  skeleton,
  slot,
  sprite,
  touchArea,
} from '../../kit';
import { tapToGoOn } from '../../kit/dialogs/celebration';
import { fieldBuilding } from '../../kit/society/sharedField';
import { footShadow, solid, trigger, upright } from '../../kit/society/street';

const RULES = [
  '每10分钟一场，抽到稀有奖励就能登台。',
  '喝彩时间里点击鲜花，就能为他们送上祝福。',
  '每轮送满鲜花可领宝箱，每天最多5个。',
  '打开自动送花，鲜花会自己飞向舞台。',
];

const rules = touchArea(
  'prefab_ruleDetail',
  { size: SCREEN, pin: fill, hidden: true },
  area('shade', '#0b1a12', { size: SCREEN, pin: fill, alpha: 170 }),
  sprite(
    'paper',
    'ui/window/purple',
    { size: [640, 460] },
    label('title', '观演须知', { at: [0, 156], style: 'strong', fontSize: 36 }),
    RULES.map((rule, i) =>
      leftLabel(`rule${i}`, `${i + 1}. ${rule}`, { at: [-276, 76 - i * 72], size: [552, 64], fontSize: 25 }),
    ),
  ),
  tapToGoOn(-280),
);

const overlay = node(
  'prefab_laolunsi',
  { size: SCREEN, pin: fill },
  pictureButton('btn_back', 'ui/round/yellow/back', { at: [-320, 620], size: [80, 84], pin: { top: 5 } }),
  pictureButton('btn_tip', 'ui/round/blue/help', { at: [-232, 620], size: [60, 63], pin: { top: 16 } }),
  pictureButton(
    'btn_flower',
    'ui/round/pink',
    { at: [304, -470], size: [116, 121], pin: { bottom: 124 } },
    sprite('icon', 'ui/icon/bouquet', { at: [0, 8], size: [80, 80] }),
    label('label_num', '0', { at: [0, -44], style: 'light' }),
  ),
  touchArea(
    'btn_auto',
    { at: [304, -350], size: [110, 84], pin: { bottom: 264 } },
    slot('sprite_bg', [92, 47], { at: [0, 14] }),
    label('txt', '自动送花', { at: [0, -26], style: 'light', fontSize: 22 }),
  ),
  node(
    'btn_box',
    { at: [-302, -470], size: [124, 130], pin: { bottom: 124 } },
    sprite('sprite_box', 'ui/icon/wrapped-gift', { at: [0, 16], size: [84, 84] }),
    sprite('back', 'ui/bar/back', { at: [0, -46], size: [124, 30] }),
    sprite('sprite_progress', 'ui/bar/yellow/114x20', {
      at: [0, -46],
      size: [114, 20],
      mode: 'filled',
      fill: 'horizontal',
      fillRange: 0,
    }),
    label('label_num', '', { at: [0, -46], style: 'light', fontSize: 21 }),
  ),
  rules,
);

export const prefabs = {
  prefab_bg: sprite('prefab_bg', 'scene-laolunsi:hall', { size: [750, 1670] }),
  ...Object.fromEntries([
    fieldBuilding(
      'prefab_laolunsi_building_exit',
      stageBuildings.exit,
      [0, -664],
      upright('sprite_building', 'scene-laolunsi:things/exit', [0, 86], { opacity: 200 }),
      trigger('collider_trigger', [0, 12], [160, 40]),
    ),
    fieldBuilding(
      'prefab_laolunsi_building_obstacle',
      stageBuildings.obstacle,
      [0, -410],
      upright('sprite_building', 'scene-laolunsi:things/rope'),
      solid('wall', [0, 45], [800, 100]),
    ),
  ]),
  'host/prefab_host': node('prefab_host', { scale: 0.8 }, footShadow, skeleton('player', null, { animation: 'talk' })),
  prefab_light: node(
    'prefab_light',
    {},
    skeleton('light', 'scene-laolunsi:spine/machine/light', { at: [0, 80], scale: 5.6, animation: 'idle1' }),
  ),
  prefab_point: node('prefab_point', {}, sprite('sprite_point', 'scene-laolunsi:things/point', { size: [130, 50] })),
  prefab_flower: node(
    'prefab_flower',
    {},
    sprite('sprite', 'ui/icon/rose', { at: [0, -22], size: [38, 38], angle: 50 }),
  ),
  'ui/prefab_laolunsi': overlay,
};
