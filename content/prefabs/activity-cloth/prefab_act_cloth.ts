import { dialog, richText, sprite } from '../../kit';

export default dialog(
  'prefab_act_cloth',
  {
    view: 'ActivityCloth',
    size: [660, 560],
    title: '新春换装',
    tone: 'pink',
    header: ['dress', 'red-paper-lantern', 'sparkles'],
    slogan: '穿新衣过新年',
  },
  ['t-shirt', 'billed-cap', 'running-shoe'].map((name, i) =>
    sprite(name, `ui/icon/${name}`, { at: [(i - 1) * 150, -30], size: [120, 120] }),
  ),
  richText(
    'rich_tip',
    '点击左上角的头像进入<color=#d8691a>形象</color>页面，换上喜欢的装扮，到广场上给朋友们拜年吧！',
    {
      at: [0, -170],
      size: [540, 84],
      lineHeight: 40,
      align: 'center',
    },
  ),
);
