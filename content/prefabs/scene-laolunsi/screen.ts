import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import {
  avatarHead,
  type Child,
  ITEM_CARD,
  label,
  leftLabel,
  masked,
  node,
  type Pair,
  PLAYER_CARD,
  playerCard,
  slot,
  sprite,
  table,
  use,
} from '../../kit';

const ROW: Pair = [620, 176];
const LIST = { size: [630, 490] as Pair };

/** A performer's head with his name and server. */
const person = (at: Pair, scale = 1) =>
  node(
    'player',
    { at, scale },
    sprite('ground', 'ui/panel/inset', { at: [0, 28], size: [92, 92] }),
    masked('head', { at: [0, 28], size: [86, 86] }, avatarHead('pic', 102, { at: [0, -8] })),
    label('txt', '', { at: [0, -38], size: [160, 30], style: 'light', fontSize: 24 }),
    label('label_server', '', { at: [0, -64], size: [160, 24], fontSize: 18, color: '#c9d6ff' }),
  );

const formation = (at: Pair, scale: number) =>
  node(
    'format',
    { at, scale },
    slot('node', [190, 230], { at: [0, 16] }),
    label('txtLv', '', { at: [0, -76], style: 'light', fontSize: 28 }),
  );

const feat = (at: Pair, fontSize: number, width: number) =>
  label('txt', '', { at, size: [width, fontSize + 14], style: 'gold', fontSize });

const row = (name: string, ...children: Child[]): [string, NodeData] => [
  `node/prefab_lineNode_${name}`,
  sprite(`prefab_lineNode_${name}`, 'ui/panel/dark', { size: ROW }, person([-218, 2]), ...children),
];

const panelOf = (name: string, ...children: Child[]) => node(name, { hidden: true }, ...children);
const cardList = (name: string, heading: string, cell: Pair, perLine: number) =>
  panelOf(
    name,
    leftLabel('heading', heading, { at: [-290, 200], size: [580, 66], style: 'gold', fontSize: 52 }),
    table('itemList', { ...LIST, cell, perLine, gap: [8, 8], margin: { top: (LIST.size[1] - cell[1]) / 2 } }),
  );
const rowList = (name: string, list: string) => panelOf(name, table(list, { ...LIST, cell: ROW, gap: [0, 6] }));

const screen = node(
  'prefab_screen',
  {},
  sprite('frame', 'scene-laolunsi:things/screen'),
  node(
    'common',
    {},
    label('txtTitle', '', { at: [0, 50], size: [580, 100], style: 'gold', fontSize: 76, hidden: true }),
    label('txtTip', '', { at: [0, -60], style: 'title', hidden: true }),
    sprite('icon', 'ui/icon/microphone', { at: [-104, 252], size: [40, 40], hidden: true }),
    leftLabel('txtNum', '', { at: [-76, 252], style: 'light', hidden: true }),
  ),
  node(
    'content',
    { at: [0, -24] },
    cardList('member', '招募到强援！', PLAYER_CARD, 3),
    cardList('coach', '请来好教练！', PLAYER_CARD, 3),
    cardList('equip', '抽到好装备！', [ITEM_CARD, ITEM_CARD], 4),
    ['members', 'equips', 'coachs'].map(name => rowList(name, 'yList')),
    ['wins', 'dianqius'].map(name => rowList(name, 'itemList')),
    panelOf(
      'win',
      person([-190, 160], 1.1),
      feat([90, 170], 52, 380),
      formation([-206, -90], 1),
      playerCard('roleCard', { at: [0, -90], scale: 0.95 }),
      playerCard('coachCard', { at: [206, -90], scale: 0.95 }),
    ),
    panelOf(
      'dianqiu',
      person([-150, -50], 1.6),
      feat([0, 170], 56, 560),
      playerCard('roleCard', { at: [140, -60], scale: 1.1 }),
    ),
  ),
);

const strip = node('content', {
  anchor: [0, 0.5],
  size: [400, 170],
  components: [use('Layout', { flow: 'row', spacingX: 10, resize: true })],
});

export const prefabs = {
  prefab_screen: screen,
  ...Object.fromEntries([
    row('role', node('cards', { at: [-116, 0] }, node('view', {}, strip))),
    row(
      'win',
      feat([-88, 0], 28, 96),
      formation([16, 0], 0.55),
      playerCard('roleCard', { at: [132, 0], scale: 0.56 }),
      playerCard('coachCard', { at: [248, 0], scale: 0.56 }),
    ),
    row('dianqiu', playerCard('roleCard', { at: [-50, 0], scale: 0.6 }), feat([164, 0], 36, 260)),
  ]),
};
