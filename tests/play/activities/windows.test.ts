import { beforeAll, expect, it, vi } from 'vitest';
import { refuse } from '../../../server/net/Refusal';
import { listedRun } from '../../../server/world/activities';
import { activityOf, forceActivity } from '../../../server/world/activities/registry';
import { playerOf } from '../../../server/world/player';
import { count } from '../../../server/world/progress/counters';
import { DAY } from '../../../server/world/time/periods';
import { gcore } from '../../../src/core/gcore';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { BranchGuideManager } from '../../../src/guide/branch/BranchGuideManager';
import { User } from '../../../src/model/User';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { GameModule } from '../../../src/names/GameModule';
import { popType, popWeight } from '../../../src/names/screens/popups';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { closeAllRewards, closeRewards } from '../harness/windows';
import { hud } from './ActivityCase';
import { startAlone } from './playing';

const game = playGame();
const onServer = (id: ActivityId) => game.change(account => activityOf(listedRun(account, id)));

beforeAll(async () => {
  await game.enter();
  game.dropPayPoints();
});

it('lets the popup queue go on when the first fetch is refused, and opens the next time', async () => {
  await startAlone(game);
  const info = vi
    .spyOn(onServerOnceStarted(ActivityId.FirstCharge), 'info')
    .mockImplementation(() => refuse('稍后再试'));
  await game.advance(2);
  expect([info.mock.calls.length > 0, shows('prefab_activity_firstcharge')]).toEqual([true, false]);
  const next = vi.fn(() => null);
  popMgr.Instance.addPopup(popType.tanlian, popWeight.showFuncOpen, next);
  await game.waitFor(() => next.mock.calls.length > 0);
  info.mockRestore();
  await game.tap(hud('left_top/btn_list/btn_firstcharge'));
  await game.tap('prefab_activity_firstcharge/window/btn_close');
});

it('opens once the connection is back that broke during its first fetch', async () => {
  await startAlone(game, ActivityId.DailyCharge);
  await game.advance(1);
  const info = vi.spyOn(onServer(ActivityId.DailyCharge), 'info');
  game.network.delay = 200;
  void gcore.uiMgr.openUI('prefab_dailyCharge', GameModule.Activity_DailyCharge);
  await game.waitFor(() => info.mock.calls.length > 0);
  game.network.cut();
  await game.advance(1);
  Object.assign(game.network, { delay: 0 }).restore();
  await game.waitFor('prefab_dailyCharge', 30);
  await game.tap('prefab_dailyCharge/window/btn_close');
  info.mockRestore();
});

function onServerOnceStarted(id: ActivityId) {
  game.change(account => forceActivity(account, id, 'start'));
  return onServer(id);
}

it('opens no choice of receivers whose list is refused', async () => {
  await startAlone(game, ActivityId.ValentineSendGift);
  await game.advance(1);
  const list = vi
    .spyOn(onServer(ActivityId.ValentineSendGift), 'getPlayerList')
    .mockImplementation(() => refuse('稍后再试'));
  await game.open('gift/prefab_valentine', GameModule.Activity_Valentine);
  await game.tap('prefab_valentine/window/buy/btn_buy');
  await closeRewards(game);
  await game.tap('prefab_valentine/window/send/btn_send');
  await game.advance(1);
  expect([list.mock.calls.length, shows('prefab_valentine_send')]).toEqual([1, false]);
  list.mockRestore();
  await game.tap('prefab_valentine/window/btn_close');
});

it('asks once for a day that an empty claim leaves claimable', async () => {
  await startAlone(game);
  const claim = vi.spyOn(onServerOnceStarted(ActivityId.Sign), 'getReward').mockReturnValue([]);
  await game.waitFor('prefab_sign');
  await game.advance(5);
  expect(claim).toHaveBeenCalledTimes(1);
  claim.mockRestore();
  await game.tap('prefab_sign/window/btn_close');
});

