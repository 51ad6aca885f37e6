import { afterEach, expect, it, vi } from 'vitest';
import { refuse } from '../../../server/net/Refusal';
import { register } from '../../../server/net/registry';
import { startFriendly } from '../../../server/world/match';
import { playerOf } from '../../../server/world/player';
import { coachGroup } from '../../../server/world/squad/coaches';
import { openLineup as serverLineup } from '../../../server/world/squad/formationRecords';
import { keepLineup, type LineupKey, lineupOf, MAIN, placesOf } from '../../../server/world/squad/lineups';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { type LineupRequest, openLineup } from '../../../src/common/goto/openLineup';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { BaseView } from '../../../src/core/view/BaseView';
import { touches } from '../../../src/engine/input/TouchHub';
import { editMatchmakingLineup } from '../../../src/features/ladders/editLineup';
import type { FormationRecord } from '../../../src/model/records/squad/FormationRecord';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { BattleType } from '../../../src/names/match/battle';
import { ServerType } from '../../../src/names/ServerType';
import { Actions, Network } from '../../../src/net/Network';
import { findNode } from '../harness/findNode';
import { finishMatch, playMatch } from '../harness/match';
import { playGame } from '../harness/playGame';

const game = playGame();
const at = (path: string) => `prefab_embattle/${path}`;
const shows = (path: string) => !!findNode(at(path))?.activeInHierarchy;
const slotPath = (index: number, key = MAIN) => {
  const { line, x } = placesOf(game.veteran, lineupOf(game.veteran, key))[index].slot;
  return at(`mid/blue_${line}_${x}`);
};
const STAGE: LineupKey = { ...MAIN, args: 305 };

/** Opens the editor on a line-up of the server, which `change` may turn into another kind. */
async function edit(
  key: LineupKey,
  change: (record: FormationRecord) => unknown,
  request: Partial<LineupRequest> = {},
) {
  const formation = structuredClone(game.change(() => serverLineup(game.veteran, key)));
  change(formation);
  void openLineup({ ...request, formation });
  await game.waitFor('prefab_embattle');
}
const ofKind = (battleType: BattleType) => (record: FormationRecord) => Object.assign(record, { battleType });

async function editOwn() {
  BattleManager.Instance.enterFormation();
  await game.waitFor('prefab_embattle');
}

afterEach(async () => {
  vi.mocked(gcore.uiMgr.toast).mockClear();
  core.message.dispatchEvent(Events.Event_EmbattleView_Func, 'midrestend');
  await game.advance(1);
});

it('swaps two players by dragging, and puts back one who is dropped nowhere or whose touch is cancelled', async () => {
  vi.spyOn(gcore.uiMgr, 'toast');
  await game.enter();
  await editOwn();
  const [keeper, back] = lineupOf(game.veteran).ids;
  const name = game.textOf(`${slotPath(0)}/label_name`);
  await game.drag(slotPath(0), slotPath(1));
  await game.waitFor(() => game.textOf(`${slotPath(1)}/label_name`) === name);
  expect(lineupOf(game.veteran).ids.slice(0, 2)).toEqual([back, keeper]);
  await game.waitFor(`${slotPath(0)}/sprite_tip`);

  const slot = await game.waitFor(slotPath(0));
  const place = () => ({ x: Math.round(slot.worldPosition.x), y: Math.round(slot.worldPosition.y) });
  const home = place();
  game.finger.drag(home, { x: home.x + 200, y: home.y });
  expect(place()).toEqual(home);

  touches.press({ x: home.x + 30, y: home.y });
  touches.move({ x: home.x + 130, y: home.y + 100 });
  await game.advance(0.1);
  expect(place()).toEqual({ x: home.x + 100, y: home.y + 100 });
  touches.cancel();
  await game.advance(0.1);
  expect(place()).toEqual(home);

  await game.tap(at('bot/btn_AllOn'));
  await game.waitFor(() => lineupOf(game.veteran).ids[0] === keeper && !findNode(`${slotPath(0)}/sprite_tip`)?.active);
  gcore.uiMgr.closeAllDialog();
});

it('takes a move back that never reaches the server', async () => {
  await editOwn();
  const slot = await game.waitFor(slotPath(0));
  const home = { ...slot.position };
  const send = vi.spyOn(Network.Instance, 'send').mockImplementationOnce(() => {});
  await game.drag(slotPath(0), slotPath(1));
  expect(slot.position).not.toEqual(home);
  await game.advance(1);
  expect(slot.position).toEqual(home);
  send.mockRestore();
});

