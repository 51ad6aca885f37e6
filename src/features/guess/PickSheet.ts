import { RecordList } from '../../common/screen/RecordList';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { Node } from '../../engine/scene/Node';
import { EditBox } from '../../engine/widgets/EditBox';
import { combinedOdds, winnings } from '../../names/competitions/quiz';
import type { Guess } from './Guess';
import { picksOf, stakeCap } from './odds';
import type { Pickable } from './records';
import { fillPickRow } from './rows';

const STEP = 100;

/** What the matches tab and the screen that changes a ticket do differently. */
interface SheetSettings<Match> {
  path: string;
  cell: string;
  /** What may be staked beyond the balances. */
  ownStake?(): number;
  fillMore?(row: Node, match: Match): void;
  /** Gets the ids and the outcomes as the server wants them. */
  place(quizIds: string, bwinIds: string, stake: number): void;
  clear(): void;
}

/** Matches to pick from, over the bar with the combined odds and the stake. */
export class PickSheet<Match extends Pickable> {
  /** The stake. */
  times = 0;
  private readonly list: RecordList<Match>;
  private readonly input: EditBox;

  constructor(
    private readonly root: Guess,
    private readonly settings: SheetSettings<Match>,
  ) {
    const { path, cell, fillMore, clear } = settings;
    this.list = new RecordList(root, `${path}/table`, cell, (row, match) => {
      fillPickRow(root, row, match, () => this.updateBot());
      fillMore?.(row, match);
    });
    this.input = root.findComponent(`${path}/bot/stake/input`, EditBox)!;
    this.input.events.on('ended', text => this.setStake(Number.parseInt(text, 10) || 0));
    root.onClickNode(`${path}/bot/stake/btn_reduce`, () => this.setStake(this.times - STEP));
    root.onClickNode(`${path}/bot/stake/btn_add`, () => this.setStake(this.times + STEP));
    root.onClickNode(`${path}/bot/stake/btn_all`, () => this.setStake(Number.POSITIVE_INFINITY));
    root.onClickNode(`${path}/bot/btn_clear`, clear);
    root.onClickNode(`${path}/bot/btn_play`, () => this.place());
  }

  show(matches: readonly Match[]): void {
    this.list.show(matches);
    this.updateBot();
    this.updateTitle();
  }

  updateTitle(): void {
    const { dailyQuizPoints, dailyQuizPointsLimit } = this.root.data.data;
    this.root.setLabel(
      `${this.settings.path}/label_title`,
      getText('text00712', dailyQuizPoints, dailyQuizPointsLimit),
    );
  }

  private setStake(wanted: number): void {
    this.times = Math.min(Math.max(0, wanted), stakeCap(this.root.data.data, this.settings.ownStake?.()));
    this.updateBot();
  }

  private updateBot(): void {
    const { root, times } = this;
    const bot = `${this.settings.path}/bot`;
    const picks = picksOf(this.list.records);
    const odds = combinedOdds(picks.map(pick => pick.odds));
    const canPlace = odds > 1;
    this.input.text = `${times}`;
    root.setLabel(`${bot}/label_count`, getText('text00713', picks.length));
    root.setLabel(`${bot}/label_odds`, getText('text00714', canPlace ? odds.toFixed(2) : 0));
    root.setLabel(`${bot}/label_win`, canPlace ? getText('text00715', Tool.numberFormat(winnings(odds, times))) : '');
    root.setShown(`${bot}/btn_none`, !canPlace);
    for (const part of ['btn_play', 'btn_clear', 'stake']) root.setShown(`${bot}/${part}`, canPlace);
  }

  private place(): void {
    if (this.times === 0) return toast('text00720');
    const picks = picksOf(this.list.records);
    this.settings.place(picks.map(({ id }) => id).join(), picks.map(({ bwinId }) => bwinId).join(), this.times);
  }
}
