import { claim } from '../../common/claim/claim';
import { toast } from '../../common/tips/toast';
import { setShown } from '../../core/view/widgets';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { MatchReward } from '../../names/competitions/quiz';
import { Actions, Network } from '../../net/Network';
import type { Guess } from './Guess';
import { PickSheet } from './PickSheet';
import type { QuizMatch } from './records';

/** The tab on which a ticket is put together. Picks and stake outlive a change of tabs. */
export class GuessMatch {
  private readonly sheet: PickSheet<QuizMatch>;

  constructor(private readonly root: Guess) {
    this.sheet = new PickSheet(root, {
      path: 'window/match',
      cell: 'prefab_guess_match_node',
      fillMore: (row, match) => this.showReward(row, match),
      place: (...ticket) => Network.Instance.send(Actions.QuizPlay, root.whileOpen(this.placed), ...ticket),
      clear: () => {
        root.data.clearChoose();
        this.reset();
      },
    });
  }

  updateView(): void {
    this.sheet.show(this.root.data.data.quiz);
  }

  private readonly placed = (): void => {
    toast('text00727');
    this.root.showCaipiaoTip();
    this.root.data.clearChoose();
    this.sheet.updateTitle();
    this.root.refreshRes(() => this.reset());
  };

  private reset(): void {
    this.sheet.times = 0;
    this.updateView();
  }

  /** Once for each cell, however often it is filled. */
  private pulse(icon: Node): void {
    if (icon.data.isPulsing) return;
    icon.data.isPulsing = true;
    this.root.addTween(tween(icon).to(0.4, { scale: 0.92 }).to(0.3, { scale: 1.08 }).repeat().start());
  }

  private showReward(row: Node, match: QuizMatch): void {
    const { root } = this;
    const refetch = root.whileOpen(() => {
      match.rewardState = MatchReward.claimed;
      this.updateView();
      // The rows must hold the new records, or later picks would go into the old ones.
      root.refreshRes(() => this.updateView());
    });
    const isWaiting = match.rewardState === MatchReward.waiting;
    setShown(row.find('btn_reward'), isWaiting);
    if (isWaiting) this.pulse(row.find('btn_reward/icon')!);
    root.onClickNode(row.find('btn_reward'), () => claim(Actions.QuizGetReward, [match.id], { refetch }));
  }
}
