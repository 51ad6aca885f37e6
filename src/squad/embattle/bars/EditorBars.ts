import { getText } from '../../../core/text/LanguageMgr';
import { DateUtil } from '../../../core/util/DateUtil';
import { countDown, stopCountDown } from '../../../core/view/countDown';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { EmbattleView } from '../EmbattleView';
import { AutoPlayPanel } from './AutoPlayPanel';
import { EditorMenu } from './EditorMenu';
import { showFormStatus } from './formStatus';
import { showPairPanel } from './pairPanel';
import { showCoaches, showSides } from './sides';

/** All that stands above and below the pitch. */
export class EditorBars {
  readonly menu: EditorMenu;
  private readonly autoPlay: AutoPlayPanel;
  private readonly clock: Node;

  constructor(private readonly editor: EmbattleView) {
    const { model, ui } = editor;
    this.menu = new EditorMenu(editor);
    this.autoPlay = new AutoPlayPanel(editor);
    this.clock = ui.find('top/time')!;
    if (model.rest)
      this.runClock(model.rest.cd, () => {
        editor.destroy();
        model.saveHalf();
      });
    this.runPairClock();
  }

  show(): void {
    this.showChange();
    this.menu.showFormationTip();
    this.autoPlay.show();
    showFormStatus(this.editor);
    showCoaches(this.editor);
    showPairPanel(this.editor);
  }

  /** What a move of players may change. */
  showChange(): void {
    this.menu.show();
    showSides(this.editor);
  }

  /** The pair of a team battle has changed. */
  showPair(): void {
    this.menu.show();
    showPairPanel(this.editor);
    this.runPairClock();
  }

  destroy(): void {
    stopCountDown(this.clock);
  }

  private runPairClock(): void {
    const { pair } = this.editor.model;
    if (!pair) return;
    stopCountDown(this.clock);
    if (pair.cd && pair.cd > 0) this.runClock(pair.cd);
  }

  /** It counts whole seconds, and its last word is 1. */
  private runClock(ms: number, onEnd?: () => void): void {
    const show = (left: number) => {
      const seconds = Math.ceil(left / DateUtil.SEC_MS);
      if (left > 0) setLabel(this.clock.find('label_time'), getText('text00290', seconds));
    };
    setShown(this.clock, true);
    countDown(this.clock, Math.max(1, ms), show, onEnd);
  }
}
