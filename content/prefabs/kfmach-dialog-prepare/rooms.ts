/*
 * Builds two waiting rooms from the same matchRoom frame. The first adds cheering panels with a
 * small crowd, and the second shows just a stadium and a hint.
 */
import { upTo } from '../../../src/names/upTo';
import { node, richText, sprite } from '../../kit';
import { actionButton, byName, cheerButton, cheerPanels, line, matchRoom, ROOM_BUTTON_Y } from '../../kit/tournament';

const FANS = ['star-struck', 'partying-face', 'grinning-face', 'smiling-face-with-sunglasses'];
const A_ROW = 8;

/**
 * Heads 1 to 8 fill the upper row from x -133 to 133, and 9 to 15 start again at -133, 44 lower.
 * At 42 wide on a step of 38, neighbours overlap by 4. Faces repeat every four heads.
 */
const heads = () =>
  node(
    'heads',
    { at: [0, -58] },
    upTo(15).map(n =>
      sprite(`sprite_head${n}`, `ui/icon/${FANS[n % FANS.length]}`, {
        at: [(((n - 1) % A_ROW) - 3.5) * 38, n > A_ROW ? -44 : 0],
        size: [42, 42],
        hidden: true,
      }),
    ),
  );

export const prefabs = byName(
  matchRoom(
    'prefab_kfmatch_prepare',
    'KFMatchPrepare',
    'blue',
    -160,
    cheerPanels(false, heads),
    actionButton('btn_format2', '查看阵容', { at: [-160, ROOM_BUTTON_Y], size: [260, 90], tone: 'blue', hidden: true }),
    cheerButton(),
    richText('rich_cheer_reward', '', { at: [160, -326], align: 'center', color: '#ffffff', fontSize: 23 }),
  ),
  matchRoom(
    'prefab_kfmatch_prepare2',
    'KFMatchPrepare2',
    'blue',
    0,
    sprite('icon', 'ui/icon/stadium', { at: [0, -72], size: [120, 120] }),
    line('label_hint', '开赛前5分钟开始入场，请留在大厅等待开球', [0, -164], 640, 24),
  ),
);
