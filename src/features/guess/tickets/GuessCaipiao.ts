import { RecordList } from '../../../common/screen/RecordList';
import type { SharedPick } from '../../../model/records/society/ChatShares';
import type { Guess } from '../Guess';
import type { Ticket } from '../records';
import { fillResultRow } from '../rows';
import { GuessCaipiaoChange } from './GuessCaipiaoChange';
import { GuessCaipiaoList } from './GuessCaipiaoList';

const SCREENS = ['list', 'change', 'open'] as const;

/** The tab of the user's tickets: their list, from which one is changed or followed to its results. */
export class GuessCaipiao {
  private readonly list: GuessCaipiaoList;
  private readonly change: GuessCaipiaoChange;
  private readonly results: RecordList<SharedPick>;

  constructor(private readonly root: Guess) {
    this.list = new GuessCaipiaoList(root, this);
    this.change = new GuessCaipiaoChange(root, this);
    this.results = new RecordList(root, 'window/guess/open/table', 'prefab_guess_caipiao_open_node', (row, match) =>
      fillResultRow(root, row, match),
    );
    for (const screen of ['change', 'open']) root.onClickNode(`window/guess/${screen}/btn_back`, () => this.openList());
  }

  openList(): void {
    this.showScreen('list');
    this.list.show(this.root.data.caipiaoData);
  }

  openChange(ticket: Ticket): void {
    this.showScreen('change');
    this.change.open(ticket);
  }

  openOpenView(ticket: Ticket): void {
    this.showScreen('open');
    this.results.showFromStart(ticket.info);
  }

  /** Fetches the tickets anew, and goes back to their list. */
  refresh(): void {
    this.root.data.refreshCaipiao(this.root.whileOpen(() => this.openList()));
  }

  private showScreen(shown: (typeof SCREENS)[number]): void {
    for (const screen of SCREENS) this.root.setShown(`window/guess/${screen}`, screen === shown);
  }
}
