import { describe, expect, it, vi } from 'vitest';
import { gameOnHost } from './gameOnHost';

describe.each(['android', 'ios'] as const)('the overseas app for %s', os => {
  it("logs in, sells at the store's prices, plays an advert and logs out", { timeout: 60_000 }, async () => {
    const { game, host, errors } = await gameOnHost({ system: { kind: 'native', os } });
    const [{ buildSettings }, { slots }, { SdkManager }, { User }, { pageHook }] = await Promise.all([
      import('../../../src/core/config/buildSettings'),
      import('../../../src/core/slots'),
      import('../../../src/platform/sdk/SdkManager'),
      import('../../../src/model/User'),
      import('../../../src/start/pageHook'),
    ]);
    const { clickChangeAccount } = await import('../../../src/features/team/settings/account');
    buildSettings.sdkKey = 'br_1';
    host.surroundApp();
    slots.readNativeFile = file => (file === 'version' ? '{"version":"1","versionCode":1}' : null);
    const send = vi.spyOn(game.platform.http, 'send');
    host.mood = 'refusing';
    // Damaged on the device: it counts as absent.
    game.platform.storage.set('unconfirmedPayments', '{}');
    await game.start();
    await game.pressOnAtTitle(5);
    await game.waitFor('loginsdk/bg_br');
    host.mood = 'willing';
    await game.enterByHost();
    pageHook.gm('tutorial skip');
    pageHook.gm('guides');
    await game.advance(1);

    clickChangeAccount();
    await game.waitFor('loginsdk');
    await game.enterByHost();
    await game.waitFor(pageHook.isTownSeen);
    expect(host.asked(/^loginBRSdk$/).length).toBeGreaterThan(2);

    const before = User.Instance.diam;
    await game.open('prefab_pay', 'pay');
    await game.tapText('prefab_pay', 'R$ 4,90');
    await game.waitFor(() => User.Instance.diam > before);
    expect(host.asked(/^payBRSdk$/)).toMatchObject([{ sku: 'recharge_6', currency: 'BRL', price: 4.9 }]);
    const commands = send.mock.calls.flatMap(([{ url }]) => /command=(\w+)&channelId=store/.exec(url)?.[1] ?? []);
    expect([...new Set(commands)]).toEqual(['voskGetUserId', 'voskLogin', 'voskPay']);

    // The store takes its time over two more orders, and has them paid while the line is away.
    host.mood = 'silent';
    for (let orders = 0; orders < 2; orders++) {
      pageHook.closeAll();
      await game.open('prefab_pay', 'pay');
      await game.tapText('prefab_pay', 'R$ 4,90');
      await game.advance(1);
    }
    const late = host.asked(/^payBRSdk$/).slice(1);
    game.network.cut();
    for (const { orderId } of late)
      host.tell('callByNative', JSON.stringify({ action: 'payBRSdk', orderId, state: '1' }));
    await game.advance(1);
    send.mockClear();
    game.network.restore();
    await game.advance(6);
    const confirmed = send.mock.calls.flatMap(([{ url }]) => /voskPay.*orderId=(\w+)/.exec(url)?.[1] ?? []);
    expect(confirmed).toEqual(late.map(({ orderId }) => orderId));
    host.mood = 'willing';

    const watched = vi.fn();
    SdkManager.Instance.showRewardedVideoAd(1, watched);
    await game.advance(0.3);
    expect(watched.mock.calls).toEqual([[true]]);
    game.stop();
    expect(errors.filter(error => !error.includes('http#error'))).toEqual([]);
  });
});
