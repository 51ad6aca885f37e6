import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { type Child, fill, label, mask, node, SCREEN, script, sprite, use } from '../../kit';
import { banner, confetti, moving, sparkles, tapToGoOn } from '../../kit/dialogs/celebration';

/** A banner that celebrates a rise, over the dimmed screen. */
const rise = (name: string, view: string, title: string, icon: string, ...children: Child[]): NodeData =>
  node(
    name,
    { size: SCREEN, pin: fill, components: [script(view)] },
    mask('mask', 185),
    sprite('sprite_light', 'ui/glow', { at: [0, 190], size: [760, 760], components: moving('turn') }),
    sparkles([0, 210], 240),
    sprite('sprite_icon', icon, { at: [0, 190], size: [210, 210], components: moving('pop') }),
    banner(title, 20),
    ...children,
    confetti([0, 190]),
  );

const arrow = (at: [number, number]) => sprite('sprite_arrow', 'ui/glyph/right', { at, size: [56, 56] });
const number = (name: string, at: [number, number], ...children: Child[]) =>
  label(name, '', { at, size: [200, 70], style: 'gold', fontSize: 56, components: moving('fade') }, ...children);

/** One effect of a VIP level; hidden until there is one. */
const effect = (i: number): NodeData =>
  sprite(
    `effect${i}`,
    'ui/panel/row',
    { size: [520, 56], hidden: true, components: moving('unroll') },
    node('intro', {
      size: [490, 40],
      components: [{ type: 'RichText', fontSize: 25, color: '#5b3a21', maxWidth: 490, align: 'center' }],
    }),
  );

export const prefabs = {
  prefab_teamLevelUp_popWindow: rise(
    'prefab_teamLevelUp_popWindow',
    'TeamLevelUpDialog',
    '球队升级',
    'ui/bigIcon/trophy',
    sprite('sprite_bg', 'ui/panel/night', { at: [0, -100], size: [460, 104] }),
    number('label_curNum', [-116, -100], number('label_afterNum', [232, 0])),
    arrow([0, -100]),
    tapToGoOn(-300),
  ),
  prefab_teamBreak_popWindow: rise(
    'prefab_teamBreak_popWindow',
    'TeamBreakPopWindow',
    '等级突破',
    'ui/bigIcon/rocket',
    sprite('sprite_bg', 'ui/panel/night', { at: [0, -120], size: [420, 150] }),
    label('label_intro', '球队等级上限提升至', { at: [0, -84], style: 'light', fontSize: 30 }),
    number('label_Num', [0, -146]),
    tapToGoOn(-300),
  ),
  prefab_roleBreak_popWindow: rise(
    'prefab_roleBreak_popWindow',
    'RoleBreakDialog',
    '突破成功',
    'ui/bigIcon/flexed-biceps',
    node(
      'content',
      { at: [0, -120] },
      sprite('sprite_bg', 'ui/panel/night', { at: [0, -8], size: [420, 170] }),
      label('label_lv', '球员等级上限', { at: [-50, 30], style: 'light', fontSize: 30 }, number('num', [170, 0])),
      label('label_skill', '技能等级上限', { at: [-50, -46], style: 'light', fontSize: 30 }, number('num', [170, 0])),
    ),
    tapToGoOn(-300),
  ),
  prefab_vipLevelUp_popWindow: rise(
    'prefab_vipLevelUp_popWindow',
    'VipLevelUpDialog',
    '贵宾升级',
    'ui/bigIcon/crown',
    node(
      'tip',
      { at: [0, -76] },
      sprite('sprite_ground', 'ui/panel/night', { size: [460, 84] }),
      label('label_tip', '恭喜成为', { at: [-120, 0], style: 'light', fontSize: 32 }),
      node(
        'level',
        { at: [60, 0] },
        label('vip', '贵宾', { at: [-20, 0], style: 'gold', fontSize: 44 }),
        number('intro', [70, 0]),
      ),
    ),
    sprite(
      'sprite_bg',
      'ui/panel/night',
      {
        at: [0, -130],
        anchor: [0.5, 1],
        size: [580, 410],
        components: [use('Layout', { flow: 'column', spacingY: 8, paddingTop: 20, paddingBottom: 20, resize: true })],
      },
      ...[0, 1, 2, 3, 4, 5].map(effect),
    ),
    tapToGoOn(-590),
  ),
  prefab_teamBattleUp_popWindow: node(
    'prefab_teamBattleUp_popWindow',
    { size: SCREEN, pin: fill, components: [script('TeamBattleUpDialog')] },
    node('mask', { size: SCREEN, pin: fill }),
    node(
      'window',
      { size: [620, 190] },
      sprite('sprite_bg', 'ui/panel/note', { size: [620, 140], components: moving('unroll') }),
      sprite('sprite_fire', 'texture/bg/sprite_fire_anim_1', { at: [-226, 22], size: [150, 180] }),
      node(
        'textContent',
        { at: [50, 0] },
        label('label_title', '战力', { at: [-130, 34], style: 'light', fontSize: 30 }),
        label('label_curNum', '', { at: [-20, -20], size: [240, 60], style: 'title', fontSize: 48 }),
        label('label_plus', '+', { at: [118, -18], color: '#8df06a', style: 'light', fontSize: 44 }),
        label('label_afterNum', '', {
          at: [180, -20],
          size: [130, 60],
          style: 'light',
          color: '#8df06a',
          fontSize: 44,
        }),
      ),
    ),
  ),
};
