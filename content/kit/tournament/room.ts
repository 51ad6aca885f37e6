import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import {
  type Child,
  label,
  leftLabel,
  node,
  pictureButton,
  richText,
  screenBackground,
  slot,
  sprite,
  TOP_BAR,
  viewComponents,
} from '..';
import { overlay } from '../window';
import { actionButton, HALVES, line, question, scheduleButton, teams } from './parts';

/** Where the buttons of a room stand. */
export const ROOM_BUTTON_Y = -400;

/** The screen of a `MatchRoom`. The children go into `mid`, between y = -20 and -340; it brings no cheer button. */
export const matchRoom = (
  name: string,
  view: string,
  tone: ToneName,
  formatX: number,
  ...children: Child[]
): NodeData =>
  overlay(
    name,
    { components: viewComponents({ view }) },
    screenBackground('stadium'),
    sprite(
      'bar',
      `ui/top/${tone}`,
      { at: [0, 612], size: [750, TOP_BAR], pin: { top: 0, left: 0, right: 0 } },
      leftLabel('label_title', '比赛大厅', { at: [-264, 10], size: [264, 60], style: 'title' }),
    ),
    node(
      'mid',
      {},
      sprite('plate', 'ui/panel/note', { at: [0, -20], size: [710, 960] }),
      teams(210),
      sprite('starttime', 'ui/panel/soft', { at: [0, 28], size: [340, 50] }, line('label_time', '', [0, 0], 320, 28)),
      line('label_countdown', '', [0, -236], 520, 38, { style: 'gold' }),
      actionButton('btn_format', '调整阵容', { at: [formatX, ROOM_BUTTON_Y], size: [260, 90], tone: 'blue' }),
      ...children,
      slot('sprite_countdown', [220, 220], { at: [0, -330], hidden: true }),
    ),
    node(
      'top',
      { at: [0, 456] },
      sprite('sprite_round', `ui/ribbon/${tone}`, { size: [660, 92] }),
      line('label_round', '', [0, 8], 440, 32),
      line('label_round2', '', [0, -72], 300, 30, { style: 'gold' }),
    ),
    pictureButton('btn_back', 'ui/round/yellow/back', { at: [-320, 620], size: [80, 84], pin: { top: 5 } }),
    scheduleButton(),
  );

/** What cheering has brought the two sides: `cheer/left/rich_cheer` and its sister. */
export const cheerPanels = (hidden: boolean, more: () => Child = () => []): NodeData =>
  node(
    'cheer',
    { at: [0, -44] },
    HALVES.map(([side, sign]) =>
      sprite(
        side,
        'ui/panel/soft',
        { at: [sign * 180, 0], size: [300, 56], hidden },
        sprite('icon', 'ui/icon/megaphone', { at: [-118, 2], size: [52, 52] }),
        richText('rich_cheer', '', { at: [22, 0], align: 'center', color: '#ffffff', fontSize: 26 }),
        more(),
      ),
    ),
  );

export const cheerButton = (...children: Child[]): NodeData =>
  actionButton('btn_cheer', '鼓舞士气', { at: [160, ROOM_BUTTON_Y], size: [260, 90], tone: 'orange' }, ...children);

/** The screen of a `CupRoom`. */
export const cupRoom = (name: string, view: string, tone: ToneName): NodeData =>
  matchRoom(
    name,
    view,
    tone,
    -160,
    cheerPanels(true),
    line('label_hint', '开赛前5分钟开始入场，请留在大厅等待开球', [0, -150], 640, 24),
    cheerButton(sprite('sprite_forbid', 'ui/icon/prohibited', { at: [114, 32], size: [52, 52], hidden: true })),
    line('label_cheer_limit', '', [160, -326], 340, 22),
  );

/** The question of its `CheerWindow`. */
export const cheerWindow = (name: string, tone: ToneName): NodeData =>
  question(
    name,
    '鼓舞士气',
    tone,
    500,
    sprite('icon', 'ui/icon/megaphone', { at: [-170, 84], size: [150, 150] }),
    label('label_intro', '本场比赛全队属性提升', { at: [80, 124], style: 'strong', fontSize: 28 }),
    label('label_attr', '', { at: [80, 58], size: [200, 70], style: 'gold', fontSize: 58 }),
    label('label_ask', '鼓舞的次数有限，要用在这一场吗？', { at: [0, -50], style: 'hint', fontSize: 26 }),
  );
