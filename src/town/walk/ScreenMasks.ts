import { showsNew } from '../../common/screen/secondTap';
import { LayerName } from '../../core/view/Layer';
import { setShown } from '../../core/view/widgets';
import { offClick, onClick } from '../../engine/input/clicks';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import type { WalkField } from './WalkField';

const SHOWN_AFTER = 0.1;
/** Seconds in which the next line takes no tap: it comes a moment after the first of two quick ones. */
const UNREAD = 0.2;

type Action = (() => void) | null;

/** Unseen covers that keep the player from touching anything while a field plays a scene. */
export class ScreenMasks {
  private screen_mask?: Node;
  private timeScreenMask?: Node;
  private isWanted = false;
  private isSuspended = false;

  constructor(private readonly field: WalkField) {}

  /** From `onReady` on, a mask is there in the frame in which it is asked for. */
  init(onReady: () => void): void {
    this.field.loadPrefab('city/prefab_city_full_screen_mask', GameModule.Main, prefab => {
      [this.screen_mask, this.timeScreenMask] = [prefab.instantiate(), prefab.instantiate()];
      for (const mask of [this.screen_mask, this.timeScreenMask]) {
        mask.active = false;
        this.field.setLayer(mask, LayerName.Guide);
      }
      onReady();
    });
  }

  /** It stays until it is tapped. */
  readonly showFullScreenMask = (onTap: () => void): void =>
    this.show(() => {
      this.closeFullScreenMask();
      onTap();
    });

  /** It stays until it is closed; only the next tap counts. */
  readonly showFullScreenMask2 = (onTap?: Action, onShown?: Action): void => {
    this.show(button => {
      offClick(button);
      onTap?.();
    });
    // The next line of a talk lies under the same mask.
    if (onTap) showsNew(UNREAD);
    if (onShown) this.field.delay(onShown, SHOWN_AFTER);
  };

  readonly closeFullScreenMask = (): void => {
    this.isWanted = false;
    this.refresh();
  };

  /** While a screen lies over the field, its scene stands still: the player must be able to leave that screen. */
  setSuspended(isSuspended: boolean): void {
    this.isSuspended = isSuspended;
    this.refresh();
  }

  readonly showFullScreenMaskWithTime = (seconds: number): void => {
    setShown(this.timeScreenMask, true);
    this.field.delay(() => setShown(this.timeScreenMask, false), seconds);
  };

  destroy(): void {
    this.screen_mask?.destroy();
    this.timeScreenMask?.destroy();
  }

  private show(onTap: (button: Node) => void): void {
    const mask = this.screen_mask;
    if (!mask) return;
    const button = mask.find('btn')!;
    // Under the tutorial's own widgets.
    mask.siblingIndex = 0;
    this.isWanted = true;
    this.refresh();
    onClick(button, () => onTap(button));
  }

  private refresh(): void {
    setShown(this.screen_mask, this.isWanted && !this.isSuspended);
  }
}
