import { ActivityManager } from '../../common/activity/ActivityManager';
import { claim } from '../../common/claim/claim';
import { RecordList } from '../../common/screen/RecordList';
import { showPriceText, showYuanPrice } from '../../common/shop/prices';
import { fillTrackRow } from '../../common/shop/trackRow';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { setPressable, setRichText } from '../../core/view/widgets';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { Actions } from '../../net/Network';
import { CONTENT, type PayScreen } from './PayScreen';
import type { WeekCardRecord } from './records';

export const WEEK_PAGE = `${CONTENT}/prefab_weekcard`;
const MINUTE = 60_000;
const ALL_THAT_IS_DUE = 0;

/** The week card with its two rewards for each day. */
export class WeekCardTab {
  private readonly days: RecordList<WeekCardRecord['orderList'][number]>;

  constructor(private readonly screen: PayScreen) {
    this.days = new RecordList(screen, `${WEEK_PAGE}/down/tabelView`, 'prefab_line_weekreward', (row, step) => {
      setRichText(row.find('richtxt_day'), getText('text02027', step.day));
      fillTrackRow(row, step, () => this.getweekReward());
    });
  }

  updateweekcardUI({ open, payNum, payInfo, intro, leftTime, orderList }: WeekCardRecord): void {
    const { screen } = this;
    const button = screen.getNode(`${WEEK_PAGE}/top/btn_buyweekcard`)!;
    const time = leftTime < MINUTE ? getText('text02025') : getText('text02026', Tool.ms2DHM3(leftTime));
    this.days.show(orderList);
    setPressable(button, open !== 1);
    if (open === 1) showPriceText(button.find('txt'), getText('text00321'));
    else showYuanPrice(button.find('txt'), payNum, payInfo);
    screen.onClickNode(button, () => screen.buy(payInfo));
    screen.setLabel(`${WEEK_PAGE}/top/tequantitle/label_tequan`, getText('text02028', intro));
    screen.setLabel(`${WEEK_PAGE}/top/tequantitle/label_tequan2`, getText('text02029'));
    screen.setRichText(`${WEEK_PAGE}/top/richtxt_time`, time);
  }

  private getweekReward(): void {
    const refetch = () => {
      ActivityManager.Instance.updateActiviyTip(ActivityId.weekcard, false);
      core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
      this.screen.refresh();
    };
    claim(Actions.ActivityGetReward, [ActivityId.weekcard, ALL_THAT_IS_DUE], { refetch });
  }
}
