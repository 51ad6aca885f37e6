/*
 * Builds the panel in which a player picks a move during a duel, the screen for viewers, and the
 * label for one message. The choice panel stacks the two duellists above the options, and lays a
 * hidden countdown with an input blocker over them. The viewer screen has a countdown of its own,
 * a notice bar and a row for typing. Parts that depend on the state of play start hidden, so the
 * code that drives them must show them by name.
 */
import type { ClipData } from '../../../../src/engine/prefab/ClipData';
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { button, edge, editBox, label, node, pressable, SCREEN, slot, sprite, use } from '../../../kit';
import { caption, matchSprite, playing, track } from '../../../kit/competitions/match';

/**
 * The empty path turns the very node that plays the clip. A full turn of -360 ends where it began,
 * so the loop of 5 s shows no jump.
 */
export const clips: Record<string, ClipData> = {
  skillReady: { loop: true, tracks: [track('', 'angle', [0, 0], [5, -360])] },
};

/**
 * The whole plate takes the press. Placed at 234 it begins at 234 - 131 = 103, which leaves 21
 * beside the round button, whose half width is 82.
 */
const option = (name: string, tone: string, x: number): NodeData =>
  sprite(
    name,
    `ui/btn/${tone}`,
    { at: [x, -4], size: [262, 132], components: pressable },
    slot('sprite_name_skill', [230, 76], { at: [0, 24] }),
    sprite('sprite_line', 'ui/panel/dark', { at: [0, -30], size: [222, 36] }),
    caption('label_skill_add', '', [0, -30], [206, 30], { color: '#ffe26b' }),
  );

/**
 * Both round buttons take the same place, and `hidden` decides which one is there at first. The
 * glow comes first so that it turns behind the button. The picture for no skill has the icon's
 * place and size, and can stand in for it.
 */
const skillButton = (name: string, tone: string, hidden: boolean): NodeData =>
  node(
    name,
    { at: [0, -1.9], size: [164, 164], hidden, components: pressable },
    sprite('effect', 'ui/glow', {
      size: [330, 330],
      components: [playing('skillReady')],
    }),
    sprite('sprite_bg', `ui/round/${tone}`, { size: [160, 166], mode: 'simple' }),
    slot('sprite_skill_icon', [122, 122], { at: [0, 8] }),
    matchSprite('sprite_wujineng', 'qte/no_skill', { at: [0, 8], size: [122, 122], hidden: true }),
    slot('sprite_skill_used_red', [128, 128], { at: [0, 8], hidden: true }),
    sprite('sprite_name_bg', 'ui/panel/note', { at: [0, -66], size: [170, 46] }),
    caption('label_skill_name', '', [0, -66], [146, 32]),
  );

/**
 * The text sits in a node of its own, so `dam` and `rate` can both hold a `label_info`. It starts
 * at 50 - 86 = -36, where the attacker's portrait ends.
 */
const figure = (name: string, y: number): NodeData =>
  node(name, { at: [50, y] }, caption('label_info', '', [0, 0], [172, 32], { align: 'left' }));

/**
 * Hidden and empty at first. It gets no place here, so both effects start from the same point of
 * the attacker's panel.
 */
const effect = (name: string, color: string): NodeData =>
  label(name, '', { anchor: [0.2, 0.25], style: 'light', fontSize: 25, color, hidden: true });

/**
 * Spans -365 to -75, the mirror image of the keeper's panel.
 */
const attacker = node(
  'attackInfo',
  { at: [-220, 136], size: [290, 112] },
  slot('sprite_team', [290, 112]),
  slot('sprite_attacker_head', [112, 112], { at: [-90, 8] }),
  figure('dam', 22),
  figure('rate', -18),
  effect('label_effect1', '#a8ee8c'),
  effect('label_effect2', '#ffb09f'),
);

/**
 * The type is written out because a bare array would be read as `number[]`, which does not fit a
 * size of two numbers.
 */
const HP: [number, number] = [185, 18];
/**
 * `satisfies` checks the pairs and keeps them as tuples. The x is the left end of the bar: the
 * back's centre -41.5 less half of 185 gives -134.
 */
const hpBar = { at: [-134, -22], anchor: [0, 0.5] } satisfies { at: [number, number]; anchor: [number, number] };

/**
 * The cream bar lies exactly on the slide and has the same left anchor, so the two can shrink
 * separately and still start together. The back is 8 larger in both directions, a rim of 4.
 */
