import { NO_RESULT, ResultsDialog, seasonText } from '../../../common/tournament/entry/ResultsDialog';
import { showEmblem } from '../../../common/tournament/teams';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { User } from '../../../model/User';
import { Network } from '../../../net/Network';
import { generations, levelName } from '../generations';
import type { LeagueResults } from '../records';

/** The levels and ranks of the user's club. */
export class KfMatchResult extends ResultsDialog<LeagueResults> {
  protected readonly generation: Generation = 1;

  protected fetch(done: (results: LeagueResults) => void): void {
    Network.Instance.send(generations[this.generation].results, ({ data }) => done(data));
  }

  protected override showSide(team: Node, { pic, clubName }: LeagueResults): void {
    showEmblem(team.find('icon'), { pic });
    setLabel(team.find('txtName'), clubName ?? '');
  }

  protected setLineNode(line: Node, entry: LeagueResults['list'][number]): void {
    const { leagueLv, rank } = entry;
    setLabel(line.find('txtMatch'), seasonText(this.generation, entry));
    setLabel(line.find('txtGroup'), leagueLv ? levelName(this.generation, entry) : '-');
    setLabel(line.find('txtSort'), rank > 0 ? getText('text00748', rank) : getText(NO_RESULT));
  }
}

/** Those of his own team. */
export class KfMatchResult2 extends KfMatchResult {
  protected override readonly generation = 2;

  protected override showSide(team: Node): void {
    const { playerRole, playerName } = User.Instance;
    showEmblem(team.find('icon'), { role: playerRole });
    setLabel(team.find('txtName'), playerName);
  }
}

registerComponent('KfMatchResult', KfMatchResult);
registerComponent('KfMatchResult2', KfMatchResult2);
