import { WindowDialog } from '../../../common/screen/WindowDialog';
import { registerComponent } from '../../../engine/scene/registry';
import { Actions, Network } from '../../../net/Network';
import { showLegend } from './legendFace';

/** Any great member, to look at. */
export class MingrentangCommonDetail extends WindowDialog {
  declare args: [greatMemberId: number];

  protected onOpen(): void {
    Network.Instance.send(
      Actions.GreatCardGetOneInfo,
      this.whileOpen(({ data }) => showLegend(this, data)),
      this.args[0],
    );
  }
}
registerComponent('MingrentangCommonDetail', MingrentangCommonDetail);
