import { type SkillCode, skills } from '../../../content/catalogue/skills';
import { seeded, shuffled } from '../../../server/world/chance';
import type { Fixture, Sight } from '../../../server/world/match';
import { beginOwnMatch } from '../../../server/world/match/running/ownMatch';
import { simulate } from '../../../server/world/match/simulate';
import { castTeam, decisionsOf } from '../../../server/world/match/staging';
import type { Team } from '../../../server/world/squad/Team';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { AttSide } from '../../../src/names/match/BattleConst';
import { BattleType, MatchForm } from '../../../src/names/match/battle';
import type { Game } from './Game';
import { playToEnd, serversScore } from './wholeMatch';

/** So many attacks are looked through for each pair of teams, and one is played when it brings so many new pairs. */
const LOOKED_THROUGH = 20_000;
const WORTH_PLAYING = 3;

const teamsOf = (name: string) => ({ host: castTeam(`${name} host`), guest: castTeam(`${name} guest`) });

/** One attack by either side, in which every skill that has been dealt acts whenever it can. */
function meeting({ host, guest }: { host: Team; guest: Team }, seed: number): Fixture {
  const random = seeded(`meeting ${seed}`);
  const share = random();
  const dealt: SkillCode[] = shuffled(
    random,
    skills.filter(() => random() < share),
  ).map(({ action }) => action);
  const turns = [{ attSide: seed % 2 ? AttSide.right : AttSide.left }];
  const script = { turns, grants: dealt, otherwise: { skills: dealt } };
  return { id: `meeting-${seed}`, type: BattleType.instance, form: MatchForm.attacks, seed, host, guest, script };
}

/** The seeds of attacks in which, between them, nearly every two sights meet that can. */
export function findMeetings(teams: string): number[] {
  const sides = teamsOf(teams);
  const met = new Set<string>();
  return [...Array(LOOKED_THROUGH).keys()].filter(seed => {
    const { plays } = simulate(meeting(sides, seed));
    const shown: Sight[] = [...new Set(plays.flatMap(({ shows }) => shows))].sort();
    const pairs = shown.flatMap((one, i) => shown.slice(i + 1).map(other => `${one} ${other}`));
    const isWorthIt = pairs.filter(pair => !met.has(pair)).length >= WORTH_PLAYING;
    if (isWorthIt) for (const pair of pairs) met.add(pair);
    return isWorthIt;
  });
}

/** Plays one, with the choices that have brought its skills together. */
export async function playMeeting(game: Game, teams: string, seed: number) {
  const { host, guest } = teamsOf(teams);
  const { playerId } = game.veteran;
  const fixture = meeting({ host: { ...host, id: playerId }, guest }, seed);
  const decisions = decisionsOf(simulate(fixture).plays);
  BattleManager.Instance.initBattle(game.change(account => beginOwnMatch(account, { fixture, decisions })));
  return { counted: await playToEnd(game), settled: serversScore(game) };
}