it('lets a newcomer go whose lesson about it has to wait for another one', async () => {
  User.Instance.guideType = 1;
  const isDown = vi.spyOn(BranchGuideManager.Instance, 'checkGuideDown').mockReturnValue(false);
  await startAlone(game, ActivityId.Sign);
  await closeRewards(game);
  await game.tap('prefab_sign/window/btn_close');
  await game.advance(1);
  expect(shows('prefab_sign')).toBe(false);
  isDown.mockRestore();
  User.Instance.guideType = 0;
});

it('sells back the energy that was missed the day before', async () => {
  const button = 'prefab_activity_supply/window/btnGroup/btn_getLast';
  await startAlone(game, ActivityId.Supply);
  game.server.world.moveClock(DAY);
  await game.advance(1);
  await game.open('prefab_activity_supply', GameModule.Activity_Supply);
  await game.tap(button);
  const diamonds = game.change(account => playerOf(account).diam);
  await game.tapText('prefab_tip_window', '确定');
  await game.waitFor('DropReward');
  expect([shows(button), game.change(account => playerOf(account).diam)]).toEqual([false, diamonds - 40]);
  await closeAllRewards(game);
});

it('opens the paid track of a pass, and begins a new round after its top level', async () => {
  await startAlone(game, ActivityId.TiliPass);
  game.change(account => count(account, 'spent:energy', 1600));
  await game.tap(hud('left_top/btn_list/btn_warOrder'));
  await game.tap('prefab_pass/window/progressView/btn_high');
  await game.tap('prefab_commonList_buyWindow/window/btn_buy');
  await game.waitFor(() => game.textOf('prefab_pass/window/progressView/btn_high') === '已解锁');
  const diamonds = game.change(account => playerOf(account).diam);
  await game.tap('prefab_pass/window/progressView/btnGetLowAll');
  await game.waitFor('DropReward');
  await closeAllRewards(game);
  expect(game.change(account => playerOf(account).diam)).toBe(diamonds + 5 * 20 + 5 * 100);
  expect(game.textOf('prefab_tip_window')).toContain('第2轮');
  await game.tapText('prefab_tip_window', '确定');
  expect(
    ['lvIcon', 'tagGroup/btnTiLi', 'progressView/btn_high'].map(path => game.textOf(`prefab_pass/window/${path}`)),
  ).toEqual(['1', '体力第2轮', '解锁奖励']);
});

it('tells of a reward of the negotiation once a task of the coach event is claimed', async () => {
  await startAlone(game, ActivityId.Coach, ActivityId.CoachTanPanLeader);
  game.change(account => count(account, 'coachPersuaded', 1200));
  await game.advance(1);
  await game.open('prefab_coach', GameModule.Activity_Coach);
  await game.tap('prefab_coach/side/btn_task');
  await game.advance(1);
  await game.tapText('prefab_coach/prefab_coach_task/window/tableview', '领取');
  await closeAllRewards(game);
  expect(shows('prefab_coach/side/btn_tanpan/redTip')).toBe(true);
});

it("previews the stars of the overlord's pool", async () => {
  await startAlone(game, ActivityId.OverLord, ActivityId.BazhuDrop);
  await game.advance(1);
  await game.open('prefab_overlord', GameModule.OverLord);
  await game.tap('prefab_overlord/window/content/task/tbview/view/content/prefab_taskNode/intro/txt2/btnTip');
  await game.waitFor('prefab_overlord/prefab_cardsDetail/window/tbview/view/content/prefab_commonRoleCard');
  expect(game.textOf('prefab_overlord/prefab_cardsDetail/window/txtTittle')).toBe('霸主卡池');
});

it('shows one page of the carousel, when it is turned back and forth', async () => {
  await startAlone(game, ActivityId.BuildTeam, ActivityId.LeagueOpen);
  await game.advance(1);
  const carousel = await game.open('prefab_activityMix', GameModule.Activity_Mix, 1);
  await game.advance(1);
  for (const arrow of ['btnLast', 'btnNext', 'btnLast']) await game.tap(`prefab_activityMix/${arrow}`);
  await game.advance(1);
  expect(carousel.find('content')!.children.map(({ name }) => name)).toEqual(['prefab_buildteam']);
  await game.tap('prefab_activityMix/content/prefab_buildteam/window/btn_close');
  expect(gcore.uiMgr.dialog).toBeUndefined();
});
