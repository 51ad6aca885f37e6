import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GuideWidget } from './GuideWidget';
import { playStorySound } from './speech';

/** A plain text without a speaker, until a tap anywhere. */
export class GuideDialog2 extends GuideWidget {
  /** Stays: every close calls it. */
  private endFunction?: () => void;

  constructor() {
    super('GuideDialog2', 'guide/prefab_common_guide_dialog2');
  }

  show(text: string, at: PointData, onClose?: () => void): void {
    this.endFunction = onClose;
    this.use(ui => {
      playStorySound();
      ui.active = true;
      ui.find('dialog')!.position = at;
      this.setLabel(ui.find('dialog/label_dialog'), text);
    });
  }

  override close(): void {
    super.close();
    this.endFunction?.();
  }

  protected override setUp(ui: Node): void {
    this.onClick(ui.find('btn_mask'), () => this.tapAway());
  }
}
