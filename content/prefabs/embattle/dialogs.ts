/*
 * Describes, as plain data built once at load, the windows for changing players, coaches and
 * formations, together with the cells that fill their lists. Small builders turn a name and a
 * number into a subtree, the constants call them, and the exported map hands out each finished
 * tree under its prefab name. Labels and slots are mostly left empty and many marks start hidden,
 * so a tree is a blank form that other code fills by node name. Renaming a node therefore breaks
 * whatever looks it up. A list and its cell are separate prefabs that share one size constant.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../src/names/upTo';
import {
  button,
  type Child,
  closeButton,
  dialog,
  emptyNote,
  label,
  leftLabel,
  mask,
  node,
  overlay,
  type Pair,
  pictureButton,
  pressable,
  roleCard,
  slot,
  sprite,
  table,
  touchArea,
  use,
  windowFrame,
} from '../../kit';
import { attrIcon, COACH_ATTRS, earnedStars } from '../../kit/squad/coach';
import type { ToneName } from '../../paint/palette';

/**
 * Both the picker's table and the two cells made for it read this size, so they must change
 * together. Across, 4 × 152 + 3 × 10 = 638, which fits the table's 660; a width of 160 would need
 * 670 and overflow.
 */
const CELL: Pair = [152, 262];
/**
 * Size of a formation in its list and as a node. With a left margin of 10 and a step of 134 + 12 =
 * 146, the fifth one starts at 594 in a list 650 wide, so 56 of its 134 show.
 */
const FORMATION: Pair = [134, 170];

/** A card that leaves taps to what it lies on. */
const stillCard = (name: string, at: Pair, scale: number): NodeData => ({
  ...roleCard(name, { at, scale }),
  components: [],
});

/** A window whose parts hang directly below the root, where the code looks for them. */
const flatDialog = (name: string, title: string, tone: ToneName, size: Pair, ...children: Child[]) =>
  overlay(
    name,
    {},
    mask('sprite_mask'),
    windowFrame('window', { size, title, tone, close: false }),
    ...children,
    closeButton([size[0] / 2 - 24, size[1] / 2 - 18]),
  );

/**
 * The player and coach windows come from here and differ only in name, title, tone, empty note and
 * icon. Both lists expect cells of the same size.
 */
function picker(name: string, title: string, tone: ToneName, none: string, icon: string): NodeData {
  const list = table('table_view', {
    type: 'TableView2',
    at: [0, -14],
    size: [660, 812],
    cell: CELL,
    perLine: 4,
    gap: [10, 12],
  });
  // The note becomes the last child inside the table node, after whatever children the table
  // helper made. The fallback to an empty array covers a table that has none.
  const children = [...(list.children ?? []), emptyNote('label_none', none, icon)];
  // Spreading the list and then setting children keeps its position and component but replaces its
  // children, so the order of the two matters. The close button is placed from the size: 716 by
  // 920 puts it at [334, 442], near the upper right corner.
  return flatDialog(name, title, tone, [716, 920], { ...list, children });
}

/** Tutorials measure from a cell's upper left corner. */
const cell = (name: string, ...children: Child[]) => touchArea(name, { size: CELL, anchor: [0, 1] }, ...children);
/**
 * Half the cell, 76. As the cell's origin is its upper left corner, x runs from 0 to 152 and y
 * from 0 down to -262, which is why the parts below have negative heights.
 */
const MIDDLE = CELL[0] / 2;

/**
 * The dark mask reaches from y 0 to -224, over the card but not over the value plate, which starts
 * at -227. The slot and the two texts listed after the mask lie on top of it and stay readable. On
 * the plate, the attribute name ends at x -6, just where its number begins, so widening either
 * makes them overlap.
 */
const substitute = cell(
  'prefab_embattle_change_RoleNode',
  stillCard('card', [MIDDLE, -112], 0.66),
  sprite(
    'info',
    'ui/panel/inset',
    { at: [MIDDLE, -244], size: [150, 34] },
    label('label_attr', '', { at: [-38, 0], size: [64, 28], fontSize: 21 }),
    label('label_num', '', { at: [32, 0], size: [76, 28], style: 'strong', fontSize: 22 }),
  ),
  sprite(
    'foot',
    'ui/tag/night',
    { at: [32, -56], size: [52, 28] },
    label('txt', '', { size: [46, 24], style: 'light', fontSize: 18, outlineWidth: 2 }),
  ),
  sprite('rent', 'ui/word/purple/租借', { at: [36, -88], size: [60, 30], hidden: true }),
  slot('sprite_status', [36, 36], { at: [126, -84], hidden: true }),
  sprite('mask', 'ui/panel/dark', { at: [MIDDLE, -112], size: [152, 224], hidden: true }),
  slot('sprite_card', [28, 36], { at: [126, -128], angle: -12, hidden: true }),
  label('left_times', '', { at: [MIDDLE, -96], size: [140, 30], style: 'light', fontSize: 23, hidden: true }),
  label('rentTxt', '租借不可用', { at: [MIDDLE, -60], size: [140, 30], style: 'light', fontSize: 23, hidden: true }),
);

