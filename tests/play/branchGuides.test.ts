import { expect, it, vi } from 'vitest';
import { quit } from '../../server/features/club/membership';
import { count } from '../../server/world/progress/counters';
import { setCoachGroup } from '../../server/world/squad/coaches';
import { guideData, tutorialOf } from '../../server/world/tutorial/progress';
import { popMgr } from '../../src/core/view/popup/popMgr';
import { BranchGuideManager } from '../../src/guide/branch/BranchGuideManager';
import { triggerGuide, triggerStep } from '../../src/model/guideEvents';
import { User } from '../../src/model/User';
import { ActivityId } from '../../src/names/ActivityId';
import { branchGuideIds } from '../../src/names/branchGuideIds';
import { Events } from '../../src/names/Events';
import { FuncId } from '../../src/names/FuncId';
import { returnToLogin } from '../../src/net/connection/returnToLogin';
import { pageHook } from '../../src/start/pageHook';
import { findNode } from './harness/findNode';
import { followBranch, noteMissedNodes } from './harness/followBranch';
import { playGame } from './harness/playGame';

const game = playGame();
const engine = BranchGuideManager.Instance;
const missed = noteMissedNodes();

const veteran = () => game.server.world.accountNamed('veteran')!;
const saved = () => guideData(veteran()).text.split('|')[1].split(',');

/** The veteran comes back without having seen these guides. */
async function enterWithout(ids: string[], guideType = 0): Promise<void> {
  if (!veteran()) await game.enter();
  pageHook.closeAll();
  await game.advance(0.5);
  returnToLogin();
  const [main, , tips] = guideData(veteran()).text.split('|');
  guideData(veteran()).text = [main, Object.values(branchGuideIds).filter(id => !ids.includes(id)), tips].join('|');
  tutorialOf(veteran()).type = guideType;
  missed.length = 0;
  await game.enter();
}

const tell = (event: string, condition?: unknown) => () => triggerGuide(event, condition);
const taps =
  (...paths: string[]) =>
  async () => {
    for (const path of paths) await game.tap(path);
  };
const toLeague = taps('prefab_topnav/btn_bisai', 'prefab_bisaiEnter/pages/page1/btnMatch');
/** One after the other, with time for each. */
const after =
  (...actions: (() => unknown)[]) =>
  async () => {
    for (const act of actions) {
      await act();
      await game.advance(1);
    }
  };
/** The veteran is past the task at which the squad list starts these. */
const inSquadAt = (task: number) => async () => {
  await game.tap('prefab_topnav/btn_qiuyuan');
  await game.advance(1);
  triggerGuide(Events.Event_Guide_Trigger_EnterRole, task);
};

/** All is done that the league's opening asks for. */
async function prepareLeague(): Promise<void> {
  for (const line of [`${ActivityId.LeagueRush} stop`, ActivityId.LeagueOpen]) pageHook.gm(`activity ${line}`);
  await game.advance(1);
  game.server.world.run(() => {
    for (const deed of ['stageWon', 'goalScored', 'playerLevelUp', 'playerDrawn'] as const) count(veteran(), deed, 20);
  });
}

/** Through the coach's talk, which has a guide of its own, to the kick-off. */
async function playLeagueMatch(): Promise<void> {
  User.Instance.dlcVersion = 1;
  await toLeague();
  await taps('match/main/top/btn_challenge', 'prefab_embattle/bot/menu/btn_start')();
  await followBranch(game, () => saved().includes('48') && !engine.isGuiding());
  await taps('prefab_coachskill_window/choose1', 'prefab_coachskill_window/btn_choose')();
  await followBranch(game, () => findNode('prefab_buffView/choice/selectGroup/1'));
  await taps('prefab_buffView/choice/selectGroup/1', 'prefab_buffView/choice/btnConfirm')();
}

interface Case {
  /** A guide, or a chain of them. */
  ids: string;
  /** Without it, the town starts the guide. */
  bring?: () => unknown;
  guideType?: number;
  /** What the player presses of his own accord. */
  aids?: string[];
}

const TO_HALF_TIME = ['prefab_battle_qte/left', 'prefab_buffView/result/btnMatch'];

