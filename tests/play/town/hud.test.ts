import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { ActivityManager } from '../../../src/common/activity/ActivityManager';
import { TopArroundDynamicBtns } from '../../../src/common/hud/buttons/TopArroundDynamicBtns';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { Logger } from '../../../src/core/log/Logger';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { Button } from '../../../src/engine/widgets/Button';
import type { ActivityRecord } from '../../../src/model/records/activities/ActivityRecord';
import type { Tips } from '../../../src/model/records/Tips';
import { User } from '../../../src/model/User';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { Events } from '../../../src/names/Events';
import { ChatType } from '../../../src/names/society/chat';
import { findNode } from '../harness/findNode';
import { noteOpenings } from '../harness/noteOpenings';
import { playGame } from '../harness/playGame';

const game = playGame(undefined, /No place around the town/);
let opened: () => unknown[][];

const HUD = 'prefab_toparound';
const ROW = 'left_top/btn_list_horizontal';
const shows = (path: string) => findNode(`${HUD}/${path}`)?.activeInHierarchy ?? false;
const tap = (path: string) => game.tap(`${HUD}/${path}`);
const hud = () => gcore.uiMgr.topAround!;

/** These run, whatever the server's calendar says. */
async function run(...activities: (Partial<ActivityRecord> & { id: ActivityId })[]): Promise<void> {
  const manager = ActivityManager.Instance;
  const plain = { isFinish: false, hasTip: false, currentTime: 0, leftTime: 3_600_000 };
  const running = new Map(activities.map(record => [record.id, manager.create({ ...plain, ...record })]));
  for (const activity of running.values()) activity.autoOpen = false;
  vi.spyOn(manager, 'getActivity').mockImplementation(id => (running.get(id) ?? null) as never);
  vi.spyOn(manager, 'getActivityTip').mockImplementation(id => running.get(id)?.tip ?? false);
  core.message.dispatchEvent(Events.Event_Activity_Refresh);
  await game.advance(0.3);
}

async function tell(tips: Tips): Promise<void> {
  const { world } = game.server;
  world.push(world.accountNamed('veteran')!, 'push@tips', { tips });
  await game.advance(0.5);
}

beforeAll(async () => {
  await game.enter();
  await game.waitFor(HUD);
  opened = noteOpenings();
  await game.advance(2);
});

beforeEach(async () => {
  popMgr.Instance.clearPopWindow();
  await run();
  opened();
});

it('leads to the features, also to those that are folded away', async () => {
  await tap('right_bot/btn_equip');
  await tap('left_bot/btn_arrow_open');
  await tap('left_bot/elasticBtnGroup/btn_appoint');
  await tap('left_bot/elasticBtnGroup/arrow/btn_arrow_close');
  expect(opened()).toEqual([['Equip:equipShop/equipShopMain', 0], ['appoint:prefab_appoint']]);
  expect([shows('left_bot/elasticBtnGroup'), shows('left_bot/btn_arrow_open')]).toEqual([false, true]);
});

it('lights a red dot while there is something to do', async () => {
  await tell({ mergePiece: { hasTips: true }, useProp: { hasTips: false } });
  expect(shows('right_bot/btn_bag/sprite_tip')).toBe(true);
  await tell({ mergePiece: { hasTips: false } });
  expect(shows('right_bot/btn_bag/sprite_tip')).toBe(false);
});

it('closes up the free places when an activity ends, with their dots and their windows', async () => {
  await run({ id: ActivityId.CQZX, hasTip: true }, { id: ActivityId.droprush });
  expect([1, 2].map(i => shows(`${ROW}/btn_activity${i}/sprtie_tip`))).toEqual([false, true]);
  await run({ id: ActivityId.CQZX, hasTip: true });
  expect([shows(`${ROW}/btn_activity1/sprtie_tip`), shows(`${ROW}/btn_activity2`)]).toEqual([true, false]);
  await tap(`${ROW}/btn_activity1`);
  expect(opened()).toEqual([['activity-cqzx:prefab_cqzx', ActivityId.CQZX]]);
});

it('leaves an activity out that finds no place, and no other one', async () => {
  await run({ id: ActivityId.DLS_Charge }, { id: ActivityId.JinXueJiuShu });
  const narrow = Object.create(hud(), {
    getNode: { value: (path: string) => (path.endsWith('activity2') ? undefined : hud().getNode(path)) },
  });
  const logged = vi.spyOn(Logger, 'error');
  const slots = new TopArroundDynamicBtns(narrow);
  slots.initActivity();
  slots.updateTip();
  expect(shows(`${ROW}/btn_activity1`)).toBe(true);
  expect(logged.mock.calls.map(([, id]) => id)).toEqual([ActivityId.JinXueJiuShu]);
  logged.mockRestore();
});

