import type { ResLoader } from '../../core/assets/ResLoader';
import { LayerName } from '../../core/view/Layer';
import type { ShowWindow } from '../../model/modelSlots';
import { Actions } from '../../net/Network';
import { toast } from '../tips/toast';
import { RenameBox } from './RenameBox';

/** Renames the player's association. */
export class RenameUnionView extends RenameBox {
  private defName = '';

  constructor(loader: ResLoader, ask: ShowWindow) {
    super(loader, 'prefab_rename_union', LayerName.Notify, Actions.UnionSetName, ask);
  }

  /** @param cooldown milliseconds until the name may be changed */
  show(onDone: (() => void) | undefined, cooldown: number, currentName: string): void {
    this.kept.use(node => {
      this.begin(node, onDone);
      this.defName = currentName;
      this.name = currentName;
      this.showCooldown(cooldown);
      this.kept.show();
    });
  }

  override confirm(): void {
    if (this.name === this.defName) toast('text00214');
    else super.confirm();
  }
}
