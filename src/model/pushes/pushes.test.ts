import { expect, it, vi } from 'vitest';
import { onEngineError } from '../../engine/errors';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { popType } from '../../names/screens/popups';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { parseArguments } from '../../net/frame/argumentText';
import { TestGame } from '../testing/TestGame';
import { User } from '../User';

const update = (game: TestGame, fields: object) => game.push('push@update', { update: fields });
const tips = (game: TestGame, fields: object) => game.push('push@tips', { tips: fields });
const types = (game: TestGame) => game.popups.map(({ type }) => type);

it('takes the fields of an update that are there, and names them', () => {
  const game = new TestGame({ gold: 5, armyId: 3 });
  const fields = {
    gold: 0,
    diam: null,
    kfPvpCoin: 7,
    playerName: '',
    clubName: '',
    armyId: 7,
    dlcVersion: 2,
    guessPoint: 0,
  };
  update(game, fields);
  expect(User.Instance).toMatchObject({
    gold: 0,
    diam: 0,
    pipeiPoint: 7,
    playerName: '街头足球队',
    armyId: 3,
    dlcVersion: 2,
  });
  expect(game.heard(Events.Event_PlayerInfoUpdate)).toEqual([{ gold: true, pipeiPoint: true, clubName: true }]);
  expect(game.heard(Events.Event_WorldCup_RefreshGuessPoint)).toEqual([0]);
});

it('saves a pushed avatar together with pets and suit, wears it then, and saves no whole one', () => {
  const game = new TestGame({ avatar: 'a,b,c,d,e,,p1,,,s' });
  update(game, { avatar: 'a2,b,c,d,e' });
  const worn = 'a2,b,c,d,e,,p1,,,s';
  expect(parseArguments(game.socket.requests.at(-1)!.args)).toEqual({ str: worn });
  expect(User.Instance.avatar).toBe('a,b,c,d,e,,p1,,,s');
  game.socket.answer('avatar@save');
  expect(User.Instance.avatar).toBe(worn);
  const sent = game.socket.requests.length;
  update(game, { avatar: worn });
  expect(game.socket.requests).toHaveLength(sent);
});

it.each([
  ['a rise', 150, {}, [popType.upBattle]],
  ['a rise behind a player’s details', 150, { inRoleDialog: true }, []],
  ['the same strength', 100, {}, []],
  ['a loss', 60, {}, []],
  ['no strength', 0, {}, []],
])('shows %s of the team as it should', (_name, playerBattlePoint, state, expected) => {
  const game = new TestGame({ playerBattlePoint: 100 });
  Object.assign(User.Instance, state);
  update(game, { playerBattlePoint });
  expect(types(game)).toEqual(expected);
  expect(User.Instance.playerBattlePoint).toBe(playerBattlePoint || 100);
  const hasChanged = playerBattlePoint !== 0 && playerBattlePoint !== 100;
  expect(game.heard(Events.Event_update_playerBattle)).toHaveLength(hasChanged ? 1 : 0);
});

it.each([
  [0, 1, 5001, 1],
  [1, 5, 5001, 0],
  [1, 6, 5001, 1],
  [0, 6, 4001, 0],
])('with tutorial %s, stage %s and task %s, shows %s new levels', (guideType, armyId, mainTask, windows) => {
  const game = new TestGame({ guideType, armyId, playerLv: 3 }, mainTask);
  update(game, { playerLv: 4 });
  update(game, { playerLv: 5 });
  expect([types(game).length, game.heard(Events.Event_PlayerLvUpdate).length]).toEqual([windows * 2, 2]);
  User.Instance.lvUpdateInfo = undefined;
  game.popups[0]?.open();
  expect(game.views).toEqual(windows ? [['prefab_teamLevelUp_popWindow', 3, 4]] : []);
});

it('goes on after a tip that is broken', () => {
  const game = new TestGame();
  const told = vi.fn();
  onEngineError(told);
  tips(game, { groupMember: {}, coach: { 7: 1 } });
  expect(told.mock.calls[0]?.[0]).toBe('tip groupMember');
  expect([...User.Instance.CoachTipsMap]).toEqual([[7, 1]]);
});

it('keeps every red dot of a push that has one it knows', () => {
  const game = new TestGame();
  tips(game, { groupMember: { groupMemberList: [{ 12: 1 }, { 13: 0 }] }, coach: undefined });
  expect([User.Instance.TipsMap, [...User.Instance.MemberTipsMap], User.Instance.needRoleTip()]).toEqual([
    {},
    [
      [12, 1],
      [13, 0],
    ],
    true,
  ]);
  tips(game, { dailyTask: { hasTips: true }, other: 1, greatMember: { hasTips: false, 5: true } });
  expect(Object.keys(User.Instance.TipsMap)).toEqual(['dailyTask', 'other', 'greatMember']);
  expect([...User.Instance.MingRenTangTipsMap.keys()]).toEqual([5]);
  game.run();
  expect(game.heard(Events.Event_TipsPushInfoHasInit)).toHaveLength(2);
});

