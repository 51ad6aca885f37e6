import { RecordList } from '../../../common/screen/RecordList';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { NumberOffer } from '../../../model/records/squad/equipReplies';
import { GameModule } from '../../../names/GameModule';
import { twoDigits } from '../twoDigits';

/** The numbers that a piece can take. It lies over the screen until it is closed. */
export class EquipNumSelect {
  /** Absent while it is hidden. */
  private offer?: { entries: NumberOffer[]; chosen?: NumberOffer; onChoose(entry: NumberOffer): void };
  private node?: Node;
  private list?: RecordList<NumberOffer>;

  constructor(private readonly screen: BaseView) {
    screen.loadPrefab('equipShop/prefab_numSelec', GameModule.Equip, prefab => {
      const node = screen.node.addChild(prefab.instantiate());
      const fill = (cell: Node, entry: NumberOffer) => this.fill(cell, entry);
      this.node = node;
      this.list = new RecordList(screen, `${node.name}/window/ItemList`, 'equipShop/prefab_numNode', fill);
      for (const path of ['mask', 'window/btn_close']) screen.onClickNode(node.find(path), () => this.hide());
      this.draw();
    });
  }

  openUI(entries: NumberOffer[], chosen: NumberOffer | undefined, onChoose: (entry: NumberOffer) => void): void {
    this.offer = { entries, chosen, onChoose };
    this.draw();
  }

  hide(): void {
    this.offer = undefined;
    this.draw();
  }

  private draw(): void {
    setShown(this.node, !!this.offer);
    this.list?.show(this.offer?.entries ?? []);
  }

  private fill(cell: Node, entry: NumberOffer): void {
    const offer = this.offer!;
    setLabel(cell.find('txt'), twoDigits(entry.numFlag));
    setShown(cell.find('none'), !entry.have);
    setShown(cell.find('selected'), entry === offer.chosen);
    this.screen.onClickNode(cell, () => {
      offer.chosen = entry;
      offer.onChoose(entry);
      this.draw();
    });
  }
}
