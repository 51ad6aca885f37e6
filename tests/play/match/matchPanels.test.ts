import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { guideWidgets } from '../../../src/common/guide/guideWidgets';
import { core } from '../../../src/core/core';
import { Battle } from '../../../src/match/Battle';
import { BattleEngine } from '../../../src/match/BattleEngine';
import type { Frame, SidePanel } from '../../../src/model/records/match/Frame';
import type { MatchRecord } from '../../../src/model/records/match/MatchRecord';
import type { MatchResult } from '../../../src/model/records/match/MatchResult';
import type { SkillEntry } from '../../../src/model/records/match/SkillEntry';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { BattleStep, RefereeType } from '../../../src/names/match/BattleConst';
import { BattleType, Choice, MatchForm } from '../../../src/names/match/battle';
import { ChatType } from '../../../src/names/society/chat';
import { Network } from '../../../src/net/Network';
import { playGame } from '../harness/playGame';
import { BACK, FORWARD, groundShot, KEEPER, PARTNER_SKILL, RIGHT, standingMatch } from '../harness/standingMatch';

const game = playGame();
const QTE = 'prefab_battle_qte';
const TACTICS = 'prefab_battle_zhanshu';
const RESULT = 'prefab_battle_result';
const VIEWER = 'prefab_battle_viewer';

let screen: Battle;
let battle: BattleEngine;
/** What the panels have asked the server; the test answers. */
let requests: { command: string; values: unknown[]; answer: (data: object) => void }[];

const asked = (command: string) => requests.filter(request => request.command === command);
const frameWith = (...skills: SkillEntry[]) => ({ skills, videoSkills: [] }) as unknown as Frame;
const activeSkill = (id: number): SkillEntry => ({ id, skillId: id * 10, name: `技能${id}`, effect: 'kick=30' });

/** Opens a match that has loaded and plays no round. */
async function open(changes: Partial<MatchRecord> = {}): Promise<void> {
  const { playerId } = User.Instance;
  const record = standingMatch(playerId, { coachPlayerId: playerId, ...changes });
  const start = vi.spyOn(BattleEngine.prototype, 'start').mockReset().mockReturnValue();
  const opening = core.uiMgr.openUI('battle', GameModule.Battle, null, record);
  await game.waitFor(() => start.mock.calls.length);
  screen = (await opening)!.get(Battle)!;
  battle = screen.battle!;
  battle.view.start();
  battle.blackBoard.inGuide = true;
}

/** Opens the choice before a shot of the left team. Gives what is chosen, each time the panel calls back. */
function offerShot(options: Partial<SidePanel> = {}): unknown[] {
  const { blackBoard, field, view } = battle;
  const chosen: unknown[] = [];
  blackBoard.panelInfo = groundShot();
  Object.assign(blackBoard.panelInfo.attPanel, options);
  blackBoard.ballOwner = field.getActor(FORWARD);
  blackBoard.doorKeeper = field.getActor(RIGHT + KEEPER);
  view.qteSkill.show(() => chosen.push(blackBoard.chooseOpt));
  return chosen;
}

beforeAll(() => game.enter());

beforeEach(() => {
  requests = [];
  for (const method of ['send', 'safeSend', 'safeSendWithDirectCallback'] as const)
    vi.spyOn(Network.Instance, method).mockImplementation(({ command }, callback, ...values) => {
      requests.push({ command, values, answer: data => callback?.({ data } as never) });
    });
});

afterEach(async () => {
  screen.close(true);
  for (const kind of [BattleType.instance, BattleType.pipei])
    core.storage.set(`${User.Instance.playerId}_BattleAuto${kind}`, 0);
  await game.advance(0.1);
});

