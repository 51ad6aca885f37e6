import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { onClick } from '../../../engine/input/clicks';
import type { Prefab } from '../../../engine/prefab/Prefab';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { ScrollView } from '../../../engine/widgets/ScrollView';

export interface Detail {
  label: string;
  content: string;
}

export interface ListRow<Data = unknown> {
  title: string;
  subtitle?: string;
  isHeader?: boolean;
  /** What the row opens to: one text, or several with labels. */
  subItem?: string;
  subItemDetails?: Detail[];
  /** An arrow although it does not open. */
  forceIcon?: boolean;
  data?: Data;
}

const detailsOf = ({ subItemDetails = [], subItem }: ListRow): Detail[] =>
  subItemDetails.length === 0 && subItem ? [{ label: '', content: subItem }] : subItemDetails;

/** A scrolling column of headers and rows, which open in place to their details. Whatever they say shows as plain text. */
export class BXListView extends Component {
  /** Set by the prefab. */
  header!: Prefab;
  item!: Prefab;
  detail!: Prefab;

  /** All rows begin closed, and the list at its top. */
  createList<Data>(rows: readonly ListRow<Data>[], onItemClick: (row: ListRow<Data>, position: number) => void): void {
    const content = this.node.find('view/content')!;
    content.destroyChildren();
    rows.forEach((row, position) => {
      const node = content.addChild((row.isHeader ? this.header : this.item).instantiate());
      node.name = `${row.isHeader ? 'Header' : 'Item'}_${position}`;
      setLabel(node.find('Title'), row.title);
      if (row.isHeader) return;
      const details = detailsOf(row).map(detail => content.addChild(this.createDetailItem(detail, position)));
      fillItem(node, row, details, () => onItemClick(row, position));
    });
    this.node.get(ScrollView)!.scrollToTop();
  }

  private createDetailItem({ label, content }: Detail, position: number): Node {
    const node = this.detail.instantiate();
    const text = node.find('Content')!;
    setLabel(node.find('Label'), label);
    setRichText(text, getText('text00612', escapeText(content)));
    return Object.assign(node, { name: `SubItem_${position}`, height: text.height, active: false });
  }
}

function fillItem(node: Node, row: ListRow, details: readonly Node[], clicked: () => void): void {
  const arrow = node.find('Icon')!;
  setLabel(node.find('Subtitle'), row.subtitle ?? '');
  setShown(arrow, details.length > 0 || row.forceIcon === true);
  onClick(node, () => {
    for (const detail of details) detail.active = !detail.active;
    arrow.scaleY = details[0]?.active ? -1 : 1;
    clicked();
  });
}

registerComponent('BXListView', BXListView);
