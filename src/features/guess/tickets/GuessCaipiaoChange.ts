import { TipManager } from '../../../common/tips/TipManager';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { Actions, Network } from '../../../net/Network';
import type { Guess } from '../Guess';
import { PickSheet } from '../PickSheet';
import type { Pickable, Ticket } from '../records';
import type { GuessCaipiao } from './GuessCaipiao';

/** Changes or cancels a ticket none of whose matches has begun. */
export class GuessCaipiaoChange {
  private readonly sheet: PickSheet<Pickable>;
  private changeData!: Ticket;

  constructor(
    private readonly root: Guess,
    private readonly tab: GuessCaipiao,
  ) {
    this.sheet = new PickSheet(root, {
      path: 'window/guess/change',
      cell: 'prefab_guess_caipiao_change_node',
      ownStake: () => this.changeData.points,
      place: (...picks) =>
        Network.Instance.send(Actions.QuizModify, root.whileOpen(this.changed), this.changeData.id, ...picks),
      clear: () => this.askToCancel(),
    });
  }

  /** Always from what the ticket holds: changes that were not confirmed are forgotten. */
  open(ticket: Ticket): void {
    this.changeData = ticket;
    this.sheet.times = ticket.points;
    this.sheet.show(ticket.info.map(match => ({ ...match, choose: match.bwinId + 1 })));
  }

  private readonly changed = (): void => {
    toast('text00721');
    this.root.refreshRes(() => {
      this.sheet.updateTitle();
      this.tab.refresh();
    });
  };

  private askToCancel(): void {
    const { root } = this;
    const cancelled = root.whileOpen(() => {
      toast('text00719');
      this.tab.refresh();
      root.refreshRes(() => this.sheet.updateTitle());
    });
    const cancel = () => Network.Instance.send(Actions.QuizCancel, cancelled, this.changeData.id);
    TipManager.Instance.showWindow(getText('text01412'), getText('text01790'), getText('text01222'), cancel);
  }
}