describe('the choice', () => {
  it('holds the match, takes no skill that is used up, and calls back once', async () => {
    await open();
    const chosen = offerShot({ skillState: 3 });
    await game.tap(`${QTE}/mid`);
    await game.advance(1.3);
    expect([chosen, battle.currTimeScale, game.textOf(`${QTE}/attackInfo/dam/label_info`)]).toEqual([
      [],
      0,
      '射门力 1200',
    ]);
    await game.tap(`${QTE}/right`);
    battle.view.qteSkill.kfMatchEnd();
    expect([chosen, battle.blackBoard.qteOpenFinish]).toEqual([[Choice.right], false]);
  });

  it('is not made by the second of two quick taps on the words of a lesson above it', async () => {
    await open();
    const chosen = offerShot();
    const option = { ...(await game.waitFor(`${QTE}/right`)).worldPosition };
    guideWidgets.dialog.show('看这里', '', { x: 0, y: 0 });
    await game.advance(1.3);
    game.finger.tap(option);
    await game.advance(0.1);
    game.finger.tap(option);
    expect(chosen).toEqual([]);
    await game.advance(0.5);
    game.finger.tap(option);
    expect(chosen).toEqual([Choice.right]);
  });

  it.each([
    [{ skillState: 16 }, 'mid', Choice.skill],
    [{ linkSkillId: PARTNER_SKILL, linkSkillState: 16 }, 'mingrentang', Choice.link],
  ])('takes a skill that is only marked: %j', async (options, button, choice) => {
    await open();
    const chosen = offerShot(options);
    await game.tap(`${QTE}/${button}`);
    expect(chosen).toEqual([choice]);
  });

  it.each([
    [{ linkSkillId: PARTNER_SKILL, linkSkillState: 16 }, Choice.link],
    [{}, Choice.skill],
    [{ skillState: 12 }, Choice.left],
  ])('is made at once by switching to automatic play: %j', async (options, choice) => {
    await open();
    const chosen = offerShot(options);
    await game.tap('prefab_battle_auto/btn_auto');
    expect(chosen).toEqual([choice]);
  });

  it('is left to the user at a free kick, also in automatic play, which lasts into the next match', async () => {
    await open();
    await game.tap('prefab_battle_auto/btn_auto');
    screen.close(true);
    await open();
    const onChosen = vi.fn();
    battle.view.qteSkill.showRenyiqiu(onChosen);
    await game.advance(1.2);
    expect([battle.blackBoard.auto, onChosen.mock.calls]).toEqual([true, []]);
    await game.tap(`${QTE}/left`);
    expect(onChosen).toHaveBeenCalledOnce();
  });

  it('mirrors the sides of a penalty for the guest', async () => {
    const { attTeam, defTeam } = standingMatch(User.Instance.playerId);
    await open({ attTeam: defTeam, defTeam: attTeam });
    battle.view.qteSkill.showDianqiu(() => {});
    await game.tap(`${QTE}/left`);
    expect(battle.blackBoard.chooseOpt).toBe(Choice.right);
  });

  it('is also made by the user when it is timed and he is the guest', async () => {
    const { attTeam, defTeam } = standingMatch(User.Instance.playerId);
    await open({ attType: MatchForm.timed, attTeam: defTeam, defTeam: attTeam });
    const chosen = offerShot();
    await game.tap(`${QTE}/right`);
    expect(chosen).toEqual([Choice.right]);
  });

  it("runs out a second after the server's time, and not by the time of an earlier choice", async () => {
    await open({ attType: MatchForm.timed });
    offerShot();
    await game.tap(`${QTE}/right`);
    const chosen = offerShot();
    const [late, own] = asked('match@getCd');
    own.answer({ cd: 2500 });
    late.answer({ cd: 0 });
    expect(game.textOf(`${QTE}/countdown/label_time`)).toBe('3');
    await game.advance(3.3);
    expect([chosen, game.textOf(`${QTE}/countdown/label_time`)]).toEqual([[], '0']);
    await game.advance(0.4);
    expect(chosen).toEqual([Choice.left]);
  });
});

