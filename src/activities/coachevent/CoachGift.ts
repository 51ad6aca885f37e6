import type { BaseView } from '../../core/view/BaseView';
import type { PackRecord } from '../../model/records/money/PackRecord';
import { PackList } from '../frame/PackList';
import { SubPanel } from '../frame/SubPanel';

/** The event's packs. */
export class CoachGift extends SubPanel<PackRecord[]> {
  protected readonly prefab = 'prefab_coach_gift';
  private packs!: PackList;

  constructor(
    root: BaseView,
    private readonly buy: (pack: PackRecord) => void,
  ) {
    super(root);
  }

  protected override init(): void {
    this.packs = new PackList(this.root, this.path('window/tableview'), this.buy);
  }

  protected draw(packs: PackRecord[]): void {
    this.packs.show(packs);
  }
}
