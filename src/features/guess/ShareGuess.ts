import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';
import type { SharedPick, TicketShare } from '../../model/records/society/ChatShares';
import { fillResultRow } from './rows';

/** The matches of a ticket that somebody has shown in the world's chat, as they stood then. */
export class ShareGuess extends WindowDialog {
  declare args: [message: { shareData: TicketShare }];
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    const list = new RecordList<SharedPick>(this, 'window/table', 'prefab_share_guess_node', (row, match) =>
      fillResultRow(this, row, match),
    );
    list.show(this.args[0].shareData.info);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'shareguess:prefab_share_guess': ShareGuess['args'];
  }
}
registerComponent('ShareGuess', ShareGuess);
