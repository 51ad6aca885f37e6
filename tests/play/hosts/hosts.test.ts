import { describe, expect, it } from 'vitest';
import type { SystemInfo } from '../../../src/engine/platform/Platform';
import type { PayInfo } from '../../../src/platform/sdk/records';
import { gameOnHost } from './gameOnHost';

interface Host {
  system?: Partial<SystemInfo>;
  flags?: Record<string, string>;
  shares?: boolean;
  /** The unit of an advert whose kind has none of its own. */
  unit?: string;
  /** What the host says when the player comes back from its sidebar. */
  sidebar?: object;
}

const app = (os: SystemInfo['os']): Host => ({ system: { kind: 'native', os }, unit: 'unit-draw' });
const mini = (miniGame: string, flag = '', more: Host = {}): Host => ({
  system: { kind: 'miniGame', os: 'android' },
  flags: { miniGame, [flag]: '1' },
  shares: true,
  unit: 'unit-draw',
  ...more,
});

const HOSTS: Record<string, Host> = {
  android: app('android'),
  ios: app('ios'),
  harmonyOS: app('harmony'),
  h5Game: { flags: { isH5Platform: '1' } },
  hupu: { flags: { isHupuPlatform: '1' } },
  wechat: mini('wechat'),
  ali: mini('alipay'),
  douyin: mini('douyin', '', { sidebar: { location: 'sidebar_card' } }),
  kuaishou: mini('', 'isKSGame', { unit: undefined, sidebar: { from: 'sidebar' } }),
  biliBili: mini('', 'isBiliBiliPlatform', { unit: 'unit-spare', sidebar: { scene: '021036' } }),
  huawei: mini('huawei'),
  oppo: mini('oppo', 'isOppoPlatform'),
  vivo: mini('vivo', 'isVivoPlatform', { shares: false }),
  xiaomi: mini('xiaomi', 'isXiaomiPlatform', { unit: 'unit-chest' }),
  honor: mini('', 'isHonorPlatform', { shares: false }),
};

/** The buttons of the settings. */
const USUAL_SETTINGS = 'gift userAgreement userPrivate';
const SETTINGS: Record<string, string> = {
  ...Object.fromEntries(['android', 'ios', 'harmonyOS'].map(app => [app, `changeId changeServer ${USUAL_SETTINGS}`])),
  wechat: 'changeServer gift',
  ali: 'gift',
  douyin: `douyinIMService ${USUAL_SETTINGS}`,
};

const ORDER = { orderId: 'order-7', money: 6, radio: 10 } as PayInfo;
const RARE_ADVERT = 9;
const TRIES = 4;

describe.each(Object.entries(HOSTS))('%s', (name, { system, flags, shares = false, unit, sidebar }) => {
  it('lets a player in, pay, watch an advert and share, outlasts refusal and silence, and has its own settings in each', async () => {
    const { game, host, errors } = await gameOnHost({ system, flags });
    const [{ SdkManager }, { Config }, { slots }] = await Promise.all([
      import('../../../src/platform/sdk/SdkManager'),
      import('../../../src/core/config/Config'),
      import('../../../src/core/slots'),
    ]);
    if (system?.kind === 'native') host.surroundApp();
    else host.surroundPage();
    slots.readNativeFile = file => (file === 'version' ? '{"version":"1","versionCode":1}' : null);
    host.mood = 'refusing';
    expect(await game.start()).toBe(true);
    await game.waitFor('loginsdk/btn_login');
    for (const mood of ['silent', 'refusing'] as const) {
      host.mood = mood;
      await game.pressOnAtTitle(TRIES);
    }
    expect(game.server.world.allAccounts()).toEqual([]);
    host.mood = 'willing';
    await game.enterByHost();
    const manager = SdkManager.Instance;
    expect([Config.Instance.platform, manager.isSdkLoginFail, manager.sdk.isSupportShare()]).toEqual([
      name,
      false,
      shares,
    ]);
    expect(host.asked(/^(enterGame|submitRole|SDK_SUBMIT_ROLE)$/i)).toHaveLength(1);

    const heard: Record<string, unknown[]> = {};
    for (const mood of ['refusing', 'willing', 'silent'] as const) {
      host.mood = mood;
      const answers: unknown[] = [];
      manager.pay(
        ORDER,
        () => answers.push('paid'),
        () => answers.push('unpaid'),
      );
      await game.advance(0.3);
      manager.showRewardedVideoAd(RARE_ADVERT, isWatched => answers.push(isWatched));
      await game.advance(0.3);
      if (shares) manager.share('', '来踢球', () => answers.push('shared'));
      await game.advance(0.3);
      heard[mood] = answers;
    }
    expect(heard).toEqual({
      refusing: ['unpaid', false],
      willing: ['paid', true, ...(shares ? ['shared'] : [])],
      silent: [],
    });
    expect(JSON.stringify(host.asked(/pay$/i)[0])).toMatch(/"(doid|orderId)":"order-7".*"d?money":6/);
    if (unit) expect(JSON.stringify(host.asked(/reward|feature/i))).toContain(unit);

    if (sidebar) host.tell('show', sidebar);
    expect([manager.minGameSidebarCanShow, manager.isBackGameFromSidebar]).toEqual([!!sidebar, !!sidebar]);

    const settings = await game.open('prefab_setting', 'team');
    const buttons = settings.find('bg/btnGroup')!.children.filter(({ active }) => active);
    expect(buttons.map(button => button.name.replace('btn_', '')).sort()).toEqual(
      (SETTINGS[name] ?? USUAL_SETTINGS).split(' '),
    );
    game.stop();
    expect(errors).toEqual([]);
  });
});
