import { gcore } from '../../core/gcore';
import { guarded } from '../../engine/errors';
import { registerComponent } from '../../engine/scene/registry';
import { type DropRecord, withoutNulls } from './DropRecord';
import { showPlayer } from './playerCard';
import { RewardView } from './RewardView';

/** A player whom the tutorial gives away, as a dialog of its own. */
export class ManualDropMember extends RewardView {
  private onEnd?: () => void;

  override onCreate(): void {
    const [given, onEnd] = this.args as [DropRecord, (() => void)?];
    const record = withoutNulls(given);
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

registerComponent('ManualDropMember', ManualDropMember);
