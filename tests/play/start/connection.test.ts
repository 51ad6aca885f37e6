import { expect, it, vi } from 'vitest';
import { memoryHost } from '../../../server/memoryHost';
import { testServer } from '../../../server/testing/TestPlayer';
import { VirtualClock } from '../../../src/engine/platform/VirtualClock';
import { Actions, Network } from '../../../src/net/Network';
import { TestClient } from '../../../src/net/testing/TestClient';

const GATE = 'http://local.server/gateway.action';

async function enter() {
  const clock = new VirtualClock();
  const host = memoryHost(testServer({ clock }), clock);
  const client = new TestClient('Login', host, clock);
  const network = new Network();
  const bound = vi.fn();
  network.login(GATE, 'new', 'new', '127.0.0.1', 80, bound);
  await vi.waitFor(() => client.run() ?? expect(bound).toHaveBeenCalledOnce());
  client.manager = network.connMgr;
  client.sceneName = 'Main';
  return { host, client, network };
}

it('gets what was under way to the server when the network breaks, once and as it was typed', async () => {
  const { host, client, network } = await enter();
  const saved = vi.fn();
  network.safeSend(Actions.SaveGuide, saved, '1=2{}%25');
  host.cut();
  client.run(5);
  network.safeSend(Actions.SaveGuide, saved, '3=4{}%25');
  expect(client.modal.map(({ command }) => command)).toEqual(['reconnectModal']);
  host.restore();
  client.run(5);
  expect(saved).toHaveBeenCalledTimes(2);
  expect([client.toasts, client.modal]).toEqual([['重连成功'], []]);
  const player = vi.fn();
  network.send(Actions.GetPlayerInfo, player, '');
  client.run(1);
  expect(player.mock.lastCall?.[0].data).toMatchObject({ guide: '3=4{}%25' });
});

it('returns to the login when the network stays away', async () => {
  const { host, client, network } = await enter();
  host.cut();
  client.run(20);
  expect([client.scenes, client.accountsDropped]).toEqual([['Login'], 1]);
  expect(network.connMgr.isConnected()).toBe(false);
});
