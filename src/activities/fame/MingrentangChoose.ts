import { RecordList } from '../../common/screen/RecordList';
import { toast } from '../../common/tips/toast';
import { ButtonLong } from '../../common/ui/ButtonLong';
import type { BaseView } from '../../core/view/BaseView';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { Actions, Network } from '../../net/Network';
import { Factory } from '../../widgets/cards/Factory';
import { SubPanel } from '../frame/SubPanel';
import { openMember } from './memberArea';
import type { GreatCardShop } from './records';

type Entry = GreatCardShop['typeInfo'][number];

/** Picks the member of the custom draw. */
export class MingrentangChoose extends SubPanel<Entry[]> {
  protected readonly prefab = 'prefab_activity_mingrentang_choose';
  private cells!: RecordList<Entry>;
  private selected?: Entry;

  constructor(
    root: BaseView,
    private readonly onChosen: () => void,
  ) {
    super(root);
  }

  protected override init(): void {
    this.cells = new RecordList(
      this.root,
      this.path('window/tableview'),
      'prefab_activity_mingrentang_choose_node',
      (cell, entry) => this.fill(cell, entry),
    );
    this.root.onClickNode(this.part('window/btn_choose'), () => this.choose());
  }

  protected draw(entries: Entry[]): void {
    this.setChoose(entries.find(({ choose }) => choose));
  }

  private setChoose(entry: Entry | undefined): void {
    this.selected = entry;
    this.cells.show(this.data);
  }

  private fill(cell: Node, entry: Entry): void {
    const press = cell.find('touch')!.get(ButtonLong)!;
    Factory.Instance.mingrentangFactory.setCard(cell.find('card')!, entry.superCard);
    setShown(cell.find('sprite_have'), entry.superCard.have);
    setShown(cell.find('choose'), entry === this.selected);
    press.onClick(() => this.setChoose(entry));
    press.onLongPress(() => openMember(entry.superCard));
  }

  private choose(): void {
    const chosen = () => {
      this.onChosen();
      this.close();
    };
    if (!this.selected) toast('text02049');
    else
      Network.Instance.send(
        Actions.GreatCardChoose,
        this.root.whileOpen(chosen),
        this.selected.superCard.greatMemberId,
      );
  }
}
