import type { LineupRequest } from '../../common/goto/openLineup';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { EmbattleView } from './EmbattleView';
import { LineupModel } from './LineupModel';

/** The view by which the line-up editor is opened. It shows nothing itself, and ends together with the editor. */
export class Embattle extends BaseView {
  declare args: [request: LineupRequest];

  private editor?: EmbattleView;

  override onCreate(): void {
    // On a layer, it ends with the scene.
    this.showToLayer(LayerName.Popup);
    this.editor = new EmbattleView(new LineupModel(this.args[0]), () => this.close());
    this.editor.init();
  }

  override onClose(): void {
    this.editor?.destroy();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'embattle:embattle': Embattle['args'];
  }
}
registerComponent('Embattle', Embattle);
