import type { BaseView } from '../../core/view/BaseView';
import { setShown } from '../../core/view/widgets';
import { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { GameModule } from '../../names/GameModule';
import { TableView3 } from '../../widgets/tables/TableView3';

/** The prefab of a list's cells: itself, a path in the module of its view, or a path and its module. */
export type CellPrefab = Prefab | string | [path: string, module: string];

/** The kit's own cells. */
export const commonCells = {
  card: ['prefab_card_node2', GameModule.Common],
  player: ['role/prefab_commonRoleCard', GameModule.Common],
  goods: ['cardNode/prefab_shop_item', GameModule.Common],
  task: ['list/prefab_task_row', GameModule.Common],
  pack: ['list/prefab_pack_row', GameModule.Common],
  rank: ['list/prefab_rank_row', GameModule.Common],
} satisfies Record<string, CellPrefab>;

/** Records in a table of a view. It loads the cell's prefab by itself, so `show` may be called at any time. */
export class RecordList<T> {
  records: readonly T[] = [];
  private readonly table: TableView3;
  private isReady = false;
  /** A move that waits for the cells. */
  private move?: () => void;

  /** @param fill sets all that a cell shows: it comes as its last record left it */
  constructor(
    view: BaseView,
    tablePath: string,
    cell: CellPrefab,
    fill: (cell: Node, record: T, index: number) => void,
  ) {
    const table = view.findComponent(tablePath, TableView3);
    if (!table) throw new Error(`${view.viewName} has no table at ${tablePath}`);
    this.table = table;
    const start = (prefab: Prefab) => {
      this.isReady = true;
      table.init(this.records.length, prefab, (node, index) => fill(node, this.records[index]!, index));
      this.move?.();
    };
    if (cell instanceof Prefab) start(cell);
    else if (typeof cell === 'string') view.loadPrefab(cell, view.module, start);
    else view.loadPrefab(...cell, start);
  }

  /** The player stays where they are in the list. Without records, the table's child "empty" shows. */
  show(records: readonly T[]): void {
    this.records = records;
    setShown(this.table.node.find('empty'), records.length === 0);
    if (this.isReady) this.table.reload2(records.length);
  }

  /** Brings a line to the top. */
  scrollToLine(line: number): void {
    this.whenReady(() => this.table.setScrollVertiacl(line));
  }

  /** Glides until so much of the list lies above the view. */
  scrollToOffset(offset: number, seconds: number): void {
    this.whenReady(() => this.table.node.get(ScrollView)?.scrollToOffset(0, offset, seconds));
  }

  /** For another list than the one before. */
  showFromStart(records: readonly T[]): void {
    this.table.node.get(ScrollView)?.scrollToOffset(0, 0);
    this.show(records);
  }

  private whenReady(move: () => void): void {
    if (this.isReady) move();
    else this.move = move;
  }
}
