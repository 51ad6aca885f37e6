import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { serverText } from '../../common/tournament/teams';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setRichText } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { ColorAuto } from '../../names/ColorAuto';
import { TOOK_PART } from '../../names/worldCup';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { Placing } from './records';

const MEDALS = ['text01552', 'text01553', 'text01554'];
const PLAIN = '707283';
const FINALS = 4;

function placingText(entry?: Placing): string {
  if (!entry) return getText('text18560', PLAIN);
  const { type, rank } = entry;
  if (!type) return '';
  if (rank <= MEDALS.length) return getText('text01157', ColorAuto.orange, getText(MEDALS[rank - 1]));
  return getText('text01157', PLAIN, rank === TOOK_PART ? getText('text18561') : getText('text01003', rank));
}

function setLineNode(row: Node, entry: Placing | undefined, index: number): void {
  setLabel(
    row.find('label_match'),
    entry?.matchRound === FINALS ? getText('text00743') : getText('text01156', index + 1),
  );
  setRichText(row.find('rich_rank'), placingText(entry));
}

/** One for each season up to the last that is listed; of two for a season, the later. */
const bySeason = (list: readonly Placing[]) =>
  Array.from({ length: list.at(-1)?.season ?? 0 }, (_, index) =>
    list.filter(({ season }) => season === index + 1).at(-1),
  );

/** How far the user has come in each season of the world event. */
export class WorldMatchResult extends WindowDialog {
  protected onOpen(): void {
    const seasons = new RecordList(this, 'window/table', 'prefab_lineNode', setLineNode);
    CardFactory.Instance.setAvatarHead(this.getNode('window/card/head/view/pic')!, User.Instance.avatar);
    this.setLabel('window/card/label_name', User.Instance.playerName);
    Network.Instance.send(
      Actions.WorldCupGetResultInfo,
      this.whileOpen(({ data }) => {
        this.setLabel('window/card/label_server', serverText(data.serverName));
        this.setLabel('window/card/label_union', data.fifaInfo?.name ?? '');
        seasons.show(bySeason(data.list));
      }),
    );
  }
}
registerComponent('WorldMatchResult', WorldMatchResult);
