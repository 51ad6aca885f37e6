import { BaseNode } from '../../core/view/BaseNode';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { TableView3 } from '../../widgets/tables/TableView3';

/** A page of another view that is one table, with records that it fetches by itself. */
export abstract class TablePage<T> extends BaseNode {
  protected abstract readonly cell: [path: string, module: string];
  private table?: TableView3;
  private records: readonly T[] = [];

  /** From now on it can be updated. */
  get hasCreate(): boolean {
    return !!this.table;
  }

  /** @param node carries the table */
  init(node: Node): void {
    this.loadPrefab(...this.cell, prefab => {
      this.table = node.get(TableView3);
      this.table?.init(0, prefab, (cell, index) => this.fillCell(cell, this.records[index]));
      this.refresh();
    });
  }

  updateInfo(done?: () => void): void {
    this.fetch(records => {
      this.records = records;
      done?.();
    });
  }

  updateUI(): void {
    if (!this.table?.isValid) return;
    setShown(this.table.node.find('empty'), this.records.length === 0);
    this.table.reload2(this.records.length);
  }

  protected readonly refresh = (): void => this.updateInfo(() => this.updateUI());

  /** Answers the records in the order of their cells. */
  protected abstract fetch(done: (records: readonly T[]) => void): void;

  protected abstract fillCell(cell: Node, record: T): void;
}
