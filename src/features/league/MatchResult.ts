import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { Actions, Network } from '../../net/Network';
import type { RoundMatch } from './records';
import { showBadge } from './standingViews';

/** The scores of the season's rounds, beginning with the last one played. */
export class MatchResult extends WindowDialog {
  protected override readonly settings = { grows: true };
  private showIndex = 0;
  private maxRound = 0;

  protected onOpen(): void {
    this.onClickNode('window/changeRect/btn_left', () => this.turn(-1));
    this.onClickNode('window/changeRect/btn_right', () => this.turn(1));
    Network.Instance.send(
      Actions.LastResultLeagueInfo,
      this.whileOpen(({ data: { round, results } }) => {
        this.maxRound = round;
        this.setShown('window/empty', results.length === 0);
        if (results.length > 0) this.showRound(round, results);
      }),
    );
  }

  private turn(by: number): void {
    const round = this.showIndex + by;
    Network.Instance.send(
      Actions.IndexResultLeagueInfo,
      this.whileOpen(({ data }) => this.showRound(round, data.results)),
      round,
    );
  }

  private showRound(round: number, results: RoundMatch[]): void {
    this.showIndex = round;
    this.setShown('window/group', true);
    this.setShown('window/changeRect', true);
    this.setShown('window/changeRect/btn_left', round > 1);
    this.setShown('window/changeRect/btn_right', round < this.maxRound);
    this.setLabel('window/changeRect/label', getText('text00835', round));
    for (const [index, line] of this.getNode('window/group')!.children.entries()) fillLine(line, results[index]);
  }
}
registerComponent('LeagueMatchResultView', MatchResult);

function fillLine(line: Node, match?: RoundMatch): void {
  line.active = !!match;
  if (!match) return;
  setLabel(line.find('label_point'), getText('text00363', match.attTeam.score, match.defTeam.score));
  for (const [side, club] of Object.entries({ team_left: match.attTeam, team_right: match.defTeam })) {
    setLabel(line.find(`${side}/label_name`), club.name);
    showBadge(line.find(`${side}/sprite_team`)!, club, 'sprite_badge_6');
  }
}