const cases: Case[] = [
  { ids: '3' },
  { ids: '5' },
  { ids: '33', bring: () => game.server.world.run(() => setCoachGroup(veteran(), [0, 0, 0])) },
  { ids: '38' },
  { ids: '39' },
  { ids: '51' },
  { ids: '52', bring: tell(Events.Event_Guide_Trigger_OpenFunc, FuncId.TimedChallenge) },
  { ids: '9', bring: inSquadAt(4007) },
  { ids: '10', bring: inSquadAt(4010) },
  { ids: '11', bring: inSquadAt(4014) },
  { ids: '1', bring: tell(Events.Event_Guide_Trigger_UpdateTask, 4020) },
  { ids: '2', bring: taps('prefab_topnav/btn_fuben') },
  { ids: '53', bring: taps('prefab_topnav/btn_qiuyuan', 'prefab_role/btnGroup/btn_qiuyi') },
  { ids: '40', bring: tell(Events.Event_Guide_Trigger_FHLX_trigger) },
  { ids: '41', bring: tell(Events.Event_Guide_Trigger_GotoBrazil_trigger) },
  { ids: '44', bring: tell(Events.Event_Guide_Trigger_FinishTask, 60020) },
  { ids: '45', bring: tell(Events.Event_Guide_Trigger_FinishTask, 60030) },
  { ids: '49', bring: tell(Events.Event_Guide_Trigger_BrazilTraining_trigger) },
  {
    ids: '32',
    bring: after(taps('prefab_toparound/left_bot/btn_club')),
    aids: ['prefab_rent/top/btn_back', 'prefab_club/top/btn_back'],
  },
  { ids: '56', guideType: 1 },
  { ids: '58', guideType: 1 },
  {
    ids: '31',
    bring: after(
      () => game.server.world.run(() => quit(veteran())),
      tell(Events.Event_Guide_Trigger_OpenFunc, FuncId.UnionTeam),
    ),
    aids: ['prefab_enter/prefab_teamList/top/btn_back'],
  },
  {
    ids: '34',
    bring: after(
      taps('prefab_topnav/btn_bisai', 'prefab_bisaiEnter/pages/page1/btnRank'),
      tell(Events.Event_Guide_Trigger_matchRank_end),
    ),
  },
  {
    ids: '13',
    bring: after(
      toLeague,
      tell(Events.Event_Guide_Trigger_LeagueBattle_End),
      tell(Events.Event_Guide_Trigger_CloseDropCommon),
    ),
  },
  {
    ids: '7',
    bring: after(
      taps('prefab_topnav/btn_qiuyuan', 'prefab_role/btnGroup/btn_formation'),
      tell(Events.Event_Guide_Trigger_EnterEmbattle, 305),
    ),
  },
  {
    ids: '25 26 27',
    bring: after(toLeague, tell(Events.Event_Guide_Trigger_OpenFunc, FuncId.Union), () =>
      triggerStep(Events.Event_Guide_Trigger_EndLeagueUpgrade, 2),
    ),
  },
  { ids: '28' },
  { ids: '36 37' },
  { ids: '43', bring: tell(Events.Event_Guide_Trigger_FinishTask, 60010) },
  { ids: '42', bring: tell(Events.Event_Guide_Trigger_GotoBrazilShip_trigger) },
  { ids: '6', bring: prepareLeague },
  {
    ids: '46',
    bring: after(
      () => Object.assign(User.Instance, { dlcVersion: 1 }),
      tell(Events.Event_Guide_Trigger_OpenFunc, FuncId.SkillVideo),
    ),
  },
  {
    ids: '50',
    bring: after(() => pageHook.gm(`activity ${ActivityId.SeasonResults}`), taps('prefab_toparound/left_bot/btn_shop')),
  },
  { ids: '48 35', bring: playLeagueMatch, aids: TO_HALF_TIME },
  // Last: the veteran comes back into its room.
  { ids: '30' },
];

it('lets a player out whose screen never comes, and gives him his popups back', async () => {
  await enterWithout(['32']);
  triggerGuide(Events.Event_Guide_Trigger_EnterTeam);
  await game.advance(0.5);
  engine.jump(3);
  const open = vi.fn(() => null);
  popMgr.Instance.addPopup(0 as never, 0 as never, open);
  for (let second = 0; second < 10 && !game.textOf('prefab_tip_window'); second++) {
    game.finger.tap({ x: 20, y: 180 });
    await game.advance(1.2);
  }
  expect(open).not.toHaveBeenCalled();
  await game.tap('prefab_tip_window/window/btn_left');
  await game.advance(1.5);
  expect([engine.isGuiding(), saved().includes('32'), open.mock.calls.length]).toEqual([false, true, 1]);
  await game.tap('prefab_topnav/btn_qiuyuan');
});

it('has a guide that waits in vain give way to a later one, and keeps it for another time', async () => {
  await enterWithout(['13', '44']);
  triggerGuide(Events.Event_Guide_Trigger_LeagueBattle_End);
  await game.advance(31);
  triggerGuide(Events.Event_Guide_Trigger_FinishTask, 60020);
  expect([engine.isCurrGuideEqual('44'), engine.checkGuideDown('13')]).toEqual([true, false]);
});

it('starts guides that are triggered together by their weight', async () => {
  await enterWithout(['38', '33', '30']);
  await game.waitFor(() => engine.isGuiding());
  expect(engine.running?.guideData.id).toBe('33');
});

it.each(cases)(
  'leads through guide $ids and saves it',
  { timeout: 60_000 },
  async ({ ids, bring, guideType, aids }) => {
    const chain = ids.split(' ');
    await enterWithout(chain, guideType);
    await bring?.();
    await followBranch(game, () => !engine.isGuiding() && chain.every(id => saved().includes(id)), aids);
    expect(missed).toEqual([]);
  },
);
