import { claim } from '../../common/claim/claim';
import { RecordList } from '../../common/screen/RecordList';
import { getText } from '../../core/text/LanguageMgr';
import { MathUtil } from '../../core/util/MathUtil';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { offClick } from '../../engine/input/clicks';
import type { Node } from '../../engine/scene/Node';
import { DropTypes } from '../../names/DropTypes';
import { TaskState } from '../../names/TaskState';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { ScoreLadder, ScoreLevel } from './records';

const ROW = 220;
/** What stays in sight above the level that the ladder scrolls to. */
const HEADROOM = 300;
const LOWEST_LEVELS = 3;
const SCROLL_SECONDS = 0.2;

/** The levels of the collection score with their rewards, the highest at the top. */
export class TuJianProgressUI {
  private readonly list: RecordList<ScoreLevel>;
  /** Levels, and the share of the next. */
  private reached = 0;

  constructor(
    private readonly view: BaseView,
    private readonly path: string,
    private readonly onClaimed: () => void,
  ) {
    this.list = new RecordList(view, `${path}/list`, 'tuJian/prefab_lineNode', (row, level, index) =>
      this.fill(row, level, this.list.records.length - index),
    );
  }

  /** Fetches, and scrolls to where the player stands. */
  open(): void {
    this.refresh(ladder => this.scollToCurLv(ladder));
  }

  private refresh(done?: (ladder: ScoreLadder) => void): void {
    const show = ({ data }: { data: ScoreLadder }) => {
      const { scoreRewardList: levels, currLv, currScore, nextLvScore } = data;
      this.reached = currLv + MathUtil.shareOfWay(currScore, levels[currLv - 1]?.needScore ?? 0, nextLvScore);
      this.view.setLabel(`${this.path}/bottom/label_score`, currScore);
      this.list.show([...levels].reverse());
      done?.(data);
    };
    Network.Instance.send(Actions.GetHandBookScoreInfo, this.view.whileOpen(show));
  }

  private scollToCurLv({ scoreRewardList: levels, currLv }: ScoreLadder): void {
    const waiting = levels.findIndex(({ state }) => state === TaskState.done);
    const target = waiting < 0 ? currLv : waiting;
    const below = target < LOWEST_LEVELS ? 0 : HEADROOM + ROW * (target + 1);
    this.list.scrollToOffset(Math.max(0, ROW * levels.length - below), SCROLL_SECONDS);
  }

  private fill(row: Node, { needScore, state, reward }: ScoreLevel, level: number): void {
    const isWaiting = state === TaskState.done;
    const isClaimed = state === TaskState.claimed;
    const rewards = row.find('rewards')!;
    // A level's mark stands in the middle of its row.
    row.find('line/fill')!.get(Sprite)!.fillRange = MathUtil.shareOfWay(this.reached, level - 0.5, level + 0.5);
    setLabel(row.find('score/txt'), isClaimed ? getText('text00227') : needScore);
    setShown(row.find('chest'), isWaiting);
    setShown(row.find('icon'), !isWaiting);
    setShown(row.find('icon/hasGet'), isClaimed);
    rewards.active = !isClaimed;
    rewards.x = Math.abs(rewards.x) * (level % 2 ? -1 : 1);
    for (const [k, slot] of rewards.children.entries()) {
      slot.active = k < reward.length;
      // Only things are given here, and servers need not say so.
      const thing = { ...reward[k], dropType: DropTypes.Gold };
      if (slot.active) CardFactory.Instance.setCard(slot, thing, null, false, true);
      setShown(slot.find('lock'), !isWaiting);
      setShown(slot.find('light'), isWaiting);
    }
    if (isWaiting)
      this.view.onClickNode(row, () => claim(Actions.GetHandBookScoreReward, [], { refetch: this.claimed }));
    else offClick(row);
  }

  private readonly claimed = (): void => {
    this.onClaimed();
    this.refresh();
  };
}
