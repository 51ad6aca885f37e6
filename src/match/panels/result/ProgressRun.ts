import { getText } from '../../../core/text/LanguageMgr';
import { NumberUtil } from '../../../core/util/NumberUtil';
import { setLabel } from '../../../core/view/widgets';
import { tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import type { PanelNodes } from '../PanelNodes';

const RUN_TIME = 1;
const GAIN = '#14FF00';
const LOSS = '#FF0E0E';

/** The text of a bar for a value. */
export type BarText = (value: number) => string;

/** A text of the table, filled with the bar's value and further numbers. */
export const barText =
  (key: string, ...others: number[]): BarText =>
  value =>
    getText(key, ...[value, ...others].map(NumberUtil.formatNumber1));

/** The bar of a result panel with its number and its change. Each run takes a second. */
export class ProgressRun {
  private readonly bar: Node;

  constructor(
    private readonly panel: PanelNodes,
    private readonly fullWidth: number,
  ) {
    this.bar = panel.get('progress/sprite_progress_slide');
  }

  showChange(change: number): void {
    const [text, color] = change >= 0 ? ['text00368', GAIN] : ['text00290', LOSS];
    setLabel(this.panel.get('label_change'), getText(text, change), color);
  }

  /** `filled` is from 0 to 1. */
  setBar(filled: number): void {
    this.bar.width = this.fullWidth * filled;
  }

  runBar(filled: number, onEnd: () => void = () => {}): void {
    this.panel.animate(
      tween(this.bar)
        .to(RUN_TIME, { width: this.fullWidth * filled })
        .call(onEnd),
    );
  }

  setText(text: string): void {
    this.panel.setText('progress/label_member', text);
  }

  runNumber(from: number, to: number, textOf: BarText, onEnd: () => void = () => {}): void {
    const onUpdate = (ratio: number) => this.setText(textOf(Math.floor(from + (to - from) * ratio)));
    this.panel.animate(tween(this.panel.root).to(RUN_TIME, {}, { onUpdate }).call(onEnd));
  }
}
