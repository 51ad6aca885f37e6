import { expect, it } from 'vitest';
import { itemByPic } from '../../content/catalogue/items';
import { TestPlayer, testServer } from '../testing/TestPlayer';

it('gives a skin that is chosen twice at once only once, and diamonds for the second box', async () => {
  const player = await TestPlayer.enter(testServer(), 'veteran');
  const { reward } = player.ask('bag@receiveBoxItem', { id: itemByPic('box_skin')!.id, num: 2, index: 0 });
  expect(reward).toMatchObject([{ pic: 'fjms', num: 1 }, { pic: 'icon_diam' }]);
});
