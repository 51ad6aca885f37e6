import { getText } from '../../core/text/LanguageMgr';
import type { TournamentMatch, TournamentTeam } from '../../model/records/competitions/tournament';

type Pair = [host: number, guest: number];

/** The goals of a match and of its shoot-out. */
export interface Score {
  goals: Pair;
  spot: Pair;
}

/** Reads "2:1" or "2:2;4:3". Servers may write null before a match is played. */
export function parseScore(result?: string | null): Score {
  const [goals, spot] = result?.split(';') ?? [];
  const pairOf = (text = ''): Pair => {
    const [host, guest] = text.split(':');
    return [Number(host) || 0, Number(guest) || 0];
  };
  return { goals: pairOf(goals), spot: pairOf(spot) };
}

/** Equal totals go to the guest. */
export const hasHostWon = ({ goals, spot }: Score): boolean => goals[0] + spot[0] > goals[1] + spot[1];

/** Of a match that has been played. */
export const winnerOf = (match: TournamentMatch): TournamentTeam =>
  hasHostWon(parseScore(match.result)) ? match.attTeam : match.defTeam;

/** The goals of a shoot-out stand in brackets. */
export const scoreText = ({ goals, spot }: Score): string =>
  spot.some(Boolean) ? getText('text01039', goals[0], spot[0], goals[1], spot[1]) : getText('text00363', ...goals);
