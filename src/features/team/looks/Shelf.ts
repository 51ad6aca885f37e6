import { RecordList } from '../../../common/screen/RecordList';
import { toast } from '../../../common/tips/toast';
import { CommonUtil } from '../../../common/ui/CommonUtil';
import type { BaseView } from '../../../core/view/BaseView';
import type { Node } from '../../../engine/scene/Node';
import type { ShelfRecord } from '../../../model/records/LookRecords';
import type { ActionRecord } from '../../../net/actions/ActionRecord';
import { Network } from '../../../net/Network';
import type { ActionAnswering } from '../../../net/Replies';
import { showMarks } from './marks';

interface ShelfSettings {
  /** Its node on the profile's board. */
  page: string;
  cell: string;
  fetch: ActionAnswering<{ list: ShelfRecord[] }>;
  mark: ActionRecord;
  save: ActionRecord;
  /** Key of what is said when one is put to use. */
  savedText: string;
}

const byUse = (a: ShelfRecord, b: ShelfRecord) =>
  Number(b.equip) - Number(a.equip) || Number(b.unlock) - Number(a.unlock) || b.quality - a.quality;

/** A page of things of which one is in use. The first tap on a new one unwraps it, the next puts it to use. */
export abstract class Shelf {
  protected readonly ui: Node;
  protected readonly list: RecordList<ShelfRecord>;
  protected records: ShelfRecord[] = [];
  protected curSelectedInfo?: ShelfRecord;

  constructor(
    protected readonly view: BaseView,
    private readonly settings: ShelfSettings,
  ) {
    this.ui = view.getNode(`board/${settings.page}`)!;
    this.list = new RecordList(view, `board/${settings.page}/tbview`, settings.cell, (cell, record) =>
      this.updateTableCard(cell, record),
    );
  }

  showUI(): void {
    Network.Instance.send(
      this.settings.fetch,
      this.view.whileOpen(({ data }) => {
        this.records = data.list.sort(byUse);
        this.curSelectedInfo = this.records.find(({ equip }) => equip);
        this.updateView();
      }),
    );
  }

  protected abstract showPictures(cell: Node, record: ShelfRecord): void;

  protected updateView(): void {
    this.list.show(this.records);
  }

  protected onSaved(_record: ShelfRecord): void {}

  protected clickCard(record: ShelfRecord): void {
    const { mark, save, savedText } = this.settings;
    const send = (action: ActionRecord, text: string, change: () => void) => {
      const done = () => {
        toast(text);
        change();
        if (!this.view.markClose) this.updateView();
      };
      Network.Instance.send(action, done, record.id);
    };
    this.curSelectedInfo = record;
    if (record.unlock && record.newFlag === 1) send(mark, 'text01052', () => Object.assign(record, { newFlag: 0 }));
    else if (record.unlock && !record.equip) send(save, savedText, () => this.use(record));
    else this.updateView();
  }

  private use(record: ShelfRecord): void {
    for (const each of this.records) each.equip = each === record;
    this.onSaved(record);
  }

  private updateTableCard(cell: Node, record: ShelfRecord): void {
    this.view.setLabel(cell.find('label_name'), record.name);
    showMarks(cell, { isOwned: record.unlock, isWorn: record.equip, isNew: record.newFlag === 1 });
    this.showPictures(cell, record);
    CommonUtil.onClick(cell, () => this.clickCard(record));
  }
}
