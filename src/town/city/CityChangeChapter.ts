/*
 * Loads the banner, keeps one instance of it for later chapters, and runs a tween over each of its
 * two parts. The end of the later tween puts the banner away, calls `onEnd` and then tells the
 * tutorial.
 */
import { getText } from '../../core/text/LanguageMgr';
import { LayerName } from '../../core/view/Layer';
import { setLabel } from '../../core/view/widgets';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { GameModule } from '../../names/GameModule';
import type { WalkField } from '../walk/WalkField';

const SLIDE = 0.2;
/** The line follows the number by so many seconds. */
const LAG = 0.1;
const HOLD = 1.1;

/** The banner of a new chapter: its number and a line slide in, stand a moment, and slide out. */
export class CityChangeChapter {
  private ui?: Node;

  constructor(private readonly rootView: WalkField) {}

  show(chapter: number, textKey: string, onEnd?: (() => void) | null): void {
    const { rootView } = this;
    rootView.loadPrefab('city/ui/prefab_city_change_chapter', GameModule.Main, prefab => {
      // Reuses the node of an earlier call, so its texts and positions must be set anew each time.
      this.ui ??= prefab.instantiate();
      const { ui } = this;
      const pass = (name: string, side: number, wait: number) => {
        const part = ui.find(name)!;
        // The number travels from -600 through 0 to 600.
        part.x = -side;
        return tween(part).delay(wait).to(SLIDE, { x: 0 }).delay(HOLD).to(SLIDE, { x: side });
      };
      const end = () => {
        ui.active = false;
        onEnd?.();
        finishGuideAction(GameConst.MainView_Func_ChapterAnim_Finish);
      };
      ui.active = true;
      rootView.setLayer(ui, LayerName.Popup);
      setLabel(ui.find('chapter/label_chapter'), chapter);
      setLabel(ui.find('intro/label_intro'), getText(textKey));
      rootView.addTween(pass('chapter', 600, 0).start());
      // The number is done after 0.2 + 1.1 + 0.2 = 1.5 s, the line after 1.6 s; `end` hangs on the
      // later one, so neither is cut off.
      rootView.addTween(pass('intro', 650, LAG).call(end).start());
    });
  }

  destroy(): void {
    this.ui?.destroy();
  }
}
