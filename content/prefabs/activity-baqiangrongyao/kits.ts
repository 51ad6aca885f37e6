import { upTo } from '../../../src/names/upTo';
import {
  itemCell,
  label,
  listRow,
  moneyButton,
  node,
  progressBar,
  ROW_WIDTH,
  redDot,
  richText,
  slot,
  sprite,
} from '../../kit';
import { EVENT_TOP, eventWindow, listBetween } from '../../kit/activities/event';

const KIT_ROW: [number, number] = [ROW_WIDTH, 176];

const shirt = (name: string, picture: string, text: string, x: number) =>
  node(
    name,
    { at: [x, 26] },
    slot(picture, [92, 92]),
    label('txt', text, { at: [0, -54], style: 'hint', fontSize: 20 }),
  );

export const prefabs = {
  prefab_baqiangrongyaoView: eventWindow(
    'prefab_baqiangrongyaoView',
    {
      view: 'BaQiangRongYao',
      title: '八强荣耀',
      tone: 'red',
      header: ['t-shirt', 'trophy', 'globe-showing-americas'],
      slogan: '披上强队战袍',
      note: '第一套免费，集得越多奖励越多',
    },
    listBetween('tableview', [EVENT_TOP, -306], KIT_ROW),
    listRow(
      'liangou',
      { at: [0, -410], size: [ROW_WIDTH, 192], tone: 'yellow' },
      progressBar('progress', { at: [-24, -30], size: [560, 26], tone: 'orange', textName: false }),
      node(
        'rewardNode',
        {},
        upTo(5).map(n =>
          node(
            `item${n}`,
            { at: [112 * n - 304, 0] },
            itemCell('card', { at: [0, 36], scale: 0.8 }),
            label('label_num', '', { at: [0, -64], size: [112, 30], fontSize: 22 }),
          ),
        ),
      ),
    ),
  ),
  prefab_libao_node: listRow(
    'prefab_libao_node',
    { size: KIT_ROW },
    node(
      'rewards',
      {},
      node(
        'country',
        { at: [-226, 30] },
        slot('sprite_country', [76, 76]),
        label('label_title', '', { at: [0, -56], size: [164, 32], style: 'strong', fontSize: 24 }),
      ),
      shirt('zhuduifu', 'sprite_duifu1', '主场', -70),
      shirt('keduifu', 'sprite_duifu2', '客场', 44),
      richText('rich_txt', '', { at: [-100, -62], fontSize: 22, align: 'center' }),
    ),
    moneyButton(
      'btn_buy',
      { at: [210, 0], size: [184, 76], textName: 'label_btn' },
      node('diam', {}, richText('rich_cost', '', { at: [0, 4], align: 'center', fontSize: 30, color: '#ffffff' })),
    ),
    redDot([294, 32], 'sprite_tip'),
    sprite('sprite_mask', 'ui/panel/dark', { size: KIT_ROW, opacity: 90, hidden: true }),
    label('label_buy', '已购买', { at: [210, 0], style: 'button', hidden: true }),
  ),
};
