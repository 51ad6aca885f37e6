import { beforeAll, expect, it, vi } from 'vitest';
import { GotoUtil } from '../../../src/common/goto/GotoUtil';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { FuncId } from '../../../src/names/FuncId';
import { GotoType } from '../../../src/names/GotoType';
import { TopNavModule } from '../../../src/names/screens/TopNavModule';
import { pageHook } from '../../../src/start/pageHook';
import { shows } from '../harness/findNode';
import { finishMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { closeAllRewards } from '../harness/windows';
import { withoutGuides } from '../harness/withoutGuides';

const game = playGame();
const user = () => User.Instance;

type Step = () => Promise<unknown>;
const tap =
  (path: string): Step =>
  () =>
    game.tap(path);
const tab = (name: string) => tap(`prefab_topnav/btn_${name}`);
const jump =
  (gotoStr: string): Step =>
  async () =>
    GotoUtil.Instance.simGoTo({ gotoStr, gotoType: GotoType.screen });
const gm =
  (line: string): Step =>
  async () =>
    pageHook.gm(line);

const START = tap('prefab_embattle/bot/menu/btn_start');
const CAMPAIGN = tap('prefab_mission/btn_back');
const LEAGUE = 'match/main/top';
const ARENA = 'prefab_arenaView/bg/sprite_ground_bg/content/prefab_competitorView/ItemList/view/content/competitor3';
const toStageMatch = [jump('Army:10:1:1001'), tap('prefab_missionDetail/bottom/btnGroup/btn_league'), START];
const toLeagueMatch = [
  jump('Match'),
  tap(`${LEAGUE}/btn_challenge`),
  START,
  tap('prefab_common_guide_dialog/btn_mask'),
  tap('prefab_buffView/choice/selectGroup/1'),
  tap('prefab_buffView/choice/btnConfirm'),
  tap('prefab_buffView/result/btnMatch'),
];
const toArenaMatch = [jump('Arena:1'), tap(`${ARENA}/btn_league`), START];
const match: Step = async () => {
  await finishMatch(game);
  await game.advance(1);
  await closeAllRewards(game);
};

/** What a player is to see in the town as soon as he is there. */
async function news(): Promise<void> {
  game.change(account =>
    account.world.push(account, 'push@tips', {
      tips: {
        groundChest: { type: 1, num: 1 },
        structureEffect: { pic: 'fans', name: '球迷商店', effectIntro: '更多球迷' },
        mainTask: {},
      },
    }),
  );
  await game.advance(0.5);
}

beforeAll(async () => {
  withoutGuides();
  await game.enter();
  await game.advance(3);
});

it.each<[way: string, tab: TopNavModule, out: Step[], home: Step[]]>([
  ['the squad, by the tab', TopNavModule.Qiuyuan, [tab('qiuyuan')], [tab('shequ')]],
  ['the plaza, by the tab', TopNavModule.Union, [tab('union')], [tab('shequ')]],
  ['the chests, by the tab', TopNavModule.Kuaidi, [tab('kuaidi')], [tab('shequ')]],
  ['the campaign, by the tab', TopNavModule.Fuben, [tab('fuben')], [tab('shequ')]],
  ['the campaign, by its arrow', TopNavModule.Fuben, [tab('fuben')], [CAMPAIGN]],
  ['a stage, by both arrows', TopNavModule.Fuben, [jump('Army:1:1:101')], [tap('prefab_missionDetail/btn_back')]],
  ['the competitions, by a jump', TopNavModule.Liansai, [tab('bisai')], [jump('WarOrder')]],
  ['the league, by its arrow', TopNavModule.Liansai, [jump('Match')], [tap('match/main/top/btn_back')]],
  ['the market, by its arrow', TopNavModule.Shequ, [jump('Market')], [tap('prefab_marketView/btn_back')]],
  ['a friendly match', TopNavModule.Shequ, [gm('match')], [match]],
  ['a stage match', TopNavModule.Fuben, toStageMatch, [match, CAMPAIGN]],
  ['a league match', TopNavModule.Shequ, toLeagueMatch, [match, tap(`${LEAGUE}/btn_back`)]],
  ['an arena match', TopNavModule.Shequ, toArenaMatch, [match, tap('prefab_arenaView/sprite_top/btn_back')]],
])('tells a player who comes home from %s what has happened', async (_way, place, out, home) => {
  for (const step of out) {
    await step();
    await game.advance(1.5);
  }
  expect(gcore.uiMgr.topNav!.getCurrModule()).toBe(place);
  await news();
  expect(user().recordStreetBoxsArray).toHaveLength(1);
  for (const step of home) {
    await step();
    await game.advance(1);
  }
  await game.waitFor('prefab_structureUpLv');
  gcore.uiMgr.closeAllDialog();
  expect(gcore.uiMgr.topNav!.getCurrModule()).toBe(TopNavModule.Shequ);
  expect([user().recordStreetBoxsArray, user().RefreshTask, shows('prefab_topnav/btn_shequ/sprite_choose')]).toEqual([
    [],
    false,
    true,
  ]);
});

it('takes a caller at his word until a panel comes or goes, and waits with the news until the player is home', async () => {
  const { message } = core;
  const nav = gcore.uiMgr.topNav!;
  const announced = vi.fn();
  nav.updateUI(TopNavModule.Liansai);
  expect(nav.getCurrModule()).toBe(TopNavModule.Liansai);
  await tab('qiuyuan')();
  expect(nav.getCurrModule()).toBe(TopNavModule.Qiuyuan);

  message.once(Events.Event_ShowOpenFunc, announced);
  user().recordFuncOpenIdMap.set(FuncId.Bag, {});
  message.dispatchEvent(Events.Event_ResetTopNav);
  expect([nav.getCurrModule(), announced.mock.calls.length]).toEqual([0, 0]);
  await tab('shequ')();
  expect([nav.getCurrModule(), announced.mock.calls]).toEqual([
    TopNavModule.Shequ,
    [[Events.Event_ShowOpenFunc, FuncId.Bag]],
  ]);
  user().recordFuncOpenIdMap.clear();
});
