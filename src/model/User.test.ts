import { expect, it, vi } from 'vitest';
import { gcore } from '../core/gcore';
import { platform } from '../engine/platform/current';
import type { VirtualClock } from '../engine/platform/VirtualClock';
import { Events } from '../names/Events';
import { FuncId } from '../names/FuncId';
import { TopNavModule } from '../names/screens/TopNavModule';
import { parseArguments } from '../net/frame/argumentText';
import { HttpResult, RequestBuilder } from '../net/http/RequestBuilder';
import { GameManager } from './GameManager';
import { TestGame, taskData } from './testing/TestGame';
import { User } from './User';

const DAY = 86_400_000;
const nextDay = () => (platform().clock as VirtualClock).advance(DAY);
const withLadder = { func: [{ id: FuncId.Pipei, name: '', isOpen: true, openIntro: '', openIntro2: '' }] };

it('loads avatar and guide texts that end early or hold gaps', () => {
  const game = new TestGame({ guide: 'Guide_Step3|2,,5|' });
  const user = User.Instance;
  expect(user).toMatchObject({ hair: 'hair_user', skinColor: 'skin_fleshcolor', ride: '', suit: '' });
  expect([user.branchGuide, user.triggerGuide, user.getGuideStr()]).toEqual([['2', '5'], [], 'Guide_Step3|2,5|']);
  game.login({ avatar: '', playerRole: 'sprite_badge_2,t,,1,4', riskControlMode: 2 });
  expect(user).toMatchObject({ hair: 'hair_user', badage: 'sprite_badge_2', badageStar: 4, riskControlMode: 2 });
});

it.each([
  [4001, false, false],
  [4002, false, true],
  [4003, true, true],
  [undefined, true, true],
])('at main task %s is out of the tutorial: %s, and open for popups: %s', (id, isOut, hasFinished) => {
  new TestGame();
  User.Instance.setTaskData(id ? taskData(id) : { taskList: [] });
  expect([User.Instance.isOutOfGuide(), GameManager.Instance.hasFinishGuide()]).toEqual([isOut, hasFinished]);
  expect(User.Instance.getTaskId()).toBe(id ?? -1);
  expect(User.Instance.getMainTaskId()).toBe(id ?? 9999999);
});

it('dresses the avatar once the server has saved it', () => {
  const game = new TestGame({ avatar: 'a,b,c,d,e,ride1,p1,p2,p3,s' });
  const done = vi.fn();
  User.Instance.changeAvatar(done, { hair: 'h2', pet1: 'p9' }, false, true);
  const sent = game.socket.requests.at(-1)!;
  expect(parseArguments(sent.args)).toEqual({ str: 'h2,b,c,d,e,ride1,,,,s' });
  game.socket.answer('avatar@save', { state: 3, data: { msg: 'no' } });
  expect([User.Instance.hair, done.mock.calls.length]).toEqual(['a', 0]);
  User.Instance.changeAvatar(done, { hair: 'h2', pet1: 'p9' }, false, true);
  game.socket.answer('avatar@save');
  expect(User.Instance).toMatchObject({ hair: 'h2', pet1: '', avatar: 'h2,b,c,d,e,ride1,,,,s' });
  expect([done.mock.calls.length, game.heard(Events.Event_Avatar_User_Update).length]).toEqual([1, 1]);
});

it('reports progress, claims, and loads the next task each time', () => {
  const game = new TestGame();
  User.Instance.downTask('power_army:101', 1);
  game.socket.answer('task@updateProgress');
  game.socket.answer('task@getInfo', { state: 1, data: taskData(5001, 1) });
  expect(game.heard(Events.Event_Guide)).toEqual([
    { event: Events.Event_Guide_Trigger_UpdateTask, condition: 5001 },
    { event: Events.Event_Guide_Trigger_FinishTask, condition: 5001 },
  ]);
  const claimed = vi.fn();
  User.Instance.getTaskReward(5001, claimed);
  game.socket.answer('task@doneTask', { state: 1, data: { id: 5001 } });
  game.socket.answer('task@getInfo', { state: 1, data: taskData(5002) });
  expect(claimed).toHaveBeenCalledExactlyOnceWith({ id: 5001 });
  expect(game.heard(Events.Event_Guide_Finish)).toEqual([{ action: 'MainView_DownTaskFinish', arg: undefined }]);
  expect(User.Instance.getMainTaskId()).toBe(5002);
});

