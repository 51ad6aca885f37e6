import { player_map } from '../../common/roledetail/skin/player_map';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../engine/scene/registry';
import { dressFootballer } from './figures';

/** Shows the skin to which a chain leads; what the figure does stands in its prefab. */
abstract class ChainPreview extends WindowDialog {
  protected override readonly settings = { grows: true };
  protected abstract readonly skin: string;

  protected onOpen(): void {
    const figure = this.findComponent('window/stage/player', Skeleton)!;
    dressFootballer(figure, this.skin, `actor_${player_map.get(this.skin)?.cloth}`);
  }
}

/** Of the weekly chain. */
export class HaoLiPreview extends ChainPreview {
  protected readonly skin = 'goldenboot';
}

/** Of the comet's chain. */
export class HaoLiPreview2 extends ChainPreview {
  protected readonly skin = 'comet';
}

/** Of the magician's chain. */
export class MagicManPreview2 extends ChainPreview {
  protected readonly skin = 'magician';
}

registerComponent('HaoLiPreview', HaoLiPreview);
registerComponent('HaoLiPreview2', HaoLiPreview2);
registerComponent('MagicManPreview2', MagicManPreview2);