it('changes the line-up that it shows, also when another one was edited above it', async () => {
  const LADDER: LineupKey = { type: 62 };
  const ids = () => [MAIN, LADDER].map(key => [...lineupOf(game.veteran, key).ids]);
  game.change(() => keepLineup(game.veteran, LADDER));
  await editOwn();
  const formation = structuredClone(game.change(() => serverLineup(game.veteran, LADDER)));
  const above = await openLineup({ formation, editOnly: true, mode: 'pipei' });
  await game.advance(0.5);
  above!.get(BaseView)!.close();
  await game.advance(1);
  const [[keeper, back, ...others], ladder] = ids();
  await game.drag(slotPath(0), slotPath(1));
  await game.waitFor(() => lineupOf(game.veteran).ids[0] === back);
  expect(ids()).toEqual([[back, keeper, ...others], ladder]);
  await game.drag(slotPath(0), slotPath(1));
  await game.waitFor(() => lineupOf(game.veteran).ids[0] === keeper);
});

it('brings in a substitute, who takes over the level of the player he replaces', async () => {
  await editOwn();
  const starter = () => placesOf(game.veteran, lineupOf(game.veteran))[10].card;
  const { id, lv } = starter();
  await game.tap(slotPath(10));
  await game.tap('prefab_embattle_change/table_view/view/content/1');
  await game.tap('prefab_embattle_exchangeMember/window/btn_specChange');
  await game.waitFor(() => !findNode('prefab_embattle_exchangeMember'));
  expect(starter().id).not.toBe(id);
  expect(game.textOf(`${slotPath(10)}/role/label_lv`)).toBe(`lv.${lv}`);
  gcore.uiMgr.closeAllDialog();
});

it('changes the formation and the coaches, and saves without a request', async () => {
  await editOwn();
  expect(shows('bot/menu/btn_formation/tip')).toBe(true);
  await game.tap(at('bot/menu/btn_formation'));
  await game.tap(at('prefab_embattle_changeFormation/itemList/view/content/1/btn_formation'));
  await game.waitFor(at('mid/blue_4_6'));
  expect(lineupOf(game.veteran).formationId).toBe(2);
  await game.tap(at('prefab_embattle_changeFormation/btn_close'));
  expect(shows('bot/menu/btn_formation/tip')).toBe(false);

  const strength = playerOf(game.veteran).playerBattlePoint;
  await game.tap(at('bot/menu/btn_coachGroup'));
  await game.tap('prefab_embattle_coachgroup/group/coach1/head/btn_del');
  await game.waitFor(() => !shows('bot/coach/coach1'));
  expect(playerOf(game.veteran).playerBattlePoint).toBeLessThan(strength);
  await game.tap('prefab_embattle_coachgroup/group/coach1/btn_add');
  await game.tap('prefab_embattle_coach_change/table_view/view/content/0');
  await game.waitFor(at('bot/coach/coach1'));
  expect(coachGroup(game.veteran).coachList[0].id).toBe(1);

  await game.tap('prefab_embattle_coachgroup/btn_close');
  await game.tap(at('bot/menu/btn_save'));
  expect(findNode('prefab_embattle')).toBeUndefined();
});

it('tells beside the skills who has which number, and who has none', async () => {
  await edit(STAGE, ({ attTeam: { members } }) => {
    members[1].numberSkill = {};
  });
  while (!findNode(`${slotPath(0)}/label_number`)?.active) await game.tap(at('bot/menu/btn_propertyGroup'));
  expect([0, 1].map(index => game.textOf(`${slotPath(index)}/label_number`))).toEqual(['01', '无号码']);
});

it('shows a guest at the bottom, also after a change, and starts no match with a player who is sent off', async () => {
  const onStart = vi.fn();
  const asGuest = (record: FormationRecord) => {
    record.attTeam.members[3].yellowCardNum = 2;
    Object.assign(record, { battleType: BattleType.Arena, attTeam: record.defTeam, defTeam: record.attTeam });
  };
  await edit(STAGE, asGuest, { onStart });
  expect(game.textOf(at('bot/user_info/label_name'))).toBe('绿茵老将');
  await game.tap(at('bot/menu/btn_start'));
  expect(gcore.uiMgr.toast).toHaveBeenCalledWith('阵容中有红牌停赛的球员，请先换下');

  await game.drag(slotPath(1), slotPath(2));
  await game.waitFor(() => !findNode(`${slotPath(3)}/sprite_mask`)?.active);
  expect(game.textOf(at('bot/user_info/label_name'))).toBe('绿茵老将');
  await game.tap(at('bot/menu/btn_start'));
  expect(onStart).toHaveBeenCalledOnce();
});

