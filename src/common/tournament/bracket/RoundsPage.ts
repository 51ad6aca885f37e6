import type { BracketMatch } from '../../../model/records/competitions/tournament';
import { type KnockoutRound, MatchState } from '../../../names/competitions/tournament';
import { winnerOf } from '../score';
import { BracketPage } from './BracketPage';

/** Two rounds in two columns, and their winners in a third. */
export abstract class RoundsPage extends BracketPage {
  protected abstract readonly rounds: [KnockoutRound, KnockoutRound];
  /** How many matches of each are on this page. */
  protected abstract readonly places: [number, number];
  /** Begins the paths of the teams' nodes. */
  protected abstract readonly nodes: string;

  protected updateView(matchList: BracketMatch[]): void {
    for (const [i, round] of this.rounds.entries())
      for (const match of matchList.filter(match => match.round === round)) this.updateMatch(i + 1, match);
  }

  private updateMatch(column: number, match: BracketMatch): void {
    const nodeAt = (at: number, row: number) => this.ui.find(`${this.nodes}${at}_${row}`)!;
    // By its place in the round, not in the reply: a match is listed only when both of its sides are known.
    const k = ((match.group - 1) % this.places[column - 1]) + 1;
    const replay = `vedios/btn_vedioR${column}_${k}`;
    const isPlayed = match.matchState === MatchState.played;
    const winner = isPlayed ? winnerOf(match) : undefined;
    this.updateSelfMatch(match, this.ui.find(replay)!);
    this.updateReplay(replay, match, isPlayed);
    for (const [side, team] of [match.attTeam, match.defTeam].entries())
      this.updateNode(nodeAt(column, 2 * k - 1 + side), team, !!winner && winner !== team);
    // Who has won in the first round stands in the second column once his next match is known.
    if (winner && column === this.rounds.length) this.updateNode(nodeAt(column + 1, k), winner);
  }
}