describe('a live match', () => {
  it('plays for a user of the matchmaking ladder who has let a choice run out, and for no other', async () => {
    await open({ matchType: BattleType.pipei });
    offerShot();
    await game.tap(`${QTE}/left`);
    expect(game.textOf(`${VIEWER}/operate/label_tip`)).toBe('等待对手…');
    battle.view.qteSkill.chooseEnd();
    expect(battle.blackBoard.auto).toBe(false);

    const chosen = offerShot();
    asked('rtmatch@getCd')[1].answer({ cd: 1000 });
    await game.advance(2.2);
    battle.view.qteSkill.chooseEnd();
    expect([chosen, battle.blackBoard.auto]).toEqual([[Choice.left], true]);
  });

  it('lets a spectator chat, and keeps the lines that come while he has muted them', async () => {
    await open({ matchType: BattleType.spcup_taotai, attTeam: standingMatch('host').attTeam, coachPlayerId: 'host' });
    const lines = () => battle.view.viewer!.ui.find('msgs')!.children.length;
    await game.type(`${VIEWER}/dialogs/input_dialog/editbox`, '好球');
    expect(asked('matchChat@send').map(({ values }) => values)).toEqual([[ChatType.spCup_danmu, '好球']]);
    await game.tap(`${VIEWER}/dialogs/btn_forbid`);
    for (const msg of ['一', '二', '三']) core.message.dispatchEvent(Events.Event_Social_KFMatchMsg, { msg } as never);
    await game.advance(3);
    expect(lines()).toBe(0);
    await game.tap(`${VIEWER}/dialogs/btn_forbid`);
    await game.advance(2);
    expect([lines(), game.textOf(`${VIEWER}/msgs/prefab_battle_msg/label_msg`)]).toEqual([2, '一']);
  });
});

describe('banners', () => {
  it('show the last skill of each side, and call back everybody when two overlap', async () => {
    await open();
    const [first, second] = [vi.fn(), vi.fn()];
    battle.view.skillView.showSingle(activeSkill(KEEPER), first);
    await game.advance(1);
    battle.blackBoard.shootResult = frameWith(...[10, RIGHT + KEEPER, FORWARD, RIGHT + BACK].map(activeSkill));
    battle.view.skillView.show(second);
    await game.advance(0.5);
    const names = ['user_left', 'enemy_right'].map(card => game.textOf(`prefab_battle_skill/${card}/scale/label_name`));
    expect(names).toEqual(['技能11', '技能101']);
    await game.advance(1.4);
    expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1]);
  });

  it('of a number and of a partner hold the match, and let it go before they call back', async () => {
    await open();
    const speeds: number[] = [];
    const note = () => void speeds.push(battle.currTimeScale);
    battle.view.showCQNumberSkill(battle.field.getActor(FORWARD)!, note);
    note();
    await game.advance(2);
    for (const action of ['QSBF', 'TXFC'])
      battle.view.showMRT({ skillData: { action }, roleData: { name: '老将', pic: 'legend' } }, note);
    await game.advance(1);
    note();
    await game.advance(4);
    expect(speeds).toEqual([0, 1, 0, 1, 1]);
  });
});

