import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { Sprite } from '../../engine/draw/sprite/Sprite';

/** Works a `countChooser` of the kit: a count from the lowest to the highest, one more or less with each tap. */
export class CountChooser {
  count = 0;
  private highest = 0;
  private lowest = 0;

  /** @param onChange runs after each tap, and after `set` */
  constructor(
    private readonly view: BaseView,
    private readonly path: string,
    private readonly onChange: (count: number) => void = () => {},
  ) {
    view.onClickNode(`${path}/btn_add`, () => this.set(this.count + 1));
    view.onClickNode(`${path}/btn_minus`, () => this.set(this.count - 1));
  }

  set(count: number, highest = this.highest, lowest = this.lowest): void {
    const { view, path } = this;
    this.highest = Math.max(0, highest);
    this.lowest = Math.min(lowest, this.highest);
    this.count = Math.max(this.lowest, Math.min(count, this.highest));
    view.setShown(`${path}/btn_add`, this.count < this.highest);
    view.setShown(`${path}/btn_minus`, this.count > this.lowest);
    view.setLabel(`${path}/slider/label_count`, getText('text00534', this.count));
    view.findComponent(`${path}/slider/sprite_progress`, Sprite)!.fillRange = this.count / (this.highest || 1);
    this.onChange(this.count);
  }
}