/**
 * The background is drawn at 0.66, so 230 by 394 becomes about 152 by 260 and fills the cell; the
 * mask has that same size and place. The plate spans -170 to -246 and carries the name with two
 * short labels below it, 12 to 74 and 78 to 140, leaving 4 between them.
 */
const coachCandidate = cell(
  'prefab_embattle_coach_change_node',
  slot('sprite_bg', [230, 394], { at: [MIDDLE, -130], scale: 0.66 }),
  slot('sprite_role', [136, 136], { at: [MIDDLE, -104] }),
  sprite('sprite_plate', 'ui/panel/dark', { at: [MIDDLE, -208], size: [138, 76] }),
  slot('sprite_tag', [56, 34], { at: [34, -24] }),
  label('label_lv', '', { at: [110, -26], size: [64, 26], style: 'light', fontSize: 21 }),
  earnedStars('stars', 'sprite_star', 24, { at: [MIDDLE, -164] }),
  label('label_name', '', { at: [MIDDLE, -194], size: [128, 32], style: 'light', fontSize: 25 }),
  label('label_contry', '', { at: [43, -226], size: [62, 24], style: 'gold', fontSize: 18, outlineWidth: 2 }),
  label('label_style', '', { at: [109, -226], size: [62, 24], style: 'gold', fontSize: 18, outlineWidth: 2 }),
  sprite('sprite_mask', 'ui/panel/dark', { at: [MIDDLE, -130], size: [152, 260], hidden: true }),
  label('label_mask', '', { at: [MIDDLE, -104], size: [140, 40], style: 'gold', hidden: true }),
);

/**
 * Subtracting 2.5 centres four skills on their parent: n = 1 gives x -168, n = 2 gives -56, n = 4
 * gives 168. Each is 104 wide in a step of 112, so 8 stays free between neighbours, and the outer
 * edges at 220 keep inside the plate's 232.
 */
const skill = (n: number) =>
  touchArea(
    `skill${n}`,
    { at: [(n - 2.5) * 112, 0], size: [104, 116] },
    slot('sprite_bg', [84, 84], { at: [0, 16] }),
    slot('sprite_skill', [64, 64], { at: [0, 17] }),
    sprite('sprite_lock', 'ui/mark/lock', { at: [26, -6], size: [38, 38] }),
    label('label_name', '', { at: [0, -42], size: [108, 26], fontSize: 21 }),
  );

/**
 * Rows go down by 232 and are 222 high, so 10 stays free: n = 1 lies at 372, n = 2 at 140, n = 3
 * at -92. Only the first seat gets the head coach's word picture. The coach's head, the add button
 * and the lock share the spot [-238, 2]; the lock alone starts hidden, so code must pick which of
 * them shows for the state of the seat.
 */
const seat = (n: number) =>
  sprite(
    `coach${n}`,
    'ui/panel/row',
    { at: [0, 604 - n * 232], size: [660, 222] },
    sprite('sprite_seat', 'ui/socket', { at: [-238, 2], size: [150, 190] }),
    node(
      'head',
      { at: [-238, 2] },
      slot('sprite_bg', [230, 296], { scale: 0.66 }),
      slot('sprite_head', [136, 136], { at: [0, 14] }),
      sprite('sprite_plate', 'ui/panel/dark', { at: [0, -70], size: [138, 34] }),
      slot('sprite_tag', [56, 34], { at: [-44, 76] }),
      earnedStars('stars', 'star', 24, { at: [0, -44] }),
      label('label_name', '', { at: [0, -70], size: [128, 30], style: 'light', fontSize: 24 }),
      pictureButton('btn_del', 'ui/round/red/minus', { at: [66, 84], size: [44, 46] }),
    ),
    node(
      'info',
      { at: [-140, 68] },
      sprite('sprite_job', n === 1 ? 'ui/word/orange/主教练' : 'ui/word/blue/副教练', { at: [62, 0], size: [125, 48] }),
      sprite('sprite_bg_lv', 'ui/panel/inset', { at: [200, 0], size: [120, 40] }),
      label('label_lv', '', { at: [200, 0], size: [108, 32], style: 'strong', fontSize: 25 }),
    ),
    // With a ground of its own: a tutorial shows it over a dimmed screen.
    sprite('skills', 'ui/panel/inset', { at: [84, -32], size: [464, 128] }, upTo(4).map(skill)),
    button('btn_change', '更换', { at: [244, 68], size: [130, 58], tone: 'blue' }),
    pictureButton(
      'btn_add',
      'ui/round/green/plus',
      { at: [-238, 2], size: [84, 87] },
      label('txt', '任命一位教练，提升全队属性', { at: [320, -20], style: 'hint', fontSize: 26 }),
    ),
    node(
      'lock',
      { hidden: true },
      sprite('icon', 'ui/mark/lock', { at: [-238, 2], size: [80, 80] }),
      label('label_lock', '', { at: [82, -18], size: [420, 40], style: 'hint', fontSize: 28 }),
    ),
  );

