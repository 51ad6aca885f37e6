/*
 * Checks what a veteran's bag gives for opened boxes and merged pieces.
 */
import { expect, it } from 'vitest';
import { itemByPic } from '../../content/catalogue/items';
import { TestPlayer, testServer } from '../testing/TestPlayer';

// Two boxes with the same choice must give two different rewards, the skin first.
it('gives a skin that is chosen twice at once only once, and diamonds for the second box', async () => {
  const player = await TestPlayer.enter(testServer(), 'veteran');
  const { reward } = player.ask('bag@receiveBoxItem', { id: itemByPic('box_skin')!.id, num: 2, index: 0 });
  expect(reward).toMatchObject([{ pic: 'fjms', num: 1 }, { pic: 'icon_diam' }]);
});

// Two pieces of equipment cost 2 * 20 = 40 pieces, and each carries the id of the pieces it was
// made from.
it('makes an equipment of its own pieces, twenty for each', async () => {
  const player = await TestPlayer.enter(testServer(), 'veteran');
  const pieces = () => player.ask('bag@getInfo', { tab: 1 }).info.find(({ dropType }: never) => dropType === 54);
  const { itemId, num } = pieces();
  const { reward } = player.ask('bag@mergeMemberPiece', { id: itemId, num: 2, memberId: '' });
  expect(reward).toMatchObject(Array(2).fill({ dropType: 26, equipId: itemId }));
  expect(pieces().num).toBe(num - 40);
});
