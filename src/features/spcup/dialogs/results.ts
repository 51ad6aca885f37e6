import { NO_RESULT, placeLook, ResultsDialog, seasonText } from '../../../common/tournament/entry/ResultsDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setRichText } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation, PastResults, PastSeason } from '../../../model/records/zone';
import { ResultKind } from '../../../names/competitions/cup';
import { Network } from '../../../net/Network';
import { generations } from '../generations';
import type { CupResult } from '../records';

const KINDS = {
  [ResultKind.qualifiers]: 'text01549',
  [ResultKind.champion]: 'text01550',
  [ResultKind.union]: 'text01551',
};

/** How far the user has come in past cups. */
export class SpMatchResult extends ResultsDialog<PastResults<CupResult>> {
  protected readonly generation: Generation = 1;

  protected fetch(done: (results: PastResults<CupResult>) => void): void {
    Network.Instance.send(generations[this.generation].results, ({ data }) => done(data));
  }

  protected setLineNode(line: Node, entry: CupResult & PastSeason): void {
    const [color, place] = placeLook(entry.rank);
    const result = entry.type ? getText('text01018', color, getText(KINDS[entry.type]), place) : getText(NO_RESULT);
    setLabel(line.find('txtMatch'), seasonText(this.generation, entry));
    setRichText(line.find('txtSort'), result);
  }
}

export class SpMatchResult2 extends SpMatchResult {
  protected override readonly generation = 2;
}

registerComponent('SpMatchResult', SpMatchResult);
registerComponent('SpMatchResult2', SpMatchResult2);