/**
 * Bonuses fill two columns row by row: index 0 goes to [-150, 56], 1 to [170, 56], 2 to [-150, 4].
 * Node names count from 1 in the order of the shared attribute list, so reordering that list moves
 * a bonus to another node name. The panel's top edge at -218 clears the third seat, which ends at
 * -203.
 */
const group = node(
  'group',
  {},
  upTo(3).map(seat),
  sprite(
    'attrs',
    'ui/panel/inset',
    { at: [0, -358], size: [660, 280] },
    label('label_title', '全队属性加成', { at: [0, 108], style: 'strong', fontSize: 28 }),
    COACH_ATTRS.map(([key, name], i) =>
      node(
        `attr${i + 1}`,
        { at: [i % 2 ? 170 : -150, 56 - Math.floor(i / 2) * 52] },
        attrIcon(key, [-110, 0]),
        leftLabel('label_name', name, { at: [-80, 0] }),
        leftLabel('label_num', '', { at: [0, 0], size: [130, 34], style: 'good', fontSize: 28 }),
      ),
    ),
  ),
);

/** It lies over the lower bar, so that the pitch shows each choice. Part of a fifth formation tells that there are more. */
const formationPicker = node(
  'prefab_embattle_changeFormation',
  { size: [750, 250], at: [0, -542], pin: { bottom: 0 } },
  sprite('sprite_bar', 'ui/panel/window', { at: [0, -29], size: [790, 280], components: [use('InputBlocker')] }),
  table('itemList', {
    at: [-44, -12],
    size: [650, 214],
    cell: FORMATION,
    horizontal: true,
    gap: [12, 0],
    margin: { left: 10, right: 10 },
  }),
  sprite('sprite_line', 'ui/line', { at: [284, -12], size: [200, 4], angle: 90 }),
  closeButton([330, -12]),
);

/**
 * The button fills the whole cell. The selection frame is 14 larger each way, so it sticks out 7
 * on a side and still fits the gap of 12 between cells. Neither the frame nor the lock starts
 * hidden; code filling a row must set both.
 */
const formationRow = node(
  'prefab_formation_node',
  { size: FORMATION },
  slot(
    'btn_formation',
    FORMATION,
    { components: pressable },
    label('label_name', '', { at: [0, -66], size: [116, 28], style: 'light', fontSize: 24 }),
    sprite(
      'sprite_selected',
      'ui/select',
      { size: [148, 184] },
      sprite('tick', 'ui/tick', { at: [48, 68], size: [48, 48] }),
    ),
    sprite('sprite_bot_lock', 'ui/mark/lock', { at: [0, 14], size: [64, 64] }),
  ),
);

/**
 * The two cards start inactive and, having no components, take no taps; the choice is made with
 * the two buttons below. The note's line break gives two lines of 38, 76 in all, inside a plate
 * 104 high.
 */
const exchange = dialog(
  'prefab_embattle_exchangeMember',
  { size: [680, 780], title: '无损换人', tone: 'orange', close: false, view: 'EmbattleExchangeMember' },
  label('label_out', '下场', { at: [-176, 200], style: 'bad', fontSize: 30 }),
  label('label_in', '上场', { at: [176, 200], style: 'good', fontSize: 30 }),
  { ...stillCard('card1', [-176, 10], 1), active: false },
  { ...stillCard('card2', [176, 10], 1), active: false },
  sprite('sprite_swap', 'ui/round/yellow/swap', { at: [0, 10], size: [84, 87] }),
  sprite(
    'sprite_note',
    'ui/panel/inset',
    { at: [0, 284], size: [600, 104] },
    label('txt', '无损换人会互换两名球员的等级与突破\n超出新球员上限的部分全额返还', { lineHeight: 38 }),
  ),
  button('btn_change', '直接换人', { at: [-150, -305], size: [250, 84], tone: 'blue' }),
  button('btn_specChange', '无损换人', { at: [150, -305], size: [250, 84], tone: 'yellow' }),
);

/**
 * Each key repeats the name of its root node, so a rename has to be made in both places. The coach
 * group is the taller window, 1080 against the pickers' 920, to hold three seats and the bonus
 * panel.
 */
export const prefabs = {
  prefab_embattle_change: picker('prefab_embattle_change', '更换球员', 'green', '这个位置没有可换的球员', 'goal-net'),
  prefab_embattle_change_RoleNode: substitute,
  prefab_embattle_coach_change: picker('prefab_embattle_coach_change', '选择教练', 'blue', '还没有教练', 'clipboard'),
  prefab_embattle_coach_change_node: coachCandidate,
  prefab_embattle_coachgroup: flatDialog('prefab_embattle_coachgroup', '教练组', 'blue', [716, 1080], group),
  prefab_embattle_changeFormation: formationPicker,
  prefab_formation_node: formationRow,
  prefab_embattle_exchangeMember: exchange,
};
