import { TestPlayer, testServer } from './TestPlayer';

/** The veteran, logged in on a server of his own. */
export async function enterVeteran() {
  const server = testServer();
  const player = await TestPlayer.enter(server, 'veteran');
  return { server, player, world: server.world, account: server.world.accountNamed('veteran')! };
}
