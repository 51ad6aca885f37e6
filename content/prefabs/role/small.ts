import { upTo } from '../../../src/names/upTo';
import { button, column, dialog, itemCard, label, leftLabel, node, richText, slot, sprite } from '../../kit';
import { growthStep } from '../../kit/squad/growth';

const lines = (y: number, ...parts: ReturnType<typeof node>[]) =>
  column(
    'resultGroup',
    { at: [0, y], size: [500, 440], gap: 6 },
    upTo(8).map(n =>
      sprite(
        `attr${n}`,
        'ui/panel/inset',
        { size: [500, 50] },
        slot('sprite_attr', [40, 40], { at: [-212, 0] }),
        parts,
      ),
    ),
  );

export const prefabs = {
  prefab_roleUpStar: dialog(
    'prefab_roleUpStar',
    { size: [600, 700], tone: 'yellow', view: 'RoleUpStar' },
    slot('sprite_title', [360, 100], { at: [0, 280] }),
    node(
      'content',
      {},
      growthStep(
        'change',
        { at: [0, 190] },
        slot('tag_before', [96, 60], { at: [-120, 0] }),
        slot('tag_after', [96, 60], { at: [120, 0] }),
      ),
      lines(
        -83,
        leftLabel('label_intro', '', { at: [-180, 0], size: [110, 34] }),
        label('label_Num', '', { size: [110, 34] }),
        sprite('arrow', 'texture/res/sprite_right_arrow', { at: [84, 0], size: [32, 32] }),
        label('label_newNum', '', { at: [170, 0], size: [110, 34], style: 'good' }),
      ),
    ),
  ),
  prefab_roleUpResult: dialog(
    'prefab_roleUpResult',
    { size: [600, 600], title: '属性提升', view: 'RoleUpResult' },
    lines(-14, richText('intro', '', { at: [10, 0], align: 'center', fontSize: 28 })),
  ),
  prefab_roleDetailStarTip: dialog(
    'prefab_roleDetailStarTip',
    { size: [600, 540], title: '星级不足', view: 'RoleDetailStarTipView' },
    itemCard('Node', { at: [0, 120] }, label('label_name', '', { at: [0, -94], size: [260, 38], style: 'strong' })),
    richText('confirmTxt', '', { at: [0, -66], size: [480, 80], align: 'center', fontSize: 28, lineHeight: 40 }),
    button('btn_confirm', '确定', { at: [0, -186] }),
  ),
};