it.each([
  ['after the tutorial', 5001, {}, 30, [popType.upBattle], 0],
  ['behind the same player’s details', 5001, { inRoleDialog: true, inRoleDialogId: 9 }, 30, [popType.upBattle], 0],
  ['behind another player’s details', 5001, { inRoleDialog: true, inRoleDialogId: 8 }, 30, [], 0],
  ['in the tutorial', 4001, {}, 30, [], 1],
  ['without a gain', 5001, {}, 10, [], 0],
])('shows the rise of one player %s', (_name, mainTask, state, battlePoint, expected, triggers) => {
  const game = new TestGame({}, mainTask);
  Object.assign(User.Instance, state);
  tips(game, { memberBattlePoint: { oldBattlePoint: 10, battlePoint, memberId: 9 } });
  expect([types(game), game.heard(Events.Event_Guide).length]).toEqual([expected, triggers]);
});

it('keeps what happens in the town until the player is there', () => {
  const game = new TestGame();
  const events = { groundChest: { type: 2, num: 1 }, structureEffect: { effectIntro: '+1' } };
  game.tab = TopNavModule.Shequ;
  User.Instance.inBattle = true;
  tips(game, events);
  expect(User.Instance.recordStreetBoxsArray).toEqual([{ type: 2, dropType: 29, num: 1 }]);
  expect([types(game), game.heard(Events.Event_streetBox)]).toEqual([[], []]);
  User.Instance.recordStreetDialog[0].open();
  User.Instance.inBattle = false;
  tips(game, events);
  expect(types(game)).toEqual([popType.StructureUpLv, popType.StructureUpLv]);
  expect(game.heard(Events.Event_streetBox)).toHaveLength(1);
  User.Instance.setTaskData({ taskList: [{ ...User.Instance.getMainTaskData()!, id: 4001 }] });
  tips(game, events);
  expect([types(game).length, User.Instance.recordStreetDialog.length]).toEqual([2, 1]);
});

it.each([
  [FuncId.Equip, true, 1],
  [FuncId.Equip, false, 0],
  [FuncId.Rank, true, 0],
])('opens function %s (%s) and starts %s tutorials', (id, isOpen, guides) => {
  const game = new TestGame();
  const record = { name: '', openIntro: '', openIntro2: '' };
  const functionOpen = [
    { ...record, id, isOpen },
    { ...record, id: FuncId.Hot, isOpen: true },
  ];
  game.push('push@openFunction', { openFunction: { functionOpen } });
  expect([User.Instance.isFuncOpen(id), User.Instance.isFuncOpen(FuncId.Hot)]).toEqual([isOpen, true]);
  expect(game.heard(Events.Event_Guide)).toHaveLength(guides);
});

it('counts invitations over all rooms', () => {
  const game = new TestGame();
  const bubbles = [{ matchKey: 'a', num: 2 }, { matchKey: 'b', num: 1 }, { matchKey: 'a', num: 0 }, { num: 5 }].map(
    invite => {
      game.push('push@coffeeInvite', { invite });
      return User.Instance.coffeeBubble;
    },
  );
  expect(bubbles).toEqual([2, 3, 1, 5]);
  game.push('push@coffeeInvite', { invite: { clearAllInvite: true } });
  game.push('push@coffeeInvite', { invite: { matchKey: 'c', num: 1 } });
  expect(User.Instance.coffeeBubble).toBe(1);
});

it('orders the offered packs and opens their window for one that is new', () => {
  const game = new TestGame();
  game.push('push@popbag', {});
  const bagsInfo = [
    { id: 1, isRead: true, leftTime: 50 },
    { id: 2, isRead: false, leftTime: 30 },
    { id: 3, isRead: true, leftTime: 10 },
    { id: 4, isRead: false, leftTime: 20 },
  ];
  game.socket.answer('popBag@getInfo', { state: 1, data: { bagsInfo } });
  const packs = User.Instance.popBagListInfo!;
  expect(packs.map(({ id }) => id)).toEqual([3, 1, 4, 2]);
  for (let count = 0; count < 2; count++) {
    User.Instance.checkNeedPopBag();
    User.Instance.getNeedPopBagInfo(() => {});
    game.socket.answer('popBag@getBag');
  }
  User.Instance.checkNeedPopBag();
  expect(types(game)).toEqual([popType.tanlian, popType.tanlian]);
});
