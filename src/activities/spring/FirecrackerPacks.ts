import { WindowDialog } from '../../common/screen/WindowDialog';
import { buyPack } from '../../common/shop/buyPack';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { FestivalPacks } from '../frame/FestivalPacks';
import type { FirecrackerWindow } from './FirecrackerWindow';

/** The packs of the draw. The window that opens it holds the details, and fetches them anew. */
export class FirecrackerPacks extends WindowDialog {
  declare args: [parent: FirecrackerWindow];
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    const [parent] = this.args;
    const draw = this.whileOpen(() => packs.show(parent.info?.packList ?? []));
    const refetch = () => parent.refreshView(draw);
    const packs = new FestivalPacks(this, 'window/tableview', pack =>
      buyPack(pack, { from: ActivityId.CNYbianPao, refetch, needsRewards: false, withPrize: false }),
    );
    core.message.on(Events.Event_Activity_UpdateTip, draw, this);
    draw();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-spring:bianpao/prefab_pack': FirecrackerPacks['args'];
    'activity-spring:peaksummer/prefab_pack': FirecrackerPacks['args'];
  }
}
registerComponent('FirecrackerPacks', FirecrackerPacks);