it('counts a live half time down, and then saves without going on', async () => {
  const onEnd = vi.fn();
  const send = vi.spyOn(Network.Instance, 'send').mockImplementation(() => {});
  await edit(STAGE, ofKind(BattleType.Pipei), { mode: 'middlerest', onEnd, extra: { cd: 2500, matchId: 7 } });
  expect(['top/btn_back', 'bot/btn_AllOn', 'bot/menu/btn_next'].map(shows)).toEqual([false, false, true]);
  expect(game.textOf(at('top/time/label_time'))).toBe('3');
  await game.advance(2.2);
  expect(game.textOf(at('top/time/label_time'))).toBe('1');
  await game.advance(1);
  expect(findNode('prefab_embattle')).toBeUndefined();
  expect(send.mock.calls).toEqual([[Actions.KFPvpSaveHalfFormation, expect.anything(), 7]]);
  expect(onEnd).not.toHaveBeenCalled();
  send.mockRestore();
});

it('keeps the choices of an auto-played line-up through both halves', async () => {
  const key = { type: 40, args: 7 };
  await edit(key, ofKind(BattleType.Rank), { mode: 'matchrank' });
  await game.tap(at('bot/changeHalf'));
  await game.waitFor(() => game.textOf(at('bot/user_info/label_change_times')) === '剩余换人：3');
  await game.tap(at('bot/menu/btn_auto'));
  await game.tap(at('bot/auto/choose_line4_2/btn_choose'));
  await game.waitFor(at('bot/auto/choose_line4_2/btn_choose/sprite_choose'));
  core.message.dispatchEvent(Events.Event_Guide_embattleAuto_close);
  await game.tap(at('bot/changeHalf'));
  await game.waitFor(at('bot/btn_AllOn'));
  await game.tap(at('bot/menu/btn_save'));
  await game.waitFor(() => !findNode('prefab_embattle'));
  expect(lineupOf(game.veteran, key).aiParam).toBe('2,1');
});

it('follows the pair of a team battle, whose guest leaves the coaches to the host', async () => {
  const pair = (isReady: boolean) => ({
    formationMode: 1,
    cd: 2000,
    players: [
      { playerId: User.Instance.playerId, isHost: false, isReady: false },
      { playerId: 'partner', isHost: true, isReady },
    ],
  });
  await edit(STAGE, ofKind(BattleType.Team), { extra: pair(false) });
  expect(['bot/team/front/label_formation', 'bot/team/back', 'top/btn_back'].map(shows)).toEqual([true, false, false]);
  await game.tap(at('bot/menu/btn_coachGroup'));
  expect(gcore.uiMgr.toast).toHaveBeenCalledWith('只有队长可以调整教练组');

  core.message.dispatchEvent(Events.Event_Formation_TeamBattle_Refresh, pair(true));
  await game.advance(3);
  expect(shows('bot/team/front/sprite_ready')).toBe(true);
  expect(game.textOf(at('top/time/label_time'))).toBe('1');
  core.message.dispatchEvent(Events.Event_Formation_TeamBattle_Refresh, { close: true });
  expect(findNode('prefab_embattle')).toBeUndefined();
});

it.each([
  ['the own line-up', () => BattleManager.Instance.enterFormation()],
  ['a ladder', editMatchmakingLineup],
])('opens one editor for %s when it is asked for again while it is on its way', async (_, open) => {
  open();
  open();
  await game.waitFor('prefab_embattle');
  await game.advance(1);
  const layer = findNode('prefab_embattle')!.parent!;
  expect(layer.children.filter(({ name }) => name === 'prefab_embattle')).toHaveLength(1);
});

it('counts a substitution at half time, which holds for that match only', async () => {
  const starters = [...lineupOf(game.veteran).ids];
  const plain = { seed: 1, script: { otherwise: { skills: [] } } };
  BattleManager.Instance.initBattle(game.change(() => startFriendly(game.veteran, plain)));
  const battle = await playMatch(game, { until: ({ blackBoard }) => blackBoard.inMiddleRest });
  await game.tap('prefab_battle_zhanshu/mid/middlerest/btn_changerole');
  expect((await game.waitFor('prefab_embattle')).parent?.name).toBe('battleLayer2');
  await game.tap(slotPath(10));
  await game.tap('prefab_embattle_change/table_view/view/content/0');
  await game.waitFor(() => game.textOf(at('bot/user_info/label_change_times')) === '剩余换人：2');
  await game.tap(at('bot/menu/btn_next'));
  await game.waitFor(() => !battle.blackBoard.inMiddleRest);
  await finishMatch(game);
  expect(lineupOf(game.veteran).ids).toEqual(starters);
});

it('is left by the button that saves, also when the server refuses that', async () => {
  register('cl@saveFormation', () => refuse('跨服维护中'), ServerType.GameServer);
  await edit({ type: 54 }, ofKind(BattleType.KFMatch), { editOnly: true });
  expect(shows('top/btn_back')).toBe(false);
  await game.tap(at('bot/menu/btn_save'));
  await game.waitFor(() => !shows('bot'));
  expect(gcore.uiMgr.toast).toHaveBeenCalledWith('跨服维护中');
});
