import { expect, it } from 'vitest';
import { VirtualClock } from '../src/engine/platform/VirtualClock';
import { ByteBuf } from '../src/net/frame/ByteBuf';
import { decodeReply } from '../src/net/frame/replyFrame';
import { encodeRequest } from '../src/net/frame/requestFrame';
import { memoryHost } from './memoryHost';
import { testServer } from './testing/TestPlayer';

it('carries logins and frames between a client and a server of one process, until the network is cut', async () => {
  const clock = new VirtualClock();
  const host = memoryHost(testServer({ clock }), clock);
  const url = '/gateway.action?command=user@login&userName=new&password=new';
  const { gateway } = JSON.parse((await host.http.send({ method: 'GET', url })).text).data;

  const socket = host.openSocket(gateway.wssUrl);
  const events: string[] = [];
  socket.onOpen = () => events.push('open');
  socket.onClose = code => events.push(`close ${code}`);
  socket.onMessage = data => {
    const buffer = new ByteBuf(data as Uint8Array);
    events.push(new TextDecoder().decode(decodeReply(buffer, buffer.getInt32()).body));
  };
  expect(socket.state).toBe('connecting');
  clock.advance(1);
  socket.send(encodeRequest(1, 2, 1, 'reconnect', `sessionId=${gateway.sessionId}`).getBuffer());
  expect(events).toEqual(['open']);
  clock.advance(1);
  // What the server pushes by itself follows the reply.
  expect(events.slice(0, 2)).toEqual(['open', '{"state":1,"data":{}}']);

  host.cut();
  clock.advance(1);
  expect(events.at(-1)).toBe('close 1006');
  expect((await host.http.send({ method: 'GET', url })).error).toBe('network');
});