it('shows one of the three goals of a new club at a time', async () => {
  const goals = () => ['buildteam', 'leagueopen', 'leagueRush'].filter(name => shows(`right_top/btn_list/btn_${name}`));
  const [team, league, rush] = [ActivityId.BuildTeam, ActivityId.LeagueOpen, ActivityId.LeagueRush];
  await run({ id: team });
  expect(goals()).toEqual(['buildteam']);
  await run({ id: team }, { id: league, currNum: 2, targetNum: 5 });
  expect(goals()).toEqual(['leagueopen']);
  expect(game.textOf(`${HUD}/right_top/btn_list/btn_leagueopen/txt_num`)).toBe('(2/5)');
  await run({ id: team }, { id: league }, { id: rush });
  expect(goals()).toEqual(['leagueRush']);
});

it('lets no two buttons overlap, even with every activity running', async () => {
  const ids = Object.values(ActivityId).filter(id => typeof id === 'number');
  await run(...ids.map(id => ({ id })));
  await tap('left_bot/btn_arrow_open');
  const buttons = hud()
    .node.getAllBelow(Button)
    .filter(({ node }) => node.activeInHierarchy);
  const boxes = buttons.map(({ node }) => ({ name: node.name, ...node.worldBounds() }));
  const clashes = boxes.flatMap((a, i) =>
    boxes
      .slice(i + 1)
      .filter(
        b => a.x + a.width > b.x + 1 && b.x + b.width > a.x + 1 && a.y + a.height > b.y + 1 && b.y + b.height > a.y + 1,
      )
      .map(b => `${a.name} and ${b.name}`),
  );
  expect(boxes.length).toBeGreaterThan(50);
  expect(clashes).toEqual([]);
  await tap('left_bot/elasticBtnGroup/arrow/btn_arrow_close');
});

it('keeps the buttons of the town out of the plaza, whatever opens there, and gives them back', async () => {
  const some = () => ['right_bot/btn_bag', 'right_top/btn_list/btn_question', 'right_bot/btn_huache'].map(shows);
  hud().showUnion({ serverOpenDay: 2, qrCodeAppPath: '' });
  core.message.dispatchEvent(Events.Event_UpdateOpenFunc, []);
  expect(some()).toEqual([false, false, true]);
  expect(shows('left_top/btn_union_list/btn_wxgroup')).toBe(false);
  hud().closeUnion();
  expect(some()).toEqual([true, true, false]);
});

it('announces a competition once a day, and uses up the notice of a match that the player goes to', async () => {
  const notice = { gameSeason: 2, matchRound: 4, attTeam: { coachPlayerId: Number(User.Instance.playerId) as never } };
  await tell({ clubLeague: { step: 2, gameSeason: 2 }, clubLeagueMatch: notice });
  await tell({ clubLeague: { step: 2, gameSeason: 2 } });
  await tap('mid_bot/top/kfmatch/btn');
  expect(game.textOf('prefab_tip_window')).toContain('你执教的');
  await game.tap('prefab_tip_window/window/btn_left');
  expect(opened()).toEqual([['kfmach-dialog-tip:prefab_kfmatchTip'], ['kfmach-enter:prefab_kfmatch_finalenter']]);
  expect([shows('mid_bot/top/kfmatch'), shows(`${ROW}/btn_kfmatch`)]).toEqual([false, true]);
  expect(User.Instance.TipsMap.clubLeagueMatch).toBeUndefined();
  await tell({ mail: {}, clubLeague: null as never });
  expect(shows(`${ROW}/btn_kfmatch`)).toBe(false);
});

it('holds chat lines back while it is hidden, and shows them as they were typed', async () => {
  const strip = () => game.textOf(`${HUD}/mid_bot/dialog/list_view/view/content`) ?? '';
  const say = (msg: string) =>
    core.message.dispatchEvent(Events.Event_Chat, {
      type: ChatType.local,
      from: '阿杰',
      fromId: '7',
      msg,
      currTime: 1,
    });
  gcore.uiMgr.hideTopAround();
  for (let i = 0; i < 100; i++) say(`第${i}句`);
  say('<size=90>大</size>');
  gcore.uiMgr.showTopAround();
  await game.advance(1);
  expect(strip()).toContain('第99句');
  expect(strip()).toContain('<size=90>大</size>');
});
