import { ResultsDialog } from '../../../common/tournament/zone/ResultsDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setRichText } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation, PastResults } from '../../../model/records/zone';
import { User } from '../../../model/User';
import { ColorAuto } from '../../../names/ColorAuto';
import { ResultKind } from '../../../names/cup';
import { Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { generations } from '../generations';
import type { CupResult } from '../records';

const KINDS = {
  [ResultKind.qualifiers]: 'text01549',
  [ResultKind.champion]: 'text01550',
  [ResultKind.union]: 'text01551',
};
const MEDALS = ['text01552', 'text01553', 'text01554'];

/** How far the user has come in past cups. */
export class SpMatchResult extends ResultsDialog<PastResults<CupResult>> {
  protected readonly generation: Generation = 1;

  protected fetch(done: (results: PastResults<CupResult>) => void): void {
    Network.Instance.send(generations[this.generation].results, ({ data }) => done(data));
  }

  protected showSide(team: Node): void {
    CardFactory.Instance.setAvatarHead(team.find('head/view/pic')!, User.Instance.avatar);
    setLabel(team.find('txtName'), User.Instance.playerName);
  }

  protected setLineNode(line: Node, { type, rank }: CupResult): void {
    if (!type) return;
    const medal = MEDALS[rank - 1];
    const place = medal ? getText(medal) : getText('text01003', rank);
    setRichText(
      line.find('txtSort'),
      getText('text01018', medal ? ColorAuto.orange : '707283', getText(KINDS[type]), place),
    );
  }
}

export class SpMatchResult2 extends SpMatchResult {
  protected override readonly generation = 2;
}

registerComponent('SpMatchResult', SpMatchResult);
registerComponent('SpMatchResult2', SpMatchResult2);
