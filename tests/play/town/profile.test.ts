import { expect, it, vi } from 'vitest';
import { avatarReward } from '../../../content/catalogue/looks';
import { itemReward } from '../../../content/catalogue/rewards';
import { gainExperience, playerOf } from '../../../server/world/player';
import { give } from '../../../server/world/rewards';
import { ownTeam } from '../../../server/world/squad/teams';
import { gcore } from '../../../src/core/gcore';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { User } from '../../../src/model/User';
import { SdkManager } from '../../../src/platform/sdk/SdkManager';
import { TableView3 } from '../../../src/widgets/tables/TableView3';
import { findNode, shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';

const game = playGame();

const tap = (path: string) => game.tap(`prefab_team/${path}`);

async function tapCell(table: string, index: number): Promise<void> {
  await game.advance(0.5);
  const { showItemList } = findNode(table)!.get(TableView3)!;
  game.finger.tap(showItemList.find(item => item.index === index)!.node);
  await game.advance(0.5);
}

it('wears a new pet at the second tap, no locked one, and takes all off again', async () => {
  const pets = 'prefab_team/board/appearance/cardList';
  await game.enter();
  popMgr.Instance.disable();
  await game.tap('prefab_topui/role/userhead');
  await tap('stage/btn_appearance');
  await tap('board/appearance/tabs/btnPet');
  for (const index of [1, 2]) await tapCell(pets, index);
  expect([User.Instance.pet1, findNode('prefab_team/stage/btn_appearance/redTip')!.active]).toEqual(['', false]);
  for (const index of [1, 5, 3]) await tapCell(pets, index);
  expect(playerOf(game.veteran).avatar).toContain(',pet_penguin,pet_dog,,');
  await tapCell(pets, 0);
  expect(playerOf(game.veteran).avatar).not.toContain('pet');
});

it('shows the saucer under the manager for as long as he rides it', async () => {
  const rides = 'prefab_team/board/appearance/cardList';
  game.change(account => give(account, [avatarReward('ride_ufo')]));
  await tap('top/btn_back');
  await game.tap('prefab_topui/role/userhead');
  await tap('stage/btn_appearance');
  await tap('board/appearance/tabs/btnCar');
  for (const index of [4, 4]) await tapCell(rides, index);
  expect([User.Instance.ride, shows('prefab_team/stage/saucer')]).toEqual(['ride_ufo', true]);
  await tapCell(rides, 0);
  expect(shows('prefab_team/stage/saucer')).toBe(false);
});

it('changes title, kit, pitch and badge, and the first two make the team stronger', async () => {
  const before = User.Instance.playerBattlePoint;
  await tap('stage/btn_title');
  await tapCell('prefab_team/board/title/tbview', 1);
  await tap('board/title/btnUse');
  await tap('stage/btn_duifu');
  await game.tapText('prefab_team/board/duifu', '烈焰红');
  await tap('stage/btn_pitch');
  await game.tapText('prefab_team/board/pitch', '沙滩球场');
  await tap('stage/btn_head');
  await tapCell('prefab_headChange/window/tbview', 2);
  await game.tap('prefab_headChange/window/btn_change');
  await game.advance(0.5);
  expect(User.Instance).toMatchObject({ playerRole: 'sprite_badge_3,title_wall,,0,4', battleBg: 'field_6' });
  expect(game.server.world.run(() => ownTeam(game.veteran).clothes)).toBe('2');
  expect(User.Instance.playerBattlePoint).toBeGreaterThan(before);
});

it('holds the level at its cap until that is broken, and loses no experience', async () => {
  await tap('top/btn_back');
  game.server.world.run(() => {
    gainExperience(game.veteran, 300_000);
    give(game.veteran, [itemReward('item_license', 10)]);
  });
  await game.tap('prefab_topui/role/userhead');
  await game.waitFor(() => game.textOf('prefab_team/board/member/label_lv') === 'Lv.70');
  await tap('board/member/btn_upgrade');
  await game.waitFor('prefab_teamBreak_popWindow');
  expect(User.Instance.playerLv).toBeGreaterThan(70);
  gcore.uiMgr.closeAllDialog();
  await game.advance(4);
});

it('keeps a setting, and redeems a gift code once', async () => {
  const { diam } = User.Instance;
  await tap('stage/btn_setting');
  await game.tap('prefab_setting/bg/baseSet/music/trigger');
  expect(game.platform.storage.get(`${User.Instance.playerId}_musicOpen`)).toBe('0');
  await game.tap('prefab_setting/bg/btnGroup/btn_gift');
  for (const answer of ['兑换成功', '已使用']) {
    const toasts = vi.spyOn(gcore.uiMgr, 'toast');
    await game.type('prefab_setting/gift/bg/EditBox', 'kickoff');
    await game.tap('prefab_setting/gift/bg/btn_ok');
    await game.waitFor(() => toasts.mock.calls.some(([text]) => text.includes(answer)));
  }
  expect(User.Instance.diam).toBe(diam + 200);
  await game.tap('prefab_setting/gift/bg/btn_close');
});

it('asks before it leaves for another server, and not for the one that it is on', async () => {
  const servers = 'prefab_setting/serverList/prefab_server_window/window/right/tableview';
  const toasts = vi.spyOn(gcore.uiMgr, 'toast');
  await game.tap('prefab_setting/bg/btnGroup/btn_changeServer');
  await game.tapText(servers, '绿茵一区');
  expect(toasts).toHaveBeenLastCalledWith('你已经在这个服务器了');
  await game.tapText(
    'prefab_setting/serverList/prefab_server_window/window/left',
    (await game.waitFor(() => game.textOf('prefab_setting/serverList/prefab_server_window/window/left')))!
      .split('\n')
      .at(-1)!,
  );
  await game.tapText(servers, '荣耀一区(S3)');
  await game.tap('prefab_tip_window/window/btn_left');
  await game.waitFor('login');
  expect(SdkManager.Instance.switchServerInfo?.serverId).toBe('4');
});
