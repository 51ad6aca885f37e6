import { getText } from '../../core/text/LanguageMgr';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import { Front } from '../../names/competitions/teamBattle';
import type { ListedTeam, Member } from './records';

/** Hosts type the strength that they ask for in these. */
export const STRENGTH_UNIT = 10_000;

/** The battle points for a typed number of units; 0 for anything else. */
export const strengthOf = (typed: string): number => STRENGTH_UNIT * Math.max(0, Number.parseInt(typed, 10) || 0);

/** Who hosts a team, and who plays where. */
export function seatsOf({ players, formationMode }: ListedTeam) {
  const host = players.find(({ isHost }) => isHost)!;
  const guest = players.find(({ isHost }) => !isHost);
  return {
    host,
    guest,
    places: formationMode === Front.host ? { front: host, back: guest } : { front: guest, back: host },
  };
}

export const nameText = ({ playerName, serverName }: Member): string =>
  getText('text01080', escapeText(playerName), escapeText(serverName));
