import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import type { TournamentMatch } from '../../../model/records/competitions/tournament';
import { MatchState } from '../../../names/competitions/tournament';
import { winnerOf } from '../score';
import { dayWord } from '../times';
import { BracketPage } from './BracketPage';

/** How far below the user's team the button of his match stands. */
const BUTTON_BELOW = 170;

/** The places of winner and loser: of the final, and of the match for third place. */
const PLACES = [[1, 2], [3]];

/** The final and the match for third place. */
export class FinalPage extends BracketPage {
  protected updateView(matchList: TournamentMatch[]): void {
    const matches = [...matchList].sort((a, b) => b.round - a.round).slice(0, PLACES.length);
    for (const [i, match] of matches.entries()) {
      const { matchTime } = match;
      this.setLabel(`lines/label_matchtime${i + 1}`, getText('text00455', dayWord(matchTime), Tool.ms2HM1(matchTime)));
      this.updateReplay(`vedios/btn_vedio${i + 1}`, match, match.matchState !== MatchState.pending);
      this.updateRoles(match, 2 * i + 1, PLACES[i]);
    }
  }

  private updateRoles(match: TournamentMatch, firstNode: number, places: number[]): void {
    const { placePictures } = this.root.cup.bracket;
    for (const [side, team] of [match.attTeam, match.defTeam].entries()) {
      const node = this.ui.find(`nodes/node_${firstNode + side}`)!;
      const place = match.matchState === MatchState.played && places[winnerOf(match) === team ? 0 : 1];
      this.updateNode(node, team);
      if (team.isSelf) this.updateSelfMatch(match, { x: node.x, y: node.y - BUTTON_BELOW });
      if (place) this.setPicture(`titles/sprite_title${firstNode + side}`, `sprite_index${place}`, placePictures);
    }
  }
}
