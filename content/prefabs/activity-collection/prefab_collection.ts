import { area, dialog, helpButton, itemCard, label, node, richText, sprite, tabRow, use } from '../../kit';
import { elevenPlaces, memberSlot, rewardFoot } from '../../kit/activities/offers';

export default dialog(
  'prefab_collection',
  {
    view: 'Collection',
    size: [700, 1080],
    title: '球星集结',
    tone: 'blue',
    header: ['busts-in-silhouette', 'gem-stone', 'soccer-ball'],
    slogan: '凑齐梦之队',
    note: '每多一名球员，多领一份钻石',
  },
  tabRow(
    'tabGroup',
    [
      ['junhen', '均衡之队'],
      ['jingong', '进攻之队'],
      ['kongqiu', '控球之队'],
    ],
    { at: [0, 278], tab: [200, 66] },
  ),
  node(
    'content',
    { at: [0, -52] },
    elevenPlaces.map((at, i) => memberSlot(`member${i + 1}`, at)),
  ),
  helpButton([286, 160], 'btn_intro'),
  rewardFoot(-424, itemCard('rewardCard'), 640),
  node(
    'intro',
    { hidden: true },
    area('sprite_mask', '#0b1a12', { size: [750, 1670], alpha: 170, components: [use('Button', { press: 'none' })] }),
    sprite(
      'paper',
      'ui/window/blue',
      { size: [580, 300] },
      label('label_title', '', { at: [0, 84], style: 'strong', fontSize: 36 }),
      richText('rich_intro', '', { at: [0, -20], size: [480, 120], lineHeight: 40, fontSize: 28 }),
    ),
  ),
);