const keeper = sprite(
  'keepInfo',
  'ui/panel/note',
  { at: [220, 136], size: [290, 112] },
  slot('sprite_keep_head', [104, 104], { at: [96, 8] }),
  caption('label_keep_name', '', [-42, 22], [176, 34]),
  sprite('sprite_hp_bg', 'ui/bar/back', { at: [-41.5, -22], size: [193, 26] }),
  slot('sprite_hp_slide', HP, hpBar),
  sprite('sprite_hp_white', 'ui/bar/cream', { ...hpBar, size: HP }),
  caption('label_hp', '', [-42, -22], [170, 28]),
);

/**
 * The places passed in stand at 300 and 226, so even the lower one, ending at 200, clears the
 * duellists' panels, which reach up to 136 + 56 = 192.
 */
const opposingSkill = (name: string, at: [number, number]): NodeData =>
  node(
    name,
    { at, hidden: true },
    slot('sprite_skill_bg', [226, 52]),
    slot('sprite_skill_icon', [56, 56], { at: [-88, 0] }),
    caption('label_skill_name', '', [22, 1], [156, 32]),
  );

/** Its blocker lies over the options while somebody else chooses. */
const countdown = node(
  'countdown',
  { at: [0, 76], size: [750, 380], hidden: true, components: [use('InputBlocker')] },
  sprite('sprite_bg', 'ui/panel/dark', { at: [0, -80], size: [744, 176] }),
  caption('label_tip', '等待队友做出选择', [0, -80], [520, 46]),
  sprite('sprite_time', 'ui/icon/stopwatch', { at: [-33.6, 65], size: [54, 54] }),
  caption('label_time', '', [24.9, 65], [64, 56], { style: 'gold' }),
);

/**
 * Order matters: the countdown comes last so that its blocker lies above the options and both
 * round buttons. It spans -114 to 266 in height, while the options reach from -70 to 62. Put
 * earlier, it would leave them open to presses.
 */
const choice = edge(
  'prefab_battle_qte',
  'bottom',
  { size: [750, 220], pin: { bottom: 16 } },
  // Above the place from which the shooter's effects sink.
  opposingSkill('leftSkillInfo', [-246, 300]),
  opposingSkill('rightSkillInfo', [246, 226]),
  attacker,
  keeper,
  option('left', 'blue', -234),
  option('right', 'orange', 234),
  skillButton('mid', 'yellow', false),
  skillButton('mingrentang', 'purple', true),
  countdown,
);

/** Stands on the screen's lower edge, as the choice panel does whose time it counts. */
const viewer = edge(
  'prefab_battle_viewer',
  'bottom',
  { size: SCREEN },
  node('msgs', {}),
  button('btn_quit_top', '退出', { at: [300, 400], size: [124, 64], tone: 'red', hidden: true, pin: { top: 232 } }),
  sprite(
    'operate',
    'ui/panel/night',
    { at: [0, -553], size: [750, 212], hidden: true, components: [use('InputBlocker')] },
    caption('label_tip', '', [0, -34], [600, 42]),
  ),
  node(
    'countdown',
    { at: [0, -503], hidden: true },
    sprite('sprite_time', 'ui/icon/stopwatch', { at: [-34, 104], size: [54, 54] }),
    caption('label_time', '', [26, 104], [64, 56], { style: 'gold' }),
  ),
  sprite(
    'dialogs',
    'ui/panel/note',
    { at: [0, -620], size: [740, 88], hidden: true },
    node(
      'input_dialog',
      { at: [-128, 0] },
      editBox('editbox', { size: [450, 60], placeholder: '发条弹幕吧', maxLength: 30 }),
    ),
    button('btn_forbid', '屏蔽', { at: [168, 0], size: [120, 64], tone: 'blue' }),
    button('btn_quit', '退出', { at: [296, 0], size: [120, 64], tone: 'red' }),
  ),
);

/**
 * In the viewer's bottom row the input ends at -128 + 225 = 97, and the buttons follow from 108
 * and 236; a wider input would run under the first one. The message label is anchored at its left
 * end, so longer text grows to the right from -110.
 */
export const prefabs = {
  prefab_battle_qte: choice,
  prefab_battle_viewer: viewer,
  prefab_battle_msg: node(
    'prefab_battle_msg',
    {},
    label('label_msg', '', { at: [-110, 0], anchor: [0, 0.5], style: 'light', fontSize: 28 }),
  ),
};
