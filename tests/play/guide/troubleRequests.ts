import { vi } from 'vitest';
import { ReplyState } from '../../../server/net/Refusal';
import { encodeReply } from '../../../src/net/frame/replyFrame';
import { decodeRequest } from '../../../src/net/frame/requestFrame';
import { shown } from '../harness/findNode';
import { Newcomer } from '../harness/followers/Newcomer';
import type { Game } from '../harness/Game';

const REFUSAL = JSON.stringify({ state: ReplyState.refused, data: { msg: '服务器繁忙' } });
const CUT_MS = 1000;

/**
 * From the next connection on, and in each phase anew: the first request of a kind is refused, and the second is carried out,
 * but the connection breaks before its answer. Outside of any phase all is well.
 */
export function troubleRequests({ server, network, clock }: Game, phase: () => string | undefined) {
  const connect = server.connect.bind(server);
  const asked = new Map<string, number>();
  const spy = vi.spyOn(server, 'connect').mockImplementation(socket => {
    const connection = connect(socket);
    const receive = connection.receive.bind(connection);
    connection.receive = message => {
      if (typeof message === 'string' || !phase()) return receive(message);
      const { command, requestId } = decodeRequest(message);
      if (command === 'reconnect') return receive(message);
      const key = `${phase()} ${command}`;
      const times = (asked.get(key) ?? 0) + 1;
      asked.set(key, times);
      if (times === 1) return socket.send(encodeReply(requestId, command, REFUSAL));
      receive(message);
      if (times > 2) return;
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
