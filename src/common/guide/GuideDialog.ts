import { setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { CopyRightCheck } from '../../model/const/figure/CopyRightCheck';
import { User } from '../../model/User';
import { GuideWidget } from './GuideWidget';
import { fillBubble, playStorySound, type Speech } from './speech';

type OnClose = (() => void) | null;

/** Somebody speaks to the player, until a tap anywhere. */
export class GuideDialog extends GuideWidget {
  private endFunction?: OnClose;

  constructor() {
    super('GuideDialog', 'guide/prefab_common_guide_dialog');
  }

  /** @param alpha how much the screen is dimmed, 0 to 255 */
  show(text: string, head: string, at: PointData, onClose?: OnClose, alpha = 0): void {
    this.speak({ text, head, at }, '', alpha, onClose);
  }

  /** With the speaker's name. */
  show2(text: string, head: string, at: PointData, name: string, onClose?: OnClose): void {
    this.speak({ text, head, at }, name, 0, onClose);
  }

  override close(): void {
    const { endFunction } = this;
    this.endFunction = undefined;
    super.close();
    endFunction?.();
  }

  protected override setUp(ui: Node): void {
    this.onClick(ui.find('btn_mask'), () => this.tapAway());
  }

  private speak(speech: Speech, name: string, alpha: number, onClose?: OnClose): void {
    this.endFunction = onClose;
    this.use(ui => {
      const head = User.Instance.copyRight ? CopyRightCheck.checkHead(speech.head) : speech.head;
      playStorySound();
      ui.active = true;
      ui.find('btn_mask')!.get(Sprite)!.alpha = alpha;
      fillBubble(this, ui.find('dialog')!, { ...speech, head });
      this.setLabel(ui.find('dialog/name/label_name'), name);
      for (const part of ['dialog/name', 'dialog/next']) setShown(ui.find(part), !!name);
    });
  }
}
