import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { playersOf } from '../../../content/catalogue/players';
import { TestPlayer } from '../../../server/testing/TestPlayer';
import { bots } from '../../../server/world/bots/bots';
import { skipToTask } from '../../../server/world/mainTask';
import { earn, pay, playerOf } from '../../../server/world/player';
import { cardRecords } from '../../../server/world/squad/cards/cardRecords';
import { progressWith } from '../../../server/world/squad/greatMembers';
import { addCard, cardOf } from '../../../server/world/squad/roster';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { mainGuide } from '../../../src/model/guides';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { popType } from '../../../src/names/screens/popups';
import { RoleModel } from '../../../src/squad/role/RoleModel';
import { findNode, shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';

const game = playGame();
const CARD = 'prefab_commonRoleDetail/window';
const FORWARD = 10;
/** What each rise of strength would have shown: the value before, and the gain. */
const rises: unknown[] = [];

const power = () => Number(game.textOf(`${CARD}/top/header/power/label_power`));

async function openCard(...args: unknown[]): Promise<void> {
  await game.open('role/prefab_commonRoleDetail', GameModule.Common, ...args);
  await game.advance(0.5);
}

async function dismiss(view: string): Promise<void> {
  await game.waitFor(view);
  await game.advance(1.2);
  await game.tap(`${view}/mask`);
}

beforeAll(async () => {
  await game.enter();
  game.change(() => Object.assign(playerOf(game.veteran), { dlcVersion: 1 }));
  // Rises of strength would stand between the taps.
  const { addPopup } = popMgr.prototype;
  vi.spyOn(popMgr.prototype, 'addPopup').mockImplementation(function (this: popMgr, type, ...rest) {
    if (type === popType.upBattle) rises.push(rest[2]);
    else addPopup.call(this, type, ...rest);
  });
});

beforeEach(async () => {
  popMgr.Instance.clearPopWindow();
  gcore.uiMgr.closeAllDialog();
  await game.advance(0.5);
});

it('leads from the list to a card, who is levelled, broken, starred and reset', async () => {
  const events: string[] = [];
  core.message.on(Events.Event_Guide, (_, { event }: { event: string }) => events.push(event), events);
  const { memberId, pic } = playersOf(4, 0)[2]!;
  const { id } = game.change(() => addCard(game.veteran, memberId));
  const experience = playerOf(game.veteran).memberExp;
  await game.tap('prefab_topnav/btn_qiuyuan');
  await game.waitFor(() => events.includes(Events.Event_Guide_Trigger_EnterRole));
  core.message.dispatchEvent(Events.Event_RoleView_Func, 'ChangeTagLine2');
  await game.waitFor(() => events.includes(Events.Event_Guide_Trigger_RoleUpdateBestRole));
  await game.tap('prefab_role/ToggleGroup/Toggle6');
  await game.advance(0.5);
  await game.tap(`prefab_role/table_view/view/content/${pic}`);
  await game.waitFor(() => events.includes(Events.Event_Guide_Trigger_EnterCommonRoleDetail));
  const check = mainGuide.funcs.get('Guide_Check_PlayerDetailMemberLv') as (arg: object) => boolean;
  expect(check({ compareFunc: 'less', lv: 10 })).toBe(true);
  const powers = [power()];

  await game.tap(`${CARD}/upLevel/btn_upLevel`);
  await game.waitFor(() => game.textOf(`${CARD}/upLevel/btn_upLevel/txt`) === '突破');
  expect(check({ compareFunc: 'less', lv: 10 })).toBe(false);
  powers.push(power());
  await game.tap(`${CARD}/upLevel/btn_upLevel`);
  await dismiss('prefab_roleBreak_popWindow');
  powers.push(power());

  await game.tap(`${CARD}/btn_star_tag`);
  expect(game.textOf(`${CARD}/upStar/cost1/txt_num`)).toBe('1/1');
  await game.tap(`${CARD}/upStar/cost1/prefab_commonRoleCard`);
  await tapCell(game, 'prefab_upStarList/window/ItemList', 1);
  await game.waitFor('Toast');
  await tapCell(game, 'prefab_upStarList/window/ItemList', 0);
  expect(game.textOf(`${CARD}/upStar/cost1/txt_num`)).toBe('0/1');
  await tapCell(game, 'prefab_upStarList/window/ItemList', 1);
  await game.tap('prefab_upStarList/window/btn_confirm');
  await game.tap(`${CARD}/upStar/btn/btn_upStar`);
  await dismiss('prefab_roleUpStarResult');
  powers.push(power());
  expect(rises).toEqual([0, 1, 2].map(step => [powers[step], powers[step + 1]! - powers[step]!]));

  await game.tap(`${CARD}/btn_level_tag`);
  await game.tap(`${CARD}/upLevel/btn_rebuild`);
  await game.advance(0.5);
  await game.tap('prefab_rebuildWindow/window/btn');
  await game.waitFor(() => power() === powers[0]);
  expect(cardOf(game.veteran, id)).toMatchObject({ lv: 1, star: 0 });
  expect(playerOf(game.veteran).memberExp).toBe(experience);
  gcore.uiMgr.closeAllDialog();
  await game.waitFor('prefab_role/table_view');
  expect(User.Instance.isInRoleDialog()).toBe(false);
  core.message.offOwner(events);
});

it('shows the refusal of a stale level-up, and goes on from what the server has', async () => {
  const { id } = game.change(() => addCard(game.veteran, playersOf(4, 1)[3]!.memberId, 3));
  await openCard(1, id);
  const { memberExp } = playerOf(game.veteran);
  game.change(() => pay(game.veteran, { memberExp }));
  await game.tap(`${CARD}/upLevel/btn_upLevel`);
  await game.waitFor(() => game.textOf(`${CARD}/upLevel/btn_upLevel/txt`) === '升级');
  game.change(() => earn(game.veteran, 'memberExp', memberExp));
  expect(cardOf(game.veteran, id)).toMatchObject({ lv: 1, copies: 3 });
});

it('cannot be closed while a tutorial forbids it, and tells its opener once', async () => {
  const onClosed = vi.fn();
  await openCard(1, FORWARD, onClosed);
  core.message.dispatchEvent(Events.Event_BanRoleClose);
  await game.tap(`${CARD}/btn_close`);
  expect(onClosed).not.toHaveBeenCalled();
  core.message.dispatchEvent(Events.Event_ResumeRoleClose);
  await game.tap(`${CARD}/btn_close`);
  expect(onClosed).toHaveBeenCalledOnce();
});

it('puts a skin and a video on a card', async () => {
  await openCard(1, FORWARD);
  await game.tap(`${CARD}/btn_skin_tag`);
  for (let taps = 0; taps < 2; taps++) await tapCell(game, `${CARD}/skin/list`, 1);
  await game.tap(`${CARD}/skin/btn_use`);
  await game.waitFor(() => game.textOf(`${CARD}/skin/label_use`) === '使用中');
  expect(cardOf(game.veteran, FORWARD).avatar).not.toBe('');

  const before = power();
  for (const caption of ['装备', '卸下']) {
    await game.tap(`${CARD}/top/detail/btn_skillVideo`);
    await game.tapText('prefab_videoSelectView/window/btn_equip', caption);
    await game.waitFor(() => power() > before === (caption === '装备'));
  }
});

it("shows another manager's player with that manager's numbers, and nothing to change", async () => {
  await game.open('role/prefab_playerDetail', GameModule.Common, bots[250]!.playerId);
  await tapCell(game, 'prefab_playerDetail/window/cards');
  await game.waitFor(`${CARD}/mid`);
  expect([shows(`${CARD}/upLevel`), shows(`${CARD}/top/detail`)]).toEqual([false, false]);
  const best = game.textOf(`${CARD}/mid/attrGroup/line1/main/txt_num`);
  await game.tap(`${CARD}/mid/btn_attr`);
  await game.waitFor(() => game.textOf('prefab_comRoleDetailPop/window/line1/attrAll') === best);
});

it('activates a video with chosen cards; closing the picker takes the choice back', async () => {
  const VIDEO = 'prefab_skillvideoActiveView/content';
  const PICKER = 'prefab_svCostSelectList/window';
  await game.open('prefab_skillvideo', GameModule.SkillVideo);
  await tapCell(game, 'prefab_skillvideo/content/videoList', 0, 'skillVideoItem');
  for (const [button, count] of [
    ['btn_close', '0/2'],
    ['btn_confirm', '2/2'],
  ]) {
    await game.tap(`${VIDEO}/costInfo/costGroup/cost1/prefab_commonRoleCard`);
    for (const index of [0, 1]) await tapCell(game, `${PICKER}/ItemList`, index);
    await game.tap(`${PICKER}/${button}`);
    expect(game.textOf(`${VIDEO}/costInfo/costGroup/cost1/txt_num`)).toBe(count);
  }
  await game.tap(`${VIDEO}/btn_video`);
  await dismiss('prefab_skillVideoUpResult');
  expect(game.textOf(`${VIDEO}/btn_video/intro`)).toBe('升星');
});

it('raises a great member, ties him, switches his half and refines him', async () => {
  const LEGEND = 'prefab_mingrentangWindow/window';
  const own = () => progressWith(game.veteran, 7003);
  await game.open('prefab_mingrentangWindow', GameModule.Mingrentang, 7003);
  await game.tap(`${LEGEND}/details/step/btn_upStar`);
  await dismiss('prefab_mingrenroleUpStar');
  await game.tap(`${LEGEND}/slot`);
  await tapCell(game, 'prefab_linkrole/window/ItemList');
  await game.waitFor(`${LEGEND}/link`);
  await game.tap(`${LEGEND}/details/skills/skill_1`);
  const skill = 'prefab_mingrentangRoleSkillDetail_small/window';
  await game.tap(`${skill}/skilltxt1/btn_half`);
  await game.waitForText(`${skill}/skilltxt1/btn_half/txt`, '下半场');
  await game.tap(`${skill}/btn_close`);

  await game.tap(`${LEGEND}/tabs/traits`);
  await game.tap(`${LEGEND}/traits/refine/buttons/btn_refine`);
  await game.tap(`${LEGEND}/traits/refine/result/line1/btn_lock`);
  const kept = own().refined![0];
  await game.tap(`${LEGEND}/traits/refine/buttons/btn_refine`);
  await game.tapText('prefab_notice', '确定');
  await game.tap(`${LEGEND}/traits/refine/buttons/btn_replace`);
  await game.tapText('prefab_notice', '确认');
  await game.waitFor(`${LEGEND}/traits/refine/label_none`);
  expect(own()).toMatchObject({ star: 4, half: 2, traits: [kept, expect.anything()] });
});

it('opens the card of a player whose list has been left meanwhile', async () => {
  await game.open('prefab_role', GameModule.Role);
  game.finger.tap((await game.waitFor(() => findNode('prefab_role/table_view/view/content')?.children[0]))!);
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  await game.tap(`${CARD}/btn_close`);
});

it('has the lessons of levels train the strongest starter, not a reserve as good as he, and later lists him first', async () => {
  const { server } = game;
  const player = await TestPlayer.enter(server, 'pupil', '');
  const account = server.world.accountNamed('pupil')!;
  const roster = () => player.ask('member@getList');
  const [strongest] = server.world.run(() => {
    skipToTask(account, 4010);
    for (const { memberId } of playersOf(3, 2)) addCard(account, memberId);
    return cardRecords(account).filter(({ memberType, quality }) => memberType === 2 && quality === 3);
  });
  const lesson = new RoleModel();
  lesson.roleTableInfo = roster();
  lesson.changeShowType(2);
  expect([strongest!.group, lesson.bestQualityRoleId]).toEqual([1, strongest!.playerMemberId]);

  server.world.run(() => skipToTask(account, 4015));
  expect(roster().memberList).toEqual(cardRecords(account));
});
