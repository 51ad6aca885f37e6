import type { ServerOptions } from '../LocalServer';
import type { Owner } from '../world/Owner';
import { testServer } from './TestPlayer';

/** An account in a world of its own, for tests of rules without commands. `act` stands for a request. */
export function testAccount(start: Owner['start'] = 'new', options: Partial<ServerOptions> = {}) {
  const { world } = testServer(options);
  const account = world.createAccount('ann', start);
  return { world, account, act: <T>(action: () => T): T => world.run(action) };
}
