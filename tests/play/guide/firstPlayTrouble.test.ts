import '../../../server/host/publisher.js';
import { expect, it } from 'vitest';
import { User } from '../../../src/model/User';
import { playGame } from '../harness/playGame';

const game = playGame({ flags: { isH5Platform: '1' } }, /http#error/);
game.network.cut();

it('waits for the server list as long as it takes', async () => {
  await game.tap('prefab_userAgreementWindow/window/btn_yes');
  await game.advance(4);
  expect(game.textOf('Toast')).toContain('获取服务器列表失败');
  game.network.restore();
  await game.waitFor('main');
  expect(User.Instance.yx).toBe('local');
});
