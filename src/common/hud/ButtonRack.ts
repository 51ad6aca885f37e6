import { setShown } from '../../core/view/widgets';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { dotOf } from './buttons/HudButton';

const GROUND = 'bg';
const HANDLE = 'btn_more';
/** Unfolded, the rows lie over the street's signs, which must not show between their captions. */
const GROUND_OPACITY = { folded: 70, unfolded: 255 };
/** Where folded buttons wait: whether they are active is for their rules to say. */
const OUT_OF_SIGHT = { x: 0, y: 3000 };

/**
 * Lines up the buttons that show, from its node on: in columns beside each other, or in rows around its middle. A child "bg" is
 * stretched behind the rows, and a child "btn_more" stands for those that are folded away.
 */
export class ButtonRack extends Component {
  flow: 'columns' | 'rows' = 'columns';
  /** From one button to the next. Columns that grow to the left have a negative `pitchX`. */
  pitchX = 0;
  pitchY = 0;
  perLine = 1;
  /** From so many rows on, the buttons are made smaller, so that a row holds one more. */
  crowdedFrom = Number.POSITIVE_INFINITY;
  /** More rows than these would cover the street, and show only while the rack is unfolded. */
  foldedRows = Number.POSITIVE_INFINITY;
  private isUnfolded = false;
  private folded: Node[] = [];
  private isStale = true;

  override onLoad(): void {
    this.node.on('childChanged', this.markStale, this);
  }

  override lateUpdate(): void {
    if (this.isStale) this.lineUp();
    const handle = this.folded.length > 0 && this.node.find(HANDLE);
    if (handle)
      setShown(
        dotOf(handle),
        this.folded.some(button => dotOf(button)?.active),
      );
  }

  toggle(): void {
    this.isUnfolded = !this.isUnfolded;
    this.markStale();
  }

  private lineUp(): void {
    const buttons = this.node.children.filter(({ active, name }) => active && name !== GROUND && name !== HANDLE);
    if (this.flow === 'rows') this.placeInRows(this.fold(buttons));
    else this.placeInColumns(buttons);
    this.isStale = false;
  }

  /** Answers what stays in sight. */
  private fold(buttons: Node[]): Node[] {
    const handle = this.node.find(HANDLE);
    if (!handle) return buttons;
    const room = this.foldedRows * this.perLine;
    handle.active = buttons.length > room;
    this.folded = handle.active && !this.isUnfolded ? buttons.splice(room - 1) : [];
    for (const button of this.folded) button.position = OUT_OF_SIGHT;
    setShown(handle.find('sprite_less'), this.isUnfolded);
    setShown(dotOf(handle), false);
    return handle.active ? [...buttons, handle] : buttons;
  }

  private markStale(): void {
    this.isStale = true;
  }

  private placeInColumns(buttons: Node[]): void {
    for (const [i, button] of buttons.entries())
      button.setPosition(Math.floor(i / this.perLine) * this.pitchX, -((i % this.perLine) + 0.5) * this.pitchY);
  }

  private placeInRows(buttons: Node[]): void {
    const isCrowded = Math.ceil(buttons.length / this.perLine) >= this.crowdedFrom;
    const perLine = this.perLine + Number(isCrowded);
    const columns = Math.min(buttons.length, perLine);
    this.node.setScale(this.perLine / perLine);
    for (const [i, button] of buttons.entries())
      button.setPosition(
        ((i % perLine) - (columns - 1) / 2) * this.pitchX,
        -(Math.floor(i / perLine) + 0.5) * this.pitchY,
      );
    const ground = this.node.find(GROUND);
    if (!ground) return;
    ground.active = buttons.length > 0;
    ground.opacity = GROUND_OPACITY[this.isUnfolded && this.node.find(HANDLE)?.active ? 'unfolded' : 'folded'];
    ground.width = columns * this.pitchX;
    ground.height = Math.ceil(buttons.length / perLine) * this.pitchY;
  }
}

registerComponent('ButtonRack', ButtonRack);
