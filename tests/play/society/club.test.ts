import { expect, it } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { playerOf } from '../../../server/world/player';
import { showReward } from '../../../server/world/rewards';
import { clubOf } from '../../../server/world/society/clubs';
import { cardsOf, playableCards } from '../../../server/world/squad/roster';
import { Config } from '../../../src/core/config/Config';
import { Platform } from '../../../src/core/config/Platform';
import { gcore } from '../../../src/core/gcore';
import type { Node } from '../../../src/engine/scene/Node';
import { textOf } from '../../../src/engine/testing/textOf';
import { User } from '../../../src/model/User';
import { GameModule } from '../../../src/names/GameModule';
import { findNode, shownIn } from '../harness/findNode';
import { jump, play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { answerYes, closeRewards, toastText } from '../harness/windows';

const game = playGame();
const HUD_BUTTON = 'prefab_toparound/left_bot/btn_club';
const HOME = 'prefab_club';
const LIST = 'prefab_enter/prefab_teamList/board';
const me = () => game.server.world.account(User.Instance.playerId)!;
const club = () => clubOf(game.server.world, me().playerId);

async function tapOne(path: string, name: string, index = 0): Promise<void> {
  await game.advance(0.5);
  game.finger.tap(await game.waitFor(() => shownIn(path, name)[index]));
  await game.advance(0.5);
}

it('gives way to the town when an item is to be had there', async () => {
  await game.enter();
  await game.tap(HUD_BUTTON);
  await game.waitFor(HOME);
  await game.open('item/prefab_itemDetail', GameModule.Common, showReward(me(), itemReward('icon_memberexp', 1)));
  await game.tap('prefab_itemDetail/window/taskGroup/view/content/line3/btn_goto');
  await game.waitFor(() => !findNode(HOME));
});

it('is left by one arrow to where he came from, also by who has followed one of its own tasks there', async () => {
  await play(game, [jump('DailyShop')]);
  await game.waitFor('Shop');
  await play(game, [jump('FaUnion')]);
  await game.waitFor(HOME);
  await play(game, [jump('UnionMember'), 'prefab_rent/top/btn_back', `${HOME}/top/btn_back`]);
  expect([gcore.uiMgr.getCurPanel(), gcore.uiMgr.getStackLength()]).toEqual(['Shop', 1]);
  gcore.uiMgr.popPanel();
});

it("shows the code of the club's chat group on a host that has such groups", async () => {
  const { platform } = Config.Instance;
  Object.assign(Config.Instance, { platform: Platform.Wechat });
  await game.tap(HUD_BUTTON);
  await game.waitFor(`${HOME}/botBg/content2/btnQrCode/redTip`);
  await game.tap(`${HOME}/botBg/content2/btnQrCode`);
  await game.waitFor('prefab_union_qrCode/window/none/btnUpload');
  await game.tap('prefab_union_qrCode/window/btn_close');
  expect(findNode(`${HOME}/botBg/content2/btnQrCode/redTip`)!.active).toBe(false);
  Object.assign(Config.Instance, { platform });
  await game.tap(`${HOME}/top/btn_back`);
});

it('lets a captain admit, promote and dismiss, and keeps a log of it', async () => {
  await game.tap(HUD_BUTTON);
  const size = club()!.members.length;
  await game.waitFor(`${HOME}/botBg/content2/btnAgree/redTip`);
  await game.tap(`${HOME}/botBg/content2/btnAgree`);
  await tapOne('prefab_agree', 'btnAccept');
  await game.tap('prefab_agree/window/btnRefuse');
  await game.waitFor('prefab_agree/window/table/empty');
  await game.tap('prefab_agree/window/btn_close');
  expect(game.textOf(`${HOME}/board/title`)).toContain(`${size + 1}/`);
  expect(findNode(`${HOME}/botBg/content2/btnAgree/redTip`)!.active).toBe(false);

  for (const entry of ['btnAppoint', 'btnKick']) {
    await tapOne(`${HOME}/board/table/view/content`, 'head', 2);
    await game.tap(`${HOME}/grid/btnList/${entry}`);
    await answerYes(game);
  }
  await game.waitFor(() => club()!.members.length === size);
  await game.tap(`${HOME}/botBg/content2/btnNote`);
  await game.waitFor(() => shownIn('prefab_note', 'text').length === 3);
  expect(shownIn('prefab_note', 'text').map(textOf)).toEqual(
    [/请出/, /副队长/, /加入/].map(text => expect.stringMatching(text)),
  );
  await game.tap('prefab_note/window/btn_close');
});

it('rents one player a day, lends one and takes him back, and pays the task for it', async () => {
  const LINE = 'prefab_rent/board/scroll/view/content/line4';
  await game.tap(`${HOME}/botBg/content1/btnMember`);
  await tapOne(LINE, 'card');
  await game.tap('prefab_commonRoleDetail/window/btn_close');
  await tapOne(LINE, 'btn');
  expect(playableCards(me())).toHaveLength(cardsOf(me()).length + 1);
  await tapOne(LINE, 'btn', 1);
  expect(await toastText(game)).toBe('每天只能租借一名球员');

  await tapOne(LINE, 'btnAdd');
  const isOffered = (card: Node) => !card.find('mask')!.active;
  await tapOne(
    'prefab_rent_select',
    'prefab_roleCard_rent',
    shownIn('prefab_rent_select', 'prefab_roleCard_rent').findIndex(isOffered),
  );
  await game.waitForText('prefab_rent/board/count', '1/3');
  await game.tapText(LINE, '替换');
  await tapOne('prefab_rent_select', 'prefab_roleCard_rent');
  await answerYes(game);
  await game.waitForText('prefab_rent/board/count', '0/3');
  await game.tap('prefab_rent/top/btn_back');

  await game.tap(`${HOME}/botBg/content1/btnTask`);
  await game.tap('prefab_task/window/tabs/personal');
  const { clubCoin } = playerOf(me());
  await tapOne('prefab_task', 'btn_get', 1);
  await closeRewards(game);
  expect(playerOf(me()).clubCoin).toBe(clubCoin + 80);
  await game.tap('prefab_task/window/btn_close');
});

it('leaves, is let in by a bot after a while, and leaves again', async () => {
  const quit = async () => {
    await game.tap(`${HOME}/botBg/content2/btnQuit`);
    await answerYes(game);
    await game.waitFor(() => !findNode(HOME));
  };
  await quit();
  await game.open('view/prefab_enter', 'unionteam');
  await game.type(`${LIST}/editSearch`, '1003');
  await game.tap(`${LIST}/btnSearch`);
  await game.tap(`${LIST}/result/btnJoin`);
  await game.waitFor(() => game.textOf(`${LIST}/result/btnJoin`) === '已申请');
  await game.tap('prefab_enter/prefab_teamList/top/btn_back');
  await game.leave(21);
  expect(club()?.id).toBe(1003);
  await game.open('view/prefab_club', 'unionteam');
  await game.waitFor(`${HOME}/card/noticeMask`);
  expect(shownIn(HOME, 'btnAdd')).toEqual([]);
  await quit();
});

it('founds a club once its name is a good one, and changes its rules', async () => {
  const FORM = 'prefab_enter/prefab_createTeam/window';
  await game.open('view/prefab_enter', 'unionteam');
  await game.tap(`${LIST}/btnCreate`);
  await game.type(`${FORM}/editName`, '<b>队</b>');
  await game.tap(`${FORM}/btnCreate`);
  expect(await toastText(game)).toBe('名称含有不能使用的字符');
  await game.tap(`${FORM}/btnRandom`);
  await game.tap(`${FORM}/btnLimit`);
  await game.type(`${FORM}/editPower`, '2.5');
  await game.tap(`${FORM}/btnCreate`);
  await game.tap(`${HOME}/card/btnEdit`);
  expect(club()).toMatchObject({ autoJoin: true, leastPower: 25_000 });

  const EDIT = `${HOME}/prefab_editClub/window`;
  await game.advance(0.5);
  await game.tap(`${EDIT}/btnApproval`);
  await game.type(`${EDIT}/editPower`, 'abc');
  await game.tap(`${EDIT}/btnSave`);
  await game.waitFor(() => !club()!.autoJoin);
  expect(club()!.leastPower).toBe(0);
});
