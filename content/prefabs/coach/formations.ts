import {
  button,
  dialog,
  label,
  leftLabel,
  node,
  richText,
  scrollArea,
  skeleton,
  slot,
  sprite,
  touchArea,
  use,
  withChildren,
} from '../../kit';

const icon = () => [slot('sprite_bg', [112, 112]), slot('sprite_card', [92, 92], { at: [0, 1] })];

const namedValue = (name: string, title: string, at: [number, number], valueName: string, gap: number) =>
  label(
    name,
    title,
    { at, anchor: [0, 0.5], align: 'left' },
    leftLabel(valueName, '', { at: [gap, 0], size: [124, 36], style: 'good', fontSize: 28 }),
  );

function bonus(name: string, y: number) {
  const line = namedValue(name, '', [74, y], 'txt', 120);
  const effect = skeleton('upEffect', 'spine/effect/ui/upStar', { at: [150, 0], scale: 0.7, hidden: true });
  return withChildren(line, effect);
}

const top = node(
  'top',
  { at: [0, 240] },
  sprite(
    'line',
    'ui/panel/inset',
    { at: [0, 166], size: [640, 60] },
    namedValue('txtLv', '阵型大师等级', [-298, 0], 'num', 168),
    namedValue('txtBuff', '', [50, 0], 'num', 120),
  ),
  scrollArea('formatGroup', {
    at: [0, -34],
    size: [640, 316],
    contentComponents: [use('Layout', { flow: 'grid', spacingX: 0, spacingY: 0, resize: true })],
  }),
);

const bot = sprite(
  'bot',
  'ui/panel/row',
  { at: [0, -130], size: [640, 340] },
  node(
    'detail',
    { hidden: true },
    node('formatNode', { at: [-244, 92] }, icon()),
    namedValue('txtFormat', '阵型', [-170, 116], 'txt', 66),
    namedValue('txtLv', '等级', [-170, 66], 'txt', 66),
    bonus('txtBuff1', 116),
    bonus('txtBuff2', 66),
    sprite('sprite_line', 'ui/line', { at: [0, 22], size: [590, 4] }),
    node(
      'intro',
      {},
      [0, 1, 2].map(i =>
        richText(`skill${i + 1}`, '', { at: [-294, -10 - i * 42], anchor: [0, 0.5], size: [590, 36], align: 'left' }),
      ),
    ),
    label('label_hint', '加成与技能在使用该阵型时生效', { at: [0, -138], style: 'hint' }),
  ),
  node(
    'lock',
    { hidden: true },
    sprite('icon', 'ui/mark/lock', { at: [0, 40], size: [110, 110] }),
    label('txt', '', { at: [0, -60], style: 'strong' }),
  ),
);

export const prefabs = {
  prefab_coachFormat: dialog(
    'prefab_coachFormat',
    { size: [700, 1000], title: '阵型训练', view: 'CoachFormat' },
    top,
    bot,
    sprite('sprite_cost', 'ui/panel/deep', { at: [0, -340], size: [250, 56] }),
    richText('txtCost', '', { at: [0, -340], align: 'center', fontSize: 28 }),
    button('btnLv', '升级', { at: [0, -422], size: [250, 84] }),
  ),
  prefab_formatNode: touchArea(
    'prefab_formatNode',
    { size: [128, 156], anchor: [0.5, 0.59] },
    icon(),
    sprite('selected', 'ui/select', { size: [126, 126], hidden: true }),
    sprite('lock', 'ui/mark/lock', { size: [56, 56] }),
    label('txt_name', '', { at: [0, -74], size: [120, 28], style: 'strong', fontSize: 24 }),
  ),
};
