import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { BaseNode } from '../../core/view/BaseNode';
import { type MaybeNode, setShown } from '../../core/view/widgets';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../engine/scene/Node';
import { TitleConst } from '../../model/const/display/TitleConst';
import { GameModule } from '../../names/GameModule';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { showOrHide } from '../../widgets/cards/pictures';

/** More are shown as one star with a number. */
const MOST_STARS = 5;

/** The honour that floats above a manager's figure: a picture, or for champions an animation with stars. */
export class Title extends BaseNode {
  /** Both are there once `init` is done. */
  ui!: Node;
  spCmp!: Skeleton;
  info = { name: '', star: 0, isSpine: false };

  constructor() {
    super('Title');
  }

  get hasInit(): boolean {
    return !!this.ui;
  }

  init(name: string, parent: MaybeNode, star = 0, onReady?: () => void): void {
    this.loadPrefab('prefab_title', GameModule.Title, prefab => {
      if (!parent?.isValid) return this.destroy();
      this.ui = parent.addChild(prefab.instantiate());
      this.spCmp = this.ui.find('spine/sp')!.get(Skeleton)!;
      Tool.changeLayerRecursive(parent.layer, this.ui);
      this.updateTitle(name, star, onReady);
    });
  }

  /** Nothing happens before `init` is done. An empty name shows none. */
  updateTitle(name: string, star = 0, onDone?: () => void): void {
    if (!this.ui?.isValid) return;
    const isSpine = TitleConst.spMap.has(name);
    this.info = { name, star, isSpine };
    setShown(this.ui.find('spine'), isSpine);
    showOrHide(this, this.ui.find('pic'), !isSpine && name && `texture/match/${name}/spriteFrame`, GameModule.Common);
    if (isSpine) this.showChampion(name, star);
    onDone?.();
  }

  override onDestroy(): void {
    this.ui?.destroy();
  }

  private showChampion(name: string, star: number): void {
    const isCounted = star > MOST_STARS;
    this.spCmp.play(name, true);
    CardFactory.Instance.setStar2(this.ui.find('spine/starGroup'), isCounted ? 0 : star);
    setShown(this.ui.find('spine/specStar'), isCounted);
    this.setLabel(this.ui.find('spine/specStar/txt'), getText('text00290', star));
  }
}
