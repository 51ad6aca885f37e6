import { beforeEach, expect, it } from 'vitest';
import { skillsOfPlayer } from '../../../content/catalogue/skills';
import type { LineupEntry, SubstituteEntry } from '../../../src/model/records/squad/FormationRecord';
import { AttSide, BattleLine } from '../../../src/names/match/BattleConst';
import { BattleType } from '../../../src/names/match/battle';
import { enterVeteran } from '../../testing/enterVeteran';
import { MatchFollower } from '../../testing/MatchFollower';
import type { TestPlayer } from '../../testing/TestPlayer';
import type { Account } from '../../world/Account';
import { botTeam } from '../../world/bots/botTeam';
import { type Script, startFriendly } from '../../world/match';
import { skillsOfMember } from '../../world/match/game/skillsOfMember';
import { ownMatchOf } from '../../world/match/running/ownMatch';
import { playerOf } from '../../world/player';
import { cardsOf } from '../../world/squad/roster';
import { ownTeam } from '../../world/squad/teams';
import { teamOn } from '../../world/squad/terms';

/** Half time follows the first attack. */
const script: Script = {
  turns: [2000, 3000].map(time => ({ time, attSide: AttSide.left })),
  otherwise: { skills: [], midfieldMarked: true, midfield: 'lost' },
};

let player: TestPlayer;
let account: Account;

beforeEach(async () => {
  ({ player, account } = await enterVeteran());
});

/** The line-up of the running match, as the editor gets it at half time. */
function rest(): LineupEntry[] {
  Object.assign(ownMatchOf(account)!.fixture, { script });
  const client = new MatchFollower(player);
  client.startRound();
  client.update();
  const { attTeam, type } = player.ask('formation@getCacheFormationInfo');
  expect(type).toBe(ownMatchOf(account)!.fixture.type);
  return attTeam.members;
}

const isIn = (line: number) => (entry: { line: number }) => entry.line === line;
const substitutes = ({ line, x }: LineupEntry): SubstituteEntry[] =>
  player.ask('formation@getSubMembers', { formationType: 1, line, x }).subMember.filter(isIn(line));
const put = ({ playerMemberId }: { playerMemberId: number }, { x, line }: LineupEntry) =>
  player.ask('formation@changeMember', { formationStr: `${playerMemberId}|${x}|${line}` });

function secondHalf() {
  player.ask('match@halfReady');
  const [{ [AttSide.left]: team }] = Object.values(ownMatchOf(account)!.decisions.lineups);
  return (id: number) => team!.members.find(({ playerMemberId }) => playerMemberId === id)!;
}

it('keeps the form and the chosen plan of league players who swap places, and shows the form of substitutes', () => {
  account.world.run(() => Object.assign(playerOf(account), { dlcVersion: 1 }));
  player.ask('league@updateCoachEvent', { id: player.ask('league@getCoachEvent').randomEventList[0].id });
  player.ask('league@createMatch');
  const members = rest();
  const forwards = members.filter(isIn(BattleLine.foward));
  const back = members.find(isIn(BattleLine.back))!;
  const fresh = substitutes(back).find(({ mStatus }) => mStatus)!;
  put(forwards[0], forwards[1]);
  put(fresh, back);

  const { type, host } = ownMatchOf(account)!.fixture;
  expect(type).toBe(BattleType.Match);
  const find = secondHalf();
  for (const { playerMemberId, mStatus } of forwards) {
    const { attrs } = host.members.find(member => member.playerMemberId === playerMemberId)!;
    expect(find(playerMemberId)).toMatchObject({ attrs, mStatus });
  }
  expect(find(fresh.playerMemberId).mStatus).toBe(fresh.mStatus);
});

it('lets no substitute bring on a skill that the competition bars', () => {
  const barredSkills = cardsOf(account).flatMap(({ memberId }) => skillsOfPlayer(memberId).map(({ id }) => id));
  account.world.run(() => startFriendly(account, { host: teamOn({ barredSkills }, ownTeam(account)) }));
  const forward = rest().find(isIn(BattleLine.foward))!;
  const [fresh] = substitutes(forward);
  put(fresh, forward);
  const skills = skillsOfMember(secondHalf()(fresh.playerMemberId), []);
  expect(skillsOfPlayer(fresh.id).filter(skill => !skills.includes(skill))).not.toEqual([]);
});

it('shows the opponents as they play on, also when one of them has a double among the substitutes', () => {
  const { members } = ownTeam(account);
  const [double] = cardsOf(account).filter(({ memberId }) => members.every(member => member.memberId !== memberId));
  const guest = botTeam(1, 50_000);
  Object.assign(guest.members.at(-1)!, { memberId: double.memberId, name: '双胞胎' });
  account.world.run(() => startFriendly(account, { guest }));
  const forward = rest().find(isIn(BattleLine.foward))!;
  const { attTeam, defTeam } = put({ playerMemberId: double.id }, forward);
  expect(attTeam.members.map((entry: LineupEntry) => entry.playerMemberId)).toContain(double.id);
  expect(defTeam.members.at(-1)!.name).toBe('双胞胎');
});

it('hands out the line-up also in a match that was settled while its player was away: his client waits for it', () => {
  account.world.run(() => startFriendly(account));
  rest();
  account.world.moveClock(2 * 60 * 60_000);
  expect(ownMatchOf(account)!.result).toBeDefined();
  expect(player.ask('formation@getCacheFormationInfo').attTeam.members).toHaveLength(11);
});
