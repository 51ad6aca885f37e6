import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { DateUtil } from '../../../core/util/DateUtil';
import { Tool } from '../../../core/util/Tool';
import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { QuizHistory } from '../records';
import { percentOf } from './score';

/** The days on which the quiz was played, the newest first. */
export class DLSZHYXRecord extends WindowDialog {
  declare args: [history: QuizHistory];

  protected onOpen(): void {
    const [{ startDate, record }] = this.args;
    const fill = (row: Node, { day, totalReward, complete, accuracy }: QuizHistory['record'][number]) => {
      setLabel(row.find('label_date'), Tool.ms2ymd(startDate + DateUtil.DAY_MS * (day - 1)));
      setLabel(row.find('label_reward'), totalReward);
      if (complete) setLabel(row.find('label_accuracy'), getText('text00013', percentOf(accuracy)), '#699467');
      else setLabel(row.find('label_accuracy'), getText('text01902'), '#d95b5e');
    };
    new RecordList(this, 'window/ItemList', 'zhyx/prefab_dls_zhyx_record_node', fill).show(
      [...record].sort((a, b) => b.day - a.day),
    );
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'activity-dls:zhyx/prefab_dls_zhyx_record': DLSZHYXRecord['args'];
  }
}
registerComponent('DLSZHYXRecord', DLSZHYXRecord);
