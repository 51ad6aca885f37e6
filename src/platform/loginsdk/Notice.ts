import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { TableView3 } from '../../widgets/tables/TableView3';
import type { GameNotice } from '../entry/ServerListClient';
import { LoginWindow } from './LoginWindow';
import { markTab } from './markTab';

/** Free room below a text. */
const MARGIN = 30;
const TEXT = 'window/right/scrollview';

/** The operators' notices: their titles, and the text of one. */
export class Notice extends LoginWindow {
  private data: GameNotice[] = [];
  private currData?: GameNotice;
  private leftTabelView!: TableView3;
  private scroll!: ScrollView;
  private richNotice!: Node;

  constructor(root: BaseView) {
    super(root, 'notice', 'prefab_notice', ['prefab_notice_left_node']);
  }

  open(notices: GameNotice[]): void {
    this.data = notices;
    this.currData = notices[0];
    this.show();
  }

  protected override init(ui: Node, [tab]: Prefab[]): void {
    const { root } = this;
    this.scroll = root.findComponent(TEXT, ScrollView, ui)!;
    this.richNotice = ui.find(`${TEXT}/view/content/rich_notice`)!;
    this.leftTabelView = root.findComponent('window/left/tableview', TableView3, ui)!;
    this.leftTabelView.init(0, tab, (cell, index) => this.updateLeftNode(cell, index));
  }

  protected override update(): void {
    this.leftTabelView.reload(this.data.length);
    this.updateContent();
  }

  private updateLeftNode(cell: Node, index: number): void {
    const notice = this.data[index];
    markTab(cell, notice.name, notice === this.currData);
    this.root.onClickNode(cell, () => this.onClickNotice(notice));
  }

  private onClickNotice(notice: GameNotice): void {
    this.currData = notice;
    this.update();
  }

  private updateContent(): void {
    this.root.setRichText(this.richNotice, getText('text00014', this.currData?.content ?? ''));
    this.richNotice.parent!.height = this.richNotice.height + MARGIN;
    this.scroll.scrollToTop();
  }
}
