import { vi } from 'vitest';
import { decodeRequest } from '../../../src/net/frame/requestFrame';
import { shown } from '../harness/findNode';
import { Newcomer } from '../harness/followers/Newcomer';
import type { Game } from '../harness/Game';

const CUT_MS = 1000;

/**
 * From the next connection on, and in each phase anew: the first request of a kind is carried out, but the connection breaks
 * before its answer. Outside of any phase all is well.
 */
export function troubleRequests({ server, network, clock }: Game, phase: () => string | undefined) {
  const connect = server.connect.bind(server);
  const asked = new Set<string>();
  const spy = vi.spyOn(server, 'connect').mockImplementation(socket => {
    const connection = connect(socket);
    const receive = connection.receive.bind(connection);
    connection.receive = message => {
      if (typeof message === 'string' || !phase()) return receive(message);
      const { command } = decodeRequest(message);
      if (command === 'reconnect' || command === 'game@heartbeat') return receive(message);
      const key = `${phase()} ${command}`;
      receive(message);
      if (asked.has(key)) return;
      asked.add(key);
      network.cut();
      clock.setTimeout(network.restore, CUT_MS);
    };
    return connection;
  });
  return { asked, end: () => spy.mockRestore() };
}

const WAY_TO_MATCH = ['prefab_embattle/bot/menu/btn_start', 'prefab_missionDetail/bottom/btnGroup/btn_league'];

/** A newcomer who starts a stage again when it has not begun. */
export class Persister extends Newcomer {
  protected override async act(): Promise<void> {
    for (const path of WAY_TO_MATCH) this.press(shown(path));
    await super.act();
  }
}
