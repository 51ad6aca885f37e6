import { core } from '../../core/core';
import { BaseNode } from '../../core/view/BaseNode';
import { LayerName } from '../../core/view/Layer';
import { setShown } from '../../core/view/widgets';
import { Label } from '../../engine/draw/text/Label';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';

const MAX_WIDTH = 200;
const PADDING = 20;
/** Seconds until the bubble shows after its text is laid out, and until it goes. */
const SHOW_DELAY = 0.05;
const HIDE_DELAY = 0.06;

/** The small bubble that explains what the finger is on. */
export class IntroDetail extends BaseNode {
  /** Null until the prefab is loaded; nothing is shown before. */
  ui: Node | null = null;

  constructor() {
    super('IntroDetail');
  }

  init(): void {
    this.loadPrefab('dialog/prefab_introDetail', GameModule.Common, prefab => {
      this.ui = prefab.instantiate();
      this.ui.active = false;
      this.setLayer(this.ui, LayerName.Guide);
    });
  }

  /** @param at the bubble's place in the world */
  show(text: string, at: PointData): void {
    const { ui } = this;
    if (!ui?.isValid) return;
    const parts = [ui.find('txt'), ui.find('bg')];
    for (const part of parts) setShown(part, false);
    fitText(ui, text);
    ui.active = true;
    core.scheduler.delayTask(() => {
      for (const part of parts) setShown(part, true);
      ui.worldPosition = at;
    }, SHOW_DELAY);
  }

  /** Also takes away what is shown within the delay. */
  hide(): void {
    const { ui } = this;
    core.scheduler.delayTask(() => setShown(ui, false), HIDE_DELAY);
  }

  override onDestroy(): void {
    this.ui?.destroy();
  }
}

/** Short texts stand in one line; longer ones break, and the background grows with them. */
function fitText(ui: Node, text: string): void {
  const label = ui.find('txt')?.get(Label);
  if (!label) return;
  label.overflow = 'none';
  label.text = text;
  if (label.node.width >= MAX_WIDTH) {
    label.node.width = MAX_WIDTH;
    label.overflow = 'grow';
  }
  ui.find('bg')?.setSize(label.node.width + PADDING, label.node.height);
}
