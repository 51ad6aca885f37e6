import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { isUser } from '../../model/isUser';
import type { QualifierMatch, TournamentTeam } from '../../model/records/competitions/tournament';
import { MatchState } from '../../names/competitions/tournament';
import { clickVedio } from './live';
import { hasHostWon, parseScore, scoreText } from './score';
import { showEmblem } from './teams';

/** The colours of what a match has brought a side. */
export const Verdict = { good: '#259c38', bad: '#e0122a', open: '#9194A8' };

/** A line below a side's name. */
export type SideLine = [text: string, color: string];

/** How a ladder speaks of one of its matches. */
export interface QualifierLook {
  title: string;
  /** For a side of a finished match. */
  lineOf(hasWon: boolean, rank: number): SideLine;
}

/** A match that lies ahead if the user keeps winning. */
export interface QualifierStep {
  myRank: number;
  enemyRank: number;
}

/** The line of a side that still has its rank to play for. */
export const rankLine = (rank: number): SideLine => [getText('text01040', rank), Verdict.open];

function showParts(cell: Node, parts: Record<string, boolean>): void {
  for (const [path, isShown] of Object.entries(parts)) setShown(cell.find(path), isShown);
}

function showGround(view: BaseView, cell: Node, isDone: boolean): void {
  const picture = isDone ? 'sprite_bg_dark/spriteFrame' : 'sprite_bg_light/spriteFrame';
  view.setSpriteNode(cell.find('sprite_bg'), picture, view.module, false);
}

function showSide(side: Node, team: TournamentTeam | null | undefined, line: SideLine): void {
  showParts(side, { label_none: false, label_empty: !team, player: !!team });
  if (!team) return;
  showEmblem(side.find('player/sprite_badge'), team);
  setLabel(side.find('player/label_name'), team.name || team.playerId, isUser(team.playerId) ? '#D85608' : '#000000');
  setLabel(side.find('player/label_server'), team.serverName ?? '');
  setLabel(side.find('player/label_rank'), ...line);
}

/** Fills a `qualifierRow` of the kit with a match of the server. A side without an opponent has won. */
export function fillQualifierMatch(view: BaseView, cell: Node, match: QualifierMatch, look: QualifierLook): void {
  const { hostTeam, guestTeam, hostRank, guestRank } = match;
  const isDone = match.state === MatchState.played;
  const wasPlayed = isDone && !!hostTeam && !!guestTeam;
  const score = parseScore(match.result);
  const hostWon = wasPlayed ? hasHostWon(score) : !!hostTeam;
  const lineOf = (hasWon: boolean, rank: number) => (isDone ? look.lineOf(hasWon, rank) : rankLine(rank));
  showGround(view, cell, isDone);
  showParts(cell, { label_nomatch: false, label_score: wasPlayed, btn_vedio: wasPlayed, sprite_vs: !wasPlayed });
  setLabel(cell.find('label_title'), look.title, '#d6d6d6');
  setLabel(
    cell.find('label_score'),
    scoreText(score),
    hostWon === isUser(hostTeam?.playerId) ? Verdict.good : Verdict.bad,
  );
  showSide(cell.find('host')!, hostTeam, lineOf(hostWon, hostRank));
  showSide(cell.find('guest')!, guestTeam, lineOf(!hostWon, guestRank));
  view.onClickNode(cell.find('btn_vedio'), () => clickVedio(match.reportId));
}

/** Fills it with a match that lies ahead. The better rank is the host. */
export function fillQualifierStep(view: BaseView, cell: Node, { myRank, enemyRank }: QualifierStep): void {
  const [better, worse] = [Math.min(myRank, enemyRank), Math.max(myRank, enemyRank)];
  showGround(view, cell, false);
  showParts(cell, { label_nomatch: true, label_score: false, btn_vedio: false, sprite_vs: true });
  for (const side of ['host', 'guest'])
    showParts(cell.find(side)!, { label_none: true, label_empty: false, player: false });
  setLabel(cell.find('label_title'), getText('text01034', better), '#facd53');
  setLabel(cell.find('host/label_none'), getText('text00748', better));
  setLabel(cell.find('guest/label_none'), getText('text01035', worse));
}
