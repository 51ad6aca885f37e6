import { blocker, itemCard, label, node, sprite, withChildren } from '../../kit';
import { carouselPage, elevenPlaces, memberSlot, rewardFoot } from '../../kit/activities/offers';
import { moving } from '../../kit/dialogs/celebration';

const page = carouselPage(
  'prefab_buildteam',
  {
    view: 'BuildTeam',
    title: '组建球队',
    header: ['soccer-ball', 'handshake', 't-shirt'],
    slogan: '集结十一人',
    note: '在小镇上寻找你的队友',
  },
  node(
    'content',
    { at: [0, -10] },
    elevenPlaces.map((at, i) =>
      memberSlot(
        `member${i + 1}`,
        at,
        sprite('mask', 'ui/panel/dark', { size: [140, 170], opacity: 110 }),
        sprite(
          'canGet',
          'ui/tag/green',
          { size: [120, 42], hidden: true, components: moving('beckon') },
          label('txt', '可领取', { style: 'light' }),
        ),
      ),
    ),
  ),
  rewardFoot(-390, itemCard('rewardCard')),
  sprite('char', 'ui/stamp/red/集结完毕', { size: [380, 206], angle: 10, hidden: true }),
);

export default withChildren(page, blocker('blockAnim'));