it('lets no report of the story arrive after the claim: it would count for the next task', () => {
  const game = new TestGame();
  const reports = () => game.socket.commands().filter(command => command === 'task@updateProgress').length;
  const last = () => game.socket.commands().at(-1);
  const report = () => User.Instance.downTask('army', 1);
  const goOn = vi.fn();
  User.Instance.setTaskData(taskData(3006, 1));
  report();
  User.Instance.getTaskReward(3006);
  User.Instance.downTask('army', 1, goOn);
  expect(reports()).toBe(0);
  game.socket.answer('task@getInfo', { state: 1, data: taskData(3007) });
  expect(game.heard(Events.Event_Guide_Finish)).toHaveLength(1);
  expect(goOn).toHaveBeenCalledOnce();
  report();
  report();
  expect(reports()).toBe(1);
  game.socket.answer('task@updateProgress', { state: 0, data: {} });
  report();
  expect(reports()).toBe(2);
  User.Instance.getTaskReward(3007);
  expect(last()).toBe('task@updateProgress');
  game.socket.answer('task@updateProgress', { state: 0, data: {} });
  expect(last()).toBe('task@getInfo');
  User.Instance.getTaskReward(3007);
  expect(last()).toBe('task@doneTask');
});

it('makes up for a refresh of the task in the community, once nothing covers it', () => {
  const game = new TestGame();
  const refreshes = () => game.socket.commands().filter(command => command === 'task@getInfo').length;
  game.tab = TopNavModule.Shop;
  game.push('push@tips', { tips: { mainTask: {} } });
  User.Instance.checkTask();
  game.tab = TopNavModule.Shequ;
  vi.spyOn(game, 'stackIsEmpty').mockReturnValueOnce(false);
  User.Instance.checkTask();
  expect(refreshes()).toBe(0);
  User.Instance.checkTask();
  User.Instance.checkTask();
  expect(refreshes()).toBe(1);
});

it('counts down to the next league match once, and not for a player who has left', () => {
  const game = new TestGame();
  User.Instance.setLeagueCd(2000);
  game.run(1);
  User.Instance.setLeagueCd(3000);
  game.run(2);
  expect([User.Instance.leagueCd, game.heard(Events.Event_TipsPushInfoHasInit).length]).toEqual([3, 0]);
  game.run(1.1);
  expect([User.Instance.leagueCd, game.heard(Events.Event_TipsPushInfoHasInit).length]).toEqual([0, 1]);
  User.Instance.setLeagueCd(1000);
  User.changeAccount();
  game.run(2);
  expect(game.heard(Events.Event_TipsPushInfoHasInit)).toHaveLength(1);
  expect([User.Instance.playerId, game.heard(Events.Event_ChangeAccount).length]).toEqual([undefined, 1]);
});

it('remembers the provinces of addresses, but no failure', async () => {
  new TestGame();
  const send = vi.spyOn(RequestBuilder.prototype, 'sendAsync');
  const found: unknown[] = [];
  const ask = (isSucc: boolean, text: string) => {
    send.mockResolvedValueOnce(Object.assign(new HttpResult(), { isSucc, text }));
    return User.Instance.getIpLocation('1.2.3.4', province => found.push(province));
  };
  await ask(false, '');
  await ask(true, 'no json');
  await ask(true, '{"data":{"province":"云南"}}');
  User.Instance.getIpLocation('1.2.3.4', province => found.push(province));
  expect(found).toEqual([undefined, undefined, '云南', '云南']);
  expect(send).toHaveBeenCalledTimes(3);
});

it('keeps the switches of a player on the device', () => {
  const game = new TestGame();
  expect(game.sounds).toEqual(['musicOn', 'effectOn']);
  User.Instance.changeMusic();
  User.Instance.changeAuidoEffect();
  User.Instance.changeAuidoEffect();
  game.sounds.length = 0;
  game.login();
  expect(game.sounds).toEqual(['musicOff', 'effectOn']);
  game.login({ playerId: 'other' });
  expect(User.Instance.musicOpen).toBe('1');
});

it('shows what is for once a day again at the first login of the next day', () => {
  const game = new TestGame(withLadder);
  const user = User.Instance;
  const visit = () => [user.hasExctueToday('firstPay'), user.getFuncDailyTip(FuncId.Pipei)];
  expect(visit()).toEqual([false, true]);
  user.openFuncDaily(FuncId.Pipei);
  game.login(withLadder);
  expect(visit()).toEqual([true, false]);
  nextDay();
  expect(visit()).toEqual([true, false]);
  game.login(withLadder);
  expect(visit()).toEqual([false, true]);
});

it('plays the first tasks offline, and gives nothing twice', () => {
  const game = new TestGame();
  gcore.config.isSoloMode = true;
  const user = User.Instance;
  user.setSoloData();
  const open = [...user.funcMap.values()].filter(({ isOpen }) => isOpen).map(({ id }) => id);
  expect([user.funcMap.size, open]).toEqual([114, [1, 2, 11, 18, 37, 51]]);
  const claims: number[] = [];
  for (let count = 0; count < 5; count++) {
    user.downTask('army', 1);
    user.getTaskReward(0, ({ id }) => claims.push(id));
  }
  expect(claims).toEqual([1001, 1002, 1003, 1004]);
  expect(user).toMatchObject({ playerExp: 40, gold: 40000 });
  expect(user.getMainTaskId()).toBe(1004);
  expect(game.socket.commands()).toEqual([]);
});
