import { usualStrength } from '../../../server/world/bots/bots';
import { botTeam } from '../../../server/world/bots/botTeam';
import { between, pick, seeded } from '../../../server/world/chance';
import type { Friendly } from '../../../server/world/match';
import { MatchForm } from '../../../src/names/match/battle';
import { dealSkills } from './dealSkills';
import type { Game } from './Game';
import type { Option } from './match';
import { kickOff, playToEnd, serversScore } from './wholeMatch';

/** The seeds take turns at these. */
export const FORMS: Friendly[] = [
  { form: MatchForm.full },
  { form: MatchForm.untilGoal },
  { form: MatchForm.attacks },
  { form: MatchForm.timed },
  { form: MatchForm.full, shootout: true },
];
const OPTIONS: Option[] = ['left', 'mid', 'right', 'mingrentang'];
const LEVELS = { least: 20, most: 100 };
/** In so many of the matches, everybody has a skill of every kind. */
const RICH = 0.7;

/** The match that a seed stands for: its form, its teams and their skills. */
export function seededFriendly(game: Game, seed: number): Friendly {
  const random = seeded(`match ${seed}`);
  const strength = usualStrength(between(random, LEVELS.least, LEVELS.most));
  const host = { ...botTeam(`host ${seed}`, strength), id: game.veteran.playerId };
  const script = random() < RICH ? { grants: dealSkills(random) } : undefined;
  return { ...FORMS[seed % FORMS.length], seed, host, guest: botTeam(`guest ${seed}`, strength), script };
}

/** Plays it with choices that follow from the seed, too. Answers the goals that the client has counted, and the server's. */
export async function playSeeded(game: Game, seed: number) {
  const random = seeded(`choices ${seed}`);
  kickOff(game, seededFriendly(game, seed));
  const counted = await playToEnd(game, () => pick(random, OPTIONS));
  return { counted, settled: serversScore(game) };
}
