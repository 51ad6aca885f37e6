import { getText } from '../../../core/text/LanguageMgr';
import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { Generation, PastResults, PastSeason } from '../../../model/records/zone';
import { User } from '../../../model/User';
import { ColorAuto } from '../../../names/ColorAuto';
import { FINALS } from '../../../names/competitions/cup';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { RecordList } from '../../screen/RecordList';
import { WindowDialog } from '../../screen/WindowDialog';
import { serverText } from '../teams';

const MEDALS = ['text01552', 'text01553', 'text01554'];
export const PLAIN_PLACE = '707283';
/** Key of the words for a stage or season that was missed. */
export const NO_RESULT = 'prefab.prefab_matchResult.txtGroup3592';

/** The colour and the words of a place in a cup. */
export const placeLook = (rank: number): [color: string, text: string] =>
  MEDALS[rank - 1] ? [ColorAuto.orange, getText(MEDALS[rank - 1])] : [PLAIN_PLACE, getText('text01003', rank)];

/** The first generation counts stages, the second seasons. */
export function seasonText(generation: Generation, { matchRound, season }: PastSeason): string {
  if (generation === 2) return getText('text00744', season);
  return matchRound === FINALS ? getText('text00743') : getText('text00744', matchRound);
}

/** How the user's side has finished in the past, a line for each stage or season. */
export abstract class ResultsDialog<Results extends PastResults<unknown>> extends WindowDialog {
  protected abstract fetch(done: (results: Results) => void): void;

  protected abstract setLineNode(line: Node, entry: Results['list'][number]): void;

  /** It shows only with its data. */
  override onCreate(): void {
    this.fetch(
      this.whileOpen(results => {
        super.onCreate();
        this.updateUI(results);
      }),
    );
  }

  protected onOpen(): void {}

  /** Its picture and its name: the manager's, unless a club plays. */
  protected showSide(team: Node, _results: Results): void {
    CardFactory.Instance.setAvatarHead(team.find('head/view/pic')!, User.Instance.avatar);
    setLabel(team.find('txtName'), User.Instance.playerName);
  }

  private updateUI(results: Results): void {
    const { list, serverName, fifaInfo } = results;
    const fill = (line: Node, entry: Results['list'][number]) => this.setLineNode(line, entry);
    this.showSide(this.getNode('window/team')!, results);
    this.setLabel('window/team/txtServer', serverText(serverName));
    this.setLabel('window/team/txtFifa', fifaInfo?.name ?? '');
    new RecordList(this, 'window/content', 'prefab_lineNode', fill).show(list);
  }
}
