import { button, caption, dialog, getWays, itemHeading, richText, row, sprite } from '../../../kit';

const attribute = (i: number) =>
  sprite(
    `attr${i}`,
    'ui/row/green',
    { size: [188, 56] },
    richText('rich_attr', '', { align: 'center', fontSize: 23, color: '#2c7a33' }),
  );

/** Declared without its attributes: the code moves the parts above and below `attrs` apart when there are some. */
export default dialog(
  'prefab_itemDetail',
  { size: [660, 780], title: '道具详情', tone: 'blue', view: 'ItemDetail' },
  itemHeading('item', { at: [0, 254] }, button('btn_use', '使用', { at: [214, -30], size: [150, 66], hidden: true })),
  sprite('sprite_intro', 'ui/panel/inset', { at: [0, 110], size: [580, 124] }),
  richText('rich_intro', '', { at: [0, 110], size: [536, 100], fontSize: 25, lineHeight: 34 }),
  row('attrs', { at: [0, 40], size: [580, 68], gap: 8, hidden: true }, [1, 2, 3].map(attribute)),
  caption('waysTitle', '获取途径', { at: [0, 12] }),
  getWays('taskGroup', 330, { at: [0, -184] }),
);
