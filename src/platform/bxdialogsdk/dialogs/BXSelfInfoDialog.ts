/*
 * Lists the data collected about the player in a chosen time range, half a year at first. Row 0
 * shows the range and opens a bottom sheet. A choice there runs showRange again, which redraws at
 * once with the new range and once more when the answer has come. The fields range and rows hold
 * what showRows draws.
 */
import { registerComponent } from '../../../engine/scene/registry';
import { BXAnalytics } from '../../analytics/BXAnalyticsManager';
import { sceneName } from '../../analytics/BXCommonSDK';
import { askUserInfo } from '../http/userInfo';
import { BXListView, type ListRow } from '../lists/BXListView';
import type { Collected } from '../records';
import { BXBottomDialog } from './BXBottomDialog';
import { collectedRows } from './collectedRows';
import { KitDialog } from './KitDialog';

const NAME = 'self_info_dialog';
const SHEET = 'time_range_dialog';
const dialog_type = 'self_info';

const RANGES: ListRow<string>[] = [
  { title: '最近7天', data: 'user_7d' },
  { title: '最近一个月', data: 'user_30d' },
  { title: '最近半年', data: 'user_180d' },
  { title: '最近一年', data: 'user_365d' },
];

/** What the publisher has collected of the player within a time, and what for. */
export class BXSelfInfoDialog extends KitDialog {
  private range = RANGES[2]!;
  private rows: ListRow[] = [];

  override onCreate(): void {
    this.keepInSafeArea();
    this.onClickNode('Safe/Header/CloseButton', this.closeDialog);
    void this.showRange(this.range);
    BXAnalytics.trackDialogOpen(NAME, { dialog_type, scene_name: sceneName() });
  }

  override closeDialog(): void {
    BXAnalytics.trackDialogClose(NAME, { dialog_type, close_trigger: 'user_action' });
    super.closeDialog();
  }

  /** The rows of the range before stay until the answer is there. One to a range that was left meanwhile is dropped. */
  private async showRange(range: ListRow<string>): Promise<void> {
    // Set before the request: the first row shows the new range at once, and the field tells which
    // range is wanted when an answer comes.
    this.range = range;
    this.showRows();
    const collected = await askUserInfo<Collected>('getAppSelfInfoList', dialog_type, { time_type: range.data });
    // If 7 days and then a year are picked, a late answer for 7 days finds another range here and
    // is dropped.
    if (this.markClose || this.range !== range) return;
    // Spreading undefined gives {}, so a failed request clears the old rows and leaves just the
    // range row.
    this.rows = collectedRows({ ...collected });
    this.showRows();
  }

  private showRows(): void {
    const rows = [{ title: '时间段', subtitle: this.range.title, forceIcon: true }, ...this.rows];
    this.findComponent('Safe/MainList', BXListView)!.createList(rows, ({ title }, index) => {
      BXAnalytics.trackButtonClick('list_item', {
        dialog_type,
        item_title: title,
        item_index: index,
        has_sub_item: false,
        is_header: false,
      });
      // The range row is put first in the list above, so its index is 0 whatever was collected.
      if (index === 0) this.showTimeRangeDialog();
    });
  }

  private showTimeRangeDialog(): void {
    BXAnalytics.trackDialogOpen(SHEET, { parent_dialog: NAME, trigger_action: 'time_range_click' });
    const choose = (range: ListRow<string>, selection_index: number) => {
      const chosen = { selected_range: range.title, selected_range_key: range.data, selection_index };
      BXAnalytics.trackButtonClick('time_range_select', { dialog_type: SHEET, ...chosen });
      // The sheet reports the choice before it slides down, so the list behind is already redrawn
      // when it starts to close.
      void this.showRange(range);
    };
    const closed = () => BXAnalytics.trackDialogClose(SHEET, { parent_dialog: NAME });
    this.findComponent('BXBottomDialog', BXBottomDialog)!.showDialog(RANGES, choose, closed);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'bxdialogsdk:prefab/SelfInfoDialog': BXSelfInfoDialog['args'];
  }
}
registerComponent('BXSelfInfoDialog', BXSelfInfoDialog);
