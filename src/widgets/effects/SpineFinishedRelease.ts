import { ResLoader } from '../../core/assets/ResLoader';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

const ANIMATION = 'animation';

/** Plays its skeleton once; then the node ends, or only leaves its parent. */
export class SpineFinishedRelease extends Component {
  isDestroy = true;
  /** Where the skeleton comes from, when the node has none yet. */
  private res: { path: string; bundle: string } | null = null;
  private resLoader: ResLoader | null = null;

  /** Counts before the node is shown for the first time. */
  setResPath(path: string, bundle: string): void {
    this.res = { path, bundle };
  }

  override onLoad(): void {
    const skeleton = this.node.get(Skeleton);
    if (!skeleton) return;
    skeleton.onComplete = () => this.finish();
    if (!this.res) return skeleton.play(ANIMATION);
    this.resLoader = new ResLoader('SpineFinishedRelease');
    const play = (data: Skeleton['skeleton']) => {
      skeleton.skeleton = data;
      skeleton.play(ANIMATION);
    };
    this.resLoader.loadSpine(this.res.path, this.res.bundle, play, skeleton);
  }

  override onDestroy(): void {
    this.resLoader?.destroy();
  }

  private finish(): void {
    if (this.isDestroy) this.node.destroy();
    else this.node.parent = null;
  }
}

registerComponent('SpineFinishedRelease', SpineFinishedRelease);
