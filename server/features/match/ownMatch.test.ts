import { beforeEach, expect, it } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { AttSide } from '../../../src/names/match/BattleConst';
import { BattleType, Choice, MatchForm, Outcome, ShotCode } from '../../../src/names/match/battle';
import type { LocalServer } from '../../LocalServer';
import { MatchFollower } from '../../testing/MatchFollower';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import type { Account } from '../../world/Account';
import { botTeam } from '../../world/bots/botTeam';
import { type AttackScript, defineMatchKind, type MatchPlan, startFriendly, startMatch } from '../../world/match';
import { playerOf } from '../../world/player';
import { give } from '../../world/rewards';
import { editedLineup, formationRecord, substitutesFor } from '../../world/squad/formationRecords';
import { lineupOf, move } from '../../world/squad/lineups';

const PRIZE = 7;
/** No feature has matches of this kind. */
const kind = defineMatchKind<{ prize: number }>(BattleType.Guess_SPCup, ({ world, fixture, context }) => ({
  star: 3,
  reward: give(world.account(fixture.host.id)!, [itemReward('icon_diam', context.prize)]),
}));

const SHOT: AttackScript = { skills: [], direct: true, midfield: 'won', lofted: true };
const LOST: AttackScript = { skills: [], direct: true, midfieldMarked: true, midfield: 'lost' };
const halves = [2000, 3000].map(time => ({ time, attSide: AttSide.left }));

let server: LocalServer;
let player: TestPlayer;
let account: Account;
let client: MatchFollower;
let diamonds: number;

beforeEach(async () => {
  server = testServer();
  player = await TestPlayer.enter(server, 'veteran');
  account = server.world.accountNamed('veteran')!;
  client = new MatchFollower(player);
  diamonds = playerOf(account).diam;
});

const start = (plan: Partial<MatchPlan<{ prize: number }>> = {}) =>
  server.world.run(() => startMatch(account, kind, { guest: botTeam(1, 9000), context: { prize: PRIZE }, ...plan }));
const paid = () => playerOf(account).diam - diamonds;

function reachPanel(plan: Partial<MatchPlan<{ prize: number }>> = {}) {
  start({ form: MatchForm.untilGoal, attacks: 1, script: { otherwise: { ...SHOT, shot: ShotCode.goal } }, ...plan });
  client.startRound();
  return client.update()!.pass!.panelInfo!;
}

it('plays the choice, pushes the result after the end, and pays once', () => {
  reachPanel();
  expect(client.choose(Choice.right)).toMatchObject({ frameNum: 4, attOpt: Choice.right });
  expect(paid()).toBe(0);
  for (const _ of ['asked', 'asked again']) {
    expect(player.ask('match@endMatch').reward).toHaveLength(1);
    expect(client.pushes()).toMatchObject([{ result: { result: Outcome.won, hostScore: 1, star: 3 } }]);
    expect(paid()).toBe(PRIZE);
  }
});

it('answers a repeated request with the same frame, whatever choice comes with it', () => {
  reachPanel();
  const first = client.choose(Choice.left);
  client.frameNum -= 2;
  expect(client.choose(Choice.right)).toEqual(first);
});

it('refuses what is no option, and plays a plain shot for a skill that can not be used', () => {
  expect(reachPanel().attPanel.skillState).not.toBe(2);
  expect(player.refusal('match@doUpdate', { arg: 5, frameNum: 4 })).toBe('请求参数有误');
  expect(client.choose(Choice.skill)?.attOpt).toBe(Choice.right);
  expect(player.ask('match@doUpdate', { arg: '', frameNum: 9 }).succ).toBe(0);
});

it('counts a choice down, and takes the left option for one that comes too late', () => {
  reachPanel({ form: MatchForm.timed, script: { turns: halves, otherwise: SHOT } });
  expect(player.ask('match@getCd', { frameNum: 2 }).cd).toBe(10_000);
  server.world.moveClock(4000);
  expect(player.ask('match@getCd', { frameNum: 2 }).cd).toBe(6000);
  server.world.moveClock(20_000);
  expect(client.choose(Choice.right)?.attOpt).toBe(Choice.left);
  expect(player.ask('match@oneKeyOver').succ).toBe(0);
});

it.each<[string, () => unknown]>([
  ['skipped', () => [player.ask('match@oneKeyOver'), player.ask('match@oneKeyOver')]],
  ['left for another', () => server.world.run(() => startFriendly(account))],
  ['left for good', () => server.world.moveClock(2 * 3_600_000)],
])('pays once for a match that is %s', (_how, leave) => {
  start();
  client.startRound();
  leave();
  expect(paid()).toBe(PRIZE);
  player.ask('match@endMatch');
  expect(paid()).toBe(PRIZE);
});

it('takes three substitutions at half time, for this match only', () => {
  const { attTeam } = start({ script: { turns: halves, otherwise: LOST } });
  const main = structuredClone(lineupOf(account));
  expect(player.refusal('formation@getCacheFormationInfo')).toBe('现在不能调整阵容');
  client.startRound();
  client.update();
  const { members } = player.ask('formation@getCacheFormationInfo').attTeam;
  expect(members.some(({ matchHp }: { matchHp: number }) => matchHp === 0)).toBe(true);
  const replace = (index: number) =>
    server.world.run(() => {
      const { x, line } = members[index];
      const key = editedLineup(account);
      const starters = members.map(({ playerMemberId }: { playerMemberId: number }) => playerMemberId);
      const fresh = substitutesFor(account, key, { x, line }).find(card => !starters.includes(card.playerMemberId))!;
      move(account, key, `${fresh.playerMemberId}|${x}|${line}`);
      return formationRecord(account, key).attTeam.changeTimes;
    });
  expect([1, 2, 3].map(replace)).toEqual([1, 2, 3]);
  expect(() => replace(4)).toThrow('换人次数已用完');

  player.ask('match@halfReady');
  const after = client.pushes()[0].halfTime!.attTeam.member.map(({ id }) => id);
  expect(after.filter(id => !attTeam.member.some(starter => starter.id === id))).toHaveLength(3);
  expect(client.startRound()?.attPlayers?.map(({ id }) => id)).toEqual(after);
  expect(lineupOf(account)).toEqual(main);
});

it('lets the user rearrange after a sending-off in the league', () => {
  const { attTeam } = server.world.run(() =>
    startFriendly(account, { type: BattleType.league, show: ['redCard'], defending: true }),
  );
  client.startRound();
  client.update();
  const [[id]] = client.choose(Choice.left)!.skills.find(({ action }) => action === 'WBBS')!.yellowCard!;
  player.ask('match@halfReady');
  const { member } = client.pushes()[0].halfTime!.attTeam;
  expect(member).toHaveLength(attTeam.member.length);
  expect(member.filter(({ yellowCardNum }) => yellowCardNum === 2)).toMatchObject([{ id }]);
});

it('starts friendlies and replays from the console', () => {
  const gm = (cmd: string, param: string) => player.ask('gm@gmcommand', { cmd, param });
  expect(gm('match', 'timed cup').match).toMatchObject({ attType: MatchForm.timed, needShootout: 1 });
  expect(JSON.stringify(gm('replay', 'sjk defending').events)).toContain('busheInfo');
  const { coachPlayerId } = gm('watch', 'full').live;
  expect(player.ask('rtmatch@reEnterMatch')).toMatchObject({ formationInfo: { attTeam: { id: coachPlayerId } } });
  expect(player.refusal('gm@gmcommand', { cmd: 'match', param: 'rugby' })).toContain('可用参数');
});
