import { type SkillCode, type SkillInfo, skillOf, skills } from '../../../content/catalogue/skills';
import { usualStrength } from '../../../server/world/bots/bots';
import { botTeam } from '../../../server/world/bots/botTeam';
import { between, pick, type Random, seeded, shuffled } from '../../../server/world/chance';
import type { Friendly } from '../../../server/world/match';
import { skillsFor } from '../../../server/world/match/staging';
import { SkillType } from '../../../src/names/BattleConst';
import { MatchForm } from '../../../src/names/battle';
import type { Game } from './Game';
import type { Option } from './match';
import { accountIn, kickOff, playToEnd, serversScore } from './wholeMatch';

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

/** A player has one skill of each kind, but his partner may have several. */
const clash = (a: SkillInfo, b: SkillInfo): boolean =>
  a !== b && a.type === b.type && a.type !== SkillType.link && a.lines.some(line => b.lines.includes(line));

/** As many skills as can be had together, each with those that it needs. */
function dealSkills(random: Random): SkillCode[] {
  const dealt = new Set<SkillInfo>();
  for (const { action, type } of shuffled(random, skills)) {
    const wanted = skillsFor([action]).map(skillOf);
    const isPassedOver = type === SkillType.link && random() < 0.7;
    if (isPassedOver || wanted.some(skill => [...dealt, ...wanted].some(other => clash(skill, other)))) continue;
    for (const skill of wanted) dealt.add(skill);
  }
  return [...dealt].map(({ action }) => action);
}

/** The match that a seed stands for: its form, its teams and their skills. */
export function seededFriendly(game: Game, seed: number): Friendly {
  const random = seeded(`match ${seed}`);
  const strength = usualStrength(between(random, LEVELS.least, LEVELS.most));
  const host = { ...botTeam(`host ${seed}`, strength), id: accountIn(game).playerId };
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