describe('the referee', () => {
  /** Gives the step that the round goes to, with how far frame and round have gone on. */
  async function ruling(call: () => void): Promise<unknown[]> {
    const changeStep = vi.spyOn(battle.turnManager.currTurn!, 'changeStep').mockImplementation(() => {});
    vi.spyOn(battle.turnManager.currTurn!, 'nextStep').mockImplementation(() => {});
    battle.turnManager.currTurn!.start();
    changeStep.mockClear();
    call();
    await game.advance(14);
    return [...changeStep.mock.calls.flat(), battle.blackBoard.frameNum - 1, battle.blackBoard.currRound - 1];
  }

  it.each([
    [{ result: 1 }, [BattleStep.dianqiu, 0, 0]],
    [{ result: 1, shensuResult: 0 }, [BattleStep.dianqiu, 0, 0]],
    [{ result: 1, shensuResult: 1 }, [BattleStep.turn_end, 1, 1]],
    [{ result: 2 }, [BattleStep.turn_end, 1, 0]],
    [undefined, [BattleStep.turn_end, 1, 0]],
  ])('moves the round on after the decision %j', async (decision, expected) => {
    await open();
    const shot = frameWith(activeSkill(RIGHT + BACK));
    battle.blackBoard.shootResult = shot;
    const call = () => battle.view.showReferee(() => {}, undefined, decision && { id: FORWARD, ...decision });
    expect(await ruling(call)).toEqual(expected);
    expect(battle.blackBoard.shootResult).toBe(expected[0] === BattleStep.dianqiu ? shot : undefined);
  });

  it.each([
    [0, 1, 1, false],
    [1, 2, 2, true],
    [0, 2, 0, true],
  ])('books a player who had %i cards and now has %i', async (before, now, written, isSentOff) => {
    await open();
    const player = battle.field.getActor(BACK)!;
    player.data.yellowCard = before;
    await ruling(() => battle.view.showRefereeCard({ id: BACK, yellowCard: [[BACK, now]] }));
    expect([player.data.yellowCard, battle.blackBoard.redCardRole === player]).toEqual([written, isSentOff]);
  });

  it("takes a goal from the other team when a coach's review succeeds", async () => {
    await open({ initAttScore: 1, initDefScore: 2 });
    const onEnd = vi.fn();
    battle.view.showReferee(onEnd, RefereeType.jinqiuShensu, { id: 50, shensuResult: 1 });
    await game.waitFor(() => onEnd.mock.calls.length);
    expect(game.textOf('prefab_battle_info/score/label_score')).toBe('1 : 1');
  });
});

describe('the tactics panel', () => {
  async function showBefore(round: number, changes: Partial<MatchRecord> = {}) {
    await open({ matchType: BattleType.league, attType: MatchForm.full, ...changes });
    const onEnd = vi.fn();
    battle.blackBoard.currRound = round;
    battle.turnManager.currTurnNum = round;
    battle.view.showZhanshu(onEnd);
    return onEnd;
  }

  it('runs the clock to the coming round, and tells who attacks', async () => {
    const onEnd = await showBefore(2);
    await game.waitFor(() => onEnd.mock.calls.length);
    const texts = ['mid/info/label_time', 'mid/sandbox/def/txt'].map(path => game.textOf(`${TACTICS}/${path}`));
    expect(texts).toEqual(['上半场 33:20', '我方防守']);
  });

  it("rests at half time until the server's record has come and the substitutions have been shown", async () => {
    const onEnd = await showBefore(3);
    await game.waitFor(`${TACTICS}/mid/middlerest`);
    await game.advance(9.5);
    expect(asked('match@halfReady')).toHaveLength(0);
    await game.advance(5);
    expect([asked('match@halfReady').length, onEnd.mock.calls.length]).toEqual([1, 0]);

    const record = standingMatch(User.Instance.playerId);
    Object.assign(record.attTeam.member[10], { id: 12, name: '替补' });
    battle.middleRest(record);
    await game.waitFor(() => game.textOf('prefab_battle_changerole/left/node1/label_name_to') === '替补');
    await game.waitFor(() => onEnd.mock.calls.length);
    expect(game.textOf(`${TACTICS}/mid/info/label_time`)).toBe('下半场 55:00');
  });

  it('says again at the end of half time that the user is ready, when the server has refused it before', async () => {
    await showBefore(3);
    await game.tap(`${TACTICS}/mid/middlerest/btn_xiabanchang`);
    // Without the state of a success, it is a refusal.
    asked('match@halfReady')[0].answer({});
    await game.advance(8);
    expect([asked('match@halfReady').length, battle.pushHandler.isReporting]).toEqual([1, false]);
    await game.advance(3);
    expect(asked('match@halfReady')).toHaveLength(2);
    asked('match@halfReady')[1].answer({});
    expect(battle.pushHandler.isReporting).toBe(true);
    await game.tap(`${TACTICS}/mid/middlerest/btn_changerole`);
    expect(battle.pushHandler.isReporting).toBe(false);
  });

  it('starts no round after a skip during the kick-off, and asks once', async () => {
    const onEnd = await showBefore(1);
    await game.tap(`${TACTICS}/bot/btn_jump`);
    await game.tap(`${TACTICS}/bot/btn_jump`);
    for (const request of asked('match@oneKeyOver')) request.answer({});
    await game.advance(6);
    expect([asked('match@oneKeyOver').length, onEnd.mock.calls.length]).toEqual([1, 0]);
    expect(game.textOf(`${TACTICS}/mid/info/label_time`)).toBe('上半场 00:00');
  });
});

