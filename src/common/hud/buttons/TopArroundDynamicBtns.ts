import { Logger } from '../../../core/log/Logger';
import type { BaseView } from '../../../core/view/BaseView';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { isLit } from '../../activity/dots';
import { activityEntries } from '../../activity/entries';
import { dotOf, Rack } from './HudButton';
import { activity, setIcon } from './rules';

/** The activities that share the free places, in the order in which they take them. */
const slotActivities = activityEntries.flatMap(({ id, slot, opens }) => {
  const open = slot?.opens ?? opens;
  return slot && open ? { id, icon: slot.icon, open, dot: () => isLit(id, slot) } : [];
});

/** The free places of the HUD's row, which running festivals and offers fill without gaps. */
export class TopArroundDynamicBtns {
  private readonly btnList: Node[] = [];
  /** What each filled place stands for. */
  private activityList: typeof slotActivities = [];

  constructor(private readonly root: BaseView) {
    const placeAt = (i: number) => root.getNode(`${Rack.middle}/btn_activity${i + 1}`);
    for (let place = placeAt(0); place; place = placeAt(this.btnList.length)) this.btnList.push(place);
  }

  initActivity(): void {
    const running = slotActivities.filter(({ id }) => activity(id));
    this.activityList = running.slice(0, this.btnList.length);
    for (const { id } of running.slice(this.btnList.length))
      Logger.error('No place around the town for activity {}', id);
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
