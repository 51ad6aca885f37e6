import { expect, it, vi } from 'vitest';
import type { HostApi } from '../../../src/platform/hosts/mini/HostApi';
import { gameOnHost } from './gameOnHost';

const HUD = 'prefab_toparound/right_top/btn_list';

/** A veteran in his town, on a host that offers this besides what all do. */
async function veteranOn(miniGame: string, offers: HostApi, flag = '') {
  const flags = { miniGame, [flag]: '1' };
  const { game, host, errors } = await gameOnHost({ system: { kind: 'miniGame', os: 'android' }, flags });
  const { closeRewards } = await import('../harness/windows');
  const { world } = game.server;
  const create = world.createAccount.bind(world);
  vi.spyOn(world, 'createAccount').mockImplementation(name => create(name, 'veteran'));
  host.surroundPage(offers);
  await game.start();
  await game.enterByHost();
  const claim = async (button: string) => {
    await game.tap(button);
    await closeRewards(game);
  };
  const leave = () => {
    game.stop();
    expect(errors).toEqual([]);
  };
  return { game, host, claim, leave };
}

/** The host's own buttons that lie over the game. */
function clubButtons() {
  const standing = new Set<object>();
  const createGameClubButton = () => {
    const button = { onTap() {}, destroy: () => void standing.delete(button) };
    standing.add(button);
    return button;
  };
  return { standing, createGameClubButton };
}

it('rewards the sidebar, the shortcut and the feed on Douyin', async () => {
  const navigateToScene = vi.fn();
  const requestFeedSubscribe: HostApi['requestFeedSubscribe'] = ({ success }) => success?.({ success: true });
  const { game, host, claim, leave } = await veteranOn('douyin', { navigateToScene, requestFeedSubscribe });

  await game.tap(`${HUD}/douyinEnterNode`);
  await game.tapText('prefab_douyinsidebar', '前往侧边栏');
  expect(navigateToScene).toHaveBeenCalledOnce();
  host.tell('show', { location: 'sidebar_card' });
  await game.tap(`${HUD}/douyinEnterNode`);
  await claim('prefab_douyinsidebar/window/btn_enter');

  await game.tap(`${HUD}/douyinAddToDeskNode`);
  for (const mood of ['refusing', 'willing'] as const) {
    host.mood = mood;
    await game.tapText('prefab_douyinaddtodesk/window/btn_add', '添加到桌面');
    await game.advance(0.5);
  }
  await claim('prefab_douyinaddtodesk/window/btn_add');

  await game.tap(`${HUD}/douyinSubNode`);
  await game.tapText('prefab_douyinSubscribe', '立即订阅');
  await game.tap(`${HUD}/douyinSubNode`);
  await claim('prefab_douyinSubscribe/window/btn_subscribe');
  expect(['douyinAddToDeskNode', 'douyinSubNode'].map(name => game.textOf(`${HUD}/${name}`))).toEqual([
    undefined,
    undefined,
  ]);
  leave();
});

it("rewards the home page, the return and the club's tasks on Alipay", async () => {
  const { standing, createGameClubButton } = clubButtons();
  const [reportCustomEvent, openURL] = [vi.fn(), vi.fn()];
  const deeds: object[] = [];
  const { game, host, claim, leave } = await veteranOn('alipay', {
    createGameClubButton,
    gameBiz: { reportCustomEvent },
    ap: { openURL },
    canAddGameCenterToMyApps: ({ success }) => success?.({ canAddAppToMyApps: true }),
    addGameCenterToMyApps: ({ success }) => success?.({ addAppToMyApps: true }),
    getGameClubData: ({ success }) => success?.(deeds),
  });

  await game.tap(`${HUD}/btn_sethomepage`);
  await game.tap('prefab_zfbhomepage/window/btn_goto');
  await claim('prefab_zfbhomepage/window/btn_get');

  await game.tap(`${HUD}/btn_revisit`);
  await game.tap('prefab_zfbrevisit/window/btn_goto');
  expect(openURL).toHaveBeenCalledOnce();
  host.tell('show', { query: { sourceChannel: 'gamecenter' } });
  await claim('prefab_zfbrevisit/window/btn_get');
  expect(reportCustomEvent.mock.calls.map(([event]) => event)).toEqual([
    ...['center_setappc_panel_expo', 'center_setappc_prize_receive'],
    ...['revisit_panel_expo', 'revisit_panel_click', 'revisit_prize_receive'],
  ]);

  await game.tap(`${HUD}/btn_gameclub`);
  await game.waitFor(() => standing.size === 1);
  await game.tap('prefab_gameclub/window/tabGroup/btn_task');
  await game.waitFor(() => standing.size === 4);
  deeds.push({ dataType: 7, value: 1 });
  host.tell('show', {});
  await claim('prefab_gameclub/window/content_day/taskItem2/btn_get');
  expect(standing.size).toBe(3);
  await game.tap('prefab_gameclub/window/btn_close');
  expect(standing.size).toBe(0);
  leave();
});

it('rewards the way in on WeChat, and leaves no button of the host behind', async () => {
  const { standing, createGameClubButton } = clubButtons();
  const { game, host, claim, leave } = await veteranOn('wechat', { createGameClubButton });
  const hub = 'prefab_wechatOperations/window';
  await game.open('prefab_wechatOperations', 'wechatoperations');
  await game.tap(`${hub}/btnGroup/btn_day`);
  await game.waitFor(() => standing.size === 4);
  await game.tap(`${hub}/btnGroup/btn_fuli`);
  expect(standing.size).toBe(0);
  host.tell('show', { scene: 1089 });
  await game.advance(0.5);
  await claim(`${hub}/content_fuli/proInfo/btn_get`);
  await game.tap(`${hub}/btn_close`);
  expect(host.asked(/^showSubscribe$/)).toHaveLength(1);
  leave();
});

it.each([
  ['sidebar on Kuaishou', 'isKSGame', { from: 'sidebar' }, 'douyinEnterNode', 'prefab_douyinsidebar/window/btn_enter'],
  [
    'sidebar on Bilibili',
    'isBiliBiliPlatform',
    { scene: '021036' },
    'douyinEnterNode',
    'prefab_douyinsidebar/window/btn_enter',
  ],
  [
    'shortcut on Bilibili',
    'isBiliBiliPlatform',
    { scene: 10002 },
    'douyinAddToDeskNode',
    'prefab_douyinaddtodesk/window/btn_add',
  ],
])('rewards a start by the %s', async (_, flag, entry, button, claimButton) => {
  const { game, claim, leave } = await veteranOn('', { getLaunchOptionsSync: () => entry }, flag);
  await game.tap(`${HUD}/${button}`);
  if (claimButton.includes('desk')) {
    await game.tapText(claimButton, '添加到桌面');
    await game.advance(0.5);
    await claim(claimButton);
  }
  await claim(claimButton);
  leave();
});