describe('the result', () => {
  async function showResult(matchType: BattleType, result: Omit<MatchResult, 'matchId'>) {
    await open({ matchType });
    battle.blackBoard.result = { matchId: 1, ...result };
    battle.view.showResult();
    await game.waitFor(RESULT);
    return vi.spyOn(battle, 'quit').mockImplementation(() => {});
  }

  it('of a lost stage leads to the line that needs training', async () => {
    const quit = await showResult(BattleType.instance, { result: 0 });
    await game.tap(`${RESULT}/xunlian/line1/btn_goto`);
    expect(quit.mock.calls).toEqual([['army_1']]);
  });

  it('of a ladder match runs into the next division, and cannot be closed by an early tap', async () => {
    const division = (rank: number) => ({ rank, rankName: `第${rank}级`, rankPic: 'sprite_match_1', rankPicNum: 0 });
    const quit = await showResult(BattleType.rank, {
      ...{ result: 1, beforePoint: 80, afterPoint: 120, needPoint: 100, nextNeedPoint: 240, maxRank: 9 },
      ...{ beforeRankNo: -1, afterRankNo: 190, beforeRankInfo: division(1), afterRankInfo: division(2) },
    });
    await game.tap(`${RESULT}/sprite_mask`);
    await game.advance(2.3);
    const paths = ['label_rank', 'progress/label_member', 'rank/label_from'];
    expect(paths.map(path => game.textOf(`${RESULT}/rank/${path}`))).toEqual(['第2级', '120/240', '未上榜']);
    expect((await game.waitFor(`${RESULT}/rank/progress/sprite_progress_slide`)).width).toBe(242);
    expect(quit).not.toHaveBeenCalled();
    await game.tap(`${RESULT}/sprite_mask`);
    expect(quit).toHaveBeenCalledOnce();
  });

  it('of a league match offers the rush once the fans have reached a new level', async () => {
    const fans = { oldFansNum: 900, newFansNum: 1200, oldNextFansNum: 1000, nextFansNum: 0 };
    const quit = await showResult(BattleType.league, { result: 1, ...fans, oldFansLv: 8, newFansLv: 9, maxFansLv: 9 });
    expect(game.textOf(`${RESULT}/dsls/btn_goto`)).toBeUndefined();
    await game.advance(2.3);
    expect(game.textOf(`${RESULT}/dsls/progress/label_member`)).toBe('1200（已满级）');
    await game.tap(`${RESULT}/dsls/btn_goto`);
    expect(quit.mock.calls).toEqual([['activity_collection']]);
  });
});

it('raises tips until one has begun, and none during automatic play', async () => {
  await open();
  const { guide, blackBoard, field } = battle;
  const raised: unknown[] = [];
  core.message.on(Events.Event_TriggerGuide, (_event, key) => raised.push(key), raised);
  guide.trigger.handlePassDam(field.getActor(FORWARD)!, 1199);
  guide.trigger.triggerPass();
  guide.trigger.handleBreakDam(field.getActor(FORWARD)!, 1200);
  blackBoard.auto = true;
  guide.trigger.handleBorder();
  blackBoard.auto = false;
  guide.trigger.triggerBreak();
  core.message.dispatchEvent(Events.Event_TriggerGuide_Excute);
  guide.trigger.handleBorder();
  core.message.offOwner(raised);
  expect(raised).toEqual(['2']);
});
