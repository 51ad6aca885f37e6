import { expect, it } from 'vitest';
import { User } from '../../../src/model/User';
import { playGame } from '../harness/playGame';

const game = playGame();

it('takes a new name into the main scene', async () => {
  await game.type('login/input_username/input', 'kim');
  await game.tap('login/btn_login');
  await game.waitFor('main');
  await game.waitFor('prefab_topui/role');
  expect(game.textOf('prefab_topui/role')).toContain('Lv.1');
  expect(User.Instance).toMatchObject({ playerLv: 1, guide: 'Guide_Step1' });
});
