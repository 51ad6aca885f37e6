import type { BaseView } from '../../../core/view/BaseView';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { dotOf, Rack } from './HudButton';
import { activity, setIcon } from './rules';
import { type SlotActivity, slotActivities } from './slotActivities';

/** The free places of the HUD's row, which running festivals and offers fill without gaps. */
export class TopArroundDynamicBtns {
  private readonly btnList: Node[];
  /** What each filled place stands for. */
  private activityList: SlotActivity[] = [];

  constructor(private readonly root: BaseView) {
    this.btnList = slotActivities.map((_, i) => root.getNode(`${Rack.middle}/btn_activity${i + 1}`)!);
  }

  initActivity(): void {
    this.activityList = slotActivities.filter(({ id }) => activity(id));
    for (const [i, button] of this.btnList.entries()) {
      const entry = this.activityList[i];
      button.active = entry !== undefined;
      if (!entry) continue;
      setIcon(this.root, button, entry.icon);
      this.root.onClickNode(button, entry.open);
    }
  }

  updateTip(): void {
    for (const [i, { dot }] of this.activityList.entries()) setShown(dotOf(this.btnList[i]), dot());
  }
}
