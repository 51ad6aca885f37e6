import { ActivityManager } from '../../../common/activity/ActivityManager';
import { claim } from '../../../common/claim/claim';
import { goToScreen } from '../../../common/goto/goToScreen';
import { RecordList } from '../../../common/screen/RecordList';
import { payForRewards } from '../../../common/shop/buyPack';
import { showPriceText, showYuanPrice } from '../../../common/shop/prices';
import { fillTrackRow } from '../../../common/shop/trackRow';
import { getText } from '../../../core/text/LanguageMgr';
import { NumberUtil } from '../../../core/util/NumberUtil';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setPressable, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { ActivityId } from '../../../names/activities/ActivityId';
import { popType } from '../../../names/screens/popups';
import { TrackLock } from '../../../names/shop';
import { Actions } from '../../../net/Network';
import { TableView3 } from '../../../widgets/tables/TableView3';
import type { FundPeriod } from './records';

const ROWS = 'goldjijing/mid/scroll_reward';
const ROWS_IN_SIGHT = 4;
const FIRST_SCROLL_DELAY = 0.3;

/** A period shows once the free track of the one before is claimed to its end. */
function keptPeriods(periods: FundPeriod[]): FundPeriod[] {
  const unfinished = periods.findIndex(({ orderList }) => orderList.at(-1)?.lowLock !== TrackLock.claimed);
  return unfinished < 0 ? periods : periods.slice(0, unfinished + 1);
}

/** The growth fund: bricks for stages won, and many more of them for those who buy a period. */
export class FundTab {
  private jijinInfo: FundPeriod[] = [];
  /** The index of the period on show. */
  private currnumqi?: number;
  private readonly rows: RecordList<FundPeriod['orderList'][number]>;
  private readonly periods: RecordList<FundPeriod>;

  constructor(
    private readonly view: BaseView,
    private readonly refetch: () => void,
  ) {
    const take = () => claim(Actions.ActivityGetReward, [ActivityId.jinzhuanjijin, this.currnumqi! + 1], { refetch });
    this.rows = new RecordList(view, ROWS, 'prefab_line_reward', (row, step) => {
      setLabel(row.find('left_txt/label'), `×${step.needExp}`);
      fillTrackRow(row, step, take);
    });
    this.periods = new RecordList(view, 'goldjijing/mid/scroll_btn', 'prefab_jijinqishubtn', (cell, _period, i) =>
      this.fillPeriodButton(cell, i),
    );
    view.onClickNode('goldjijing/mid/btn_goto', () => goToScreen('Army'));
  }

  show(periods: FundPeriod[]): void {
    const isDue = periods.some(({ orderList }) =>
      orderList.some(({ lowLock, highLock }) => [lowLock, highLock].includes(TrackLock.claimable)),
    );
    ActivityManager.Instance.updateActiviyTip(ActivityId.jinzhuanjijin, isDue);
    this.jijinInfo = keptPeriods(periods);
    if (this.currnumqi !== undefined) return this.showPeriod(this.currnumqi);
    const unclaimed = this.jijinInfo.findIndex(({ receiveState }) => receiveState !== 1);
    this.showPeriod(unclaimed < 0 ? Math.max(0, this.jijinInfo.length - 1) : unclaimed);
    this.view.delayTask(() => this.scroll(), FIRST_SCROLL_DELAY);
  }

  /** From what has been fetched, if anything has. */
  redraw(): void {
    if (this.currnumqi !== undefined) this.showPeriod(this.currnumqi);
  }

  private showPeriod(index: number): void {
    const { view, refetch } = this;
    const jijinqi = this.jijinInfo[index];
    this.currnumqi = index;
    if (!jijinqi) return;
    const { open, payNum, payInfo, highAllReward, orderList } = jijinqi;
    const button = view.getNode('goldjijing/bg/btn_pay')!;
    this.rows.show(orderList);
    this.periods.show(this.jijinInfo);
    this.scroll();
    view.setRichText('goldjijing/bg/toptxt/richtxt', getText('text02034', highAllReward[0]?.num ?? 0));
    setPressable(button, open !== 1);
    if (open === 1) showPriceText(button.find('txt'), getText('text02033'));
    else showYuanPrice(button.find('txt'), payNum, payInfo);
    view.onClickNode(button, () => payForRewards(payInfo, { queue: popType.payReward, refetch }));
  }

  private scroll(): void {
    const { records } = this.rows;
    const last = records.length - ROWS_IN_SIGHT;
    const unclaimed = records.findIndex(({ lowLock }) => lowLock !== TrackLock.claimed);
    const row = unclaimed < 0 ? last : Math.min(unclaimed, last);
    this.view.findComponent(ROWS, TableView3)!.setScrollVertiacl(row >= 2 ? row : 0);
  }

  private fillPeriodButton(cell: Node, index: number): void {
    cell.name = `btn${index + 1}`;
    setLabel(cell.find('txt'), getText('text02035', NumberUtil.numToChar(index + 1)));
    setShown(cell.find('selected'), index === this.currnumqi);
    this.view.onClickNode(cell, () => this.showPeriod(index));
  }
}
