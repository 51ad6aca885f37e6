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

declare module '../../../core/view/Views' {
  interface Views {
    'mingrentang:prefab_mingrentang_detail': MingrentangCommonDetail['args'];
  }
}
registerComponent('MingrentangCommonDetail', MingrentangCommonDetail);
