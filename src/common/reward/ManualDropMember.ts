import { gcore } from '../../core/gcore';
import { guarded } from '../../engine/errors';
import { registerComponent } from '../../engine/scene/registry';
import { DropTypes } from '../../names/DropTypes';
import { type DropRecord, withoutNulls } from './DropRecord';
import { showPlayer } from './playerCard';
import { RewardView } from './RewardView';

/** A player whom the tutorial gives away, as a dialog of its own. */
export class ManualDropMember extends RewardView {
  declare args: [record: Partial<DropRecord>, onEnd?: () => void];

  private onEnd?: () => void;

  override onCreate(): void {
    const [given, onEnd] = this.args;
    const record = withoutNulls({ dropType: DropTypes.Member, ...given });
    this.onEnd = onEnd;
    showPlayer(this, record, record.memberType ?? record.type);
    this.turnLight();
    this.closeOnTap('sprite_mask');
    gcore.uiMgr.showDialog(this);
  }

  protected override leave(): void {
    guarded('end of ManualDropMember', () => this.onEnd?.());
    gcore.uiMgr.closeDialog(this);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:drop/prefab_manual_drop_member': ManualDropMember['args'];
  }
}
registerComponent('ManualDropMember', ManualDropMember);
