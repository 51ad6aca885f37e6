import { button, type Child, chatList, label, leftLabel, node, richText, slot, sprite } from '../../kit';
import { BUBBLE_LINE, bubbleText, headFrame, inputArea, page, ROW, rulers, sheet } from '../../kit/society/social';

/** The two sides of a row: the edge of the bubble at the head, and the way in which it grows from there. */
const SIDES = [
  { name: 'left', edge: 135, way: 1, bubble: 'other' },
  { name: 'right', edge: 477, way: -1, bubble: 'own' },
];
type Side = (typeof SIDES)[number];
const BUBBLE = 430;
/** A side stands here in its row, and its bubble begins so far above that. */
const SIDE_Y = -64;
const BUBBLE_TOP = 24;

const row = (name: string, height: number, ...children: Child[]) =>
  node(name, { size: [ROW, height], anchor: [0, 1] }, ...children);
const anchorX = ({ way }: Side) => (way > 0 ? 0 : 1);
const leftEdge = ({ edge, way }: Side) => (way > 0 ? edge : edge - BUBBLE);

const beside = (name: string, side: Side, y: number, fontSize: number) =>
  label(name, '', {
    at: [side.edge + 4 * side.way, y],
    anchor: [anchorX(side), 0.5],
    size: [320, 28],
    align: side.way > 0 ? 'left' : 'right',
    style: name === 'label_time' ? 'hint' : 'body',
    fontSize,
  });

const ground = (side: Side, height: number) =>
  sprite('sprite_bg', `socialize:textures/bubble_${side.bubble}`, {
    at: [side.edge, BUBBLE_TOP],
    anchor: [anchorX(side), 1],
    size: [BUBBLE, height],
  });

const speech = (side: Side) => [
  ground(side, BUBBLE_LINE),
  bubbleText('label_content', { at: [side.edge + 15 * side.way, BUBBLE_TOP], anchor: [anchorX(side), 1] }),
  beside('label_time', side, -40.2, 19),
];

const staffTag = sprite(
  'sprite_tag_gm',
  'ui/tag/red',
  { at: [82, -34], size: [76, 32], hidden: true },
  label('txt', '官方', { style: 'light', fontSize: 20 }),
);

const line = (name: string, x: number, y: number, fontSize: number, width = 400) =>
  richText(name, '', { at: [x, y], anchor: [0, 1], size: [width, 32], align: 'left', fontSize, lineHeight: 32 });

const prizeTexts = (x: number) => [line('label_type', x, -66, 27), line('label_content', x, -125, 22, 190)];
const ticketTexts = (x: number) => [line('label_type', x, -56, 27), line('label_content', x, -106, 22)];
const clubTexts = (x: number) => [
  slot('sprite_country', [76, 76], { at: [x + 38, -102] }),
  line('label_type', x + 88, -58, 23, 320),
  line('label_content', x + 88, -112, 22, 190),
];

const goButton = (text: string, y: number) =>
  button('btn_goto', text, {
    at: [497, y],
    size: [112, 38],
    textName: 'label_btn',
    text: { size: [90, 30], fontSize: 22 },
  });
const counts = [1, 2, 3].map(k =>
  sprite(
    `btn_goto${k}`,
    'ui/panel/dark',
    { at: [355, -109 - 32 * k], size: [96, 28] },
    label('label_btn', '', { size: [86, 26], style: 'light', fontSize: 19 }),
  ),
);

const shareCard = (name: string, texts: (x: number) => Child, buttons: Child, icon?: string) =>
  node(
    name,
    { hidden: true },
    SIDES.map(side =>
      node(
        side.name,
        {},
        texts(leftEdge(side) + 16),
        icon !== undefined && sprite('icon', `ui/icon/${icon}`, { at: [leftEdge(side) + 374, -168], size: [80, 80] }),
      ),
    ),
    buttons,
  );

const message = row(
  'prefab_socialize_dialog_node',
  135,
  headFrame({ at: [81.944, -51.3] }),
  SIDES.map(side =>
    node(side.name, { at: [0, SIDE_Y] }, beside('label_name', side, 42, 22), speech(side), side.way > 0 && staffTag),
  ),
  node(
    'share',
    { hidden: true },
    shareCard('guess', ticketTexts, goButton('查看', -171)),
    shareCard('union', clubTexts, goButton('加入', -141)),
    shareCard('card', prizeTexts, counts, 'glowing-star'),
    shareCard('equip', prizeTexts, counts, 'running-shoe'),
  ),
);

const post = row(
  'prefab_socialize_team_node',
  175,
  headFrame({ at: [81.944, -51.3] }),
  SIDES.map(side =>
    node(
      side.name,
      { at: [0, SIDE_Y] },
      beside('label_name', side, 42, 22),
      ground(side, 100),
      line('label_type', leftEdge(side) + 16, 14, 24),
      line('label_power', leftEdge(side) + 16, -30, 22, 260),
      button('btn_goto', '加入', {
        at: [leftEdge(side) + 360, -46],
        size: [112, 46],
        text: { size: [90, 30], fontSize: 22 },
      }),
      beside('label_time', side, -92, 19),
    ),
  ),
);

const whole = sheet(500, -494);
const onlyList = (note: string) => [
  whole.ground,
  leftLabel('label_note', note, { at: [-286, 470], style: 'hint' }),
  chatList('list_view', { at: [0, -20], size: [ROW, 930], rows: 8, gap: 0, fromLeft: true }),
];

export const prefabs = {
  prefab_socialize_dialog_node: message,
  prefab_socialize_world_dialog: page('prefab_socialize_world_dialog', inputArea(500)),
  prefab_socialize_system: page('prefab_socialize_system', onlyList('游戏的公告和提醒都在这里'), rulers),
  prefab_socialize_system_node: row(
    'prefab_socialize_system_node',
    100,
    sprite('icon', 'ui/icon/loudspeaker', { at: [76, -38], size: [64, 64] }),
    node('left', { at: [0, -38] }, speech(SIDES[0])),
  ),
  prefab_socialize_team: page('prefab_socialize_team', onlyList('其他经理分享的组队邀请会出现在这里')),
  prefab_socialize_team_node: post,
};
