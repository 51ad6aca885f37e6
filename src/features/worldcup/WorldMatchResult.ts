import { PLAIN_PLACE, placeLook, ResultsDialog } from '../../common/tournament/entry/ResultsDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setRichText } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { PastResults, PastSeason } from '../../model/records/zone';
import { FINALS } from '../../names/competitions/cup';
import { TOOK_PART } from '../../names/competitions/worldCup';
import { Actions, Network } from '../../net/Network';
import type { Placing } from './records';

/** A season that the user has missed has no rank. */
type Line = PastSeason & Partial<Placing>;

function placingText({ type, rank }: Line): string {
  if (rank === undefined) return getText('text18560', PLAIN_PLACE);
  if (!type) return '';
  return getText('text01157', ...(rank === TOOK_PART ? [PLAIN_PLACE, getText('text18561')] : placeLook(rank)));
}

/** One for each season up to the last that is listed; of two for a season, the later. */
const bySeason = (list: readonly Line[]): Line[] =>
  Array.from(
    { length: list.at(-1)?.season ?? 0 },
    (_, index) => list.filter(({ season }) => season === index + 1).at(-1) ?? { season: index + 1 },
  );

/** How far the user has come in each season of the world event. */
export class WorldMatchResult extends ResultsDialog<PastResults<Line>> {
  protected fetch(done: (results: PastResults<Line>) => void): void {
    Network.Instance.send(Actions.WorldCupGetResultInfo, ({ data }) => done({ ...data, list: bySeason(data.list) }));
  }

  protected setLineNode(row: Node, line: Line): void {
    setLabel(
      row.find('txtMatch'),
      line.matchRound === FINALS ? getText('text00743') : getText('text01156', line.season),
    );
    setRichText(row.find('txtSort'), placingText(line));
  }
}

registerComponent('WorldMatchResult', WorldMatchResult);
