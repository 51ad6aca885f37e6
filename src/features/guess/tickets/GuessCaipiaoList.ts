import { RecordList } from '../../../common/screen/RecordList';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel } from '../../../core/view/widgets';
import { platform } from '../../../engine/platform/current';
import type { Node } from '../../../engine/scene/Node';
import { TicketStatus } from '../../../names/competitions/quiz';
import { ChatType, ShareType } from '../../../names/society/chat';
import { Actions, Network } from '../../../net/Network';
import type { Guess } from '../Guess';
import { isUnderWay } from '../odds';
import type { Ticket } from '../records';
import { showTeams } from '../rows';
import type { GuessCaipiao } from './GuessCaipiao';

/** As its picture is named; a ticket can be changed while it is `close`. */
function stateOf(ticket: Ticket): 'close' | 'open' | 'right' | 'wrong' {
  if (ticket.status !== TicketStatus.pending) return ticket.status === TicketStatus.won ? 'right' : 'wrong';
  return isUnderWay(ticket, platform().clock.now()) ? 'open' : 'close';
}

function share({ id }: Ticket): void {
  const shared = () => toast('text00725');
  Network.Instance.send(Actions.ShareShare, shared, ChatType.local, ShareType.guess, id);
}

/** All tickets, each shown by its first match. */
export class GuessCaipiaoList {
  private readonly list: RecordList<Ticket>;

  constructor(
    private readonly root: Guess,
    private readonly tab: GuessCaipiao,
  ) {
    this.list = new RecordList(root, 'window/guess/list/table', 'prefab_guess_caipiao_list_node', (row, ticket) =>
      this.fill(row, ticket),
    );
  }

  show(tickets: readonly Ticket[]): void {
    const pending = tickets.filter(({ status }) => status === TicketStatus.pending);
    this.root.setLabel('window/guess/list/label_title', getText('text00722', pending.length));
    this.list.show(tickets);
  }

  private fill(row: Node, ticket: Ticket): void {
    const { root, tab } = this;
    const { info, rewardPoints } = ticket;
    showTeams(root, row, info[0]);
    setLabel(row.find('label_count'), info.length > 1 ? getText('text00723', info.length) : '');
    setLabel(row.find('label_win'), getText('text00724', Tool.numberFormat(rewardPoints)));
    root.setSpriteNode(row.find('sprite_state'), `caipiao/sprite_state_${stateOf(ticket)}`, root.module, false);
    root.onClickNode(row, () => (stateOf(ticket) === 'close' ? tab.openChange(ticket) : tab.openOpenView(ticket)));
    root.onClickNode(row.find('btn_share'), () => share(ticket));
  }
}
