import '../../../server/host/publisher.js';
import { expect, it } from 'vitest';
import { User } from '../../../src/model/User';
import { playGame } from '../harness/playGame';

const game = playGame({ flags: { isH5Platform: '1' } }, /http#error/);
game.network.cut();

it('waits for the server list as long as it takes', async () => {
  await game.tap('prefab_userAgreementWindow/window/btn_yes');
  await game.advance(40);
  game.network.restore();
  await game.waitFor('main', 3);
  expect(User.Instance.yx).toBe('local');
});
