import { expect, it, vi } from 'vitest';
import { gameOnHost } from './gameOnHost';

it('lets a player in who has agreed to the terms on a device without room to keep that', async () => {
  const { game, host, errors } = await gameOnHost({ flags: { isHupuPlatform: '1' } });
  host.surroundPage();
  vi.spyOn(game.platform.storage, 'set').mockReturnValue(false);
  await game.start();
  await game.enterByHost();
  game.stop();
  expect(errors.filter(error => !error.includes('storage is full'))).toEqual([]);
});
